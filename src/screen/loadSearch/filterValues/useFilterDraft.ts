import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { navigatePop } from '@/wiring/navigateUtil';
import * as companySearch from '@/store/companySearch/actions';
import * as loadSearch from '@/store/loadSearch/actions';
import type { SearchFilterDraft } from '@/util/search/filterModel';

const searches = { loadSearch, companySearch };

/** The filters of one search as they are being changed. Applying them closes the screen. */
export const useFilterDraft = (search: keyof typeof searches) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const draft = useSelector(state => state[search].searchFilterDraft);
  const apply = (changed: SearchFilterDraft) => {
    dispatch(searches[search].setSearchFilterDraft(changed));
    navigatePop(navigation);
  };
  return { draft, apply };
};

export type FilterDraft = ReturnType<typeof useFilterDraft>;
