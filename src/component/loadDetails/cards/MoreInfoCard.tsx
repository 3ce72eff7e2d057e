/*
 * Shows how to reach the poster of a load, followed by rows with the remaining details. The card
 * passes all its props on to Contact, which picks one of four layouts by what the load carries: a
 * parade entry, a vHub entry, no phone or email, or the ordinary links. The detail rows share one
 * helper that puts the no-information symbol in place of an empty value.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ParadeBidButton } from '@/component/bids/ParadeBidButton';
import { onLoadMessage } from '@/component/loadDetails/actions/openForms';
import { useVhubBooking } from '@/component/loadDetails/actions/vHub';
import type { LoadCardProps } from '@/component/loadDetails/types';
import { LoadDetailsValueRow, renderLoadDetailsValueRowTextRight } from '@/component/ui/accordion/pieces';
import { RegularElevatedSurface } from '@/component/ui/layout/wrappers';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextContentDetail, TextContentDetailDarkBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { callNumber } from '@/store/appActions/callNumber';
import type { Load } from '@/util/domain/load';
import { isLoadCalled } from '@/util/load/status';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

/**
 * Used for both the card and Contact, because the card spreads its props into Contact unchanged; a
 * callback that Contact needs has to be added here.
 */
type ContactProps = Pick<
  LoadCardProps,
  'load' | 'onLoadCalled' | 'onEmailPress' | 'originUI' | 'shouldShowMessageButton'
>;

type LinkProps = { text: TextKey; onPress: () => void; testID: string };

/**
 * One text key gives both the visible words and the accessibility label, so the two cannot drift
 * apart.
 */
const Link = ({ text, ...rest }: LinkProps) => (
  <TappableTextContent accessibilityLabel={t(text)} isLine {...rest}>
    {t(text)}
  </TappableTextContent>
);

const Value = ({ children, testID }: { children?: string; testID?: string }) => (
  <TextContentDetailDarkBold style={styles.value} testID={testID}>
    {children}
  </TextContentDetailDarkBold>
);

/**
 * A component of its own because useVhubBooking is a hook: Contact reaches this case after a
 * condition, where calling a hook directly would break React's rule of a fixed hook order.
 */
const VhubLink = ({ load }: { load: Load }) => (
  <Link onPress={useVhubBooking(load)} testID="vhub_link" text={T.common.vHub.vHubBookWithButtonLabel} />
);

/** How the poster wants to hear from the carrier. */
const Contact = ({ load, onLoadCalled, onEmailPress, originUI, shouldShowMessageButton }: ContactProps) => {
  const { dispatchName, dispatchPhone, dispatchEmail, parade, vHub } = load;
  const name = dispatchName ? <Value testID="contact_name">{dispatchName}</Value> : null;
  // Built on every render, even without a phone number; the links that use it are drawn only when
  // dispatchPhone is set.
  const call = callNumber('LoadDetails_more_details', dispatchPhone, onLoadCalled);
  // Tested first, so a load with both parade and vHub gets the bid button. Calling is offered here
  // only if there is a quote as well as a number, and the message and email links are left out.
  if (parade) {
    return (
      <>
        {name}
        {parade.quote && dispatchPhone ? (
          <Link onPress={call} testID="call_link" text={T.general.call} />
        ) : null}
        <ParadeBidButton link load={load} />
      </>
    );
  }
  if (vHub) {
    return (
      <>
        {name}
        <VhubLink load={load} />
      </>
    );
  }
  // With neither phone nor email the contact ends here, before the message link, so that link
  // needs one of the two to appear.
  if (!dispatchPhone && !dispatchEmail) {
    return (
      <>
        <Value>{NO_INFORMATION_SYMBOL}</Value>
        <Value>{NO_INFORMATION_SYMBOL}</Value>
      </>
    );
  }
  return (
    <>
      {name}
      {dispatchPhone && (
        <Link
          onPress={call}
          testID="call_link"
          text={isLoadCalled(load) ? T.common.load.Call_again : T.general.call}
        />
      )}
      {shouldShowMessageButton && (
        <Link
          onPress={() => onLoadMessage(load.id, originUI)}
          testID="message_link"
          text={T.common.conversations.button}
        />
      )}
      {dispatchEmail ? <Link onPress={onEmailPress} testID="email_link" text={T.common.email} /> : null}
    </>
  );
};

/** Who to talk to, and the rest of what he wrote. */
export const LoadDetailsMoreInfoCard = memo((props: ContactProps) => {
  const { teamDriving, postReference, commodity, numberOfLoads, numberOfStops, notes } = props.load;
  const { moreInfo } = T.loadDetails;
  // The test is for a truthy value, so a number 0 would turn into the symbol. The two counts below
  // are therefore turned into strings first: '0' is truthy and shows as 0, while an empty note
  // shows the symbol.
  const row = (title: TextKey, testID: string, value?: string | number | null) => (
    <LoadDetailsValueRow
      renderRight={renderLoadDetailsValueRowTextRight(
        testID,
        String(value || NO_INFORMATION_SYMBOL),
        styles.value,
      )}
      title={t(title)}
    />
  );
  return (
    <RegularElevatedSurface style={styles.card} testID="more_info_card">
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(T.loadGeneric.moreInfo)}</TextContentDetail>
      <LoadDetailsValueRow renderRight={() => <Contact {...props} />} title={t(moreInfo.contact)} />
      {teamDriving && row(moreInfo.teamDriven, 'team_driven', t(T.common.yes))}
      {row(moreInfo.refNumber, 'reference', postReference)}
      {row(moreInfo.item, 'item', commodity)}
      {row(T.loadGeneric.qty, 'quantity', String(numberOfLoads ?? 0))}
      {row(T.loadGeneric.extraStops, 'extra_stops_count', String(numberOfStops ?? 0))}
      {row(moreInfo.loadNote, 'load_note', notes)}
    </RegularElevatedSurface>
  );
});
// The arrow function handed to memo has no name of its own, so the developer tools would otherwise
// show the card as anonymous.
LoadDetailsMoreInfoCard.displayName = 'LoadDetailsMoreInfoCard';

const styles = StyleSheet.create({
  card: {
    width: '100%',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.ElementPaddingVertical,
    marginBottom: 2,
    gap: Spacing.InterListElement,
  },
  value: { fontSize: FontSize.Content },
});
