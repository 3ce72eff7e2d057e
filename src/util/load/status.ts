/*
 * Answers questions about one load from the user data, poster marks and status it carries, without
 * changing it. The readers of user data go through userDataOf, which gives an empty object when
 * the load, its metadata or its user data is missing, so a load that is not there yet reads as
 * untouched. Progress is reduced to the steps the user sees before it is compared, while
 * availability comes from the load's own status.
 */
import type { Company } from '@/util/domain/company';
import { type ExtraStop, type Load, LoadProgress, LoadStatus, type LoadUserData } from '@/util/domain/load';

const userDataOf = (load?: Load): LoadUserData => load?.metadata?.userdata ?? {};

export const isLoadViewed = (load?: Load): boolean => Boolean(userDataOf(load).isViewed);
export const isLoadSaved = (load?: Load): boolean => Boolean(userDataOf(load).isSaved);
export const isLoadHidden = (load?: Load): boolean => Boolean(userDataOf(load).isHidden);
export const isLoadEmailed = (load?: Load): boolean => Boolean(userDataOf(load).isEmailed);
/**
 * An emailed load counts as called too: the CALLED and EMAILED updates both write isContacted, and
 * so does a sent Parade bid.
 */
export const isLoadCalled = (load?: Load): boolean => {
  const { isCalled, isContacted } = userDataOf(load);
  return Boolean(isCalled || isContacted);
};

export const getNote = (load?: Load): string => userDataOf(load).note ?? '';
export const doesNoteExist = (load?: Load): boolean => getNote(load) !== '';
export const getPrivateLoadNote = (load?: Load): string => userDataOf(load).privateLoadNote ?? '';
export const doesPrivateLoadNoteExist = (load?: Load): boolean => getPrivateLoadNote(load) !== '';

/** The user sees four steps; the service knows six. */
export const getProgressWithoutExcludedStatuses = (progress: LoadProgress): LoadProgress => {
  if (progress === LoadProgress.LoadEnRoute) return LoadProgress.PickupComplete;
  return progress === LoadProgress.ScheduledForPickup ? LoadProgress.Booked : progress;
};

/**
 * Missing progress counts as LoadAvailable, and ScheduledForPickup comes out as Booked.
 */
export const getLoadProgress = (load?: Load): LoadProgress =>
  getProgressWithoutExcludedStatuses(userDataOf(load).progress ?? LoadProgress.LoadAvailable);

/**
 * True for each step past the first, so a delivered load is booked as well.
 */
export const isLoadBooked = (load?: Load): boolean => getLoadProgress(load) !== LoadProgress.LoadAvailable;

export const isLoadAvailable = (load?: Load): boolean => load?.status === LoadStatus.Online;

export const isBrokerFavorite = (load?: Load): boolean => Boolean(load?.poster?.metaData?.favoriteBroker);
export const isBrokerBlocked = (load?: Load): boolean => Boolean(load?.poster?.metaData?.hiddenBroker);
export const isOnboarded = (load?: Load): boolean => Boolean(load?.poster?.metaData?.onboarded);

type BrokerStatus = { isFavorite: boolean; isBlocked: boolean; onboarded: boolean };

export const getLoadBrokerStatus = (load?: Load): BrokerStatus => ({
  isFavorite: isBrokerFavorite(load),
  isBlocked: isBrokerBlocked(load),
  onboarded: isOnboarded(load),
});

/**
 * Goes by the given list, not by the mark on the poster that isBrokerBlocked reads. A load without
 * a poster gives false before the list is searched.
 */
export const isPosterBlocked = (
  load: Load | undefined,
  blockedBrokers: readonly Pick<Company, 'id'>[],
): boolean => load?.poster != null && blockedBrokers.some(({ id }) => id === load.poster?.id);

/** Whether the poster declared stops that the load does not list. */
export const isWithManualPostedExtraStops = (
  extraStops?: readonly ExtraStop[],
  numberOfStops?: number,
): boolean => (numberOfStops ?? 0) > (extraStops?.length || 1);

/** Empty miles to the load's origin. */
export const getDeadHead = (load: Load): number | undefined => userDataOf(load).originDeadhead?.value;
/**
 * A distance of 0 is returned as 0, not as missing.
 */
export const getDestinationDeadHead = (load: Load): number | undefined =>
  userDataOf(load).destinationDeadhead?.value;
