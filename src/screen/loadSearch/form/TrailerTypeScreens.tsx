/*
 * Opens the same trailer type picker for four places: the main and company search forms, the
 * nearby loads draft and the load availability form. Each reads the current types from its own
 * part of the store and writes the picked ones back there. None of the handlers here navigates.
 */
import isEqual from 'fast-deep-equal';
import { TrailerTypePicker } from '@/component/loadSearch/form/TrailerTypePicker';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { setEquipmentTypes } from '@/store/loadAvailability/actions';
import { setNearbyLoadsDraft } from '@/store/loadSearch/actions';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import { EquipmentType } from '@/util/domain/equipment';

/**
 * The search object brings both the state key and the matching actions, so reading and writing
 * can't end up in different forms.
 */
const FormTrailerType = ({ search: { form } }: { search: Search }) => {
  const dispatch = useDispatch();
  return (
    <TrailerTypePicker
      onApply={trailerTypes => dispatch(form.actions.updateFormFields({ trailerTypes }))}
      trailerTypes={useSelector(state => state[form.key].filters.trailerTypes)}
    />
  );
};

export const TrailerTypeLoadSearchScreen = () => <FormTrailerType search={mainSearch} />;

export const TrailerTypeCompanySearchScreen = () => <FormTrailerType search={companyLoadSearch} />;

/**
 * Shown while the nearby loads draft has no types. It isn't written to the draft unless the user
 * applies it.
 */
const anyTrailer = [EquipmentType.All];

export const TrailerTypeNearbyLoads = () => {
  const dispatch = useDispatch();
  const draft = useSelector(state => state.loadSearch.nearbyLoads.nearbyLoadsDraft);
  return (
    <TrailerTypePicker
      onApply={equipmentTypes => dispatch(setNearbyLoadsDraft({ equipmentTypes }))}
      trailerTypes={draft?.equipmentTypes ?? anyTrailer}
    />
  );
};

export const TrailerTypeLoadAvailability = () => {
  const dispatch = useDispatch();
  const chosen = useSelector(state => state.loadAvailabilityForm.equipmentTypes);
  return (
    <TrailerTypePicker
      onApply={types => {
        // The figures are fetched anew for every new choice.
        if (!isEqual(types, chosen)) dispatch(setEquipmentTypes(types));
      }}
      trailerTypes={chosen}
    />
  );
};
