/*
 * Shows one company with its tags, contact facts, credit rating and a search built from its data.
 * `CompanyInfoScreen` takes the id from the route, and `CompanyInfo` starts the requests and
 * chooses between loading, failure and content. `LoadedCompany` then lays out the page. The parts
 * share data through the store, keyed by company id, so the logo and the authority can arrive
 * after the page is already visible.
 */
import { useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DetailsTable, renderText } from '@/component/companies/DetailsTable';
import { renderMcNumberLink, renderTextLink, renderUSDOTNumberLink } from '@/component/companies/links';
import { BlockIcon, FavoriteButtonIcon, OnboardedButtonIcon } from '@/component/companies/marks';
import { renderFactorable, renderTiaStatus } from '@/component/companies/memberships';
import { COMPANY_ID_PARAM } from '@/component/companies/params';
import { CompanySearchAccordionCard } from '@/component/loadDetails/cards/CompanySearchCard';
import { MeasuredCard, useCardsInView } from '@/component/ui/accordion/cardsInView';
import { CircleTouchableIconView } from '@/component/ui/button/CircleTouchableIconView';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextContentDetail, TextTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { AnalyticsEvent, logEvent } from '@/reporting/analytics';
import { callNumber } from '@/store/appActions/callNumber';
import { getCompanyAuthority, getCompanyDetails, getCreditInfo } from '@/store/companies/actions';
import { selectCompany } from '@/store/companies/selectors';
import { fetchCompaniesAvatar } from '@/store/companyAvatar/actions';
import { convertCompanyDataCompanySearchRequest } from '@/store/companySearch/requests';
import { CompanyCategory } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';
import { stringifyLocation } from '@/util/location/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { formatPhoneNumber } from '@/util/number/phone';
import type { NavigationRoutes } from '@/wiring/routes';
import { CompanyOptions } from './CompanyOptions';
import { CreditRatingAccordionCard } from './CreditRatingAccordionCard';
import { useCompanyTags } from './useCompanyTags';

/**
 * The onboarded button is present in either case, but the second place depends on the tags: a
 * hidden broker gets the unblock button there instead of the favorite one, so a company cannot be
 * made a favorite from here while it is blocked.
 */
const Header = ({ id, name }: { id: string; name?: string }) => {
  // Absent until the avatar has been fetched; the row is then drawn without an image.
  const logo = useSelector(state => state.companyAvatar.companiesAvatarMap[id]?.companiesAvatar);
  const { tags, askToOnboard, changeFavorite, unblock } = useCompanyTags(id);
  const { menu } = T.companiesScreen;
  return (
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.header}>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(T.companyInfoScreen.title)}</TextContentDetail>
      <View style={styles.headerRow}>
        {logo ? <Image source={{ uri: logo }} style={styles.logo} testID="company_logo" /> : null}
        <TextTitle style={styles.name} testID="company_name">
          {name}
        </TextTitle>
        <CircleTouchableIconView
          accessibilityLabel={t(tags.onboarded ? menu.unmark_onboarded : menu.mark_onboarded)}
          isOn={tags.onboarded}
          onPress={askToOnboard}
          testID="onboarded_button"
        >
          <OnboardedButtonIcon isOnboarded={tags.onboarded} />
        </CircleTouchableIconView>
        {tags.hiddenBroker ? (
          <CircleTouchableIconView
            accessibilityLabel={t(menu.unblock)}
            onPress={unblock}
            testID="unblock_button"
          >
            <BlockIcon />
          </CircleTouchableIconView>
        ) : (
          <CircleTouchableIconView
            accessibilityLabel={t(tags.favoriteBroker ? menu.remove_favorite : menu.favorite)}
            isOn={tags.favoriteBroker}
            onPress={changeFavorite}
            testID="favorite_button"
          >
            <FavoriteButtonIcon isFavorite={tags.favoriteBroker} />
          </CircleTouchableIconView>
        )}
      </View>
    </ColoredBorder>
  );
};

/**
 * Logs both outcomes, since the flag itself is part of the event. The log of `ContactInfoScreen`
 * differs: it drops calls that were not made.
 */
const logCall = (didPerfomAction: boolean) =>
  logEvent('CompanyInfoCall', 'Called', AnalyticsEvent.ButtonClick, { didPerfomAction });

/**
 * Returns a function, because a table row wants something to call when it draws the cell.
 * `renderText` works the same way, which is why its result is called at once in the branch without
 * a number.
 */
const renderPhone = (number?: string) => () =>
  number ? (
    <TappableBoldTextContentDetail
      accessibilityLabel={`${t(T.companyInfoScreen.phoneNumber)} ${formatPhoneNumber(number)}`}
      onPress={callNumber('CompanyInfoScreen_company_phone', { number }, logCall)}
      testID="company_phone"
    >
      {formatPhoneNumber(number)}
    </TappableBoldTextContentDetail>
  ) : (
    renderText('company_phone', NO_INFORMATION_SYMBOL)()
  );

/**
 * Builds the table from two sources: most rows come from the company record, the authority from a
 * request of its own. Each row keeps its place when its value is missing, so the table does not
 * change its shape as data arrives.
 */
const Facts = ({ id, company }: { id: string; company: Company }) => {
  // Every step may be missing while the request runs or after it failed, and the row then shows
  // the symbol for no information.
  const authorities = useSelector(state => state.companies.authorities[id]?.payload?.authorities);
  // A company can have authorities of several types; the status of the first entry of type
  // 'Broker' is the one shown.
  const authority = authorities?.find(({ type }) => type === 'Broker')?.status;
  // Passed to the MC number cell, which treats shippers differently from other companies.
  const isShipper = company.category === CompanyCategory.ShipperManufacturer;
  const texts = T.companyInfoScreen;
  return (
    <View style={styles.facts}>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.moreDetails)}</TextContentDetail>
      <DetailsTable
        rows={[
          { title: t(texts.authority), render: renderText('authority', authority ?? NO_INFORMATION_SYMBOL) },
          { title: t(T.common.mc), render: renderMcNumberLink(isShipper, company.brokerMcNumber) },
          { title: t(T.common.usDot), render: renderUSDOTNumberLink(company.usdotNumber) },
          { title: t(texts.phoneNumber), render: renderPhone(company.phone?.number) },
          {
            title: t(texts.cityState),
            render: renderText('city_state', stringifyLocation(company.address).locationName),
          },
          { title: t(T.company.website), render: renderTextLink('website', company.webSite) },
          { title: t(T.company.tia), render: renderTiaStatus('tia', company.isTia) },
          { title: t(T.company.factorable), render: renderFactorable('factorable', company.isOcfp) },
        ]}
      />
    </View>
  );
};

/**
 * Rendered once the company and its details are there, so the hooks below can count on a real
 * company.
 */
const LoadedCompany = ({ id, company }: { id: string; company: Company }) => {
  // The two belong together: `scrollProps` must go to the scroll view that contains the cards, or
  // `bringIntoView` has nothing to work with when a card opens.
  const { scrollProps, bringIntoView } = useCardsInView();
  // Built again only for a new company object, so the search card does not get a different request
  // at each render.
  const searchRequest = useMemo(() => convertCompanyDataCompanySearchRequest(company), [company]);
  return (
    <ScrollableScreenView scrollProps={scrollProps} testID="company_info">
      <Header id={id} name={company.name} />
      <Facts company={company} id={id} />
      <MeasuredCard onOpened={bringIntoView}>
        {onCollapse => <CreditRatingAccordionCard companyId={id} onCollapse={onCollapse} />}
      </MeasuredCard>
      <MeasuredCard onOpened={bringIntoView}>
        {onCollapse => <CompanySearchAccordionCard onCollapse={onCollapse} searchRequest={searchRequest} />}
      </MeasuredCard>
    </ScrollableScreenView>
  );
};

const CompanyInfo = ({ id }: { id: string }) => {
  const dispatch = useDispatch();
  const company = useSelector(state => selectCompany(state, id));
  // Tells how the details request went for this id, which the company record alone does not show.
  const details = useSelector(state => state.companies.details[id]);

  // All four start together and none waits for another. Only the details decide whether the page
  // can be shown; a missing credit rating, authority or avatar does not hold it back.
  useNeeds(
    () => [getCompanyAuthority(id), getCompanyDetails(id), getCreditInfo(id), fetchCompaniesAvatar(id)],
    [id],
  );

  // A company known from elsewhere in the store is not enough, as it may lack fields that the
  // details bring. Testing the payload before the failure keeps a loaded page visible even if a
  // later request fails.
  if (company && details?.payload) return <LoadedCompany company={company} id={id} />;
  // The button repeats the details request alone, the one whose failure leads here.
  if (details?.didLoadingFail)
    return <FullScreenMaintenanceMessage onButtonPress={() => dispatch(getCompanyDetails(id))} />;
  // Also covers the first render, when there is no entry for the details yet.
  return <LoadingPage />;
};

/** One company: how to reach it, whether it pays, what it offers now. */
export const CompanyInfoScreen = () => {
  const id = useRouteParams<NavigationRoutes.CompanyInfo>()[COMPANY_ID_PARAM];
  // The memo keeps the header from getting new options at each render; they change with the id.
  useNavigationOptions(useMemo(() => ({ headerRight: () => id && <CompanyOptions id={id} /> }), [id]));
  // The key mounts everything anew for another company, so no local state, such as an opened card,
  // carries over.
  return id ? <CompanyInfo id={id} key={id} /> : <FullScreenMaintenanceMessage />;
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, padding: Spacing.ScreenSide },
  headerRow: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 40, height: 40, borderRadius: 5, marginRight: Spacing.InterElementHorizontal },
  name: { flex: 1 },
  facts: { padding: Spacing.ScreenSide },
});
