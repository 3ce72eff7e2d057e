/*
 * Builds the two rows of a load's progress from which a fuel advance or a faster payment can be
 * requested. A factory takes an offer, the route of its promotion, a selector and a function for
 * the texts, and returns a component. That component reads the load's quote and document folder
 * from the store. A press then goes one of three ways: it fetches again what is missing, opens the
 * request builder, or shows the promotion.
 */
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import type { RootState } from '@/store/core/types';
import { showSimplePrompt } from '@/store/dialog/actions';
import { getFolderByLoad } from '@/store/documents/actions';
import { isClientOrHasQuotes, isFundingClient } from '@/store/partners/knownRequests';
import type { Load } from '@/util/domain/load';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { fuelAdvance, getPaidFaster, type Offer, openBuilder } from './offers';
import { StepperVavoravFundingQuoteRequest } from './StepperVavoravFundingQuoteRequest';

const texts = T.loadDetails.loadStatusScreen;

/**
 * `title` and `detail` go straight to the row, while `info` is split off and shown in a prompt
 * when asked for.
 */
type RowTexts = { title: string; detail: string; info: { title: string; content: string } };

/**
 * Runs once per offer while the module loads, so both components keep their identity between
 * renders. The texts come as a function because `t` then runs at render and not at import.
 */
const fundingStepRow = (
  offer: Offer,
  promoRoute: NavigationRoutes.FuelAdvance | NavigationRoutes.GetPaidFaster,
  /** Others get to see first what it is. */
  mayWriteRequests: (state: RootState) => boolean,
  textsOfRow: () => RowTexts,
) => {
  const { slice, isBeingSent, fetchQuoteOfLoad } = offer.requests;
  const FundingStepRow = ({ load: { id }, isDisabled }: { load: Load; isDisabled: boolean }) => {
    const dispatch = useDispatch();
    const navigation = useNavigation();
    const hasRequests = useSelector(isClientOrHasQuotes);
    const isWriting = useSelector(mayWriteRequests);
    // Undefined until something is stored for this load, hence the optional chaining on `own`
    // below.
    const own = useSelector(state => state[slice].ofLoads[id]);
    const inFolder = useSelector(({ documents }) => documents.loadFolders[id]);
    const isSending = useSelector(isBeingSent(inFolder?.folder));
    // For a user without requests the list holds `false` in place of a fetch.
    useNeeds(() => [hasRequests && fetchQuoteOfLoad(id)], [hasRequests, id]);

    const { info, ...shown } = textsOfRow();
    const folder = inFolder?.folder;
    // Without either, a second request for the same load could go out, or one for another's folder.
    const isUnknown = isWriting && !isDisabled && (own?.didFail || !folder);
    // The unknown case has to be tested first: past it, an enabled row opens the builder with a
    // folder at hand and no failed quote. If the quote failed and the folder is there, a press
    // fetches the quote alone; if both are missing, it asks for both and the user presses again.
    const send = () => {
      if (isUnknown) {
        if (own?.didFail) dispatch(fetchQuoteOfLoad(id));
        if (!folder) dispatch(getFolderByLoad(id));
      } else if (isWriting) openBuilder(navigation, offer, { quote: own?.quote, folder });
      else navigatePush(navigation, promoRoute);
    };
    // A folder that is loading holds up the row just for those who may write, since the promotion
    // opens without one.
    return (
      <StepperVavoravFundingQuoteRequest
        {...shown}
        actionTitle={isUnknown ? t(T.common.tryAgain) : undefined}
        isDisabled={isDisabled}
        isLoading={Boolean(isSending || own?.isLoading || (isWriting && inFolder?.isLoading))}
        lastSeenDate={own?.quote?.lastModifiedOn ?? own?.quote?.date}
        onInformationPress={() => dispatch(showSimplePrompt(info))}
        onSendRequest={send}
        testID={`request_${offer.code}`}
      />
    );
  };
  // Both components come from the same inner function, so the code of the offer tells them apart
  // in developer tools.
  FundingStepRow.displayName = `FundingStepRow(${offer.code})`;
  return FundingStepRow;
};

/**
 * The same selector decides here whether the quote is fetched and whether a press may open the
 * builder.
 */
export const FuelAdvanceStepRow = fundingStepRow(
  fuelAdvance,
  NavigationRoutes.FuelAdvance,
  isClientOrHasQuotes,
  () => ({
    title: t(texts.fuelAdvance),
    detail: t(texts.wouldYouLikeAFuelAdvance),
    info: { title: t(texts.fuelAdvanceRequest.title), content: t(texts.fuelAdvanceRequest.info) },
  }),
);

/**
 * Stricter about who may write: a user who passes `isClientOrHasQuotes` but not `isFundingClient`
 * has the quote fetched, yet a press leads to the promotion.
 */
export const GetPaidFasterStepRow = fundingStepRow(
  getPaidFaster,
  NavigationRoutes.GetPaidFaster,
  isFundingClient,
  () => ({
    title: t(texts.getPaidFaster),
    detail: t(texts.wouldYouLikeToGetPaidFaster),
    info: { title: t(texts.getPaidFasterRequest.title), content: t(texts.getPaidFasterRequest.info) },
  }),
);
