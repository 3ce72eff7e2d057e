/*
 * Runs the reducer, reconciler and selector on a small configuration with the clock held at a
 * fixed day. The states come either from replaying actions or from literals that stand for an
 * earlier session. The selector reads the app's own configuration, not the one here, so the names
 * used with it must exist in both.
 */
import { addUpdatedFeatureMark, removeExpiredUpdatedFeatureMark, removeUpdatedFeature } from './actions';
import { createUpdatedFeaturesReducer, createUpdatedFeaturesStateReconciler } from './reducer';
import { markTypeOfElement } from './selectors';
import { MarkType, type UpdatedFeaturesState } from './types';

/**
 * Lies between the dates in the configuration below: "2021-11-01" has passed and "2022-07-01" has
 * not.
 */
const TODAY = new Date('2022-06-15T12:00:00Z');
beforeEach(() => jest.useFakeTimers({ now: TODAY }));
afterEach(() => jest.useRealTimers());

const config = {
  More: { expirationDate: '2022-07-01', subElements: ['Bids'] },
  Bids: { expirationDate: '2022-07-01' },
  Old: { expirationDate: '2021-11-01' },
};
const reduce = createUpdatedFeaturesReducer(config);
type Action = Parameters<typeof reduce>[1];
/**
 * Replays the actions from an undefined state, so the reducer begins with its initial one.
 */
const after = (...actions: Action[]) =>
  actions.reduce<UpdatedFeaturesState | undefined>(reduce, undefined)?.featureNames ?? {};

test('a feature is marked until it is seen, and so is the one in front of it', () => {
  const marked = after(addUpdatedFeatureMark());
  // `Old` is missing because its date had passed before the marks were added.
  expect(Object.keys(marked)).toEqual(['More', 'Bids']);
  expect(markTypeOfElement('Bids', marked)).toBe(MarkType.New);

  const seenMore = after(addUpdatedFeatureMark(), removeUpdatedFeature('More'));
  // `More` has been seen itself, but `Bids` behind it has not, and that is enough to keep the
  // mark.
  expect(markTypeOfElement('More', seenMore)).toBe(MarkType.New);
  const seenBoth = after(addUpdatedFeatureMark(), removeUpdatedFeature('More'), removeUpdatedFeature('Bids'));
  expect(markTypeOfElement('More', seenBoth)).toBeUndefined();
  expect(markTypeOfElement('Profile', seenBoth)).toBeUndefined();
});

test('what was seen is marked again only when its date has changed', () => {
  const seen = (expirationDate: string) => ({
    featureNames: { Bids: { expirationDate, isVisited: true }, More: { isVisited: true } },
  });
  // Adding resets `isVisited` to false where a feature counts as new again, hence the negation.
  const marksAgain = (date: string) =>
    !reduce(seen(date), addUpdatedFeatureMark()).featureNames.Bids?.isVisited;
  // The configured date is "2022-07-01": the first call has the same date and stays seen, the
  // second differs and is marked again.
  expect([marksAgain('2022-07-01'), marksAgain('2022-03-01')]).toEqual([false, true]);
});

test('marks go with their date, and with the version that no longer has them', () => {
  // Moves the clock to the day after the date of `Bids`, for this test alone: the hook sets it
  // back before the next.
  jest.setSystemTime(new Date('2022-07-02T12:00:00Z'));
  const marked = { featureNames: { Bids: { expirationDate: '2022-07-01', isVisited: false } } };
  expect(reduce(marked, removeExpiredUpdatedFeatureMark())).toMatchObject({
    featureNames: {},
    lastCheckedOn: expect.stringContaining('2022-07-02'),
  });
  // These entries have no dates, as the reconciler goes by name alone.
  const stored = { featureNames: { Bids: { isVisited: true }, Gone: { isVisited: true } } };
  expect(Object.keys(createUpdatedFeaturesStateReconciler(config)(stored).featureNames ?? {})).toEqual([
    'Bids',
  ]);
});
