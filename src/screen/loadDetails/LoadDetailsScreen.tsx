/*
 * Shows one load, found by the ID in the route parameters, with its notes and a button that calls
 * the dispatcher or the poster. The load is looked up in the search lists of the store and not
 * fetched here. The one found on the first render is kept in local state and stands in once the
 * lists no longer hold it. With neither, a message that the load is not available takes the place
 * of the card.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LOAD_ID_PARAM,
  type LoadDetailsParams,
  ON_DETAILS_LOAD_CALLBACK,
} from '@/component/loadDetails/params';
import { useCardLook } from '@/component/loadSearch/results/card/look';
import { LoadSearchResultItemDateLocation } from '@/component/loadSearch/results/card/LoadSearchResultItemDateLocation';
import { LoadSearchResultItemFooter } from '@/component/loadSearch/results/card/LoadSearchResultItemFooter';
import { LoadSearchResultItemHeader } from '@/component/loadSearch/results/card/LoadSearchResultItemHeader';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { useSelector } from '@/component/ui/hooks/store';
import { NoLoadsIcon } from '@/component/ui/icon/illustration/emptyStates';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { NavigationRoutes } from '@/wiring/routes';
import { callNumber } from '@/store/appActions/callNumber';
import type { RootState } from '@/store/core/types';
import type { Load } from '@/util/domain/load';
import type { NonMatching } from '@/util/load/match';
import { doesNoteExist, getLoadBrokerStatus, isLoadSaved } from '@/util/load/status';
import { formatPhoneNumber } from '@/util/number/phone';

const options = { title: t(T.routing.loadDetails) };

const MATCHING: NonMatching = { fields: [], equipments: [] };

/**
 * Searches the slices in the order given and returns the first hit, so a load in both backhauls
 * and mapSearch comes from backhauls. Within a slice the loads proper go before the similar ones,
 * which are wrapped in an object and need unwrapping. The result is the object in the store and
 * not a copy, so the selector yields the same reference until the store replaces it.
 */
const findLoad = (state: RootState, id?: string): Load | undefined => {
  for (const { loads, similarLoads } of [
    state.loadSearch,
    state.backhauls,
    state.mapSearch,
    state.companySearch,
    state.companyMapSearch,
  ]) {
    const found = loads.find(load => load.id === id) ?? similarLoads.find(({ load }) => load.id === id)?.load;
    if (found) return found;
  }
  return undefined;
};

const LoadCard = ({ load }: { load: Load }) => {
  const look = useCardLook();
  const { isFavorite, isBlocked, onboarded } = getLoadBrokerStatus(load);
  const blocks = { load, isViewed: false, nonMatching: MATCHING };
  return (
    <View style={look.card} testID="load_card">
      <View style={look.touchable}>
        <LoadSearchResultItemHeader
          {...blocks}
          hasNote={doesNoteExist(load)}
          isBlocked={isBlocked}
          isFavorite={isFavorite}
          isOnboarded={onboarded}
          isSaved={isLoadSaved(load)}
        />
        <LoadSearchResultItemDateLocation {...blocks} />
        <LoadSearchResultItemFooter {...blocks} />
      </View>
    </View>
  );
};

/** A load as its list shows it, and the phone of whoever posted it. */
export const LoadDetailsScreen = () => {
  const params: Partial<LoadDetailsParams> = useRouteParams<NavigationRoutes.LoadSearchDetails>();
  const { [LOAD_ID_PARAM]: loadID, [ON_DETAILS_LOAD_CALLBACK]: onShown } = params;
  const listed = useSelector(state => findLoad(state, loadID));
  // A refresh may take the load off its list while the user reads.
  const [opened] = useState(listed);
  // The listed load goes first so that changes in the store show up. The kept one never changes
  // after the first render; if nothing was found then, it stays undefined, but a load that is
  // listed later still appears.
  const load = listed ?? opened;

  useNavigationOptions(options);
  // Runs once after the first render, whether or not a load was found.
  useEffect(() => {
    onShown?.();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once
  }, []);

  // This return has to stay below the hooks: load can turn up between two renders, and React needs
  // the same hooks in the same order each time.
  if (!load) {
    return (
      <ScreenView testID="load_details">
        <FullScreenMessage image={<NoLoadsIcon />} title={t(T.loadListItem.notAvailable)} />
      </ScreenView>
    );
  }
  const number = load.dispatchPhone?.number ?? load.poster?.phone?.number;
  // Chosen by the presence of a dispatch phone and not with ??. If that phone has no extension and
  // the poster's has 12, the result is undefined; ?? would add 12 to the dispatch number.
  const extension = load.dispatchPhone ? load.dispatchPhone.extension : load.poster?.phone?.extension;
  return (
    <ScreenView testID="load_details">
      <ScrollableContainer style={styles.scroll}>
        <LoadCard load={load} />
        {load.notes ? <TextContent style={styles.notes}>{load.notes}</TextContent> : null}
      </ScrollableContainer>
      {number ? (
        <FullWidthButton
          onPress={callNumber('load_details', { number, extension })}
          testID="call_button"
          title={`${t(T.loadDetails.call)} ${formatPhoneNumber(number)}`}
        />
      ) : null}
    </ScreenView>
  );
};

const styles = StyleSheet.create({ scroll: { flex: 1 }, notes: { margin: Spacing.ScreenSide } });
