/*
 * Assembles the steps of a fuel advance request: the amount, the way to receive the money, the
 * load folder, the rate confirmation and the delivery document. The screen holds no state of its
 * own; it reads the open request, gives its steps to the shared row helpers and hands the rows to
 * RequestBuilder. The amount and the funding type are chosen on other stacks, which get only the
 * request key, and the amount entered there comes back through the store.
 */
import { View } from 'react-native';
import { fuelAdvance } from '@/component/partners/offers';
import { InfoButton } from '@/component/ui/button/InfoButton';
import { useDispatch } from '@/component/ui/hooks/store';
import type { StepperRow } from '@/component/ui/layout/stepperRows';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { navigateToAnotherStack } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { RequestBuilder, StepLine, useCommonRows, useOpenRequest } from './RequestBuilder';

const texts = T.quotes.fuelAdvance.requestBuilder;

const Fees = () => {
  // The last three texts are rendered from a list with their text keys as React keys, so they must
  // differ from each other.
  const { content1, content2, content3, content4, content5 } = texts.dialog;
  return (
    <View>
      <TextContent>{t(content1)}</TextContent>
      <TextContentBold style={{ marginVertical: Spacing.InterSection }}>{t(content2)}</TextContentBold>
      {[content3, content4, content5].map(line => (
        <TextContent key={line}>{t(line)}</TextContent>
      ))}
    </View>
  );
};

/** Money for fuel before the load is paid. */
export const FuelAdvanceRequestBuilderScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { requestKey, request, isFolderFixed } = useOpenRequest(fuelAdvance);
  const { steps } = request;
  // The row helpers and RequestBuilder have to get the same offer and key, or the rows could show
  // one request and change another.
  const context = { offer: fuelAdvance, requestKey, steps };
  const { documentRow, folderRow, changeOrSelect } = useCommonRows(context, isFolderFixed);

  // The dialog is opened through the store, so the screen keeps no flag for it and the OK button
  // has to dispatch its dismissal.
  const showFees = () =>
    dispatch(
      showDialog({
        title: t(texts.dialog.title),
        renderContent: () => <Fees />,
        dismissable: true,
        buttons: [createOkButton(() => dispatch(dismissDialog()))],
      }),
    );

  const rows: StepperRow[] = [
    {
      key: 'desiredAmount',
      title: t(texts.enterAmount),
      // Whether the step is disabled is decided where the row is rendered, so it has to be passed
      // on, or the line would not know. An amount of 1250 shows as "$1250"; before one is entered,
      // the dollar sign stands before the symbol for no information.
      renderContent: ({ isDisabled }) => (
        <StepLine
          action="Amount"
          actionTitle={changeOrSelect(steps.desiredAmount)}
          isDisabled={isDisabled}
          label={t(texts.amount)}
          offer={fuelAdvance}
          onPress={() =>
            navigateToAnotherStack(navigation, NavigationRoutes.FuelAdvanceAmountInputStack, { requestKey })
          }
          title={t(texts.enterAmount)}
          value={`$${steps.desiredAmount ?? NO_INFORMATION_SYMBOL}`}
        />
      ),
    },
    {
      key: 'fundingType',
      title: t(texts.howReceiveFunds),
      // Unlike the amount, a funding type not yet chosen gives no value at all, and no symbol in
      // its place.
      renderContent: ({ isDisabled }) => (
        <StepLine
          action="Funds"
          actionTitle={changeOrSelect(steps.fundingType)}
          isDisabled={isDisabled}
          label={t(texts.receivedBy)}
          offer={fuelAdvance}
          onPress={() =>
            navigateToAnotherStack(navigation, NavigationRoutes.FuelAdvanceFundingTypeStack, { requestKey })
          }
          title={t(texts.howReceiveFunds)}
          value={steps.fundingType?.friendlyName}
        />
      ),
    },
    folderRow(NavigationRoutes.FuelAdvanceLoadNumberSelectorStack),
    documentRow('rateConfirmation', t(T.quotes.requestBuilderCommon.uploadRateConfirmation), 'RateConf'),
    documentRow('deliveryDocument', t(texts.uploadDeliveryDocument), 'POD'),
  ];
  return (
    <RequestBuilder
      headline={
        <>
          <TextContentDetail>{t(T.quotes.fuelAdvance.subTitle)}</TextContentDetail>
          <InfoButton onPress={showFees} testID="fees" />
        </>
      }
      offer={fuelAdvance}
      request={request}
      requestKey={requestKey}
      rows={rows}
    />
  );
};
