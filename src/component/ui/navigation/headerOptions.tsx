import type { ReactNode } from 'react';
import type { StackNavigationOptions } from '@react-navigation/stack';

/** How a screen's bar looks. An entry that is left out comes from the stack. */
export type HeaderOptions = Pick<
  StackNavigationOptions,
  | 'title'
  | 'headerTitle'
  | 'headerTintColor'
  | 'headerStyle'
  | 'headerTitleStyle'
  | 'headerBackImage'
  | 'headerPressColor'
  | 'headerLeft'
  | 'headerRight'
  | 'gestureEnabled'
> & {
  /** Null for no bar at all, a function for a bar of the screen's own. */
  header?: null | (() => ReactNode);
};
