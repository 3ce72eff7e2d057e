import { BaseDropoffLocationPicker } from '@/component/locationPicker/BaseDropoffLocationPicker';
import { BaseLocationPickerWithStates } from '@/component/locationPicker/BaseLocationPickerWithStates';
import { useLocationOptions } from '@/component/locationPicker/useLocationOptions';
import { useSingleChoice } from '@/component/locationPicker/useSingleChoice';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { companySearchFormActions, loadSearchFormActions } from '@/store/searchForm/actions';
import { Focus } from '@/store/searchForm/types';

/** More states than these make a search too wide to be worth reading. */
const MAX_ORIGIN_STATES = 25;

const forms = { loadSearchForm: loadSearchFormActions, companySearchForm: companySearchFormActions };
type Form = { form: keyof typeof forms };

const PickupLocationPicker = ({ form, hasAnywhere }: Form & { hasAnywhere: boolean }) => {
  const dispatch = useDispatch();
  const origin = useSelector(state => state[form].filters.location.origin);
  const finalSelectLocation = useSingleChoice(location =>
    dispatch(forms[form].setLocation(Focus.pickup, location)),
  );
  return (
    <BaseLocationPickerWithStates
      finalSelectLocation={finalSelectLocation}
      label={t(T.locationPicker.header.pickup)}
      locationOptions={useLocationOptions(finalSelectLocation, { hasAnywhere })}
      maxSelectedStates={MAX_ORIGIN_STATES}
      selectedLocation={origin}
    />
  );
};

const DropoffLocationPicker = ({ form }: Form) => {
  const dispatch = useDispatch();
  return (
    <BaseDropoffLocationPicker
      selectedLocation={useSelector(state => state[form].filters.location.destination)}
      selectLocation={location => dispatch(forms[form].setLocation(Focus.dropoff, location))}
    />
  );
};

export const LoadSearchPickupLocationPicker = () => (
  <PickupLocationPicker form="loadSearchForm" hasAnywhere={false} />
);
export const CompanySearchPickupLocationPicker = () => (
  <PickupLocationPicker form="companySearchForm" hasAnywhere />
);
export const LoadSearchDropoffLocationPicker = () => <DropoffLocationPicker form="loadSearchForm" />;
export const CompanySearchDropOffLocationPicker = () => <DropoffLocationPicker form="companySearchForm" />;
