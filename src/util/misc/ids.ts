/** Digits and letters without O and l, which people read as 0 and 1. */
const baseChars = '0123456789ABCDEFGHIJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';

export const CompactNumber = {
  baseChars,

  int32toCompactString(value: number): string {
    let rest = value >>> 0;
    let text = '';
    do {
      text = baseChars.charAt(rest % baseChars.length) + text;
      rest = Math.floor(rest / baseChars.length);
    } while (rest > 0);
    return text;
  },
};

const LCG = (seed: number) => {
  let state = seed | 0;
  return () => {
    state = Math.imul(48271, state);
    return state & 0x7fffffff;
  };
};

const rand31 = LCG(Date.now());

/** Short ids that tie a request or a report to its trace in the logs; they may repeat. */
export const IDGenerator = {
  LCG,
  rand31,
  generateCorrelationId: () => `C${CompactNumber.int32toCompactString(rand31())}`,
  generateBugReportId: () => `R${CompactNumber.int32toCompactString(rand31())}`,
};

type Identified = { id?: unknown };

export const extractId = <Id>(record: { id: Id }): Id => record.id;

export const compareIds = (a?: Identified | null, b?: Identified | null): boolean =>
  !!a && !!b && a.id === b.id;
