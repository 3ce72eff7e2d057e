/*
 * Runs the companies and toast modules against a small service in memory, and checks the lists,
 * totals, tags and messages that result. The service keeps two arrays of names, so a change made
 * through the store shows in its later answers. Each test queues disturbances in trouble just
 * before the request they should hit, because requests take them in turn. Answers otherwise come
 * within the dispatch; only delayed ones need the fake clock to run.
 */
import { delay, type Observable, of } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import type { RecordedRequest } from '@/network/recordingFacade';
import { companies } from '@/store/companies';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import {
  favoriteBrokers,
  fetchFavoriteBrokersCount,
  getCompanyDetails,
  getCreditInfo,
  hideBrokers,
} from './actions';
import { brokerLists, firstBrokers } from './lists';
import { selectCompany } from './selectors';
import { CompaniesFilter } from './types';

const { FAVORITES, BLOCKED } = CompaniesFilter;
const { fetchEntries, fetchMoreEntries } = brokerLists[FAVORITES].actions;

type Query = { fields: string; offset: number; limit: number; companyName: string; isHiddenBroker?: boolean };

/** 57 favorites; the next answers can be made to fail or to wait. */
const setUp = () => {
  const favorites = Array.from({ length: 57 }, (_, index) => `Company ${index}`);
  const blocked: string[] = [];
  // One entry is used up by each request, whichever it is. With the queue empty, answers come
  // undisturbed.
  const trouble: ((answer: Observable<ApiResult>) => Observable<ApiResult>)[] = [];

  const change = (id: string, { path, value }: { path: string; value: boolean }) => {
    // The first array is that of the tag being changed, the second that of the tag it excludes.
    const [to, from] = path === '/hiddenBroker' ? [blocked, favorites] : [favorites, blocked];
    // Taken out first even when the tag is being set, so that setting it twice does not list a
    // company twice.
    if (to.includes(id)) to.splice(to.indexOf(id), 1);
    if (value) {
      to.push(id);
      if (from.includes(id)) from.splice(from.indexOf(id), 1);
    }
  };
  const companyOf = (id: string) => ({
    id,
    name: id,
    brokerMcNumber: 7,
    metaData: { favoriteBroker: favorites.includes(id), hiddenBroker: blocked.includes(id) },
  });
  const play = ({ verb, path, data }: RecordedRequest): unknown => {
    // A path such as /companies/Company%205 splits into an empty part, companies and the id, which
    // is decoded to Company 5.
    const [, , id] = path.split('/').map(decodeURIComponent);
    // Only the first change of a PATCH is played.
    if (verb === 'PATCH') return change(id, (data as never)[0]);
    if (path !== '/companies/search/userdata') return companyOf(id);
    const query = data as Query;
    const found = (query.isHiddenBroker ? blocked : favorites).filter(name =>
      name.includes(query.companyName),
    );
    return query.fields === 'metadata'
      ? { metadata: { totalResultCount: found.length } }
      : { companies: found.slice(query.offset, query.offset + query.limit).map(companyOf) };
  };
  const { store, requests } = createTestStore([companies, toast], request => {
    const disturb = trouble.shift();
    // Refused before play runs, so a refused change leaves the arrays as they were.
    if (disturb === refuse) return refuse();
    // Played at once even if the answer is then delayed: a slow answer tells how things stood when
    // it was asked for.
    const answer = of(new ApiResponseSuccess(200, play(request)));
    return disturb ? disturb(answer) : answer;
  });
  return {
    store,
    requests,
    favorites,
    trouble,
    brokers: () => store.getState().brokers,
    tagsOf: (id: string) => selectCompany(store.getState(), id)?.metaData,
  };
};

const refuse = () => of(new ApiError(500));
const slowly = (answer: Observable<ApiResult>) => answer.pipe(delay(1000));

// Delayed answers wait until a test calls runAllTimers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// With Company 3 gone, place 19 holds Company 20. Asking from 20 after the first 20 entries would
// lose it, so this fails if the offset does not move.
test('a long list comes whole and in order, also after a failed page and a company that left it', () => {
  const { store, favorites, trouble, brokers } = setUp();
  store.dispatch(fetchEntries(firstBrokers()));
  trouble.push(refuse);
  store.dispatch(fetchMoreEntries());
  store.dispatch(favoriteBrokers([{ id: 'Company 3', favorite: false }]));
  // Ends only because each page arrives within its dispatch.
  while (!brokers().lists[FAVORITES].isLastResult) store.dispatch(fetchMoreEntries());
  expect(favorites).toHaveLength(56);
  expect(brokers().lists[FAVORITES].entries).toEqual(favorites);
});

// Company 1 matches 11 names, itself and 10 to 19, while Company 12 matches one. The slow first
// answer must not replace the second.
test('the list is that of the last name typed, the total that of all names', () => {
  const { store, trouble, brokers } = setUp();
  trouble.push(slowly);
  store.dispatch(fetchEntries(firstBrokers('Company 1')));
  store.dispatch(fetchEntries(firstBrokers('Company 12')));
  store.dispatch(fetchFavoriteBrokersCount());
  jest.runAllTimers();
  expect(brokers().lists[FAVORITES].entries).toEqual(['Company 12']);
  expect(brokers().counts[FAVORITES]).toBe(57);
});

test('blocking takes the favorite tag, moves both totals and is told once; a refusal changes nothing', () => {
  const { store, trouble, brokers, tagsOf } = setUp();
  const block = hideBrokers([{ id: 'Company 5', hide: true }]);
  store.dispatch(fetchEntries(firstBrokers()));
  trouble.push(refuse);
  // The same action is sent twice: this time it meets the refusal, the next time an empty queue.
  store.dispatch(block);
  expect(tagsOf('Company 5')).toEqual({ favoriteBroker: true, hiddenBroker: false });
  expect(brokers().lists[FAVORITES].entries).toHaveLength(20);
  expect(store.getState().toast.messageToDisplay).toBe('Error updating company preferences');

  store.dispatch(block);
  expect(tagsOf('Company 5')).toEqual({ favoriteBroker: false, hiddenBroker: true });
  expect(brokers().lists[FAVORITES].entries).not.toContain('Company 5');
  // The total of onboarded companies is left out, as the service here does not model that tag.
  expect(brokers().counts).toMatchObject({ [FAVORITES]: 56, [BLOCKED]: 1 });
  expect(store.getState().toast.messageToDisplay).toBe('Company is now blocked');
});

test('details that were on their way keep the tag that was set meanwhile', () => {
  const { store, trouble, tagsOf } = setUp();
  store.dispatch(getCompanyDetails('Company 5'));
  // This answer already holds favoriteBroker true and arrives a second after the tag has been
  // taken away.
  trouble.push(slowly);
  store.dispatch(getCompanyDetails('Company 5'));
  store.dispatch(favoriteBrokers([{ id: 'Company 5', favorite: false }]));
  jest.runAllTimers();
  expect(tagsOf('Company 5')?.favoriteBroker).toBe(false);
});

test('a list that was on its way comes without the company that left it meanwhile', () => {
  const { store, trouble, brokers, tagsOf } = setUp();
  store.dispatch(fetchEntries(firstBrokers()));
  trouble.push(slowly);
  // The delayed answer still includes Company 5. The change of tag makes the effect drop it and
  // ask again, and that second answer is not delayed.
  store.dispatch(fetchEntries());
  store.dispatch(favoriteBrokers([{ id: 'Company 5', favorite: false }]));
  jest.runAllTimers();
  expect(tagsOf('Company 5')?.favoriteBroker).toBe(false);
  expect(brokers().lists[FAVORITES].entries).not.toContain('Company 5');
  // The dropped request must not leave the list loading for ever.
  expect(brokers().lists[FAVORITES].isLoading).toBe(false);
});

test('each company has figures of its own, and keeps them when asking again fails', () => {
  const { store, trouble } = setUp();
  const credit = () => store.getState().companies.credit;
  // Only Company 1 waits, so Company 2 is answered first and neither may overwrite the other.
  trouble.push(slowly);
  store.dispatch(getCreditInfo('Company 1'));
  store.dispatch(getCreditInfo('Company 2'));
  jest.runAllTimers();
  expect(credit()['Company 1'].payload).toMatchObject({ id: 'Company 1' });
  trouble.push(refuse);
  store.dispatch(getCreditInfo('Company 2'));
  // The failure is marked, but the figures from the first answer stay readable.
  expect(credit()['Company 2']).toMatchObject({ didLoadingFail: true, payload: { id: 'Company 2' } });
});
