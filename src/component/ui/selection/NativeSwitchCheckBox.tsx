/*
 * Offers one titled on/off row in two looks: a switch on iOS and a checkbox elsewhere, chosen once
 * when the module loads. Both take the same props, so a screen need not know which it gets. The
 * owner holds the state: `isChecked` goes in, `onPress` comes out, and the owner must pass the
 * changed value back for the control to show it.
 */
import { StyleSheet } from 'react-native';
import { Switch } from '@/component/ui/button/Switch';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { Checkbox, LabeledButtonContainer } from './Checkbox';

type Props = {
  title: string;
  isChecked: boolean;
  onPress: () => void;
  testID?: string;
  accessibilityLabel?: string;
};

/**
 * The row and the switch in it call the same `onPress`, which is typed to take no value, so the
 * owner has to flip its own state.
 */
const SwitchRow = ({ title, isChecked, onPress, ...row }: Props) => {
  const theme = useTheme();
  const { switchedOn, switchedOff } = T.general.accessibility;
  return (
    <LabeledButtonContainer
      {...row}
      accessibilityLabel={row.accessibilityLabel ?? title}
      aria-checked={isChecked}
      onPress={onPress}
      rippleColor={getColor(theme, ColorGroup.ACTIVE_GREEN)}
      role="switch"
      style={styles.row}
    >
      <TextContent style={styles.title} testID="text">
        {title}
      </TextContent>
      <Switch
        accessible={false}
        accessibilityLabel={t(isChecked ? switchedOn : switchedOff)}
        onValueChange={onPress}
        testID="switch"
        trackColor={{
          true: getColor(theme, ColorGroup.MAIN_GREEN),
          false: getColor(theme, ColorGroup.GRAY_SILVER),
        }}
        value={isChecked}
      />
    </LabeledButtonContainer>
  );
};

const CheckboxRow = (props: Props) => <Checkbox {...props} />;

/** Each phone gets the control its users know. */
export const NativeSwitchCheckBox = Device.isiOS ? SwitchRow : CheckboxRow;

const styles = StyleSheet.create({ row: { width: '100%' }, title: { flex: 1, paddingTop: 4 } });
