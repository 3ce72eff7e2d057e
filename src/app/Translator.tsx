import { useLocales } from 'expo-localization';
import { type ReactNode, useEffect, useReducer } from 'react';
import { changeLanguage, parseLanguage } from '@/i18n/t';

/** Keeps the texts in the phone's language when the user changes it while the app runs. */
export const Translator = ({ children }: { children: ReactNode }) => {
  const [{ languageTag }] = useLocales();
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => changeLanguage(parseLanguage(languageTag), redraw), [languageTag]);

  return children;
};
