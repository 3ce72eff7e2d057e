/*
 * Takes the user from a load to its booking website by way of a dialog. The hook returns a press
 * handler that shows the dialog and reports BookItWith; the button inside the dialog reports
 * Proceed and opens the address. The two events thus count the offer and the departure separately.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/ui/button/Button';
import { useDispatch } from '@/component/ui/hooks/store';
import { TruckIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContent, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { links } from '@/platform/links';
import { createVhubBookingTrackData, track, VhubEvent } from '@/reporting/tracking';
import { showDialog } from '@/store/dialog/actions';
import { websiteAddress } from '@/util/domain/links';
import type { Load } from '@/util/domain/load';

type Props = { vHubURL?: string; loadId?: string };

/** Says that the user leaves the app before it lets him go. */
export const VhubBookWithDialog = ({ vHubURL, loadId }: Props) => {
  const proceed = () => {
    // A missing URL, or one that websiteAddress turns into nothing, ends the press here, so
    // Proceed is reported only with an address to open and a load id to report.
    const address = vHubURL && websiteAddress(vHubURL);
    if (!address || !loadId) return;
    track(createVhubBookingTrackData(VhubEvent.Proceed, loadId));
    // The event has gone out before the link is tried, so it counts attempts; a failed opening is
    // swallowed and shows nothing to the user.
    links.open(address).catch(() => undefined);
  };
  const { vHub } = T.common;
  return (
    <View style={styles.content} testID="vhub_dialog">
      <SvgWrapper height={72} stroke={ColorGroup.MAIN_GREEN} strokeWidth={1} Svg={TruckIcon} width={72} />
      <TextContent>{t(vHub.vHubPopupDetails)}</TextContent>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(vHub.vHubPopupSubDetails)}</TextContentDetail>
      <Button onPress={proceed} testID="vhub_proceed" title={t(vHub.vHubPopupButtonLabel)} />
    </View>
  );
};

/** The press that offers to book a load where its poster takes bookings. */
export const useVhubBooking = ({ id, vHub }: Pick<Load, 'id' | 'vHub'>) => {
  const dispatch = useDispatch();
  return () => {
    dispatch(
      showDialog({
        title: t(T.common.vHub.vHubPopupHeader),
        buttons: [],
        dismissable: true,
        hasCloseButton: true,
        // The dialog's own button list is empty because this content brings its button along. The
        // id and URL are those of the render that made the handler.
        renderContent: () => <VhubBookWithDialog loadId={id} vHubURL={vHub?.url} />,
      }),
    );
    track(createVhubBookingTrackData(VhubEvent.BookItWith, id));
  };
};

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: Spacing.InterSection,
    paddingHorizontal: Spacing.ScreenSide,
    paddingBottom: Spacing.ScreenSideWide,
  },
});
