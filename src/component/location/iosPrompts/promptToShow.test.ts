/*
 * Runs promptToShow through a table of situations, each with the prompt number expected or
 * undefined for none. The rows spread over shared base states and change only the fields that
 * matter to them, so they cover both sides of the search count and of the waiting times.
 */
import { LocationPermissionStatus as Status } from '@/util/domain/region';
import { promptToShow } from './promptToShow';

/**
 * Turns hours into an ISO date that far back: ago(48) is two days before now.
 */
const ago = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/**
 * Nothing shown yet and nothing narrowed: with a searchCount of 0 this state yields no prompt.
 */
const never = {
  isPrompt3DismissVisible: false,
  isPrompt3Disabled: false,
  mostRecentLocationPrompt: 0,
  wasLocationPermissionEverAllowed: false,
  status: Status.GRANTED,
  searchCount: 0,
};
const afterFirst = { ...never, mostRecentLocationPrompt: 1 };
const narrowed = { ...never, status: Status.ALLOWED_IN_APP };

test.each([
  ['three searches', { ...never, searchCount: 3 }, undefined],
  ['four searches', { ...never, searchCount: 4 }, 1],
  ['a day after the first', { ...afterFirst, lastLocationPromptDate: ago(24) }, undefined],
  ['two days after the first', { ...afterFirst, lastLocationPromptDate: ago(48) }, 2],
  [
    'after the second, still allowed',
    { ...never, mostRecentLocationPrompt: 2, lastLocationPromptDate: ago(99) },
    undefined,
  ],
  ['narrowed to the app', narrowed, 3],
  ['narrowed, asked an hour ago', { ...narrowed, lastLocationPromptDate: ago(1) }, undefined],
  ['narrowed, asked yesterday', { ...narrowed, lastLocationPromptDate: ago(24) }, 3],
  ['narrowed, asked never to ask again', { ...narrowed, isPrompt3Disabled: true }, undefined],
  ['not decided yet', { ...never, status: Status.WAITING_FOR_USER }, undefined],
  [
    'undecided again',
    { ...never, status: Status.WAITING_FOR_USER, wasLocationPermissionEverAllowed: true },
    3,
  ],
])('%s', (_name, known, prompt) => {
  // toBe also tells undefined from a number, so the rows without a prompt are checked as strictly
  // as the others.
  expect(promptToShow(known)).toBe(prompt);
});
