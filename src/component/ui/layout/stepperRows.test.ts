/*
 * Checks the flags and the previous key that are derived from a row list and a selected key.
 */
import { previousKey, stepFlags } from './stepperRows';

const rows = ['available', 'booked', 'picked', 'delivered'].map(key => ({ key }));
/**
 * Sums up each step in one string. An unknown key is found at -1, so no step is current and index
 * 0, being one after -1, is the checkable one.
 */
const marks = (selected?: string) =>
  stepFlags(rows, selected).map(step => {
    const place = step.isPast ? 'past' : step.isCurrent ? 'current' : 'future';
    return step.isCheckable ? `${place}, checkable` : place;
  });

test('only the current step and the next one can be moved', () => {
  expect(marks('booked')).toEqual(['past', 'current, checkable', 'future, checkable', 'future']);
  expect(marks('unknown')).toEqual(['future, checkable', 'future', 'future', 'future']);
  expect(stepFlags(rows, 'booked').map(step => step.isChecked)).toEqual([true, true, false, false]);
});

test('the step before a step', () => {
  expect(previousKey(rows, 'picked')).toBe('booked');
  expect(previousKey(rows, 'available')).toBeUndefined();
});
