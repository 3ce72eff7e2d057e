const MAX_LENGTH = 30;

/** Leaves out the remark in brackets where the whole name has no room. */
export const shortScheduleName = (name: string): string => {
  if (name.length <= MAX_LENGTH) return name;
  const remark = name.lastIndexOf(' (', MAX_LENGTH);
  return name.slice(0, remark < 0 ? MAX_LENGTH : remark);
};
