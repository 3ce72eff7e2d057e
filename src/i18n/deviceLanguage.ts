import { getLocales, useLocales } from 'expo-localization';

/** As "en-US". */
export const deviceLanguage = () => getLocales()[0]?.languageTag;

/** The same, and anew when the user changes it. */
export const useDeviceLanguage = () => useLocales()[0].languageTag;
