import { TrailerTypePicker } from '@/component/loadSearch/form/TrailerTypePicker';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { setNearbyLoadsDraft } from '@/store/loadSearch/actions';
import { companySearchFormActions, loadSearchFormActions } from '@/store/searchForm/actions';
import { EquipmentType } from '@/util/domain/equipment';

export const TrailerTypeLoadSearchScreen = () => {
  const dispatch = useDispatch();
  return (
    <TrailerTypePicker
      onApply={trailerTypes => dispatch(loadSearchFormActions.updateFormFields({ trailerTypes }))}
      trailerTypes={useSelector(state => state.loadSearchForm.filters.trailerTypes)}
    />
  );
};

export const TrailerTypeCompanySearchScreen = () => {
  const dispatch = useDispatch();
  return (
    <TrailerTypePicker
      onApply={trailerTypes => dispatch(companySearchFormActions.updateFormFields({ trailerTypes }))}
      trailerTypes={useSelector(state => state.companySearchForm.filters.trailerTypes)}
    />
  );
};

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
