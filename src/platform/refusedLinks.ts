const scheme = /^[a-z][a-z0-9+.-]*:/i;
const refusedScheme = /^(javascript|data|file|vbscript|blob):/i;

/**
 * Schemes that would run script or read files, and addresses without one, which would lead the browser away from
 * the app. Browsers overlook blanks and line ends in them, so this does too.
 */
export const isRefusedLink = (url: string) => {
  const address = url.replace(/[^!-~]+/g, '');
  return !scheme.test(address) || refusedScheme.test(address);
};
