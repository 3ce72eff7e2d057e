/*
 * Covers which of the last saving and the last edit is reported, and when a draft has enough to
 * become a truck. Drafts start from draftOf, get an equipment type through withEquipmentType and
 * go to truckFrom, which gives undefined while something is missing.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { draftOf, newestOutcome, truckFrom, withEquipmentType } from './truckDraft';

const idle = {
  saved: { isSaving: false, wasSavedSuccessfuly: false },
  edited: { isEditing: false, wasEditedSuccessfully: false },
};

test('an edit is judged by its own outcome, not by that of an earlier saving', () => {
  const saved = { isSaving: false, wasSavedSuccessfuly: true, savedTime: 100 };
  const failed = { isEditing: false, wasEditedSuccessfully: false, editedTime: 200, errorCode: 4090036 };
  expect(newestOutcome(idle)).toBeUndefined();
  expect(newestOutcome({ ...idle, saved })).toEqual({ success: true, time: 100 });
  expect(newestOutcome({ saved, edited: failed })).toEqual({ success: false, time: 200, code: 4090036 });
  expect(newestOutcome({ saved, edited: { ...failed, isEditing: true } })).toBeUndefined();
});

test('a new truck is complete with name, type and both sizes; a tractor alone takes any size', () => {
  const named = { ...draftOf(), name: 'Betsy' };
  expect(truckFrom(named)).toBeUndefined();
  // A van without length and weight stays undefined, while PowerOnly passes with 54 and 49,000
  // filled in.
  expect(truckFrom(withEquipmentType(named, EquipmentType.Van))).toBeUndefined();
  expect(truckFrom(withEquipmentType(named, EquipmentType.PowerOnly))).toMatchObject({
    defaultLength: 54,
    defaultWeight: 49_000,
    status: 'Online',
  });
});
