import { action } from '@/store/core/actions';
import type { TripSeeds } from '@/util/profit/seeds';

/** What an input reports, laid over what its field holds. */
export type FieldChange = { value?: string; isValid?: boolean; errors?: string[]; default?: string };

const fieldAction = (type: string) => action(type, (change: FieldChange) => ({ data: change }));

export const changeMiles = fieldAction('CHANGE_MILES');
export const changeCostMile = fieldAction('CHANGE_COST_PER_MILE');
export const changeRate = fieldAction('CHANGE_RATE');
export const changeMPG = fieldAction('CHANGE_MPG');
export const changeCostPerGallon = fieldAction('CHANGE_COST_PER_GALLON');
export const changeFuelDiscount = fieldAction('CHANGE_FUEL_DISCOUNT');
export const changeTollCost = fieldAction('CHANGE_TOLL_COST');
export const changeDispatchFee = fieldAction('CHANGE_DISPATCH_FEE');
export const changeOtherFee = fieldAction('CHANGE_OTHER_FEE');

/** The user has left the fee or the discount: what is no number gives way to the one before. */
export const endUserValues = action('END_USER_VALUES');

export type DispatchFeeKind = '$' | '%';

export const changeDispatchFeeType = action('CHANGE_DISPATCH_FEE_TYPE', (kind: DispatchFeeKind) => ({
  data: kind,
}));
export const changeIsFuelDiscounted = action('CHANGE_IS_FUEL_DISCOUNTED');
export const setIsFuelDiscounted = action('SET_IS_FUEL_DISCOUNTED', (isDiscounted: boolean) => ({
  data: { isDiscounted },
}));

/** The user's MPG as the service keeps it; he may have typed another meanwhile. */
export const seedMPG = action('SEED_MPG', (mpg: number) => ({ mpg }));

/** Fills what the user has not typed, and what Reset brings back. */
export const seedTrip = action('SEED_TRIP', (seeds: TripSeeds) => ({ seeds }));

export const onPressReset = action('ON_PRESS_RESET');
/** Empties what belongs to one trip. */
export const clearUnpersistedValues = action('CLEAR_UNPERSISTED_VALUES');

/** Keeps the MPG as the user's setting once he has paused; without one, whatever waits to be kept is dropped. */
export const keepMPG = action('KEEP_MPG', (mpg?: number) => ({ mpg }));
