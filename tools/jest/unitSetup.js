// Sets the global __DEV__, which plain Node does not define.
globalThis.__DEV__ = true;
