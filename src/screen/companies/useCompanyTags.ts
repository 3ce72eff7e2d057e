/*
 * Gives a company screen its tags together with the actions that flip or clear them. Every change
 * goes out as a store action for this one id, and the tags come back through the selector.
 * Removing a tag may also pop the screen, depending on the filter in the route params.
 */
import { COMPANY_FILTER_PARAM } from '@/component/companies/params';
import { showTagAsOnboardedDialog } from '@/component/companies/tagDialogs';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { favoriteBrokers, hideBrokers, onboardBrokers } from '@/store/companies/actions';
import { getCompanyMetaData, selectCompany } from '@/store/companies/selectors';
import { CompaniesFilter } from '@/store/companies/types';
import { dismissDialog } from '@/store/dialog/actions';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/** The tags of the company in view and the ways to change them. Who takes it off the list he came from goes back there. */
export const useCompanyTags = (id: string) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const openedFrom = useRouteParams<NavigationRoutes.CompanyInfo>()[COMPANY_FILTER_PARAM];
  const tags = getCompanyMetaData(useSelector(state => selectCompany(state, id)));
  const { onboarded, favoriteBroker } = tags;

  // Pops when the list that brought the user here is the one the company has just left; opened
  // from elsewhere, the screen stays.
  const leaveList = (filter: CompaniesFilter) => {
    if (openedFrom === filter) navigatePop(navigation);
  };
  // `onboarded` is the value from the last render, so after the dispatch it still tells the old
  // state: true here means that the tag was just removed.
  const changeOnboarded = () => {
    dispatch(onboardBrokers([{ id, onboarded: !onboarded }]));
    if (onboarded) leaveList(CompaniesFilter.ONBOARDED);
  };
  // Removing the tag happens at once; adding it waits for a yes in the dialog, which is then
  // dismissed.
  const askToOnboard = () => {
    if (onboarded) {
      changeOnboarded();
      return;
    }
    const onYes = () => {
      changeOnboarded();
      dispatch(dismissDialog());
    };
    dispatch(showTagAsOnboardedDialog({ onYes }));
  };
  const changeFavorite = () => {
    dispatch(favoriteBrokers([{ id, favorite: !favoriteBroker }]));
    if (favoriteBroker) leaveList(CompaniesFilter.FAVORITES);
  };
  const unblock = () => {
    dispatch(hideBrokers([{ id, hide: false }]));
  };
  const unblockFromList = () => {
    unblock();
    leaveList(CompaniesFilter.BLOCKED);
  };

  return { tags, openedFrom, changeOnboarded, askToOnboard, changeFavorite, unblock, unblockFromList };
};
