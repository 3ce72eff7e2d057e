/*
 * The second of two wizard steps, in which the user describes a truck. Trucks are fetched on
 * mount, and the first one, or a blank, becomes the draft once loading has succeeded. Saving edits
 * that first truck if it has an id and creates one otherwise. The newest outcome in the store then
 * either leads on to the loader screen or reports the error and keeps the draft.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { draftOf, type TruckDraft, truckFrom, withEquipmentType } from '@/component/truckform/truckDraft';
import { TruckForm } from '@/component/truckform/TruckForm';
import { useTrailerTypeMenu } from '@/component/truckform/useTrailerTypeMenu';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { NavigateUtil } from '@/navigation/navigateUtil';
import { NavigationRoutes } from '@/navigation/routes';
import { showSimplePrompt } from '@/store/dialog/actions';
import { updateLoadSearchTruck } from '@/store/loadSearch/actions';
import { updateWizardSettings } from '@/store/settings/actions';
import { displayToast } from '@/store/toast/actions';
import { editTruck, fetchTrucks, saveTruck } from '@/store/userTrucks/actions';
import { EquipmentType } from '@/util/domain/equipment';
import { SaveTruckError } from '@/util/domain/truck';
import { newestOutcome } from './newestOutcome';
import { WizardContainer, WizardContainerStatus, WizardTitle } from './WizardContainer';

export const TruckDetailsWizardScreen = () => {
  const dispatch = useDispatch();
  const state = useSelector(({ userTrucks }) => userTrucks);
  const { isLoading, didTrucksLoadSuccessfully, saved, edited } = state;
  // Read afresh on each render, so a reload can turn the next save from a creation into an edit.
  const known = state.trucks[0];
  const [draft, setDraft] = useState<TruckDraft>();
  const change = (changes: Partial<TruckDraft>) =>
    setDraft(current => ({ ...(current ?? draftOf()), ...changes }));

  // `void` drops the result of dispatch, because React would take a value returned from the effect
  // below for its cleanup function.
  const load = useCallback(() => void dispatch(fetchTrucks()), [dispatch]);
  useEffect(load, [load]);

  useDidUpdate(() => {
    // Trucks that are loaded again later must not take away what the user has typed.
    if (!isLoading && didTrucksLoadSuccessfully) setDraft(current => current ?? draftOf(known));
  }, [isLoading]);

  const truck = draft && truckFrom(draft);
  const isSaving = saved.isSaving || edited.isEditing;
  const save = () => {
    if (!truck || isSaving) return;
    // The stored truck comes first so that fields the form does not cover are kept, and the typed
    // ones override it.
    dispatch(known?.id ? editTruck({ ...known, ...truck, id: known.id }) : saveTruck(truck));
  };

  const outcome = newestOutcome(state);
  // Keyed on the outcome's time, so two failures in a row with the same code are both reported,
  // while other renders do not repeat the message.
  useDidUpdate(() => {
    if (!outcome) return;
    if (outcome.success) {
      dispatch(updateWizardSettings({ hasTruck: true }));
      // This is the truck the draft describes when the outcome arrives; if it describes none, the
      // search is left as it was.
      if (truck) dispatch(updateLoadSearchTruck(truck));
      load();
      NavigateUtil.navigator.push(NavigationRoutes.PostLoginLoader);
    } else if (outcome.code === SaveTruckError.DuplicateName) {
      // The truck may be this one, saved by a call whose answer was lost: then the next press changes it.
      load();
      const content = t(T.truckScreen.editTruck.toast.nameError);
      dispatch(showSimplePrompt({ title: t(T.common.error), content }));
    } else dispatch(displayToast(t(T.truckWizard.save_error), outcome.time));
  }, [outcome?.time]);

  // The updater form lets the callback stay the same across renders and still work on the current
  // draft. Without a draft it returns undefined and nothing changes.
  const openMenu = useTrailerTypeMenu(
    useCallback(type => setDraft(current => current && withEquipmentType(current, type)), []),
  );

  // Used only until there is a draft. An undefined result still counts as loading, and a retry
  // leaves the error state as soon as isLoading is true. Once a draft exists the form stays on
  // screen, even if a later reload fails.
  const statusWithoutDraft =
    !isLoading && didTrucksLoadSuccessfully === false
      ? WizardContainerStatus.ERROR
      : WizardContainerStatus.LOADING;

  return (
    <WizardContainer
      buttonProps={{
        accessibilityLabel: t(T.general.save),
        disabled: !truck,
        isLoading: isSaving,
        onPress: save,
        testID: 'next_button',
        title: t(T.general.next),
      }}
      currentStep={2}
      errorScreenTitle={t(T.truckWizard.error.title)}
      onPressTryAgain={load}
      status={draft ? WizardContainerStatus.DISPLAY : statusWithoutDraft}
      testID="truck_wizard"
      totalNumberOfSteps={2}
    >
      <WizardTitle>{t(T.truckWizard.title)}</WizardTitle>
      <TextContent>{t(T.truckWizard.subtitle)}</TextContent>
      {draft && (
        <TruckForm
          equipmentType={draft.equipmentType}
          isDisabled={draft.equipmentType === EquipmentType.PowerOnly}
          length={draft.length}
          name={draft.name}
          onChangeName={name => change({ name })}
          onLengthChange={([length]) => change({ length })}
          onWeightChange={([weight]) => change({ weight })}
          openMenu={openMenu}
          style={styles.form}
          weight={draft.weight}
        />
      )}
    </WizardContainer>
  );
};

const styles = StyleSheet.create({ form: { marginTop: Spacing.InterSection } });
