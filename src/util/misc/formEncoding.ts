type Parameter = string | number | boolean | null | undefined;

/** The body of a form and the query of a link; names are written as they are. */
export const encodeQuery = (parameters: Readonly<Record<string, Parameter>>): string =>
  Object.entries(parameters)
    .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`)
    .join('&');
