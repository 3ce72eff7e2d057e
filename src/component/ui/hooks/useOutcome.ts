import { useState } from 'react';
import type { FinishedOutcome, Outcome } from '@/store/core/outcome';
import { IDGenerator } from '@/util/misc/ids';
import { useDidUpdate } from './rendering';

/** Names what this screen sends while the record has no id of its own. */
export const useRequestKey = () => useState(() => IDGenerator.generateCorrelationId())[0];

/**
 * Tells a screen once how its own request ended: `useOutcome(state.trucks.saved, truckId, ({ isSuccess }) => ...)`.
 * Outcomes of other records, and those from before the screen was drawn, are not its business.
 */
export const useOutcome = (
  outcome: Outcome | undefined,
  id: string | undefined,
  react: (outcome: FinishedOutcome) => void,
) => {
  const time = outcome?.time;
  useDidUpdate(() => {
    if (outcome && time !== undefined && outcome.id === id) react({ ...outcome, time });
  }, [time]);
};
