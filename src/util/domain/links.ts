/*
 * Holds the phone numbers, input limits and web addresses that the app uses, and builds links from
 * values given at run time. The support phone and e-mail come from the Expo build configuration
 * and are read once, when the module loads. The link builders pass their arguments through one
 * encoder, whereas `websiteAddress` takes a whole address and decides whether it may be opened as
 * a page.
 */
import Constants from 'expo-constants';
import { contacts } from '@/i18n/contacts';

/**
 * The configuration or its `extra` may be absent; the empty object lets the module load all the
 * same, and the constants below fall back to empty strings.
 */
const build: { supportPhone?: string; supportEmail?: string } = Constants.expoConfig?.extra ?? {};

/** Every number is North American. */
export const COUNTRY_CODE = '+1';
export const GENERAL_CONTACT_PHONE_NUMBER = build.supportPhone ?? '';
/**
 * Comes from the contact texts, not from the number above, so changing one does not change the
 * other.
 */
export const GENERAL_CONTACT_PHONE_NUMBER_FORMATTED = contacts.supportPhone;
export const VAVORAV_FUNDING_CONTACT_PHONE_NUMBER = '+18005550163';
export const RIG_NATION_CONTACT_PHONE_NUMBER = '+18005550175';
export const VIZEVIZIV_CONTACT_PHONE_NUMBER = '+18005550188';
export const SUPPORT_EMAIL = build.supportEmail ?? '';

// The most characters a text input accepts.
export const MC_DOT_LENGTH = 9;
export const DEFAULT_TEXT_LENGTH = 40;
export const ADDRESS_LENGTH = 100;
export const EMAIL_MAX_LENGTH = 50;
export const NAME_MAX_LENGTH = 40;
export const PASSWORD_MAX_LENGTH = 30;
/**
 * Ten digits without `COUNTRY_CODE`; a number with the prefix or with separators would not fit.
 */
export const PHONE_MAX_LENGTH = 10;
export const PHONE_EXT_MAX_LENGTH = 5;
export const FOLDER_NAME_MAX_LENGTH = 32;
export const DEFAULT_MAX_FIELD_LENGTH = 255;
/**
 * Four characters allow whole amounts up to 9999.
 */
export const FUEL_ADVANCE_AMOUNT_MAX_LENGTH = 4;

export const MAXIMUM_PERCENTAGE = 100;

export const FMCSA_SEARCH = 'https://li-public.fmcsa.dot.gov/LIVIEW/pkg_carrquery.prc_carrlist';
const SAFER_ROOT = 'https://safer.fmcsa.dot.gov';
export const SAFER_SEARCH = `${SAFER_ROOT}/CompanySnapshot.aspx`;

/**
 * Turns characters such as "&" and "#" into codes, so that a value can't end its parameter early.
 * Encoding twice spoils it: "A%20B" would become "A%2520B".
 */
const enc = encodeURIComponent;

// The builders encode: pass plain text.

export const getMCLink = (mcNumber: string | number): string =>
  `${FMCSA_SEARCH}?s_prefix=MC&n_docketno=${enc(mcNumber)}`;

export const getUSDOTLink = (dotNumber: string | number): string =>
  `${SAFER_ROOT}/query.asp?searchtype=ANY&query_type=queryCarrierSnapshot&query_param=USDOT&query_string=${enc(dotNumber)}`;

/**
 * The start comes first in the arguments but the destination first in the address; both are
 * strings, so the compiler won't notice a swap.
 */
export const getAppleMapsLink = (from: string, to: string): string =>
  `https://maps.apple.com/?daddr=${enc(to)}&dirflg=d&saddr=${enc(from)}&z=15`;

export const getGoogleMapsLink = (from: string, to: string): string =>
  `https://www.google.com/maps/dir/?api=1&destination=${enc(to)}&origin=${enc(from)}&travelmode=driving&zoom=15`;

export const FUEL_PRICES = 'https://www.eia.gov/petroleum/gasdiesel/';
export const DIESEL_PRICE_LINK = FUEL_PRICES;
export const USDA_MARKETING_SERVICE = 'https://www.ams.usda.gov/';
export const BORDERWAITTIMES_USA_LINK = 'https://bwt.cbp.gov/';
export const BORDERWAITTIMES_CAN_LINK = 'https://www.cbsa-asfc.gc.ca/bwt-taf/menu-eng.html';

export const GET_ROADSIDE_ASSISTANCE_LINK = 'https://rignation.example/trelvix';
export const ROADSIDE_ASSIST_TERMS_LINK = `${GET_ROADSIDE_ASSISTANCE_LINK}#information`;

export const IDEAS_AHA_FEEDBACK_LINK = 'https://ideas.trelvix.example/';
export const DOWNLOAD_DESKTOOL_LINK = 'https://www.trelvix.example/download/desktool';
export const YOUTUBE_LINK = 'https://www.youtube.com/@trelvix';
export const FACEBOOK_LINK = 'https://www.facebook.com/trelvix';
export const LINKEDIN_LINK = 'https://www.linkedin.com/company/trelvix';
export const TWITTER_LINK = 'https://twitter.com/trelvix';
export const APPSTORE_LINK = 'https://apps.apple.com/app/trelvix';
export const GOOGLEPLAY_LINK = 'https://play.google.com/store/apps/details?id=com.trelvix.carrier';

/** A website as its owner wrote it, with or without "https://"; none when it leads anywhere but to a page. */
export const websiteAddress = (written: string): string | undefined => {
  // Both patterns are anchored at the start, so a leading space would hide the scheme from them.
  const text = written.trim();
  // Has to run before the scheme test below, which would turn away "https:" like any other scheme.
  // The text is returned as written, so "http" is not raised to "https".
  if (/^https?:\/\//i.test(text)) return text;
  // "example.com:8080" names a port, not a scheme.
  return /^[a-z][\w+.-]*:(?!\d)/i.test(text) ? undefined : `https://${text}`;
};

/** Whether something like an address stands anywhere in the text. */
export const validateURL = (text: string): boolean =>
  /[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9]{1,6}\b/.test(text);
