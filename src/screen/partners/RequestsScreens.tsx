/*
 * Shows the sent requests for a partner offer as a paginated list, with a button below for a new
 * one. A factory turns an offer, a picture and the texts for the empty list into a screen; the
 * offer supplies the store slice and the fetch actions, so both screens share their code. Pressing
 * a row opens the builder with that quote, while the button opens it without one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  fuelAdvance,
  getPaidFaster,
  type Offer,
  openBuilder,
  useFundingOptions,
} from '@/component/partners/offers';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { VavoravFundingLogo } from '@/component/ui/icon/illustration/logos';
import {
  FuelAdvanceIllustration,
  GetPaidFasterIllustration,
} from '@/component/ui/icon/illustration/messages';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { BaseListItem, NotAvailableOverlay } from '@/component/ui/list/listItems';
import { PaginatedListView } from '@/component/ui/list/PaginatedListView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t, type TextKey } from '@/i18n/t';
import { AnalyticsAction } from '@/reporting/analytics';
import type { FundingQuote } from '@/store/partners/types';
import { formatDateDotSeparated } from '@/util/date/format';
import { generateFolderMetadataString } from '@/util/documents/records';
import { CustomFolderStatus } from '@/util/domain/document';
import { DefaultVavoravFundingQuotesRequest, tfQuoteKeyExtractor } from '@/util/domain/partnerQuote';

const LOGO_WIDTH = 176;

type ItemProps = { quote: FundingQuote; onPress: () => void };

/** A sent request. It cannot be changed once its load is not the user's any more. */
export const VavoravFundingQuoteListItem = ({ quote, onPress }: ItemProps) => {
  // A request without a modification date falls back on its first date; the default applies to
  // undefined but not to null. With no date at all the subtitle ends after its fixed words.
  const { folder, date, lastModifiedOn = date } = quote;
  // A quote without a folder counts as cancelled too, since undefined is not Active; its title is
  // then empty.
  const isCancelled = folder?.status !== CustomFolderStatus.Active;
  const title = folder ? `${folder.name ?? ''} ${generateFolderMetadataString(folder)}` : '';
  const sent = lastModifiedOn ? formatDateDotSeparated(lastModifiedOn) : '';
  // Also part of the accessibility label below, where filter(Boolean) drops an empty title and the
  // false of a request that is not cancelled, so that no stray comma is left between the parts.
  const subtitle = `${t(T.quotes.quotesList.requestSent)} ${sent}`;
  return (
    <BaseListItem testID={`request_${quote.id}`}>
      <CompositeTouchable
        accessibilityLabel={[title, subtitle, isCancelled && t(T.quotes.requestCancelled)]
          .filter(Boolean)
          .join(', ')}
        colorRipple={ColorGroup.RIPPLE_GREEN}
        disabled={isCancelled}
        onPress={onPress}
        style={styles.item}
        testID="request_row"
      >
        <View style={styles.texts}>
          <TextContentBold numberOfLines={1}>{title}</TextContentBold>
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
            {subtitle}
          </TextContentDetail>
        </View>
        <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />
      </CompositeTouchable>
      {isCancelled && <NotAvailableOverlay title={t(T.quotes.requestCancelled)} />}
    </BaseListItem>
  );
};

type EmptyTexts = { title: TextKey; subtitle: TextKey };

/**
 * To be called once per offer while the module loads, not in a render: each call makes a new
 * component type, and React would unmount the screen and lose its state whenever the type changed.
 * The hooks belong in the inner component for the same reason.
 */
const requestsScreen = (offer: Offer, image: ReactNode, { title, subtitle }: EmptyTexts) => {
  // The slice and the two fetch actions have to come from the same offer, as the list shows the
  // state of the one and asks for pages through the others.
  const { slice, fetchQuotes, fetchMoreQuotes } = offer.requests;
  const RequestsScreen = () => {
    const dispatch = useDispatch();
    const navigation = useNavigation();
    const quotes = useSelector(state => state[slice].quotes);
    useFundingOptions(offer);
    return (
      <ScreenView testID={`requests_${offer.code}`}>
        <View style={styles.list}>
          <PaginatedListView
            defaultFetchRequest={{ ...DefaultVavoravFundingQuotesRequest }}
            emptyMessageProps={{
              image,
              title: t(title),
              subtitle: t(subtitle),
              lowerImage: <VavoravFundingLogo width={LOGO_WIDTH} />,
              containerStyle: styles.empty,
            }}
            fetchEntries={request => dispatch(fetchQuotes(request))}
            fetchMoreEntries={() => dispatch(fetchMoreQuotes())}
            keyExtractor={tfQuoteKeyExtractor}
            paginatedListState={quotes}
            renderEntry={({ item }) => (
              <VavoravFundingQuoteListItem
                onPress={() => openBuilder(navigation, offer, { quote: item })}
                quote={item}
              />
            )}
          />
        </View>
        <FullWidthButton
          accessibilityLabel={t(T.quotes.submitNewRequest)}
          eventData={{ feature: offer.code, location: 'List', action: AnalyticsAction.Submit }}
          onPress={() => openBuilder(navigation, offer)}
          testID="new_request"
          title={t(T.quotes.submitNewRequest)}
        />
      </ScreenView>
    );
  };
  // Without it the screens of both offers would carry the same name in developer tools and
  // warnings.
  RequestsScreen.displayName = `RequestsScreen(${offer.code})`;
  return RequestsScreen;
};

/**
 * The picture is an element made once, at module load, and reused in each render, so it cannot
 * depend on anything the screen knows.
 */
export const FuelAdvanceRequestsScreen = requestsScreen(fuelAdvance, <FuelAdvanceIllustration />, {
  title: T.quotes.fuelAdvance.title,
  subtitle: T.quotes.fuelAdvance.noPreviousRequests,
});
export const GetPaidFasterRequestsScreen = requestsScreen(getPaidFaster, <GetPaidFasterIllustration />, {
  title: T.quotes.getPaidFaster.heading,
  subtitle: T.quotes.getPaidFaster.noPreviousRequests,
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.InterSection,
    paddingHorizontal: Spacing.ScreenSide,
  },
  texts: { flex: 1 },
  empty: { paddingHorizontal: Spacing.FullScreenMessageScreenSidePadding },
});
