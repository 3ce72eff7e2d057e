/*
 * Binds the hooks of react-redux to this app's state and actions, so that callers need not repeat
 * the types.
 */
import {
  shallowEqual,
  useDispatch as useReactReduxDispatch,
  useSelector as useReactReduxSelector,
} from 'react-redux';
import type { Dispatch } from 'redux';
import type { AppAction, RootState } from '@/store/core/types';

export type Selector<T> = (state: RootState) => T;
type Equality<T> = (left: T, right: T) => boolean;

/**
 * Without `equality` results are compared by reference, so a selector that builds a new object
 * draws again after every change of the store.
 */
export const useSelector = <T>(selector: Selector<T>, equality?: Equality<T>): T =>
  useReactReduxSelector<RootState, T>(selector, equality);

/** For selectors that build a fresh record on each call. */
export const useReduxSelector = <T>(selector: Selector<T>, equality: Equality<T> = shallowEqual): T =>
  useReactReduxSelector<RootState, T>(selector, equality);

export const useDispatch = () => useReactReduxDispatch<Dispatch<AppAction>>();
