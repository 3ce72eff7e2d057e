/*
 * Forms the top of a load's page from two surfaces: the company header with the location bar, and
 * below them a table of figures. The texts of the table are made by figuresOf from the load and
 * its stored route info, and the components here only lay them out. The outer card is memoised,
 * but the table subscribes to the store itself, so a change of route info reaches it without new
 * props.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadCardProps } from '@/component/loadDetails/types';
import { LoadDetailsValueRow, renderLoadDetailsValueRowTextRight } from '@/component/ui/accordion/pieces';
import { useSelector } from '@/component/ui/hooks/store';
import { RegularElevatedSurface } from '@/component/ui/layout/wrappers';
import { TextContentDetail, TextContentDetailDarkBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import type { Load } from '@/util/domain/load';
import { LoadDetailsCompanyHeader } from './CompanyHeader';
import { figuresOf } from './figures';
import { LoadDetailsLocationBar } from './LocationBar';

/**
 * Both amounts are finished texts. An empty perMile means that there is no such figure; a missing
 * color leaves the text component's default.
 */
type MoneyProps = { total: string; perMile: string; color?: ColorGroup; testID: string };

/**
 * The ternary matters: with a plain && an empty perMile would leave a bare string inside the View,
 * which React Native does not accept outside a text component. The two texts share a baseline and
 * wrap when the row is too narrow.
 */
const Money = ({ total, perMile, color, testID }: MoneyProps) => (
  <View style={styles.money} testID={testID}>
    <TextContentDetailDarkBold color={color} style={styles.value}>
      {total}
    </TextContentDetailDarkBold>
    {perMile ? (
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.perMile}>
        {perMile}
      </TextContentDetail>
    ) : null}
  </View>
);

export const LoadDetailInfoCard = ({ load }: { load: Load }) => {
  const { routeInfo } = useSelector(loadInfoOf(load.id));
  // Worked out anew at each render and kept nowhere, so the texts cannot lag behind the load or
  // the route info.
  const figures = figuresOf(load, routeInfo);
  // Returns a render function, not an element, which is why the rows below pass its result
  // straight to renderRight while the Money rows need an arrow. Both arguments are strings, so the
  // compiler would not notice if the test id and the value were swapped.
  const text = (testID: string, value: string) =>
    renderLoadDetailsValueRowTextRight(testID, value, styles.value);
  const { loadGeneric } = T;
  // The inner Views group rows: the gap of the card style falls only between direct children of
  // the surface, so rows within a group stand closer together. Moving a row out of its View
  // changes the spacing. The posted rate turns green on hasRate alone, not on the text it shows.
  return (
    <RegularElevatedSurface style={styles.card} testID="load_figures">
      <View>
        <LoadDetailsValueRow
          renderRight={() => (
            <Money
              color={figures.hasRate ? ColorGroup.MAIN_GREEN : undefined}
              perMile={figures.postedPerMile}
              testID="posted_rate"
              total={figures.postedRate}
            />
          )}
          title={t(loadGeneric.postedRate)}
        />
        <LoadDetailsValueRow
          renderRight={() => (
            <Money perMile={figures.averagePerMile} testID="average_rate" total={figures.averageRevenue} />
          )}
          title={t(loadGeneric.averageRate)}
        />
      </View>
      <View>
        <LoadDetailsValueRow
          renderRight={text('distance', figures.distance)}
          title={t(loadGeneric.distance)}
        />
        <LoadDetailsValueRow
          renderRight={text('driving_time', figures.drivingTime)}
          title={t(loadGeneric.drivingTime)}
        />
      </View>
      <LoadDetailsValueRow renderRight={text('trailer', figures.trailer)} title={t(T.loadDetails.trailer)} />
      <View>
        <LoadDetailsValueRow
          renderRight={text('load_size', figures.loadSize)}
          title={t(loadGeneric.loadSize)}
        />
        <LoadDetailsValueRow renderRight={text('length', figures.length)} title={t(loadGeneric.length)} />
        <LoadDetailsValueRow renderRight={text('weight', figures.weight)} title={t(loadGeneric.weight)} />
      </View>
    </RegularElevatedSurface>
  );
};

/**
 * isLoading and onExtraStopsPress are needed only by the location bar. There is no onCollapse, as
 * nothing here folds.
 */
type Props = Pick<LoadCardProps, 'load' | 'isLoading' | 'onExtraStopsPress'>;

/** The load at a glance: who, where, when and for how much. */
export const LoadDetailsGeneralInfoCard = memo(({ load, isLoading, onExtraStopsPress }: Props) => (
  <View testID="general_info_card">
    <RegularElevatedSurface style={styles.card}>
      <LoadDetailsCompanyHeader load={load} />
      <LoadDetailsLocationBar isLoading={isLoading} load={load} onExtraStopsPress={onExtraStopsPress} />
    </RegularElevatedSurface>
    <LoadDetailInfoCard load={load} />
  </View>
));
// As with the credit rating card, memo around an arrow function leaves the component nameless
// without this.
LoadDetailsGeneralInfoCard.displayName = 'LoadDetailsGeneralInfoCard';

/**
 * Both surfaces use the card style, so its small bottom margin parts them and also follows the
 * second one.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.ElementPaddingVertical,
    marginBottom: 2,
    gap: Spacing.ElementPaddingVertical,
  },
  value: { fontSize: FontSize.Content },
  money: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap' },
  perMile: { marginLeft: Spacing.InterElementHorizontal },
});
