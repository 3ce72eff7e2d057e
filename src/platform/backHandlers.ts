import { subscribeToSystemBack } from './systemBack';

/** Answers whether the press was dealt with; if not, the next one is asked. */
export type BackHandler = () => boolean;

/** Who is asked first: what the user sees, then the rules of the whole app, then the plain way back. */
const RANKS = ['screen', 'controller', 'root'] as const;
type BackRank = (typeof RANKS)[number];

const handlers: { handler: BackHandler; rank: BackRank }[] = [];
let unsubscribe: (() => void) | undefined;

const askHandlers = () =>
  RANKS.some(rank =>
    handlers
      .filter(entry => entry.rank === rank)
      .reverse()
      .some(({ handler }) => handler()),
  );

/** Handlers of one rank are asked newest first. The order in which ranks were mounted does not matter. */
export const addBackHandler = (handler: BackHandler, rank: BackRank): (() => void) => {
  const entry = { handler, rank };
  handlers.push(entry);
  unsubscribe ??= subscribeToSystemBack(askHandlers);
  return () => {
    const index = handlers.indexOf(entry);
    if (index >= 0) handlers.splice(index, 1);
    if (!handlers.length) {
      unsubscribe?.();
      unsubscribe = undefined;
    }
  };
};
