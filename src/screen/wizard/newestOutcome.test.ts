/*
 * Holds that the later of a saving and an edit decides the result, by savedTime and editedTime,
 * and that a running edit hides it.
 */
import { newestOutcome } from './newestOutcome';

const idle = {
  saved: { isSaving: false, wasSavedSuccessfuly: false },
  edited: { isEditing: false, wasEditedSuccessfully: false },
};

test('an edit is judged by its own outcome, not by that of an earlier saving', () => {
  const saved = { isSaving: false, wasSavedSuccessfuly: true, savedTime: 100 };
  const failed = { isEditing: false, wasEditedSuccessfully: false, editedTime: 200, errorCode: 4090036 };
  expect(newestOutcome(idle)).toBeUndefined();
  expect(newestOutcome({ ...idle, saved })).toEqual({ success: true, time: 100 });
  // The edit at 200 is later than the saving at 100, so its failure and code win.
  expect(newestOutcome({ saved, edited: failed })).toEqual({ success: false, time: 200, code: 4090036 });
  expect(newestOutcome({ saved, edited: { ...failed, isEditing: true } })).toBeUndefined();
});
