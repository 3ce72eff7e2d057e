/*
 * Assembles the steps of a request to have an invoice paid early: the payment schedule, the load
 * folder, the invoice, the rate confirmation and the bill of lading, with a free note below them.
 * The screen keeps no state itself; the checkbox and the note dispatch their changes under the
 * request key and are drawn from the open request. The invoice step offers two ways that exclude
 * each other: the partner creates the invoice, or the user supplies a document.
 */
import { StyleSheet, View } from 'react-native';
import { getPaidFaster } from '@/component/partners/offers';
import { useDispatch } from '@/component/ui/hooks/store';
import { TextField } from '@/component/ui/input/TextField';
import { TextWithCheckbox } from '@/component/ui/layout/stepContents';
import type { StepperRow } from '@/component/ui/layout/stepperRows';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { AnalyticsAction } from '@/reporting/analytics';
import { DEFAULT_MAX_FIELD_LENGTH } from '@/util/domain/links';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { RequestBuilder, StepLine, useCommonRows, useOpenRequest } from './RequestBuilder';
import { shortScheduleName } from './shortScheduleName';

const texts = T.quotes.getPaidFaster.requestBuilder;

/** The partner pays the invoice of a load early. */
export const GetPaidFasterRequestBuilderScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { requestKey, request, isFolderFixed } = useOpenRequest(getPaidFaster);
  // The notes stand beside the steps and not among them, which is why they have an action of their
  // own and no row.
  const { steps, additionalNotes } = request;
  const { update, updateNote } = getPaidFaster.requests;
  const context = { offer: getPaidFaster, requestKey, steps };
  // The invoice step needs documentLine, which gives only the line for a document, because it puts
  // a checkbox above it; the plain document steps take a whole row from documentRow.
  const { documentLine, documentRow, folderRow, changeOrSelect } = useCommonRows(context, isFolderFixed);
  const { invoiceType, paymentSchedule } = steps;
  // False both without an invoice type and for one without the flag, so that the checkbox gets a
  // real boolean.
  const isInvoiceOfPartner = invoiceType?.isVavoravFundingInvoice ?? false;

  // Built anew in each render, because the contents close over the current steps; rows kept from
  // an earlier render would show old choices and toggle the checkbox from an old state.
  const rows: StepperRow[] = [
    {
      key: 'paymentSchedule',
      title: t(texts.paymentSchedule),
      // The short name is made only when a schedule is there, since friendlyName cannot be read
      // from undefined; until then the line has no value.
      renderContent: ({ isDisabled }) => (
        <StepLine
          action="PaySched"
          actionTitle={changeOrSelect(paymentSchedule)}
          isDisabled={isDisabled}
          label={t(texts.fundingSchedule)}
          offer={getPaidFaster}
          onPress={() =>
            navigatePush(
              navigation,
              NavigationRoutes.GetPaidFasterPaymentScheduleSelector,
              { requestKey },
              requestKey,
            )
          }
          title={t(texts.paymentSchedule)}
          value={paymentSchedule && shortScheduleName(paymentSchedule.friendlyName)}
        />
      ),
    },
    folderRow(NavigationRoutes.GetPaidFasterLoadNumberSelectorStack),
    {
      key: 'invoiceType',
      title: t(texts.uploadInvoice),
      // Checking sends an invoice type that holds only the flag, and unchecking sends undefined,
      // so neither carries over a document chosen before. While the box is checked the document
      // line is disabled, which keeps the two ways apart. The event names what the press will do
      // and not the present state: a checked box reports UnCheck.
      renderContent: ({ isDisabled }) => (
        <>
          <TextWithCheckbox
            eventData={{
              feature: getPaidFaster.code,
              location: 'Stepper',
              action: `Invoice_${isInvoiceOfPartner ? AnalyticsAction.UnCheck : AnalyticsAction.Check}`,
            }}
            isChecked={isInvoiceOfPartner}
            isDisabled={isDisabled}
            onPress={() =>
              dispatch(
                update(requestKey, {
                  invoiceType: isInvoiceOfPartner ? undefined : { isVavoravFundingInvoice: true },
                }),
              )
            }
            testID="partner_creates_invoice"
            text={t(texts.tfCreatesInvoice)}
          />
          {documentLine(
            'invoiceType',
            t(texts.uploadInvoice),
            invoiceType?.invoiceDocument,
            'Invoice',
            isDisabled || isInvoiceOfPartner,
          )}
        </>
      ),
    },
    documentRow('rateConfirmation', t(T.quotes.requestBuilderCommon.uploadRateConfirmation), 'RateConf'),
    documentRow('billOfLading', t(texts.uploadBillOfLading), 'BOL'),
  ];
  // The note is dispatched at each change of its text and not on leaving, so the field shows what
  // the store holds and there is no separate draft to save.
  return (
    <RequestBuilder
      headline={<TextContentDetail>{t(T.quotes.getPaidFaster.subTitle)}</TextContentDetail>}
      offer={getPaidFaster}
      request={request}
      requestKey={requestKey}
      rows={rows}
    >
      <View style={styles.note}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{t(texts.specialInstructions)}</TextContentDetail>
        <TextField
          accessibilityLabel={t(texts.note)}
          label={t(texts.note)}
          maxLength={DEFAULT_MAX_FIELD_LENGTH}
          multiline
          onChangeText={note => dispatch(updateNote(requestKey, note))}
          scrollEnabled={false}
          testID="note_input"
          value={additionalNotes}
        />
      </View>
    </RequestBuilder>
  );
};

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: Spacing.ScreenSide,
    paddingBottom: Spacing.InterSection,
    gap: Spacing.InterElementVertical,
  },
});
