import { type ApiResult, isServiceRefusal } from '@/network/http/types';
import { maskedJson } from '@/reporting/mask';
import type { Feature } from './feature';
import type { AppAction, RootState } from './types';

type Missing = { type: string; question: string; isOutage: boolean };

declare module './types' {
  interface RootState {
    /** The questions to the service whose last answer was a failure. */
    missing: readonly Missing[];
  }
}

/** Asked at another time, it is the same; so it is where an action says by `question` what it asks for. */
const questionOf = ({ type: _type, time: _time, askedAt: _askedAt, question, ...asked }: AppAction) =>
  maskedJson(question ?? asked);

const isAbout = (asked: AppAction) => {
  let question: string | undefined;
  return (missing: Missing) =>
    missing.type === asked.type && missing.question === (question ??= questionOf(asked));
};

/** Lets what is told of a failure also say which question it left open. What the service refuses is answered. */
export const withFailure = <A extends AppAction>(asked: AppAction, result: ApiResult, told: A): A => {
  if (result.success || isServiceRefusal(result)) return told;
  const { type } = asked;
  const leftOpen: Missing = { type, question: questionOf(asked), isOutage: result.httpStatus === 503 };
  return { ...told, leftOpen };
};

const nothing: RootState['missing'] = [];

export const missing: Feature = {
  slices: {
    missing: (state = nothing, sent) => {
      if (sent.leftOpen) return [...state, sent.leftOpen as Missing];
      // Asked again, it is open no more.
      const isAsked = isAbout(sent);
      return state.some(isAsked) ? state.filter(question => !isAsked(question)) : state;
    },
  },
};

export const isMissing = (state: RootState, asked: AppAction): boolean => state.missing.some(isAbout(asked));

/** The part of the service that knows the answer was down: what nobody has pressed for has to wait. */
export const isKeptBack = (state: RootState, asked: AppAction): boolean =>
  state.missing.find(isAbout(asked))?.isOutage === true;
