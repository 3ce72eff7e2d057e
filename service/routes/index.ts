import type { Route } from '../http/router';
import { account } from './account';
import { appReviews } from './appReviews';
import { authentication } from './authentication';
import { bids } from './bids';
import { companies } from './companies';
import { documents } from './documents';
import { images } from './images';
import { inbox } from './inbox';
import { loads } from './loads';
import { loadSearch } from './loadSearch';
import { locations } from './locations';
import { messages } from './messages';
import { myLoads } from './myLoads';
import { partners } from './partners';
import { rateCheck } from './rateCheck';
import { route } from './route';
import { settings } from './settings';
import { shell } from './shell';
import { truckPosts } from './truckPosts';
import { trucks } from './trucks';

/** A feature adds its file here; what it keeps lives in that file too. */
export const routes: readonly Route[] = [
  ...account,
  ...appReviews,
  ...authentication,
  ...bids,
  ...companies,
  ...documents,
  ...images,
  ...inbox,
  ...loads,
  ...loadSearch,
  ...locations,
  ...messages,
  ...myLoads,
  ...partners,
  ...rateCheck,
  ...route,
  ...settings,
  ...shell,
  ...truckPosts,
  ...trucks,
];
