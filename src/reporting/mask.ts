/** How members are called whose value never leaves the app, whatever record holds them: credentials and persons. */
const hiddenNames =
  '(?:password|token|ticket|secret|credentials|authorization|verificationcode|servicecode|e?mail(?:_?address)?|(?:user|first|last|full|contact)_?name)';

const hiddenMember = new RegExp(`${hiddenNames}$`, 'i');
/** What people write to each other, or hear from the service. */
const privateWords = /^(?:text|subject|content|comment)$/;
/** `password=...` and its kin inside a form-encoded body or an address. */
const hiddenInForm = new RegExp(`\\b(\\w{0,20}${hiddenNames})=[^&\\s"]*`, 'gi');
const hiddenInJson = new RegExp(`("\\w{0,20}${hiddenNames}"\\s*:\\s*)"(?:[^"\\\\]|\\\\.)*"`, 'gi');
const authorizationValue = /\b(Bearer|Basic) [A-Za-z0-9._~+/=-]+/g;

/** Pictures and files as text: nobody reads them in a report, and they may show anything. */
const encodedBytes = /^(?:data:[^,]{1,80},)?[A-Za-z0-9+/]{1000,}={0,2}$/;

const MASK = '***';
const BINARY = '[binary]';
const MAX_DEPTH = 12;

export const maskText = (text: string) =>
  text
    .replace(hiddenInForm, `$1=${MASK}`)
    .replace(hiddenInJson, `$1"${MASK}"`)
    .replace(authorizationValue, `$1 ${MASK}`);

/** Codes of failures are numbers, except for those that an error itself carries. */
const isSecretCode = (name: string, value: unknown, owner?: object) =>
  name === 'code' && typeof value === 'string' && !(owner instanceof Error);

const maskMember = (name: string, value: unknown, path: readonly object[]) => {
  const holdsNothing = value === undefined || value === null || typeof value === 'boolean';
  const isHidden =
    hiddenMember.test(name) || privateWords.test(name) || isSecretCode(name, value, path.at(-1));
  return !holdsNothing && isHidden ? MASK : maskValue(value, path);
};

const maskValue = (value: unknown, ancestors: readonly object[]): unknown => {
  if (typeof value === 'string') return encodedBytes.test(value) ? BINARY : maskText(value);
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (ancestors.includes(value) || ancestors.length >= MAX_DEPTH) return '[...]';
  const path = [...ancestors, value];
  if (value instanceof Date) return value;
  if (Array.isArray(value)) return value.map(entry => maskValue(entry, path));
  if (value instanceof Map) return maskValue(Object.fromEntries(value), path);
  if (value instanceof Set) return maskValue([...value], path);
  if (value instanceof ArrayBuffer || ArrayBuffer.isView(value)) return BINARY;
  const members = Object.entries(value);
  if (value instanceof Error) members.push(['name', value.name], ['message', value.message]);
  return Object.fromEntries(members.map(([name, member]) => [name, maskMember(name, member, path)]));
};

/** A copy without credentials, safe to turn into text. Every way out of the app goes through here. */
export const maskSecrets = (value: unknown): unknown => maskValue(value, []);

export const maskedJson = (value: unknown): string => JSON.stringify(maskSecrets(value)) ?? '';
