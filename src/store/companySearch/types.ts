/*
 * Adds the `companySearch` slice, a plain load search state, to `RootState`.
 */
import type { LoadSearchState } from '@/store/loadSearch/core/types';

declare module '@/store/core/types' {
  interface RootState {
    companySearch: LoadSearchState;
  }
}
