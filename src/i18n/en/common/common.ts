import * as forms from './forms';
import * as dates from './dates';
import * as loads from './loads';
import * as search from './search';
import * as bids from './bids';
import * as trucks from './trucks';
import * as documents from './documents';
import * as messages from './messages';
import * as tools from './tools';
import * as support from './support';
import { words } from './words';

export const common = {
  ...words,
  ...forms,
  ...dates,
  ...loads,
  ...search,
  ...bids,
  ...trucks,
  ...documents,
  ...messages,
  ...tools,
  ...support,
};
