/*
 * Gives the filter value screens the draft of one list and a way to replace it. The list's key
 * finds its state and its actions write to it, so one screen body can serve several searches.
 * Applying only stores the draft; no search starts here.
 */
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import type { LoadList } from '@/store/loadSearch/core/createLoadSearch';
import type { SearchFilterDraft } from '@/util/search/filterModel';
import { navigatePop } from '@/wiring/navigateUtil';

/** The filters of one list as they are being changed. Applying them closes the screen. */
export const useFilterDraft = ({ key, actions }: LoadList) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const draft = useSelector(state => state[key].searchFilterDraft);
  const apply = (changed: SearchFilterDraft) => {
    dispatch(actions.setSearchFilterDraft(changed));
    navigatePop(navigation);
  };
  return { draft, apply };
};

export type FilterDraft = ReturnType<typeof useFilterDraft>;
