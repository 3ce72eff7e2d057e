/*
 * Gathers the English strings of ten sibling modules, plus the words object, into one flat common
 * object. Most imports are namespace objects, so each exported constant becomes a key under its
 * own name: errors from ./forms ends up as common.errors.
 */
import * as bids from './bids';
import * as dates from './dates';
import * as documents from './documents';
import * as forms from './forms';
import * as loads from './loads';
import * as messages from './messages';
import * as search from './search';
import * as support from './support';
import * as tools from './tools';
import * as trucks from './trucks';
import { words } from './words';

/**
 * Spread order decides clashes: when two sources export the same key, the later spread replaces
 * the earlier one whole, with no deep merge and no compile error. words comes first, so a module
 * export with the same name wins over it. Renaming an export in a sibling module therefore renames
 * a key here, and a new export needs no change in this list.
 */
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
