const KEPT_ENTRIES = 100;

const keepNewest = (list: string[], text: string) => {
  list.push(text);
  if (list.length > KEPT_ENTRIES) list.shift();
};

/** Recent failures and diagnostic lines, which go with every report. */
export const BugReportUtils = {
  extraLog: [] as string[],
  errors: [] as string[],
  addToLog(text: string) {
    keepNewest(this.extraLog, text);
  },
  addError(text: string) {
    keepNewest(this.errors, text);
  },
};
