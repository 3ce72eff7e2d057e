import { Color, isDark } from '@/component/ui/theme/colors';
import type { AppTheme } from '@/util/domain/application';

/** Behind the greeting and the search bar. */
export const greetingGround = (theme: AppTheme) => (isDark(theme) ? Color.BLACK_COAL : Color.GREEN_MAIN);
