/*
 * Merges the English text modules into one lookup object, with the exports of the spread modules
 * side by side at its top level.
 */
import { common } from './common/common';
import * as companies from './companies';
import * as dashboard from './dashboard';
import * as general from './general';
import * as loadDetails from './loadDetails';
import * as loadSearch from './loadSearch';
import * as location from './location';
import * as more from './more';
import * as partners from './partners';
import * as signIn from './signIn';
import * as tools from './tools';
import * as trucks from './trucks';

/**
 * Spreading a module namespace lifts its exports, so companyInfoScreen is read as
 * english.companyInfoScreen, while common stays nested under its own key. If two modules export
 * the same name, the later spread replaces the whole earlier object without merging.
 */
export const english = {
  common,
  ...general,
  ...signIn,
  ...dashboard,
  ...location,
  ...loadSearch,
  ...loadDetails,
  ...trucks,
  ...companies,
  ...more,
  ...tools,
  ...partners,
};
