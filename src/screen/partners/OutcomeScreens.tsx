/*
 * Builds the full-screen messages that follow a partner request: five for a sent one, made by a
 * single factory and differing only in their texts, and one for a failed one.
 */
import { StyleSheet } from 'react-native';
import { FullScreenErrorMessage, FullScreenItemSentMessage } from '@/component/ui/message/FullScreenMessage';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { T, t, type TextKey } from '@/i18n/t';

/** The middle text is the one to remember. */
const sentScreen = (before: TextKey, bold?: TextKey, after?: TextKey) => {
  // The texts are translated here, in the render, and not in the factory, which runs while the
  // module loads; translating there would keep the texts of that moment for good.
  const SentScreen = () => (
    <FullScreenItemSentMessage
      customSubtitle={
        <TextContent style={styles.text} testID="subtitle">
          {t(before)}
          {bold && <TextContentBold>{t(bold)}</TextContentBold>}
          {after && t(after)}
        </TextContent>
      }
      title={t(T.quotes.requestSent)}
    />
  );
  return SentScreen;
};

const { fuelAdvance, getPaidFaster, saveAtThePump, roadsideAssistance, truckingAuthority } = T.quotes;
const { content1, content2, content3 } = getPaidFaster.requestSubmitted;

/**
 * Its own first text goes before the middle and last text of getPaidFaster, so a change to those
 * two shows on both screens.
 */
export const VavoravFundingRegistrationSentScreen = sentScreen(
  saveAtThePump.registrationSubmitted,
  content2,
  content3,
);
export const GetPaidFasterRequestSubmitted = sentScreen(content1, content2, content3);
export const FuelAdvanceRequestSubmitted = sentScreen(
  fuelAdvance.requestSubmitted.content1,
  fuelAdvance.requestSubmitted.content2,
  fuelAdvance.requestSubmitted.content3,
);
export const RoadsideAssistanceRegistrationSentScreen = sentScreen(roadsideAssistance.requestMessage);
export const TruckingAuthorityRegistrationSentScreen = sentScreen(truckingAuthority.requestMessage);

/** Below it the request waits as it was. */
export const VavoravFundingRequestError = () => {
  const { title, subtitle } = T.general.genericErrorPage;
  return <FullScreenErrorMessage subtitle={t(subtitle)} title={t(title)} />;
};

/**
 * May stand below the factory calls, as styles is read only when a screen renders.
 */
const styles = StyleSheet.create({ text: { textAlign: 'center' } });
