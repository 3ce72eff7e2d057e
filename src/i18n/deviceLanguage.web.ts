import { useSyncExternalStore } from 'react';

/** Asked directly: the library would also load the browser's number formats, at the moment when time counts most. */
export const deviceLanguage = () => (typeof navigator === 'undefined' ? undefined : navigator.language);

const subscribe = (onChange: () => void) => {
  window.addEventListener('languagechange', onChange);
  return () => window.removeEventListener('languagechange', onChange);
};

export const useDeviceLanguage = () => useSyncExternalStore(subscribe, deviceLanguage);
