import type { UserTrucksState } from '@/store/userTrucks/types';

type Outcome = { success: boolean; time: number; code?: number };

/** How the last saving ended, be it of a new truck or of a known one. */
export const newestOutcome = ({
  saved,
  edited,
}: Pick<UserTrucksState, 'saved' | 'edited'>): Outcome | undefined => {
  if (saved.isSaving || edited.isEditing) return undefined;
  const { savedTime = 0 } = saved;
  const { editedTime = 0 } = edited;
  if (!savedTime && !editedTime) return undefined;
  return savedTime >= editedTime
    ? { success: saved.wasSavedSuccessfuly, time: savedTime, code: saved.errorCode }
    : { success: edited.wasEditedSuccessfully, time: editedTime, code: edited.errorCode };
};
