/*
 * Hands the store's theme as a prop to components that do not call the hook.
 */
import type { ComponentType } from 'react';
import type { AppTheme } from '@/util/domain/application';
import { useTheme } from './useTheme';

/**
 * Call it once per component, outside of rendering: each call makes a new type, which React would
 * mount afresh.
 */
export const withTheme = <P extends object>(Component: ComponentType<P & { theme: AppTheme }>) => {
  const Themed = (props: P) => <Component {...props} theme={useTheme()} />;
  return Themed;
};
