/*
 * Renders a route as two blocks of text, a summary of its figures and the list of its stops. Both
 * take the same load and directions. The summary has its values worked out by getSummaryRoadInfo,
 * while the stop list formats the places in the directions itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextContentBold, TextContentDetail, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { Load } from '@/util/domain/load';
import { isWithManualPostedExtraStops } from '@/util/load/status';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { formatRoutePlace, getSummaryRoadInfo } from '@/util/route/directions';
import type { RouteDirections } from '@/util/route/types';

const texts = T.common.pcMiler;

type Props = { load: Load; directions: RouteDirections };
type FactProps = { label: string; color?: ColorGroup; testID?: string; children: ReactNode };

/**
 * The value is nested inside the label's text, so both run on in one line. No space is put between
 * them, which is why the toll label below adds its own.
 */
const Fact = ({ label, color, testID, children }: FactProps) => (
  <TextContentDetail testID={testID}>
    {label}
    <TextContentDetailBold color={color}>{children}</TextContentDetailBold>
  </TextContentDetail>
);

export const SummaryRoadInfo = ({ load, directions }: Props) => {
  // A mileage of undefined or the number 0 is shown as the no-information symbol instead of a
  // distance. The other values are printed as they come.
  const { origin, destination, mileage, time, tollCost } = getSummaryRoadInfo(load, directions);
  return (
    <View style={styles.section} testID="summary_road_info">
      <TextContentBold>{t(texts.summaryRoadInfo.title)}</TextContentBold>
      <Fact label={t(texts.summary.start)}>{origin}</Fact>
      <Fact label={t(texts.summary.end)}>{destination}</Fact>
      <Fact label={t(texts.summary.totalDistance)} testID="total_distance">
        {mileage ? `${mileage} ${t(T.common.miles)}` : NO_INFORMATION_SYMBOL}
      </Fact>
      <Fact label={t(texts.summary.totalDrivingTime)}>{time}</Fact>
      <Fact color={ColorGroup.ERROR_RED} label={`${t(texts.summaryRoadInfo.totalTollCost)} `}>
        {tollCost}
      </Fact>
    </View>
  );
};

/**
 * The reverse of Fact: here the label is bold and the value plain. The label must bring its own
 * trailing space, as "Origin: " does.
 */
const Stop = ({ label, place }: { label: string; place: string }) => (
  <TextContentDetail>
    <TextContentDetailBold>{label}</TextContentDetailBold>
    {place}
  </TextContentDetail>
);

export const StopsInfo = ({ load, directions }: Props) => {
  const { extraStops, numberOfStops } = load;
  // Stops posted by hand appear as one line with their number. Otherwise each stop gets a line
  // counted from 1, so index 0 is labelled with value 1. If the directions have no stops, origin
  // and destination stand next to each other.
  return (
    <View style={styles.section} testID="stops_info">
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.stops)}</TextContentDetail>
      <Stop label="Origin: " place={formatRoutePlace(directions.origin)} />
      {isWithManualPostedExtraStops(extraStops, numberOfStops) ? (
        <Stop label={`${t(texts.stops)}: `} place={String(numberOfStops)} />
      ) : (
        directions.stops?.map((stop, index) => (
          <Stop key={index} label={t(texts.stop, { value: index + 1 })} place={formatRoutePlace(stop)} />
        ))
      )}
      <Stop label="Dest: " place={formatRoutePlace(directions.destination)} />
    </View>
  );
};

const styles = StyleSheet.create({ section: { padding: Spacing.ScreenSide, gap: Spacing.InterListElement } });
