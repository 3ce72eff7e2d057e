/*
 * Reduces a list's loading flags to the one thing its screen shows; the first check that matches
 * wins.
 */
import type { PaginatedListState } from '@/store/core/paginatedList';

/** What a screen with fetched data shows. */
export enum ScreenStatus {
  DISPLAY,
  LOADING,
  EMPTY,
  ERROR,
}

type ListFlags = Pick<
  PaginatedListState<unknown>,
  'entries' | 'isLoading' | 'isRefreshing' | 'didLoadingFail'
>;

export const statusOfList = ({ entries, isLoading, isRefreshing, didLoadingFail }: ListFlags) => {
  if (isLoading && !isRefreshing) return ScreenStatus.LOADING;
  // Entries still undefined do not count as empty; an empty list hides a failed load.
  if (entries?.length === 0) return ScreenStatus.EMPTY;
  return didLoadingFail ? ScreenStatus.ERROR : ScreenStatus.DISPLAY;
};
