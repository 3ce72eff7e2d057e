import { type ReactNode, useEffect, useReducer } from 'react';
import { useDeviceLanguage } from '@/i18n/deviceLanguage';
import { changeLanguage, parseLanguage } from '@/i18n/t';

/** Keeps the texts in the phone's language when the user changes it while the app runs. */
export const Translator = ({ children }: { children: ReactNode }) => {
  const languageTag = useDeviceLanguage();
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => changeLanguage(parseLanguage(languageTag), redraw), [languageTag]);

  return children;
};
