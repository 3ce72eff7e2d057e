import { map } from 'rxjs';
import { backhaulsActionKeys } from '@/store/backhauls/actions';
import { ofType } from '@/store/core/streams';
import type { Epic, Feature } from '@/store/core/types';
import { resetBackhaulsFiltersFromRequest } from './actions';
import { backhaulsFiltersReducer } from './reducer';

const followQuery: Epic = (action$, state$) =>
  action$.pipe(
    ofType(backhaulsActionKeys.BACKHAULS_SET_QUERY),
    map(() => resetBackhaulsFiltersFromRequest(state$.value.backhauls.lastSearchRequest)),
  );

export const backhaulsFilters: Feature = {
  slices: { backhaulsFilters: backhaulsFiltersReducer },
  effects: () => [followQuery],
};
