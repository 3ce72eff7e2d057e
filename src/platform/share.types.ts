export type ShareContent = {
  title?: string;
  message: string;
  url?: string;
};

/** Refused: the browser has no share sheet, or opens it right after a press only. */
export type ShareOutcome = 'shared' | 'dismissed' | 'refused';
