/*
 * Lays out the whole form for new and changed posts alike and guards its submission. Values and
 * trip come from `post`, the request itself is sent by the caller in `onSubmit`, and its result
 * returns as `outcome`. The form itself remembers just whether errors may be shown. It also opens
 * the date and truck screens and takes the chosen truck back through a callback.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { createDatePickerNavigationParameters } from '@/component/loadSearch/form/datePickerParams';
import { areFieldsValid, withTruck } from '@/component/truckPosts/postValues';
import {
  SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT,
  SHOW_MENU_DOTS,
  SUBMIT_TRUCK,
  TRUCK_IN_USE_DELETE,
} from '@/component/trucks/params';
import { useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { Outcome } from '@/store/core/outcome';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import {
  AnonymousForm,
  DesiredRateForm,
  TruckFormWithSize,
  TruckPostLocationsForm,
  TruckPostPickupDatesForm,
} from './PostFormSections';
import type { PostForm } from './usePostForm';

type Props = {
  post: PostForm;
  isRealTime: boolean;
  buttonTitle: string;
  /** Of the requests of this kind; `id` says which are this form's own. */
  outcome?: Outcome;
  /**
   * Has to be the id the caller sends its request with. Otherwise the button would not show the
   * loading state and the form would not close on success.
   */
  id: string;
  onSubmit: () => void;
  /** In place of closing the form of a truck that was deleted: the post is gone, too. */
  afterTruckDeleted?: () => void;
};

/** Says where a truck is empty, and when. Stays open until the service has taken it. */
export const PostTruckForm = ({
  post: { form, trip, clearDates, values, change, setValues },
  isRealTime,
  buttonTitle,
  outcome,
  id,
  onSubmit,
  afterTruckDeleted,
}: Props) => {
  const navigation = useNavigation();
  // False until the first press of the button, so an untouched form shows no errors. It is not
  // reset: afterwards each mark follows the present validity of its field.
  const [showsErrors, setShowsErrors] = useState(false);
  const { allValid, fields } = areFieldsValid(values, trip, isRealTime);
  // The outcome may belong to another form's request of the same kind, hence the check of the id.
  const isSending = outcome?.id === id && outcome.isRunning;

  // Without success the form stays open and keeps what was entered.
  useOutcome(outcome, id, ({ isSuccess }) => {
    if (isSuccess) navigatePop(navigation);
  });
  const deletedTruck = useSelector(state => state.userTrucks.deleted);
  // When the chosen truck has been deleted, its id, type and name are cleared together, so the
  // form does not go on showing a truck that is gone.
  useOutcome(deletedTruck, values.truckId, ({ isSuccess }) => {
    if (isSuccess) change({ truckId: undefined, equipmentType: undefined, displayName: undefined });
  });

  // Stands below the hooks on purpose: React needs them to run in the same order whether or not
  // there is a form.
  if (!form) return null;
  // Errors are switched on even when nothing is sent. A second press during a running request does
  // not call `onSubmit` again.
  const submit = () => {
    setShowsErrors(true);
    if (allValid && !isSending) onSubmit();
  };
  const pickDates = () =>
    navigatePush(
      navigation,
      NavigationRoutes.DatePicker,
      createDatePickerNavigationParameters(NavigationRoutes.EditTruckPost, trip.dates),
      'DatePicker_truckPostEdit',
    );
  const pickTruck = () =>
    navigatePush(navigation, NavigationRoutes.MyTruck, {
      [SHOW_MENU_DOTS]: true,
      [SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT]: true,
      // The function form works on the values at the moment the truck is submitted, not on those
      // from when the truck screen was opened.
      [SUBMIT_TRUCK]: truck => setValues(known => withTruck(known, truck)),
      [TRUCK_IN_USE_DELETE]: afterTruckDeleted,
    });

  // A field is marked when errors are on and its own check fails. The dates are left out of a
  // real-time post altogether.
  return (
    <ScrollableModalScreenView
      buttonProps={{
        accessibilityLabel: buttonTitle,
        isLoading: isSending,
        onPress: submit,
        testID: 'submit_post',
        title: buttonTitle,
      }}
      scrollProps={{ contentContainerStyle: styles.content }}
      testID="truck_post_form"
    >
      {showsErrors && !allValid && (
        <TextContent color={ColorGroup.ERROR_RED} style={styles.error} testID="mandatory_fields">
          {t(T.verificationPoints.postTruck.fillMandatoryFields)}
        </TextContent>
      )}
      <TruckPostLocationsForm
        destinationError={showsErrors && !fields.destination}
        form={form}
        isRealTime={isRealTime}
        originError={showsErrors && !fields.origin}
      />
      {!isRealTime && (
        <TruckPostPickupDatesForm
          dates={trip.dates}
          isError={showsErrors && !fields.dates}
          onClear={clearDates}
          onPress={pickDates}
        />
      )}
      <TruckFormWithSize
        change={change}
        isError={showsErrors && !fields.truckId}
        onTruckPress={pickTruck}
        values={values}
      />
      <DesiredRateForm change={change} values={values} />
      <AnonymousForm change={change} values={values} />
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  content: { paddingVertical: Spacing.InterSection },
  error: { textAlign: 'center', marginBottom: Spacing.InterSection },
});
