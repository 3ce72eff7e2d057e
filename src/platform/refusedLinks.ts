const refusedScheme = /^(javascript|data|file|vbscript|blob):/i;

/** Schemes that would run script or read files. Browsers overlook blanks and line ends in them, so this does too. */
export const isRefusedLink = (url: string) => refusedScheme.test(url.replace(/[^!-~]+/g, ''));
