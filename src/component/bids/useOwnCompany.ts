import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useSelector } from '@/component/ui/hooks/store';
import { getCompanyInfo } from '@/store/company/actions';
import type { AppAction, RootState } from '@/store/core/types';

/** Who bids. Asked for when nobody has yet: several loads may stand side by side. */
export const useOwnCompany = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  useEffect(() => {
    const { company, isLoadingCompany } = getState().company;
    if (!company && !isLoadingCompany) dispatch(getCompanyInfo());
  }, [dispatch, getState]);
  return useSelector(state => state.company);
};
