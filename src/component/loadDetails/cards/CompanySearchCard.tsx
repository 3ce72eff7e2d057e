/*
 * Counts a company's loads and offers the way to its search. Coming into focus requests the count,
 * and the answer is read back from the companySearch slice of the store. Opening the search
 * dispatches the request and an open pickup location first, then pushes the search screen.
 */
import { useEffect, useState } from 'react';
import { COMPANY_NAME } from '@/component/loadDetails/params';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { AccordionItemContentWrapper, SubtitleText } from '@/component/ui/accordion/pieces';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { CompanySearchIcon } from '@/component/ui/icon/people';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { fetchCompanySearchLoadCount, updateLastSearch } from '@/store/companySearch/actions';
import { companySearchFormActions } from '@/store/searchForm/actions';
import { Focus } from '@/store/searchForm/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { ANYWHERE_LOCATION } from '@/util/location/types';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * The company's form counts into the same place, with filters of its own. So the card asks whenever its screen comes
 * into view, and shows no count before that.
 */
const useOwnCount = (request?: LoadSearchRequest) => {
  const isFocused = useIsFocused();
  const [hasAsked, setHasAsked] = useState(false);
  // The first company id stands for the request, or the name if there is no id. Depending on this
  // value instead of the request object keeps a rebuilt but equal request from being counted
  // again.
  const company = request?.company?.companyIds?.[0] ?? request?.company?.name;
  // The same company makes the same request.
  useNeeds(() => [isFocused && request && fetchCompanySearchLoadCount(request)], [isFocused, company]);
  // Set in an effect, so the first focused render still reports counting and a number left behind
  // by the form does not flash up. Losing focus resets it, and the next visit starts as counting
  // again.
  useEffect(() => setHasAsked(isFocused), [isFocused]);
  const { isFetchingCount, totalLoadsCountSearchForm } = useSelector(state => state.companySearch);
  // The count is handed on as it stands even while counting, so a caller has to look at isCounting
  // before relying on it.
  return { isCounting: !hasAsked || isFetchingCount, count: totalLoadsCountSearchForm };
};

type Props = {
  /** Absent when nobody knows whose loads to look for. */
  searchRequest?: LoadSearchRequest;
  onCollapse: () => void;
};

/** What else the company has on the board. */
export const CompanySearchAccordionCard = ({ searchRequest, onCollapse }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { isCounting, count } = useOwnCount(searchRequest);
  // Zero and a missing count both mean UNAVAILABLE. This is overridden by LOADING while counting,
  // and both are passed over when there is no search request, since no count was asked for and
  // LOADING might otherwise stay.
  const counted = count ? AccordionInfoStatus.AVAILABLE : AccordionInfoStatus.UNAVAILABLE;
  const known = isCounting ? AccordionInfoStatus.LOADING : counted;
  const { title, content, buttonTitle } = T.loadDetails.companySearch;
  // The order matters: the store is prepared before the screen is pushed, because the push itself
  // carries only the company's name. Without a request the press changes nothing.
  const open = () => {
    if (!searchRequest) return;
    dispatch(updateLastSearch(searchRequest));
    dispatch(companySearchFormActions.setLocation(Focus.pickup, ANYWHERE_LOCATION));
    navigatePush(navigation, NavigationRoutes.CompanyLoadSearch, {
      [COMPANY_NAME]: searchRequest.company?.name,
    });
  };
  return (
    <AccordionItemBase
      accessibilityLabel={t(title)}
      header={t(title)}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CompanySearchIcon} />}
      onCollapse={onCollapse}
      status={searchRequest ? known : AccordionInfoStatus.UNAVAILABLE}
      subtitle={
        <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
          {t(T.loadDetails.backhauls.header.possibleLoads, { num: count })}
        </SubtitleText>
      }
      testID="company_search_card"
    >
      <AccordionItemContentWrapper>
        <TextContentDetail>{t(content)}</TextContentDetail>
        <TextOnlyButton onPress={open} testID="view_company_loads" title={t(buttonTitle)} />
      </AccordionItemContentWrapper>
    </AccordionItemBase>
  );
};
