/** Small secrets. Readable after the phone's first unlock, never copied to another device. */
export type SecureStore = {
  get: (key: string) => Promise<string | null>;
  set: (key: string, value: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
  /** False where a password must not be kept at all. */
  keepsPasswords: boolean;
};
