/*
 * Lets the user choose a recipient for the gathered documents, correct the recipient's details and
 * send. The recipient is local state that is copied into the store's form on each change, while
 * the documents are read from that form, and the two are joined for checking and sending. A send
 * is dispatched under this screen's request key; the matching sent entry locks the inputs, and its
 * success opens the confirmation. A failure leaves everything as typed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AttachedDocumentsList } from '@/component/documents/AttachedDocuments';
import { LOAD_ID } from '@/component/documents/params';
import { InputFormContainer } from '@/component/ui/form/sections';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { VavoravFundingLogo } from '@/component/ui/icon/illustration/logos';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { RadioList, type RadioOption } from '@/component/ui/selection/selectLists';
import { TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { sendDocuments, updateSendDocumentsForm } from '@/store/documents/actions';
import { RecipientType } from '@/store/documents/types';
import { doDocumentsExceedSizeLimitForSending } from '@/util/documents/records';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { RecipientFields } from './RecipientFields';
import {
  isRecipientValid,
  posterOf,
  type Recipient,
  selectLoad,
  someoneElse,
  typedBefore,
  vavoravFunding,
} from './recipients';

const { Company, VavoravFunding, Other } = RecipientType;
const texts = T.common.myDocuments.sendDocuments;

const Warning = ({ text }: { text: string }) => (
  <TextContentBold color={ColorGroup.ERROR_RED} style={styles.warning} testID="send_warning">
    {text}
  </TextContentBold>
);

/** Sends the gathered documents out of the app, by e-mail, fax or both. */
export const SendDocumentsScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const loadID = useRouteParams<NavigationRoutes.SendDocuments>()[LOAD_ID];
  const { formInfo, sent, shouldShowBrokerAsPossibleRecipient } = useSelector(
    ({ documents }) => documents.sendDocuments,
  );
  const load = useSelector(selectLoad(loadID));
  // Worked out once, on the first render. If the load details change or vanish from the store
  // later, the company option stays as it was.
  const [poster] = useState(() => (shouldShowBrokerAsPossibleRecipient && load ? posterOf(load) : undefined));
  // The first match wins: what was typed earlier for this load, then the poster, then the funding
  // partner. If the form holds a name typed under Other for load "7", opening with "7" restores
  // it, while opening with "8" falls through to the poster or the partner.
  const [recipient, setRecipient] = useState<Recipient>(
    () => typedBefore(formInfo, loadID, poster) ?? poster ?? vavoravFunding(),
  );
  const [wasSendPressed, setSendPressed] = useState(false);
  const key = useRequestKey();
  // The sent entry may belong to another request; comparing its id keeps a foreign one from
  // locking this screen.
  const isSending = sent?.id === key && sent.isRunning;
  const { documents } = formInfo;

  // More documents are chosen on the screen below: what was typed must be there again.
  useEffect(() => {
    // The load ID is stored along with the recipient because typedBefore compares it before
    // restoring anything. The documents are left out, as this effect does not own them.
    dispatch(updateSendDocumentsForm({ ...recipient, loadID }));
  }, [dispatch, loadID, recipient]);

  useOutcome(sent, key, ({ isSuccess }) => {
    if (isSuccess) navigatePush(navigation, NavigationRoutes.DocumentsSentScreen);
  });

  // Switching swaps in the preset of the chosen option, so edits made under the previous one are
  // lost. RecipientFields is keyed by the selected type and therefore remounts, forgetting which
  // fields were filled; with the pressed flag cleared too, the new fields start without errors.
  const choose = (chosen: RecipientType) => {
    setSendPressed(false);
    // The company option is listed only when there is a poster, so this test mainly gives
    // setRecipient a defined value.
    if (chosen === Company && poster) setRecipient(poster);
    else setRecipient(chosen === Other ? someoneElse : vavoravFunding());
  };
  const { selectedRecipient } = recipient;
  const isToPartner = selectedRecipient === VavoravFunding;
  // Built from the local recipient instead of formInfo, because the store receives it in an effect
  // and is one step behind during the render that follows a change.
  const form = { ...recipient, documents };
  const send = () => {
    // Set before the checks, so that a press that sends nothing still makes the fields show what
    // is missing.
    setSendPressed(true);
    // The partner has to skip the rules: its preset has neither e-mail nor fax, and the either-way
    // rule would reject it.
    if (documents.length > 0 && !isSending && (isToPartner || isRecipientValid(form)))
      dispatch(sendDocuments(form, key));
  };

  // The poster comes first when there is one; the other two options are offered in any case.
  const options: RadioOption<RecipientType>[] = [
    ...(poster ? [{ key: Company, value: Company, displayValue: poster.recipientCompanyName }] : []),
    {
      key: VavoravFunding,
      value: VavoravFunding,
      displayValue: t(texts.vavoravFunding),
      subtitle: t(T.quotes.getPaidFaster.title),
      rightImage: <VavoravFundingLogo />,
    },
    { key: Other, value: Other, displayValue: t(texts.other) },
  ];
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.send),
        accessibilityLabel: t(T.general.send),
        isLoading: isSending,
        onPress: send,
        testID: 'send_documents',
      }}
      testID="send_documents_screen"
    >
      {documents.length === 0 && <Warning text={t(texts.banner.noDocuments.content)} />}
      {doDocumentsExceedSizeLimitForSending(documents) && (
        <Warning text={t(texts.banner.limitExceeded.title)} />
      )}
      <AttachedDocumentsList
        documents={documents}
        onChange={left => dispatch(updateSendDocumentsForm({ documents: left }))}
        shouldDisableButtons={isSending}
      />
      <InputFormContainer backgroundColor={ColorGroup.TRANSPARENT}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.sendTo)}</TextContentDetail>
        <RadioList
          isTextOnTheRight
          onSelectionChange={choose}
          options={options}
          selectedKey={selectedRecipient}
          testID="recipients"
        />
        <RecipientFields
          form={form}
          isDisabled={isSending}
          isFixed={isToPartner}
          key={selectedRecipient}
          onChange={(field, value) => setRecipient(known => ({ ...known, [field]: value }))}
          showsAll={wasSendPressed}
        />
      </InputFormContainer>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({ warning: { textAlign: 'center', margin: Spacing.ScreenSide } });
