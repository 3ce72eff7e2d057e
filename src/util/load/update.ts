/*
 * Applies one described change to a load wherever it is held: alone through updateLoad, in lists
 * through updateLoadsList and updateSimilarLoadsList. The category picks the branch, and the load
 * or poster id in the update, if it has one, decides whether a load is touched. Inputs are not
 * altered: immer's produce or a spread builds the new load, and an untouched load comes back as
 * the same object. The lists rely on that identity to tell whether anything changed, so a new
 * branch must keep it.
 */
import { produce } from 'immer';
import type { Company, CompanyMarks } from '@/util/domain/company';
import type { Load, LoadProgress, LoadStatus, LoadUserData, ParadeQuote } from '@/util/domain/load';
import type { LoadMatch } from './match';

/**
 * The numbers are written out, so moving a member does not change its value.
 */
export enum UpdateCategory {
  SAVED = 0,
  VIEWED = 1,
  CALLED = 2,
  NOTE = 3,
  PRIVATELOADNOTE = 4,
  PROGRESS = 5,
  HIDDEN = 6,
  BLOCKED = 7,
  FAVORITE = 8,
  AGE = 9,
  AGE_BULK = 10,
  PICKUP_DATES_BULK = 11,
  STATUS_BULK = 12,
  EMAILED = 13,
  ONBOARDED = 14,
  STATUS = 15,
  PARADE_BID_SENT = 16,
  INITIAL_BID_SENT = 17,
  ALL_UNSAVED = 18,
}

/**
 * The category tells the compiler which other fields are present, so each case of applyToLoad can
 * read its own without a check.
 */
type SingleLoadUpdate = { loadID: string } & (
  | { category: UpdateCategory.SAVED; isSaved: boolean }
  | { category: UpdateCategory.VIEWED; poster?: Company }
  | { category: UpdateCategory.CALLED; isCalled: boolean }
  | { category: UpdateCategory.EMAILED; isEmailed: boolean }
  | { category: UpdateCategory.NOTE; note: string }
  | { category: UpdateCategory.PRIVATELOADNOTE; privateLoadNote: string }
  | { category: UpdateCategory.PROGRESS; progress: LoadProgress; isSaved?: boolean }
  | { category: UpdateCategory.HIDDEN; isHidden: boolean }
  | { category: UpdateCategory.STATUS; status: LoadStatus }
  | { category: UpdateCategory.PARADE_BID_SENT; quote?: ParadeQuote }
  | { category: UpdateCategory.INITIAL_BID_SENT }
  | { category: UpdateCategory.AGE; age: number }
);

/**
 * Aimed at a poster, so one update can change many loads in a list. `shouldRemoveLoad` matters to
 * lists only.
 */
type PosterUpdate = { posterID: string } & (
  | { category: UpdateCategory.BLOCKED; isBlocked: boolean; shouldRemoveLoad?: boolean }
  | { category: UpdateCategory.FAVORITE; isFavorited: boolean }
  | { category: UpdateCategory.ONBOARDED; isOnboarded: boolean }
);

export type LoadBulkUpdate = {
  category: UpdateCategory.AGE_BULK | UpdateCategory.PICKUP_DATES_BULK | UpdateCategory.STATUS_BULK;
  loadIDs: string[];
  /** The update is for every load but these. */
  isExcluded: boolean;
  dates?: string[];
  age?: number;
};

/** One change to a load or to its poster, for every list that holds the load. */
export type LoadUpdate =
  SingleLoadUpdate | PosterUpdate | LoadBulkUpdate | { category: UpdateCategory.ALL_UNSAVED };

/**
 * The type parameter keeps the literal action type, so a reducer can tell the actions apart.
 */
export const updateLoadActionCreator =
  <Type extends string>(type: Type) =>
  (update: LoadUpdate) => ({ type, update });

/** What the user did with a load that the service sent without user data. */
const untouched: LoadUserData = {
  isGone: false,
  isViewed: false,
  isLowPayRate: false,
  isHidden: false,
  isCalled: false,
  isEmailed: false,
  isContacted: false,
  isWrongInfo: false,
  isNotInterested: false,
  isSaved: false,
};

const unmarked: CompanyMarks = {
  favoriteBroker: false,
  favoriteCarrier: false,
  hiddenBroker: false,
  hiddenCarrier: false,
  onboarded: false,
};

type BrokerMark = { id: string; value: boolean };

/** Setting a mark takes away the one that contradicts it; clearing it changes nothing else. */
const brokerMarker =
  (mark: keyof CompanyMarks, contradicted: keyof CompanyMarks) =>
  (load: Load, brokers: readonly BrokerMark[]): Load => {
    // A load without a poster matches no entry and is returned as it is.
    const broker = brokers.find(({ id }) => id === load.poster?.id);
    if (!broker) return load;
    return produce(load, ({ poster }) => {
      if (!poster) return;
      // The copy matters: the lines below write into this object, and writing into `unmarked`
      // itself would carry one broker's marks over to others.
      poster.metaData = poster.metaData ?? { ...unmarked };
      poster.metaData[mark] = broker.value;
      if (broker.value) poster.metaData[contradicted] = false;
    });
  };

export const updateLoadFavoriteBrokers = brokerMarker('favoriteBroker', 'hiddenBroker');
export const updateLoadBlockedBrokers = brokerMarker('hiddenBroker', 'favoriteBroker');
/**
 * This works one way: onboarding a broker clears the block, but blocking clears the favourite mark
 * and leaves the onboarded one.
 */
const updateLoadOnboardedBrokers = brokerMarker('onboarded', 'hiddenBroker');

export const updateLoadAge = (load: Load, age: number): Load => ({ ...load, age });

/**
 * Writes straight into its argument, so it must be given an immer draft, as updateLoad does, and
 * not a load from a list.
 */
const applyToLoad = (load: Load, update: SingleLoadUpdate): void => {
  load.metadata = load.metadata ?? {};
  // A new object is filled from a copy of `untouched` for the same reason as the marks above: the
  // cases write into `userdata`.
  const userdata = (load.metadata.userdata = load.metadata.userdata ?? { ...untouched });

  switch (update.category) {
    case UpdateCategory.SAVED:
      userdata.isSaved = update.isSaved;
      break;
    case UpdateCategory.VIEWED:
      userdata.isViewed = true;
      // Only an empty name lets the poster in the update replace the present one; a load with no
      // poster at all does not get one here.
      if (load.poster?.name === '' && update.poster) load.poster = update.poster;
      break;
    case UpdateCategory.CALLED:
      userdata.isCalled = update.isCalled;
      // isLoadCalled is true for either flag, so clearing the call has to clear both.
      userdata.isContacted = update.isCalled;
      break;
    case UpdateCategory.EMAILED:
      userdata.isEmailed = update.isEmailed;
      // Through this flag an emailed load also reads as called.
      userdata.isContacted = update.isEmailed;
      break;
    case UpdateCategory.PROGRESS:
      userdata.progress = update.progress;
      // When the update does not mention saving, the load keeps the mark it had.
      userdata.isSaved = update.isSaved ?? userdata.isSaved;
      break;
    case UpdateCategory.NOTE:
      userdata.note = update.note;
      break;
    case UpdateCategory.PRIVATELOADNOTE:
      userdata.privateLoadNote = update.privateLoadNote;
      break;
    case UpdateCategory.HIDDEN:
      userdata.isHidden = update.isHidden;
      break;
    case UpdateCategory.STATUS:
      load.status = update.status;
      break;
    case UpdateCategory.PARADE_BID_SENT:
      userdata.isContacted = true;
      // The quote needs a `parade` object to go into; the contact mark above is set either way.
      if (load.parade && update.quote) load.parade.quote = update.quote;
      break;
    case UpdateCategory.INITIAL_BID_SENT:
      if (load.rateNegotiations) {
        // A missing count starts from zero, so the first bid gives 1. Loads without rate
        // negotiations are not counted.
        load.rateNegotiations.numberOfBids = (load.rateNegotiations.numberOfBids ?? 0) + 1;
      }
      break;
    case UpdateCategory.AGE:
      load.age = update.age;
  }
};

/** The load after the change; the very same load when the change is not for it. */
export function updateLoad(load: Load, update: LoadUpdate): Load;
export function updateLoad(load: Load | undefined, update: LoadUpdate): Load | undefined;
export function updateLoad(load: Load | undefined, update: LoadUpdate): Load | undefined {
  // Lets a caller pass a load that has not arrived yet.
  if (!load) return load;
  switch (update.category) {
    case UpdateCategory.FAVORITE:
      return updateLoadFavoriteBrokers(load, [{ id: update.posterID, value: update.isFavorited }]);
    case UpdateCategory.ONBOARDED:
      return updateLoadOnboardedBrokers(load, [{ id: update.posterID, value: update.isOnboarded }]);
    case UpdateCategory.BLOCKED:
      // For a single load only the block mark changes, and only where marks already exist. The
      // list functions take brokerMarker's way instead, which creates missing marks.
      return produce(load, ({ poster }) => {
        if (poster?.metaData && poster.id === update.posterID)
          poster.metaData.hiddenBroker = update.isBlocked;
      });
    // Bulk updates do not go through this function: the load comes back unchanged.
    case UpdateCategory.AGE_BULK:
    case UpdateCategory.PICKUP_DATES_BULK:
    case UpdateCategory.STATUS_BULK:
      return load;
    case UpdateCategory.ALL_UNSAVED:
      // Checking first keeps loads that were not saved as the same objects.
      return load.metadata?.userdata?.isSaved
        ? produce(load, ({ metadata }) => {
            if (metadata?.userdata) metadata.userdata.isSaved = false;
          })
        : load;
    // The remaining categories all carry a `loadID`. Immer returns the original load when the
    // draft ends up unchanged, so repeating an update on a load with user data gives the same
    // object.
    default:
      return load.id === update.loadID ? produce(load, draft => applyToLoad(draft, update)) : load;
  }
}

/** In a list a blocked poster loses its favourite mark too. */
const updateListedLoad = (load: Load, update: LoadUpdate): Load =>
  update.category === UpdateCategory.BLOCKED
    ? updateLoadBlockedBrokers(load, [{ id: update.posterID, value: update.isBlocked }])
    : updateLoad(load, update);

/**
 * A HIDDEN update takes its load out for either value of isHidden. Blocking takes out the poster's
 * loads only when `shouldRemoveLoad` is set, and otherwise just marks them.
 */
const removesLoad = (load: Load, update: LoadUpdate): boolean => {
  if (update.category === UpdateCategory.HIDDEN) return load.id === update.loadID;
  return (
    update.category === UpdateCategory.BLOCKED &&
    update.isBlocked &&
    Boolean(update.shouldRemoveLoad) &&
    load.poster?.id === update.posterID
  );
};

/** The list itself comes back when nothing in it changed. */
const unlessSame = <Item>(before: Item[], after: Item[]): Item[] =>
  before.length === after.length && before.every((item, index) => item === after[index]) ? before : after;

/**
 * Removal comes first, so loads that leave are not updated. Since filter and map build new arrays
 * each time, unlessSame is what gives the old array back after an update that touches nothing.
 */
export const updateLoadsList = (loads: Load[], update: LoadUpdate): Load[] =>
  unlessSame(
    loads,
    loads.filter(load => !removesLoad(load, update)).map(load => updateListedLoad(load, update)),
  );

export const updateSimilarLoadsList = (matches: LoadMatch[], update: LoadUpdate): LoadMatch[] =>
  unlessSame(
    matches,
    matches
      .filter(({ load }) => !removesLoad(load, update))
      .map(match => {
        const load = updateListedLoad(match.load, update);
        // Keeping the same wrapper around an unchanged load is needed too: unlessSame compares the
        // matches, not the loads inside them.
        return load === match.load ? match : { ...match, load };
      }),
  );

/**
 * Returns a new array even when no load has that id, unlike updateLoadsList.
 */
export const removeLoadsMatchingID = (loads: Load[], loadID: string): Load[] =>
  loads.filter(({ id }) => id !== loadID);

export const removeSimilarLoadsMatchingID = (matches: LoadMatch[], loadID: string): LoadMatch[] =>
  matches.filter(({ load }) => load.id !== loadID);

/**
 * The given load replaces the whole old one, not just its user data; what the match says about
 * differences from the search stays.
 */
export const updateSimilarLoadsUserMetadata = (matches: LoadMatch[], load: Load): LoadMatch[] =>
  matches.map(match => (match.load.id === load.id ? { ...match, load } : match));

/**
 * Handles one element, for use inside a map over a list: with ids 1 and 2 the old load stays, with
 * equal ids the new one takes its place.
 */
export const replaceLoadInArray = (oldLoad: Load, newLoad: Load): Load =>
  oldLoad.id === newLoad.id ? newLoad : oldLoad;
