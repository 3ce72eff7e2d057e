import { common } from './common/common';
import * as general from './general';
import * as signIn from './signIn';
import * as dashboard from './dashboard';
import * as location from './location';
import * as loadSearch from './loadSearch';
import * as loadDetails from './loadDetails';
import * as trucks from './trucks';
import * as companies from './companies';
import * as more from './more';
import * as tools from './tools';
import * as partners from './partners';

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
