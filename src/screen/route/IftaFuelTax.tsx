/*
 * Shows the miles for each state in the US and Canada, with a button to download them as a report.
 * It fetches nothing itself: the mileage, two separate loading flags and the handlers all come
 * from the caller. Table and button do not depend on each other, so the report can be asked for
 * while the table is loading or has failed.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { NextPageError } from '@/component/loadSearch/results/list/furniture';
import { DownloadIcon } from '@/component/ui/icon/documents';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import {
  TextBody,
  TextContentBold,
  TextContentDetail,
  TextContentDetailBold,
} from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { ANDROID_MAX_SDK_FOR_STORAGE_PERMISSION } from '@/platform/exportFile.types';
import { dashIfUndefined } from '@/util/misc/values';
import type { StateMileage } from '@/util/route/types';

const texts = T.common.pcMiler;
const { US, Canada } = T.common.loadAvailability.regionTypes;

/**
 * A country whose list is missing or empty is left out together with its heading. The length is
 * made a boolean first, because a bare 0 would otherwise be handed to React Native, which accepts
 * no number outside a text element. States are keyed by name, so each may occur once per country.
 */
export const StateMileageTable = ({ us, canada }: StateMileage) => (
  <>
    {(
      [
        [US, us?.mileages],
        [Canada, canada?.mileages],
      ] as const
    ).map(
      ([country, mileages]) =>
        !!mileages?.length && (
          <View key={country} style={styles.table} testID="state_mileage">
            <TextContentBold>{t(country)}</TextContentBold>
            {mileages.map(({ state, mileage }) => (
              <View key={state} style={styles.row}>
                <TextContentDetail>{state}</TextContentDetail>
                <TextContentDetail>{`${dashIfUndefined(mileage)} ${t(T.common.miles_short)}`}</TextContentDetail>
              </View>
            ))}
          </View>
        ),
    )}
  </>
);

/**
 * Worked out once, as the platform cannot change while the app runs. On Android the version is the
 * API level, while iOS gives a string, hence the platform check first. A level equal to the limit
 * shows no note; the next one up does.
 */
const needsAppForCsv =
  Platform.OS === 'android' && Number(Platform.Version) > ANDROID_MAX_SDK_FOR_STORAGE_PERMISSION;

type Props = {
  /**
   * Concerns the table only and has no effect on the download button.
   */
  isLoading: boolean;
  /** The report is on its way: a press waits for it. */
  isLoadingReport: boolean;
  /**
   * Undefined while nothing is loading counts as a failure and offers a retry. An object without
   * any states gives neither a table nor an error.
   */
  stateMileage?: StateMileage;
  onRetry: () => void;
  /**
   * A report on its way only swaps the icon for a spinner and does not disable the button here, so
   * this can be called again in the meantime.
   */
  onDownload: () => void;
};

/** The miles in each state, to look at and to hand in. */
export const IftaFuelTax = ({ isLoading, isLoadingReport, stateMileage, onRetry, onDownload }: Props) => (
  <View style={styles.content}>
    {isLoading && <ActivityIndicator />}
    {!isLoading && !stateMileage && <NextPageError onRetry={onRetry} />}
    {stateMileage && <StateMileageTable {...stateMileage} />}
    <Touchable accessibilityLabel={t(texts.downloadIftaReport)} onPress={onDownload} testID="download_report">
      <View style={styles.button}>
        {isLoadingReport ? (
          <ActivityIndicator />
        ) : (
          <SvgWrapper stroke={ColorGroup.MAIN_ORANGE} Svg={DownloadIcon} />
        )}
        <TextContentDetailBold color={ColorGroup.MAIN_ORANGE} style={styles.label}>
          {t(texts.downloadIftaReport)}
        </TextContentDetailBold>
      </View>
    </Touchable>
    {needsAppForCsv && (
      <TextBody color={ColorGroup.SUBTEXT_GRAY}>{t(texts.iftaReportDownloadWarning)}</TextBody>
    )}
  </View>
);

/**
 * The button has a minimum height instead of a fixed one and its label may shrink, so a long
 * translation can wrap beside the icon.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
  table: { width: '100%', gap: Spacing.InterListElement },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { flexDirection: 'row', alignItems: 'center', minHeight: ElementSize.ButtonHeight },
  label: { flexShrink: 1, marginLeft: Spacing.InterElementHorizontal },
});
