/*
 * Holds a funding request open while its builder screen is shown, draws its steps and sends it.
 * useOpenRequest puts the request into the offer's slice under a fresh key; that key travels in
 * the route params to the selector screens, which write their choices into the same request, and
 * the builder redraws from the store. useCommonRows supplies the rows that offers share, and
 * RequestBuilder joins the caller's rows with a closing one, works out the current step and reacts
 * to the outcome of sending.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Offer, useFundingOptions } from '@/component/partners/offers';
import type { DocumentStep } from '@/component/partners/params';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { StepContentRow, TextWithAction } from '@/component/ui/layout/stepContents';
import { BaseStepper } from '@/component/ui/layout/Stepper';
import type { StepperRow } from '@/component/ui/layout/stepperRows';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextBody, TextBodyBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { AnalyticsAction } from '@/reporting/analytics';
import { resetDocumentFilters, updateFolderFilter } from '@/store/documents/lists';
import { DocumentsContext } from '@/store/documents/types';
import { emptyRequest } from '@/store/partners/fundingRequests';
import type { FundingSteps, OpenFundingRequest } from '@/store/partners/types';
import { formatDateDotSeparated } from '@/util/date/format';
import { type Document, FOLDER_TYPE_CUSTOM } from '@/util/domain/document';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { navigatePush, navigateReplace, navigateToAnotherStack } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const texts = T.quotes.requestBuilderCommon;

/** The request of the builder screen that calls it: there from its opening to its closing. */
export const useOpenRequest = ({ requests }: Offer) => {
  const dispatch = useDispatch();
  const requestKey = useRequestKey();
  const { quote, folder } = useRouteParams<Offer['builderRoute']>();
  // Opening and closing are tied to the screen's life. The function returned here removes the
  // request, so a selector that still held the key afterwards would find nothing under it.
  useOnOpen(() => {
    dispatch(requests.open(requestKey, { quote, folder }));
    return () => {
      dispatch(requests.close(requestKey));
    };
  });
  // The entry is missing until the open action has been handled, so a render before that gets
  // emptyRequest and callers need no check for undefined.
  const request = useSelector(state => state[requests.slice].open[requestKey]) ?? emptyRequest;
  // A folder that came with the route, directly or inside a quote, cannot be exchanged in the
  // builder. One chosen later in the selector does not count, because only the route params are
  // looked at.
  return { requestKey, request, isFolderFixed: Boolean(folder ?? quote?.folder) };
};

/**
 * Picks the title of a step's action: with T.common.add and no document it gives the text for
 * "add", and with a document the one for "change".
 */
const changeOr = (word: TextKey, value: unknown) => t(value ? T.common.change : word);

type LineProps = {
  /**
   * Not drawn by the line itself; it completes the spoken label of the action, as in "action:
   * title".
   */
  title: string;
  /** Ends where its value begins. */
  label: string;
  /**
   * Shown in bold after the label; undefined gives the symbol for no information.
   */
  value?: string;
  /** Left out when the value stays as it is. */
  actionTitle?: string;
  onPress: () => void;
  isDisabled: boolean;
  offer: Offer;
  /**
   * Names the step in analytics and in the test ID: "Load" gives "step_Load".
   */
  action: string;
};

/** What a step holds, and the way to change it. */
export const StepLine = ({ title, label, value, actionTitle, offer, action, ...press }: LineProps) => {
  const testID = `step_${action}`;
  const text = (
    <>
      {label}
      <TextBodyBold>{value ?? NO_INFORMATION_SYMBOL}</TextBodyBold>
    </>
  );
  // Without an action title the line is plain text, and onPress and isDisabled, gathered in press,
  // go unused.
  if (!actionTitle)
    return (
      <StepContentRow testID={testID}>
        <TextBody color={ColorGroup.SUBTEXT_GRAY}>{text}</TextBody>
      </StepContentRow>
    );
  return (
    <TextWithAction
      {...press}
      accessibilityLabel={`${actionTitle}: ${title}`}
      actionTitle={actionTitle}
      eventData={{ feature: offer.code, location: 'Stepper', action }}
      testID={testID}
      text={text}
    />
  );
};

/**
 * The steps must belong to the request under requestKey: the rows show the former, while the
 * selectors they open write to the latter.
 */
type Context = { offer: Offer; requestKey: string; steps: FundingSteps };

/** The rows that all requests have. */
export const useCommonRows = ({ offer, requestKey, steps }: Context, isFolderFixed: boolean) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { folder } = steps;

  // Takes the step first and returns the press handler, so one function serves all document rows.
  const pickDocument = (step: DocumentStep) => () => {
    // Documents are picked from the request's folder, so without one there is nothing to open.
    if (!folder) return;
    const context = DocumentsContext.REQUEST_BUILDER;
    // The reset goes first, so that the folder filter is set on a clean state and filters left
    // from an earlier visit do not narrow the list.
    dispatch(resetDocumentFilters(context));
    dispatch(updateFolderFilter(context, { id: folder.id, name: folder.name, type: FOLDER_TYPE_CUSTOM }));
    // The offer goes along as its code, not as an object; the selector looks it up again by that
    // code.
    navigateToAnotherStack(navigation, NavigationRoutes.VavoravFundingDocumentSelectorStack, {
      requestKey,
      step,
      offer: offer.code,
    });
  };

  // Takes the document as an argument instead of reading it from the steps, so that it also serves
  // a step whose document lies inside a larger value.
  const documentLine = (
    step: DocumentStep,
    title: string,
    document: Document | undefined,
    action: string,
    isDisabled: boolean,
  ) => (
    <StepLine
      action={action}
      actionTitle={changeOr(T.common.add, document)}
      isDisabled={isDisabled}
      label={t(texts.document)}
      offer={offer}
      onPress={pickDocument(step)}
      title={title}
      value={document?.displayName}
    />
  );

  // The invoice type is excluded because its step holds an object with the document inside, not
  // the document itself; such a row has to call documentLine directly.
  const documentRow = (
    step: Exclude<DocumentStep, 'invoiceType'>,
    title: string,
    action: string,
  ): StepperRow => ({
    key: step,
    title,
    renderContent: ({ isDisabled }) => documentLine(step, title, steps[step], action, isDisabled),
  });

  // Each offer has its own selector stack, so the caller passes the route. When the folder is
  // fixed, the missing action title turns the line into plain text.
  const folderRow = (
    route:
      | NavigationRoutes.FuelAdvanceLoadNumberSelectorStack
      | NavigationRoutes.GetPaidFasterLoadNumberSelectorStack,
  ): StepperRow => ({
    key: 'folder',
    title: t(texts.selectLoad),
    renderContent: ({ isDisabled }) => (
      <StepLine
        action="Load"
        actionTitle={isFolderFixed ? undefined : changeOr(T.common.select, folder)}
        isDisabled={isDisabled}
        label={t(texts.folder)}
        offer={offer}
        onPress={() => navigateToAnotherStack(navigation, route, { requestKey })}
        title={t(texts.selectLoad)}
        value={folder?.name}
      />
    ),
  });

  return { documentLine, documentRow, folderRow, changeOrSelect: changeOr.bind(null, T.common.select) };
};

type Props = {
  offer: Offer;
  requestKey: string;
  request: OpenFundingRequest;
  headline: ReactNode;
  rows: readonly StepperRow[];
  /** Below the steps. */
  children?: ReactNode;
};

/** A request for money, step by step; it goes out when all steps are filled. */
export const RequestBuilder = ({ offer, requestKey, request, headline, rows, children }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The returned options are not used here; the hook is called for what it does by itself.
  useFundingOptions(offer);
  const { steps, quote, sent } = request;
  // Asked by folder, not by requestKey, unlike the outcome below, which is matched by key.
  const isSending = useSelector(offer.requests.isBeingSent(steps.folder));
  // The first empty step in the order of offer.steps, which therefore decides where the stepper
  // stands. With folder filled and rateConfirmation next but empty, it is "rateConfirmation"; with
  // nothing missing it is undefined, which enables the button unless a request is being sent.
  const unfilled = offer.steps.find(step => !steps[step]);

  // Success replaces the builder, so going back does not lead to a request that is already out.
  // Failure is pushed on top, so the builder stays beneath with its steps filled and the user can
  // send again.
  useOutcome(sent, requestKey, ({ isSuccess }) => {
    if (isSuccess) navigateReplace(navigation, offer.submittedRoute);
    else navigatePush(navigation, NavigationRoutes.VavoravFundingRequestError);
  });

  const sentOn = steps.requestSent ? formatDateDotSeparated(steps.requestSent) : NO_INFORMATION_SYMBOL;
  // Not among the caller's rows and without an action. Its key becomes the stepper's progress once
  // no step is missing.
  const lastRow: StepperRow = {
    key: 'requestSent',
    title: t(texts.submitRequest),
    renderContent: () => (
      <TextBody color={ColorGroup.SUBTEXT_GRAY} style={styles.sent} testID="request_sent">
        {t(texts.requestSent)}
        <TextBodyBold>{sentOn}</TextBodyBold>
      </TextBody>
    ),
  };
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(quote ? T.common.reSubmit : T.common.submit),
        disabled: unfilled !== undefined || isSending,
        isLoading: isSending,
        // Only the key is handed over; the steps are not passed along.
        onPress: () => dispatch(offer.requests.send(requestKey)),
        eventData: { feature: offer.code, location: 'Stepper', action: AnalyticsAction.Submit },
        testID: 'submit_request',
      }}
      testID={`builder_${offer.code}`}
    >
      <View style={styles.headline}>{headline}</View>
      {/* What changes now would not reach the partner. */}
      <View pointerEvents={sent?.isRunning ? 'none' : 'auto'}>
        <BaseStepper data={[...rows, lastRow]} selectedProgress={unfilled ?? lastRow.key} />
        {children}
      </View>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  headline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.InterSection,
  },
  sent: { marginTop: 10, marginBottom: 22.5 },
});
