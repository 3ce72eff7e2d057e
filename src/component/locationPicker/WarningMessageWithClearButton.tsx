/*
 * Shows a row with the count of selected states and a button that clears the location. It is
 * steered wholly by its props: the parent counts, decides whether the limit is exceeded and does
 * the clearing.
 */
import { StyleSheet, View } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

type Props = {
  isClearingDisabled: boolean;
  /** 0 for none. */
  maxStateSelectionCount: number;
  /** More are selected than may be. */
  maxStatesSelected: boolean;
  selectedStatesCount: number;
  onClearLocation: () => void;
};

/**
 * The comparison with 0 yields a boolean. The bare number would leave a 0 to be rendered outside a
 * text, which React Native does not accept. Exceeding the limit changes the color alone; the
 * button depends on isClearingDisabled.
 */
export const WarningMessageWithClearButton = ({
  isClearingDisabled,
  maxStateSelectionCount,
  maxStatesSelected,
  selectedStatesCount,
  onClearLocation,
}: Props) => (
  <View style={styles.row}>
    {maxStateSelectionCount > 0 && (
      <TextContentDetail
        color={maxStatesSelected ? ColorGroup.ERROR_RED : ColorGroup.TEXT_GRAY}
        style={styles.count}
        testID="selected_states_count"
      >
        {t(T.locationPicker.statePicker.selectedStatesNumber, {
          number: selectedStatesCount,
          maxCount: maxStateSelectionCount,
        })}
      </TextContentDetail>
    )}
    <TextOnlyButton
      compact
      disabled={isClearingDisabled}
      onPress={onClearLocation}
      testID="clear_states"
      textStyle={styles.clear}
      title={t(T.common.clear)}
    />
  </View>
);

/**
 * The count stretches and pushes the button to the right edge; without a count, flex-end keeps it
 * there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  count: { flex: 1 },
  clear: { fontFamily: FontFamily.Regular },
});
