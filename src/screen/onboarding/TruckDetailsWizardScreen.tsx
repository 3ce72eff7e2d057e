/*
 * Second and last onboarding step: the user describes his truck, which is saved as a new one or as
 * a change to the first he already has. The loaded truck becomes a local draft, the form edits the
 * draft, and a truck is made from it on each render for the button and the save. Both kinds of
 * save end in the same finish, which on success updates the settings and the truck of the load
 * search and goes on to the loader.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { draftOf, type TruckDraft, truckFrom, withEquipmentType } from '@/component/trucks/truckDraft';
import { TruckForm } from '@/component/trucks/TruckForm';
import { useTrailerTypeMenu } from '@/component/trucks/useTrailerTypeMenu';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { FinishedOutcome } from '@/store/core/outcome';
import { dismissDialog, showSimplePrompt } from '@/store/dialog/actions';
import { updateLoadSearchTruck } from '@/store/loadSearch/actions';
import { updateWizardSettings } from '@/store/settings/actions';
import { displayToast } from '@/store/toast/actions';
import { editTruck, fetchTrucks, saveTruck } from '@/store/trucks/actions';
import { EquipmentType } from '@/util/domain/equipment';
import { SaveTruckError } from '@/util/domain/truck';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { WizardContainer, WizardContainerStatus, WizardTitle } from './WizardContainer';

export const TruckDetailsWizardScreen = () => {
  const dispatch = useDispatch();
  const state = useSelector(({ userTrucks }) => userTrucks);
  const { isLoading, didTrucksLoadSuccessfully, saved, edited } = state;
  // Undefined when the user has no trucks; then the draft starts from defaults and the save
  // creates a truck.
  const known = state.trucks[0];
  // Undefined until the trucks have loaded, and the form is shown only once it is set.
  const [draft, setDraft] = useState<TruckDraft>();
  // Builds on the latest draft, not the rendered one, so that two changes in a row, say of length
  // and weight, both survive.
  const change = (changes: Partial<TruckDraft>) =>
    setDraft(current => ({ ...(current ?? draftOf()), ...changes }));

  const load = useCallback(() => void dispatch(fetchTrucks()), [dispatch]);
  useNeeds(() => [fetchTrucks()], []);

  useDidUpdate(() => {
    // Trucks that are loaded again later must not take away what the user has typed.
    if (!isLoading && didTrucksLoadSuccessfully) setDraft(current => current ?? draftOf(known));
  }, [isLoading]);

  // Without a truck the button is disabled and save does nothing.
  const truck = draft && truckFrom(draft);
  const key = useRequestKey();
  const isSaving = Boolean(saved?.isRunning || edited?.isRunning);
  const save = () => {
    if (!truck || isSaving) return;
    // The draft's values override the known truck, and the fields the form doesn't touch are kept.
    // The ID is put last so that the edit stays with the known truck.
    dispatch(known?.id ? editTruck({ ...known, ...truck, id: known.id }) : saveTruck(truck, key));
  };

  const finish = ({ isSuccess, error, time }: FinishedOutcome) => {
    if (isSuccess) {
      dispatch(updateWizardSettings({ hasTruck: true }));
      // The search gets the truck as it stands in the draft at this moment.
      if (truck) dispatch(updateLoadSearchTruck(truck));
      NavigateUtil.navigator.push(NavigationRoutes.PostLoginLoader);
    } else if (error?.code === SaveTruckError.DuplicateName) {
      // In place of what the forms say.
      dispatch(dismissDialog());
      const content = t(T.truckScreen.editTruck.toast.nameError);
      dispatch(showSimplePrompt({ title: t(T.common.error), content }));
    } else dispatch(displayToast(t(T.truckWizard.save_error), time));
  };
  // A new truck has no ID yet, so its outcome is matched by the request key; an edit is matched by
  // the ID of the truck. Only one of the two is started per save.
  useOutcome(saved, key, finish);
  useOutcome(edited, known?.id, finish);

  // The functional update needs nothing from the render, so the callback can stay the same
  // throughout. Without a draft it changes nothing.
  const openMenu = useTrailerTypeMenu(
    useCallback(type => setDraft(current => current && withEquipmentType(current, type)), []),
  );

  // Used only as long as there is no draft. A later failed load therefore can't replace a form in
  // use with the error page, and a flag still undefined counts as loading.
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
