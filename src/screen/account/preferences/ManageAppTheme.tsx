/*
 * Offers a light, a dark and a follow-the-phone theme as a radio list. `useChangeAppTheme`
 * supplies the current method and takes the new one, so this component keeps no state.
 */
import { ColoredScrollView } from '@/component/ui/container/containers';
import { RadioList } from '@/component/ui/selection/selectLists';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { AppThemeMethod } from '@/util/domain/application';
import { useChangeAppTheme } from './useChangeAppTheme';

const { dayMode, nightMode, followPhone, followPhoneDescription } = T.moreScreen.manageAppTheme.options;

/**
 * Only the last option has a subtitle, which is why the mapping below tests for the key before
 * translating it.
 */
const AppThemeModes = [
  { value: AppThemeMethod.USER_LIGHT, title: dayMode },
  { value: AppThemeMethod.USER_DARK, title: nightMode },
  { value: AppThemeMethod.OS, title: followPhone, subtitle: followPhoneDescription },
] as const;

/** Light, dark, or whatever the phone shows. */
export const ManageAppTheme = () => {
  const { selectedMethod, changeTheme } = useChangeAppTheme();
  // While the phone is followed, the method may be `OS_LIGHT` or `OS_DARK`, and neither is an
  // option in the list. Both are shown as `OS`; otherwise no radio would be selected.
  const isFollowingPhone =
    selectedMethod === AppThemeMethod.OS_LIGHT || selectedMethod === AppThemeMethod.OS_DARK;
  return (
    <ColoredScrollView
      backgroundColor={ColorGroup.BACKGROUND}
      contentContainerStyle={{ padding: Spacing.ScreenSide }}
    >
      <ThemedStatusBar />
      <RadioList
        onSelectionChange={changeTheme}
        options={AppThemeModes.map(({ value, title, ...rest }) => ({
          key: value,
          value,
          displayValue: t(title),
          subtitle: 'subtitle' in rest ? t(rest.subtitle) : undefined,
        }))}
        selectedKey={isFollowingPhone ? AppThemeMethod.OS : selectedMethod}
        testID="option_list"
      />
    </ColoredScrollView>
  );
};
