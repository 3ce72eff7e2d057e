/*
 * Reads the theme from the store, so a component that calls either hook redraws when it changes.
 */
import { useSelector } from '@/component/ui/hooks/store';
import type { AppTheme } from '@/util/domain/application';
import { isDark } from './colors';

export const useTheme = (): AppTheme => useSelector(state => state.applicationSettings.theme);

export const useDarkMode = () => isDark(useTheme());
