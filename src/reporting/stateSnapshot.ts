import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { maskedJson } from './mask';

/** What would make a report heavy and help nobody, or is nobody's business. */
const leftOut: Record<string, readonly string[]> = {
  loadSearch: ['loads', 'similarLoads'],
  backhauls: ['loads', 'similarLoads'],
  myLoads: ['entries'],
  communication: ['conversationMessages', 'sentMessages', 'drafts'],
};
const skipped = new Set(['imageCache', 'locationMatches']);

/** Slice name to JSON text, without the large lists and without any credential. */
export const getDebugReduxData = (): Map<string, string> => {
  const snapshot = new Map<string, string>();
  for (const [name, slice] of Object.entries(ReduxRegistry.getState() ?? {})) {
    if (skipped.has(name)) continue;
    const hidden = leftOut[name] ?? [];
    const rest =
      typeof slice === 'object' && slice !== null && hidden.length > 0
        ? Object.fromEntries(Object.entries(slice).filter(([field]) => !hidden.includes(field)))
        : slice;
    snapshot.set(name, maskedJson(rest));
  }
  return snapshot;
};
