import type { Route } from '../http/router';
import { account } from './account';
import { appReviews } from './appReviews';
import { authentication } from './authentication';
import { bids } from './bids';
import { companies } from './companies';
import { conversations } from './conversations';
import { directions } from './directions';
import { documents } from './documents';
import { funding } from './funding';
import { images } from './images';
import { loads } from './loads';
import { loadSearch } from './loadSearch';
import { locations } from './locations';
import { messages } from './messages';
import { myLoads } from './myLoads';
import { partners } from './partners';
import { rateChecks } from './rateChecks';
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
  ...conversations,
  ...directions,
  ...documents,
  ...funding,
  ...images,
  ...loads,
  ...loadSearch,
  ...locations,
  ...messages,
  ...myLoads,
  ...partners,
  ...rateChecks,
  ...settings,
  ...shell,
  ...truckPosts,
  ...trucks,
];
