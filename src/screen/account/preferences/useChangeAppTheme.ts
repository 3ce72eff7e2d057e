/*
 * Turns a theme choice into two stored values, the theme to draw and the method that led to it,
 * and hands back the stored method.
 */
import { Appearance } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { updateAppTheme, updateAppThemeMethod } from '@/store/applicationSettings/actions';
import { AppTheme, AppThemeMethod } from '@/util/domain/application';

type Choice = AppThemeMethod.USER_LIGHT | AppThemeMethod.USER_DARK | AppThemeMethod.OS;

/** What following the phone means now; later changes are followed by the root controller. */
const phoneMethod = () =>
  Appearance.getColorScheme() === 'dark' ? AppThemeMethod.OS_DARK : AppThemeMethod.OS_LIGHT;

export const useChangeAppTheme = () => {
  const dispatch = useDispatch();
  const selectedMethod = useSelector(({ applicationSettings }) => applicationSettings.selectedThemeMethod);
  const changeTheme = (choice: Choice) => {
    // OS is resolved before it is stored: on a dark phone it becomes OS_DARK and gives
    // AppTheme.Dark. A phone that reports no scheme counts as light. The user's own two choices
    // pass through unchanged.
    const method = choice === AppThemeMethod.OS ? phoneMethod() : choice;
    const isDark = method === AppThemeMethod.USER_DARK || method === AppThemeMethod.OS_DARK;
    dispatch(updateAppTheme(isDark ? AppTheme.Dark : AppTheme.Light));
    dispatch(updateAppThemeMethod(method));
  };
  return { selectedMethod, changeTheme };
};
