/*
 * Draws the backhaul searches of one load as an accordion. The searches and the loading flag come
 * from the load's entry in the store, and the sum of their counts chooses the status, the subtitle
 * and whether rows appear. A press on a row puts its query into the store and then opens the
 * results screen. The last row leads to a truck post in another stack, with fields prefilled for
 * the same load.
 */
import { StyleSheet, View } from 'react-native';
import type { LoadCardProps } from '@/component/loadDetails/types';
import { PREFILLED_FIELDS } from '@/component/truckPosts/params';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { SubtitleText } from '@/component/ui/accordion/pieces';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { GreenChevronIcon, RightCaretIcon } from '@/component/ui/icon/arrows';
import { BackhaulsIcon, TruckIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextContentDetail, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { backhaulsActions } from '@/store/backhauls/actions';
import { getPostTruckBackhaulInfo, loadInfoOf } from '@/store/loadDetails/selectors';
import type { BackhaulSearch } from '@/store/loadDetails/types';
import { formatNumber } from '@/util/number/format';
import { navigatePush, navigateToAnotherStack } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * A missing count adds zero and a missing list gives zero: counts of 3, none and 4 make 7.
 */
export const sumBackhauls = (entries: readonly BackhaulSearch[] = []): number =>
  entries.reduce((sum, { count }) => sum + (count ?? 0), 0);

/**
 * The border colour follows the theme through useTheme, so this is a hook and must be called
 * unconditionally while rendering. The line is drawn at the top of a row, which parts it from
 * whatever stands above, the card's header included.
 */
const useDivider = () => ({
  borderTopWidth: 1,
  borderTopColor: getColor(useTheme(), ColorGroup.BORDER_GRAY),
});

/**
 * A search without a count is treated as one that found nothing. Its row is still drawn, but it is
 * disabled and its caret is made transparent instead of being removed, so the numbers stay in one
 * column with those of the other rows.
 */
const BackhaulsDetailRow = ({ item: { from, to, count = 0, query } }: { item: BackhaulSearch }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Read while rendering because the press handler cannot call a hook; the handler passes it on
  // beside the query.
  const flowID = useSelector(state => state.loadDetails.archivingFlowID);
  const divider = useDivider();
  const open = () => {
    // Only the count disables the row, so a row with a count but no query can still be pressed.
    // The press then leaves both the store and the screen as they are.
    if (!query) return;
    // This must come before the push: the route is given no params, so the stored query is the
    // only thing that tells which row was pressed.
    dispatch(backhaulsActions.backhaulsSetQuery(query, flowID));
    navigatePush(navigation, NavigationRoutes.BackhaulsLoadSearchResult);
  };
  return (
    <CompositeTouchable
      accessibilityLabel={`${from ?? ''} > ${to ?? ''}, ${formatNumber(count)}`}
      colorRipple={ColorGroup.RIPPLE_GREEN}
      disabled={count <= 0}
      onPress={open}
      style={divider}
      testID="backhaul_row"
    >
      <View pointerEvents="none" style={styles.row}>
        <View style={styles.way}>
          <TextContentDetail style={styles.place}>{from}</TextContentDetail>
          <SvgWrapper stroke={ColorGroup.MAIN_GREEN} Svg={GreenChevronIcon} />
          <TextContentDetail style={styles.place}>{to}</TextContentDetail>
        </View>
        <TextContentDetailBold color={count > 0 ? ColorGroup.MAIN_ORANGE : ColorGroup.WHITE_BLACK}>
          {formatNumber(count)}
        </TextContentDetailBold>
        <SvgWrapper opacity={count > 0 ? 1 : 0} stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />
      </View>
    </CompositeTouchable>
  );
};

const PostTruckAccordionRow = ({ onPress }: { onPress: () => void }) => {
  const title = t(T.common.postTruck.title);
  return (
    <View style={[styles.row, styles.centred, useDivider()]}>
      <SvgWrapper stroke={ColorGroup.MAIN_ORANGE} Svg={TruckIcon} />
      <TappableTextContent accessibilityLabel={title} onPress={onPress} testID="post_truck">
        {title}
      </TappableTextContent>
    </View>
  );
};

/** Loads that bring the truck back, and a truck post for when there are none. */
export const BackhaulsAccordionCard = ({
  load: { id },
  onCollapse,
}: Pick<LoadCardProps, 'load' | 'onCollapse'>) => {
  const navigation = useNavigation();
  const { isLoadingBackhauls, backhauls } = useSelector(loadInfoOf(id));
  // The whole slice is selected because getPostTruckBackhaulInfo takes it together with the id.
  // The card therefore renders again whenever the slice is replaced, not only when this load's
  // entry is.
  const loadInfo = useSelector(state => state.loadInfo);
  // An absent response, an unsuccessful one and a success without payload all become an empty
  // list, so a failed request looks the same as a search that found nothing.
  const entries = (backhauls?.success && backhauls.payload) || [];
  // The sum decides, not the number of entries. Two searches with counts 0 and 0 give 0, so the
  // status is UNAVAILABLE and no row is drawn; counts 0 and 5 give 5, and both rows are drawn, the
  // first one disabled.
  const total = sumBackhauls(entries);
  const found = total > 0 ? AccordionInfoStatus.AVAILABLE : AccordionInfoStatus.UNAVAILABLE;
  const title = t(T.loadGeneric.backhauls);
  // The fields are gathered at the press, from the slice as last rendered. The row that calls this
  // stands outside the check on total, so it is offered with or without backhauls.
  const postTruck = () =>
    navigateToAnotherStack(navigation, NavigationRoutes.PostTruckFromLoadStack, {
      [PREFILLED_FIELDS]: getPostTruckBackhaulInfo(loadInfo, id),
    });
  return (
    <AccordionItemBase
      accessibilityLabel={title}
      customUnavailableSubtitle={t(T.loadDetails.backhauls.noneAvailable)}
      hasContentWhenUnavailable
      header={title}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={BackhaulsIcon} />}
      onCollapse={onCollapse}
      status={isLoadingBackhauls ? AccordionInfoStatus.LOADING : found}
      subtitle={
        <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
          {t(T.loadDetails.backhauls.header.possibleLoads, { num: formatNumber(total) })}
        </SubtitleText>
      }
      testID="backhauls_card"
    >
      {total > 0 && entries.map(item => <BackhaulsDetailRow item={item} key={item.id} />)}
      <PostTruckAccordionRow onPress={postTruck} />
    </AccordionItemBase>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SizeTextField,
    paddingHorizontal: Spacing.ScreenSide,
    gap: Spacing.InterElementHorizontal,
  },
  centred: { justifyContent: 'center' },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  place: { flexShrink: 1 },
});
