/*
 * Shows a grid of tiles that open tools inside the More tab. The tiles come from one constant
 * table, and a press resets the navigation to the tab with the chosen route. Routes of the partner
 * offers are known only inside the component, through a hook, so the table names them by key and
 * the lookup happens while drawing. The side button opens the tab by the same path.
 */
import { StyleSheet, View } from 'react-native';
import { useVavoravfundingNavigation } from '@/component/partners/offers';
import { FeaturedButton } from '@/component/ui/badge/FeaturedButton';
import {
  DarkModeTile,
  FuelAdvanceTile,
  GetPaidFasterTile,
  LoadAvailabilityTile,
  PartnerTile,
  ProfitCalculatorTile,
  RateCheckTile,
} from '@/component/ui/icon/toolTiles';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { SectionContainer } from './sections';

/**
 * These are translation keys, read once when the module loads. The strings themselves are made by
 * `t` while drawing.
 */
const { featured } = T.dashboard;
const { manageAppTheme, loadAvailability } = T.moreScreen;

/**
 * An entry has either a `door`, a key into the partner routes, or a `route` of its own, and the
 * press handler tells them apart by that. `markKey` is separate from the target: the rate check
 * opens `RateCheckMore` but is marked under `RateCheck`. `as const` keeps the literal types,
 * without which `door` would be a plain string and could not index the partner routes.
 */
const tools = [
  {
    testID: 'fuel_advance',
    images: [FuelAdvanceTile, PartnerTile],
    title: featured.fuelAdvance.title,
    description: featured.fuelAdvance.description,
    door: 'fuelAdvanceRoute',
    markKey: NavigationRoutes.FuelAdvance,
  },
  {
    testID: 'get_paid_faster',
    images: [GetPaidFasterTile, PartnerTile],
    title: featured.getPaid.title,
    description: featured.getPaid.description,
    door: 'getPaidFasterRoute',
    markKey: NavigationRoutes.GetPaidFaster,
  },
  {
    testID: 'rate_check',
    images: [RateCheckTile],
    title: featured.rateCheck.title,
    description: featured.rateCheck.description,
    route: NavigationRoutes.RateCheckMore,
    markKey: NavigationRoutes.RateCheck,
  },
  {
    testID: 'night_mode',
    images: [DarkModeTile],
    title: manageAppTheme.options.nightMode,
    description: manageAppTheme.nightModeDescription,
    route: NavigationRoutes.ManageAppTheme,
    markKey: NavigationRoutes.ManageAppTheme,
  },
  {
    testID: 'load_availability',
    images: [LoadAvailabilityTile],
    title: T.routing.loadAvailability,
    description: loadAvailability.description,
    route: NavigationRoutes.LoadAvailabilityScreen,
    markKey: NavigationRoutes.LoadAvailabilityScreen,
  },
  {
    testID: 'profit_calculator',
    images: [ProfitCalculatorTile],
    title: featured.profitCalc.title,
    description: featured.profitCalc.description,
    route: NavigationRoutes.ProfitCalculatorMore,
    markKey: NavigationRoutes.ProfitCalculator,
  },
] as const;

/**
 * Taken from the navigator's own signature, the element type of its second argument, so it follows
 * when that signature changes.
 */
type Entry = Parameters<typeof NavigateUtil.navigator.resetAndNavigate>[1][number];

/**
 * The cast is needed because a route from the whole union cannot be matched to one particular
 * member of the entry type. The compiler therefore does not check here whether a route expects
 * params.
 */
const openInMore = (route: Entry['route']) =>
  NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.More, [{ route } as Entry]);

/** Doors to the tools of the More tab. */
export const FeaturedSection = () => {
  const partnerRoutes = useVavoravfundingNavigation();
  return (
    <SectionContainer
      sideButton={{ onPress: () => openInMore(NavigationRoutes.More) }}
      testID="featured_section"
      title={t(featured.title)}
    >
      <View style={styles.tools}>
        {tools.map(({ title, description, ...tool }) => (
          <FeaturedButton
            images={tool.images}
            markKey={tool.markKey}
            testID={tool.testID}
            accessibilityLabel={t(title)}
            description={t(description)}
            key={tool.testID}
            onPress={() => openInMore('door' in tool ? partnerRoutes[tool.door] : tool.route)}
            title={t(title)}
          />
        ))}
      </View>
    </SectionContainer>
  );
};

const styles = StyleSheet.create({
  // Takes back the margins of the outer tiles.
  tools: { flexDirection: 'row', flexWrap: 'wrap', margin: -Spacing.InterElementVertical },
});
