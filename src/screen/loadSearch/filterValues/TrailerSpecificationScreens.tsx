/*
 * Edits the trailer specifications in the filter draft of the main search, the company search or
 * load availability. The selection lives in local state, and the navigation options get a callback
 * that resets it to ANY_SPECIFICATION. Applying converts it to code strings, puts them into the
 * draft and closes the screen through useFilterDraft.
 */
import { useState } from 'react';
import {
  ANY_SPECIFICATION,
  getSelectedSpecifications,
} from '@/component/loadSearch/filterValues/specificationSelection';
import {
  TrailerSpecification,
  useTrailerSpecificationNavigationOptions,
} from '@/component/loadSearch/filterValues/TrailerSpecification';
import { loadAvailabilityInstance } from '@/store/loadAvailability/actions';
import { companyLoadSearch, mainSearch } from '@/store/loadSearch/searches';
import { EquipmentSpecification } from '@/util/domain/equipment';
import { equipmentSpecificationsToCodeStrings } from '@/util/equipment/specifications';
import { FilterType, updateFilterValues } from '@/util/search/filterModel';
import { type FilterDraft, useFilterDraft } from './useFilterDraft';

const Specifications = ({ draft, apply }: FilterDraft) => {
  const [selected, setSelected] = useState(() => getSelectedSpecifications(draft));
  useTrailerSpecificationNavigationOptions(selected, () => setSelected(ANY_SPECIFICATION));
  // "All" in first place means no restriction, so it becomes an empty list of codes instead of a
  // code of its own. Other selections are translated one to one by the helper's rules.
  const codes =
    selected[0] === EquipmentSpecification.All ? [] : equipmentSpecificationsToCodeStrings(selected);
  return (
    <TrailerSpecification
      applySpecifications={() => apply(updateFilterValues(draft, FilterType.TrailerSpecifications, codes))}
      onSelectionChange={setSelected}
      selectedSpecifications={selected}
    />
  );
};

export const LoadSearchTrailerSpecificationScreen = () => (
  <Specifications {...useFilterDraft(mainSearch.list)} />
);

export const CompanyTrailerSpecificationScreen = () => (
  <Specifications {...useFilterDraft(companyLoadSearch.list)} />
);

export const AvailabilityTrailerSpecificationScreen = () => (
  <Specifications {...useFilterDraft(loadAvailabilityInstance)} />
);
