/*
 * Chooses which bid lists the user sees according to two switches. With both on there are two
 * tabs, with one on its list fills the screen alone, and with neither the view stays empty. The
 * same two flags shape the text of the dialog behind the info button in the header, so lists and
 * explanation agree.
 */
import { useMemo, useState } from 'react';
import { useIsBidsEnabled, useIsParadeBidListEnabled } from '@/component/bids/switches';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { InfoIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { NavigationHeaderRightContainer } from '@/component/ui/navigation/HeaderButtons';
import { useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { StyledTabView } from '@/component/ui/picker/StyledTabView';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { BidSummariesTab } from './BidSummariesTab';
import { ParadeBidsTab } from './ParadeBidsTab';

const { infoDialog, title, titleInteractive } = T.common.bids;

/**
 * With both lists active the text is put together from three parts, the parade text in the middle.
 * The parts are joined without a separator, so any space between them has to be in the
 * translations. With neither list active it is empty.
 */
const explain = (isInteractive: boolean, isParade: boolean) => {
  const { introBothActive, parade, interactiveBothActive, interactiveOnly } = infoDialog.message;
  if (isInteractive && isParade) return t(introBothActive) + t(parade) + t(interactiveBothActive);
  if (isInteractive) return t(interactiveOnly);
  return isParade ? t(parade) : '';
};

/**
 * The flags are among the dependencies because the press handler closes over them; without them
 * the dialog would go on explaining the lists that were active before.
 */
const useInfoButton = (isInteractive: boolean, isParade: boolean) => {
  const dispatch = useDispatch();
  useNavigationOptions(
    useMemo(
      () => ({
        headerRight: () => (
          <NavigationHeaderRightContainer>
            <RippleIconButton
              accessibilityLabel={t(infoDialog.title)}
              icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={InfoIcon} />}
              onPress={() =>
                dispatch(
                  showDialog({
                    title: t(infoDialog.title),
                    content: explain(isInteractive, isParade),
                    buttons: [createOkButton(() => dispatch(dismissDialog()))],
                    dismissable: true,
                    hasCloseButton: true,
                  }),
                )
              }
              testID="about_bids"
            />
          </NavigationHeaderRightContainer>
        ),
      }),
      [dispatch, isInteractive, isParade],
    ),
  );
};

/**
 * These keys link the routes to the scenes: the tab view hands a route back, and its key decides
 * which list is drawn.
 */
const PARADE = 'PARADE_BIDS';
const INTERACTIVE = 'INTERACTIVE_BIDS';

/**
 * Starts on the parade tab, as index 0 is the first entry of the routes. The selected tab is local
 * state and is forgotten when the screen is unmounted.
 */
const BothTabs = () => {
  const [index, setIndex] = useState(0);
  const unread = useSelector(({ bids }) => bids.summary.carrierUnreadBids);
  // Rebuilt only when the number of unread bids changes, since that is the one value in it that
  // varies. The badge belongs to the interactive tab.
  const routes = useMemo(
    () => [
      { key: PARADE, title: t(title), testID: 'parade_tab' },
      { key: INTERACTIVE, title: t(titleInteractive), badgeCount: unread, testID: 'interactive_tab' },
    ],
    [unread],
  );
  return (
    <StyledTabView
      initialLayout={{ height: 0, width: Device.width }}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => {
        // Only the selected tab has content. Leaving a tab unmounts its list, so its requests and
        // socket hooks do not run in the background, and coming back mounts it afresh.
        if (route.key !== routes[index]?.key) return null;
        return route.key === PARADE ? <ParadeBidsTab /> : <BidSummariesTab />;
      }}
    />
  );
};

/** Everything that the user has bid on. */
export const BidsScreen = () => {
  const isInteractive = useIsBidsEnabled();
  const isParade = useIsParadeBidListEnabled();
  useInfoButton(isInteractive, isParade);
  // The three conditions exclude one another, so at most one of them draws something.
  return (
    <ScreenView testID="bids_screen">
      {isInteractive && isParade && <BothTabs />}
      {isInteractive && !isParade && <BidSummariesTab />}
      {isParade && !isInteractive && <ParadeBidsTab />}
    </ScreenView>
  );
};
