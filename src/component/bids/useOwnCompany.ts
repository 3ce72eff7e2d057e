import { useStore } from 'react-redux';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { getCompanyInfo } from '@/store/company/actions';
import type { RootState } from '@/store/core/types';

/** Who bids. Asked for when nobody has yet: several loads may stand side by side. */
export const useOwnCompany = () => {
  const { getState } = useStore<RootState>();
  useNeeds(() => {
    const { company, isLoadingCompany } = getState().company;
    return [!company && !isLoadingCompany && getCompanyInfo()];
  }, []);
  return useSelector(state => state.company);
};
