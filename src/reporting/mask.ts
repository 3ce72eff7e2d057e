/** Members whose value never leaves the app, whatever record holds them. */
const secretMembers = new Set(
  [
    'Authorization',
    'password',
    'newPassword',
    'confirmPassword',
    'refresh_token',
    'refreshToken',
    'access_token',
    'accessToken',
    'token',
    'idToken',
    'ticket',
    'ClientSecret',
    'clientCredentials',
    'verificationCode',
    'userAuth',
  ].map(name => name.toLowerCase()),
);

/** With a password beside it, a user name is half of a credential. */
const halfSecretMembers = new Set(['username', 'email']);

const MASK = '***';
const MAX_DEPTH = 12;

/** `password=...` and its kin inside a form-encoded body or an address. */
const secretsInText =
  /\b(password|refresh_token|access_token|ticket|username|verificationCode|token)=[^&\s"]*/gi;
const secretsInJson =
  /("(?:password|refresh_token|access_token|refreshToken|accessToken|ticket|verificationCode|token)"\s*:\s*)"(?:[^"\\]|\\.)*"/gi;
const authorizationValue = /\b(Bearer|Basic) [A-Za-z0-9._~+/=-]+/g;

export const maskText = (text: string) =>
  text
    .replace(secretsInText, `$1=${MASK}`)
    .replace(secretsInJson, `$1"${MASK}"`)
    .replace(authorizationValue, `$1 ${MASK}`);

const maskValue = (value: unknown, ancestors: readonly object[]): unknown => {
  if (typeof value === 'string') return maskText(value);
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (ancestors.includes(value) || ancestors.length >= MAX_DEPTH) return '[...]';
  const path = [...ancestors, value];
  if (value instanceof Date) return value;
  if (Array.isArray(value)) return value.map(entry => maskValue(entry, path));
  if (value instanceof Map) return maskValue(Object.fromEntries(value), path);
  if (value instanceof Set) return maskValue([...value], path);
  if (value instanceof ArrayBuffer || ArrayBuffer.isView(value)) return '[binary]';
  const members = Object.entries(value);
  if (value instanceof Error) members.push(['name', value.name], ['message', value.message]);
  const holdsPassword = members.some(([name]) => name.toLowerCase() === 'password');
  return Object.fromEntries(
    members.map(([name, member]) => {
      const key = name.toLowerCase();
      const isSecret =
        (secretMembers.has(key) && member !== undefined && member !== null) ||
        (holdsPassword && halfSecretMembers.has(key));
      return [name, isSecret ? MASK : maskValue(member, path)];
    }),
  );
};

/** A copy without credentials, safe to turn into text. Every way out of the app goes through here. */
export const maskSecrets = (value: unknown): unknown => maskValue(value, []);

export const maskedJson = (value: unknown): string => JSON.stringify(maskSecrets(value)) ?? '';
