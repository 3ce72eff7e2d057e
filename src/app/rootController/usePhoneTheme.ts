/*
 * Compares the stored theme and method with the phone's colour scheme and dispatches only what
 * differs. A scheme that is not 'dark', a missing one included, counts as light.
 */
import { useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { updateAppTheme, updateAppThemeMethod } from '@/store/applicationSettings/actions';
import { AppTheme, AppThemeMethod } from '@/util/domain/application';

/** Follows the phone's light or dark look for users who chose so. */
export const usePhoneTheme = () => {
  const dispatch = useDispatch();
  const isPhoneDark = useColorScheme() === 'dark';
  const { theme, selectedThemeMethod, isThemeLoaded } = useSelector(
    ({ applicationSettings }) => applicationSettings,
  );
  // Both methods mean following; they differ only in the look last seen.
  const isFollowing =
    selectedThemeMethod === AppThemeMethod.OS_LIGHT || selectedThemeMethod === AppThemeMethod.OS_DARK;

  useEffect(() => {
    if (!isThemeLoaded || !isFollowing) return;
    const wanted = isPhoneDark ? AppTheme.Dark : AppTheme.Light;
    // With OS_LIGHT stored and the phone turned dark, Dark and OS_DARK are dispatched. Once the
    // store holds both, the next run finds nothing to change.
    const method = isPhoneDark ? AppThemeMethod.OS_DARK : AppThemeMethod.OS_LIGHT;
    if (theme !== wanted) dispatch(updateAppTheme(wanted));
    // This one goes to the service too.
    if (selectedThemeMethod !== method) dispatch(updateAppThemeMethod(method));
  }, [dispatch, isFollowing, isPhoneDark, isThemeLoaded, selectedThemeMethod, theme]);
};
