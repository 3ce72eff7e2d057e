/*
 * A form that emails whoever posted a load, with ready-made questions and a bid where the route
 * asks for them. The questions are added to the same comment the user types in, and sending joins
 * the bid line and the comment into one text. The outcome comes back through the store: false
 * unlocks the form with its text intact, true opens a thank-you dialog. That outcome is cleared
 * when the form opens and again when the dialog closes, which also leaves the screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BROKER_NAME, LOAD_ID, SHOULD_SHOW_OPTIONS_AND_BID_SECTION } from '@/component/loadDetails/params';
import { BaseDialog, BaseDialogTextContent } from '@/component/ui/dialog/BaseDialog';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { TextField } from '@/component/ui/input/TextField';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { clearEmailSendingState, sendEmailToBroker } from '@/store/loadDetails/actions';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import { formatNumberWithDecimals } from '@/util/profit/numbers';
import { validateBid } from '@/util/validation/bid';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/**
 * Limits what can be typed into the comment field. The bid line is put in front on sending and
 * comes on top of this.
 */
const COMMENT_MAX_LENGTH = 2000;

const texts = T.loadDetails.emailFormPopup;
const { option1, option2, option3, option4 } = texts.options;

/**
 * An empty bid counts as valid because a bid is optional and an invalid one disables the send
 * button.
 */
const NO_BID = { value: '', isValid: true };

type ChipProps = { content: string; onPress: (content: string) => void; isDisabled: boolean; testID: string };

const TouchableOptionChip = ({ content, onPress, isDisabled, testID }: ChipProps) => {
  // A style needs an actual colour value, so the colour group is resolved against the current
  // theme here, unlike in the props below, which take the group itself.
  const borderColor = getColor(useTheme(), ColorGroup.MAIN_ORANGE);
  return (
    <Touchable
      accessibilityLabel={content}
      colorRipple={ColorGroup.RIPPLE_ORANGE}
      disabled={isDisabled}
      onPress={() => onPress(content)}
      style={[styles.chip, { borderColor }]}
      testID={testID}
    >
      <TextContentBold color={ColorGroup.MAIN_ORANGE} style={styles.centred}>
        {content}
      </TextContentBold>
    </Touchable>
  );
};

type SentProps = { isVisible: boolean; brokerName: string; onClose: () => void };

/**
 * The continue button and a dismissal both run onClose, so either way the outcome is cleared and
 * the form closes.
 */
const SentDialog = ({ isVisible, brokerName, onClose }: SentProps) => (
  <BaseDialog
    buttons={[
      { title: t(T.common.continue), color: ColorGroup.MAIN_ORANGE, onPress: onClose, testID: 'continue' },
    ]}
    dismissable
    hasCloseButton
    onDismiss={onClose}
    title={t(texts.header)}
    visible={isVisible}
  >
    <TextContentBold style={styles.centred}>{t(T.general.thankYou)}</TextContentBold>
    <BaseDialogTextContent style={styles.centred} testID="email_sent">
      {t(texts.emailSent, { name: brokerName }) + t(texts.recommendCalling)}
    </BaseDialogTextContent>
  </BaseDialog>
);

/** Writes to whoever posted the load. What is typed stays until it is sent. */
export const SendEmailToBrokerScreen = () => {
  const {
    [LOAD_ID]: loadID = '',
    [BROKER_NAME]: brokerName = '',
    [SHOULD_SHOW_OPTIONS_AND_BID_SECTION]: hasOptions = false,
  } = useRouteParams<NavigationRoutes.LoadDetailsEmailContactForm>();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [comment, setComment] = useState('');
  // The input below reports validity with each change. An emptied field counts as valid, a filled
  // one only if the validation says exactly true, so a missing result blocks sending.
  const [bid, setBid] = useState(NO_BID);
  // Set on sending and reset only by a failure, so after a success the form stays locked behind
  // the dialog. The dialog needs this flag as well as a positive outcome, so it cannot open before
  // the user has sent something.
  const [isSending, setSending] = useState(false);
  // Compared with true and false below and not by truthiness, since a missing outcome is neither a
  // success nor a failure.
  const isSent = useSelector(loadInfoOf(loadID)).isEmailSentSuccessfully;

  // An answer to an earlier form says nothing about this one.
  useEffect(() => {
    dispatch(clearEmailSendingState(loadID));
  }, [dispatch, loadID]);
  useEffect(() => {
    // Only an explicit false unlocks the form; a missing outcome must not do so while the email is
    // on its way.
    if (isSent === false) setSending(false);
  }, [isSent]);

  // Works on the latest comment, so two quick taps both count. The space in front is added only
  // after existing text, and the one behind lets the user type on: "Hi" with "Still open?" becomes
  // "Hi Still open? ", an empty comment becomes "Still open? ".
  const add = (question: string) => setComment(current => `${current}${current && ' '}${question} `);
  const send = () => {
    if (isSending) return;
    // Without a bid, && yields the empty value itself and just the comment is sent. With one, the
    // formatted bid stands on its own line above the comment.
    const bidLine = bid.value && `${t(texts.bidAmount, { bid: formatNumberWithDecimals(bid.value) })}\n`;
    dispatch(sendEmailToBroker(loadID, bidLine + comment));
    setSending(true);
  };
  const close = () => {
    dispatch(clearEmailSendingState(loadID));
    navigatePop(navigation);
  };

  // Sending takes a valid bid field and at least one of bid and comment. A comment alone or a
  // valid bid alone is enough; a comment next to an invalid bid is not.
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.send),
        accessibilityLabel: t(T.general.send),
        disabled: !bid.isValid || (!comment && !bid.value),
        isLoading: isSending,
        onPress: send,
        testID: 'send_email',
      }}
      testID="email_form"
    >
      <View style={styles.form}>
        <TextContentDetail style={styles.centred}>{t(texts.subtitle)}</TextContentDetail>
        {hasOptions && (
          <>
            <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.options.title)}</TextContentDetail>
            {[option1, option2, option3, option4].map((option, index) => (
              <TouchableOptionChip
                content={t(option)}
                isDisabled={isSending}
                key={option}
                onPress={add}
                testID={`email_option_${index + 1}`}
              />
            ))}
            <TextContent style={styles.centred}>{t(T.common.or)}</TextContent>
            <ValidatedTextInput
              changeParameterState={({ value, isValid }) =>
                setBid({ value: value ?? '', isValid: !value || isValid === true })
              }
              disabled={isSending}
              ignoreValidation={!bid.value}
              keyboardType="decimal-pad"
              label={t(texts.options.placeholder)}
              onBlur={() => {
                // On leaving the field, a valid bid is replaced by its formatted version, while an
                // invalid one stays as typed for the user to correct. Sending formats the value
                // again, so the formatter has to cope with its own output.
                if (bid.value && bid.isValid) {
                  setBid({ value: formatNumberWithDecimals(bid.value), isValid: true });
                }
              }}
              returnKeyType="done"
              testID="email_bid"
              validate={validateBid}
              value={bid.value}
            />
          </>
        )}
        <TextField
          disabled={isSending}
          maxLength={COMMENT_MAX_LENGTH}
          multiline
          numberOfLines={6}
          onChangeText={setComment}
          placeholder={t(texts.comments)}
          testID="email_comment"
          value={comment}
        />
      </View>
      <SentDialog brokerName={brokerName} isVisible={isSending && isSent === true} onClose={close} />
    </ScrollableModalScreenView>
  );
};

/**
 * Half the minimum height as the radius gives a chip of that height fully round ends.
 */
const styles = StyleSheet.create({
  form: { padding: Spacing.ScreenSide, gap: Spacing.ElementPaddingVertical },
  centred: { textAlign: 'center' },
  chip: {
    width: '100%',
    minHeight: ElementSize.ButtonHeight,
    padding: Spacing.InterElementVertical,
    borderWidth: 1,
    borderRadius: ElementSize.ButtonHeight / 2,
    justifyContent: 'center',
  },
});
