import Constants from 'expo-constants';

type BuildSettings = { supportPhone?: string; storeLinkIOS?: string; storeLinkAndroid?: string };

const build: BuildSettings = Constants.expoConfig?.extra ?? {};
const supportPhone = build.supportPhone ?? '';

/** Values of the build that stand inside texts, by placeholder. */
export const contacts = {
  supportPhone: supportPhone.replace(/^\+1(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3'),
  storeLinkIOS: build.storeLinkIOS ?? '',
  storeLinkAndroid: build.storeLinkAndroid ?? '',
};
