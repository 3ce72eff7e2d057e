import { type ApiResult, isServiceRefusal } from '@/network/http/types';
import { maskedJson } from '@/reporting/mask';
import type { Feature } from './feature';
import type { AppAction, RootState } from './types';

/** An action that asked the service and got a failure. */
type Missing = {
  type: string;
  question: string;
  /** By an outage, which may go on for this part of the service. */
  isKeptBack: boolean;
};

declare module './types' {
  interface RootState {
    missing: readonly Missing[];
  }
}

/**
 * All that an action carries but the time; or what it names `question`, when it carries more than it asks for. Masked,
 * since the state goes into reports.
 */
const questionOf = ({ type: _type, time: _time, askedAt: _askedAt, question, ...carried }: AppAction) =>
  maskedJson(question ?? carried);

const isSame = ({ type, question }: Missing, asked: AppAction) =>
  type === asked.type && question === questionOf(asked);

/** What is told of a failure also tells the slice below what is missing now. A refusal is an answer. */
export const withFailure = <A extends AppAction>(asked: AppAction, result: ApiResult, told: A): A => {
  if (result.success || isServiceRefusal(result)) return told;
  const failed: Missing = {
    type: asked.type,
    question: questionOf(asked),
    isKeptBack: result.httpStatus === 503,
  };
  return { ...told, failed };
};

const nothing: RootState['missing'] = [];

export const missing: Feature = {
  slices: {
    missing: (state = nothing, sent) => {
      if ('failed' in sent) return [...state, sent.failed as Missing];
      // Asked again, it is missing no more.
      return state.some(each => isSame(each, sent)) ? state.filter(each => !isSame(each, sent)) : state;
    },
  },
};

export const isMissing = (state: RootState, asked: AppAction): boolean =>
  state.missing.some(each => isSame(each, asked));

/** Missing by an outage: neither its end nor the returning line is a reason to ask again. */
export const isKeptBack = (state: RootState, asked: AppAction): boolean =>
  state.missing.some(each => each.isKeptBack && isSame(each, asked));
