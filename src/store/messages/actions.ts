import { apiAction } from '@/store/core/actions';

/** Is messaging switched on for this user? */
export const getCommunicationStatus = apiAction<{ disabled?: boolean } | undefined>(
  'FETCH_CONVERSATIONS_STATUS',
);
