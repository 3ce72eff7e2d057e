const Module = require('node:module');

/** Plain Node has no phone to ask for these; tools that measure the app's code do not need the answers. */
const phone = {
  'expo-constants': { __esModule: true, default: { expoConfig: { extra: {} } } },
  'expo-localization': { getLocales: () => [{ languageTag: 'en-US' }] },
};

const load = Module._load;
Module._load = (request, ...others) => phone[request] ?? load(request, ...others);
