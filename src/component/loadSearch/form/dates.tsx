/*
 * Shows the chosen pickup days as a field that looks like an input but opens a picker when
 * pressed. The days arrive as strings and are formatted only for the chips; changing and clearing
 * them is left to the handlers.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ItemContent } from '@/component/loadSearch/results/card/ItemContent';
import { renderInputChipWithKeySuffix } from '@/component/ui/chip/chips';
import { ColoredView } from '@/component/ui/container/containers';
import { CalendarIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { FakePickerField } from '@/component/ui/picker/FakePickerField';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { formatDateMMMdd } from '@/util/date/format';
import { haveSameValues } from './haveSameValues';

/**
 * The text for "any" appears only if there are no dates and the caller passes one. Without
 * `anyText` an empty list gives an empty chip container.
 */
export const renderPickupDateChipsContainer = (dates: readonly string[], anyText?: string) =>
  dates.length === 0 && anyText ? (
    <TextContent testID="any_date">{anyText}</TextContent>
  ) : (
    <ItemContent
      items={dates.map(date => ({ title: formatDateMMMdd(date), testID: `date_${date}` }))}
      renderItem={renderInputChipWithKeySuffix}
      style={styles.chips}
      testID="pickup_dates"
    />
  );

type Props = {
  /** "YYYY-MM-DD". */
  selectedDates: readonly string[];
  onPickupDatePress: () => void;
  onClear: () => void;
  isOptional?: boolean;
};

/**
 * `haveSameValues` ignores functions, so a new handler alone does not render the section again,
 * and the old one stays in use until a shown value changes. Handlers may therefore depend only on
 * values that are passed in as props too. The accessibility label falls back to "any" because
 * joining no dates gives an empty string.
 */
export const PickupDateSection = memo(
  ({ selectedDates, onPickupDatePress, onClear, isOptional }: Props) => (
    <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={styles.section}>
      <FakePickerField
        accessibilityLabel={t(T.loadSearch.accessibility.pickupDate, {
          dates: selectedDates.join(' ') || t(T.common.any),
        })}
        icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CalendarIcon} />}
        isOptional={isOptional}
        label={t(T.loadSearch.dates.title)}
        onClear={onClear}
        onPress={onPickupDatePress}
        showClearButton={selectedDates.length > 0}
        testID="pickup_date"
      >
        {renderPickupDateChipsContainer(selectedDates, t(T.common.any))}
      </FakePickerField>
    </ColoredView>
  ),
  haveSameValues,
);
// The component inside `memo` is an anonymous arrow function, so it needs a name for React's
// developer tools.
PickupDateSection.displayName = 'PickupDateSection';

const styles = StyleSheet.create({
  section: { marginVertical: Spacing.InterSection, marginHorizontal: Spacing.ScreenSide },
  chips: { flex: 1, height: 24 },
});
