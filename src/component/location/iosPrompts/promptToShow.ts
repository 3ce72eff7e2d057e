/*
 * Decides from the stored prompt state, the permission and the number of searches which prompt is
 * due, or none. The cases are tried in order and the first match wins, so prompt 2 goes before 3
 * once its two days are over.
 */
import type { LocationPromptState } from '@/store/applicationSettings/types';
import { isDateExceeding } from '@/util/date/fromNow';
import { LocationPermissionStatus as Status } from '@/util/domain/region';

type PromptNumber = 1 | 2 | 3;

type Known = LocationPromptState & { status: Status; searchCount: number };

const SEARCHES_BEFORE_PROMPT = 4;

/**
 * After prompt 1 an undecided status does not count: the turn belongs to prompt 2, even if that is
 * still a day away.
 */
const mayHaveBeenNarrowed = ({ status, mostRecentLocationPrompt, wasLocationPermissionEverAllowed }: Known) =>
  status === Status.ALLOWED_IN_APP ||
  status === Status.DENIED ||
  (wasLocationPermissionEverAllowed && status === Status.WAITING_FOR_USER && mostRecentLocationPrompt !== 1);

/** One and two prepare for the system's own question; three asks to undo its answer, once a day at most. */
export const promptToShow = (known: Known): PromptNumber | undefined => {
  const { status, searchCount, mostRecentLocationPrompt, lastLocationPromptDate, isPrompt3Disabled } = known;
  if (mostRecentLocationPrompt === 0 && status === Status.GRANTED && searchCount >= SEARCHES_BEFORE_PROMPT)
    return 1;
  if (mostRecentLocationPrompt === 1 && isDateExceeding(lastLocationPromptDate, 2)) return 2;
  // Without a recorded date there is nothing to wait for.
  const isDue = !lastLocationPromptDate || isDateExceeding(lastLocationPromptDate, 1);
  return mayHaveBeenNarrowed(known) && isDue && !isPrompt3Disabled ? 3 : undefined;
};
