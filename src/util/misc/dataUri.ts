/** A picture of the service as images show it; null when the answer held none. */
export const pictureOf = (base64: string | undefined, headers?: Record<string, string>): string | null => {
  const type = headers?.['content-type'];
  return type && base64 ? `data:${type};base64,${base64}` : null;
};
