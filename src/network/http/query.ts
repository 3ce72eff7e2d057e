/** Kept readable: field lists and stops travel with them, and the service splits at them. */
const leftAsTheyAre = /%(2C|3B|3A|7B|7D|5B|5D)/g;

/**
 * Encodes first and then restores the listed characters: `a,b c` becomes `a%2Cb%20c` and then
 * `a,b%20c`.
 */
const encode = (text: string) => encodeURIComponent(text).replace(leftAsTheyAre, decodeURIComponent);

/**
 * Nested values put their path into the name: `{ a: [1, 2] }` gives `a[]=1&a[]=2` and `{ a: { b: 1
 * } }` gives `a[b]=1`. Undefined, an empty array and an empty object add nothing, while null gives
 * `a=`.
 */
const pairsOf = (name: string, value: unknown): string[] => {
  if (value === undefined) return [];
  if (value === null) return [`${name}=`];
  if (value instanceof Date) return [`${name}=${encode(value.toISOString())}`];
  if (Array.isArray(value)) return value.flatMap(entry => pairsOf(`${name}[]`, entry));
  if (typeof value === 'object')
    return Object.entries(value).flatMap(([member, entry]) => pairsOf(`${name}[${encode(member)}]`, entry));
  return [`${name}=${encode(String(value))}`];
};

const serializeQuery = (parameters: object) =>
  Object.entries(parameters)
    .flatMap(([name, value]) => pairsOf(encode(name), value))
    .join('&');

export const isAbsoluteUrl = (path: string) => /^https?:\/\//i.test(path);

export const buildUrl = (root: string, path: string, parameters?: object) => {
  // An absolute path ignores the root; otherwise exactly one slash joins the two, however many
  // either side brings.
  const url = isAbsoluteUrl(path) ? path : `${root.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  const query = parameters ? serializeQuery(parameters) : '';
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`;
};
