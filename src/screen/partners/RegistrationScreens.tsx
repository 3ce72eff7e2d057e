/*
 * Lets the user pick one of the registration options from the store and posts it with the source
 * of the screen. If the answer says that the phone number is missing, a dialog asks for it, saves
 * it to the user's profile and posts the same option again. One request key ties the outcomes of
 * both the post and the profile update to this screen, since their state lives in the shared
 * store. The exported screens differ only in source and feature.
 */
import { useState } from 'react';
import { NO_PHONE, PhoneDialog } from '@/component/loadDetails/feedback/PhoneDialog';
import type { OfferCode } from '@/component/partners/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { SelectionListItem, SelectionListScreen } from '@/component/ui/selection/SelectionListScreen';
import { T, t } from '@/i18n/t';
import { requestFailedPrompt } from '@/store/partners/failurePrompt';
import {
  fetchVavoravFundingRegistrationOptions,
  postVavoravFundingRegistration,
} from '@/store/partners/registration';
import { VavoravFundingRegistrationSubmissionStatus } from '@/store/partners/types';
import { updateUserInfo } from '@/store/user/actions';
import { VavoravFundingRegistrationSource } from '@/util/domain/partnerQuote';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const { SUCCESSFUL, MISSING_PHONE_NUMBER } = VavoravFundingRegistrationSubmissionStatus;

type Props = { source: VavoravFundingRegistrationSource; feature: OfferCode | 'SaP' };

/** Asks the partner to call; without a phone number of the user, that comes first. */
const VavoravFundingRegistration = ({ source, feature }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const key = useRequestKey();
  const { registrationOptions, submitRegistration } = useSelector(state => state.vavoravFundingRegistration);
  const { profile, updated } = useSelector(({ user }) => user);
  // Kept after the press, because the option has to be posted a second time once the phone is
  // saved.
  const [chosen, setChosen] = useState<string>();
  const [isAskingPhone, setAskingPhone] = useState(false);
  const [phone, setPhone] = useState(NO_PHONE);
  const { options = [], isLoading } = registrationOptions;
  // The id has to match too, or a request made elsewhere would show as running here.
  const isPosting = submitRegistration?.id === key && submitRegistration.isRunning;
  const isSavingPhone = updated?.id === key && updated.isRunning;

  useNeeds(() => [fetchVavoravFundingRegistrationOptions()], []);

  const post = (option: string) => dispatch(postVavoravFundingRegistration(option, source, key));
  useOutcome(submitRegistration, key, () => {
    // A missing number empties the field and opens the dialog, also after a second post. A status
    // other than the two named ones closes the dialog and leaves the user on the list.
    const status = submitRegistration?.responseStatus;
    if (status === SUCCESSFUL) navigateReplace(navigation, NavigationRoutes.VavoravFundingRegistrationSent);
    else if (status === MISSING_PHONE_NUMBER) {
      setPhone(NO_PHONE);
      setAskingPhone(true);
    } else setAskingPhone(false);
  });
  // After a saved phone the dialog stays open and busy while the option is posted again; the
  // outcome of that post decides what becomes of it. A failed save closes it here and shows the
  // prompt.
  useOutcome(updated, key, ({ isSuccess }) => {
    if (isSuccess && chosen) {
      post(chosen);
      return;
    }
    setAskingPhone(false);
    dispatch(requestFailedPrompt());
  });

  const savePhone = () => {
    // The update sends the names, e-mail, mobile and extension along as they are, so it needs a
    // loaded profile to take them from.
    if (!profile?.payload) return;
    const { firstName, lastName, email, mobile, phoneExt } = profile.payload;
    dispatch(updateUserInfo({ firstName, lastName, email, mobile, phoneExt, phone: phone.value }, key));
  };

  // Without options the loading page stands for the fetch; with options it stands for a post,
  // except while the dialog is open, which shows the progress itself and would be unmounted with
  // the list. With no options and no fetch running, the maintenance message follows, whose button
  // fetches again.
  if (options.length === 0 ? isLoading : isPosting && !isAskingPhone) return <LoadingPage />;
  if (options.length === 0)
    return (
      <FullScreenMaintenanceMessage
        onButtonPress={() => dispatch(fetchVavoravFundingRegistrationOptions())}
      />
    );
  return (
    <>
      <SelectionListScreen
        data={options}
        renderItem={({ item: { name, friendlyName } }) => (
          <SelectionListItem
            accessibilityLabel={friendlyName}
            eventData={{ feature, location: 'Desc', action: name }}
            item={{ title: friendlyName }}
            onPress={() => {
              setChosen(name);
              post(name);
            }}
            testID={`option_${name}`}
          />
        )}
        title={t(T.quotes.registrationHeader)}
      />
      <PhoneDialog
        changePhoneState={setPhone}
        isLoading={isSavingPhone || isPosting}
        isVisible={isAskingPhone}
        onDismiss={() => setAskingPhone(false)}
        onSubmit={savePhone}
        phone={phone}
        subtitle={t(T.quotes.missingPhoneNumber)}
        title={t(T.general.submitRequest)}
      />
    </>
  );
};

const { FuelAdvance, Factoring, FuelCard } = VavoravFundingRegistrationSource;

export const FuelAdvanceRegistrationScreen = () => (
  <VavoravFundingRegistration feature="FA" source={FuelAdvance} />
);
export const GetPaidFasterRegistrationScreen = () => (
  <VavoravFundingRegistration feature="GPF" source={Factoring} />
);
export const SaveAtThePumpRegistrationScreen = () => (
  <VavoravFundingRegistration feature="SaP" source={FuelCard} />
);
