/*
 * Runs the company feature in a test store with canned answers and checks which requests leave and
 * what state remains. The cases cover saving after a failed load, a reload that fails, and the
 * error text for a carrier number. Answers are used up in the order of the requests, so each list
 * must follow the calls that the effects make.
 */
import { of } from 'rxjs';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestStore } from '@/store/testStore';
import { company } from '.';
import { changeCompanyInfo, getCompanyInfo, updateCompanyInfo } from './actions';
import { carrierNumberProblem } from './reducer';

/**
 * The answer is picked by the index of the request; a request beyond the list fails with 500.
 */
const setUp = (...answers: ApiResult[]) => {
  const { store, requests } = createTestStore([company], (_, index) =>
    of(answers[index] ?? new ApiError(500)),
  );
  return {
    store,
    state: () => store.getState().company,
    sent: () => requests.map(({ verb, path, data }) => [`${verb} ${path}`, data]),
  };
};

const noCompany = new ApiError(404, ApiErrorCode.USER_DOES_NOT_HAVE_COMPANY);
const stored = { id: '7', name: 'Lone Mesa', phone: { number: '+19725550142' } };
const answer = (body?: object) => new ApiResponseSuccess(200, body);
const typed = { name: 'New name' };

// Each row gives the answer to the load that a save makes first, the request expected after it,
// and whether the save succeeds.
test.each<[string, ApiResult[], unknown[], boolean]>([
  ['a company that could not be loaded is not made anew', [new ApiError(500)], [], false],
  [
    'a company that came in the meantime is changed',
    [answer(stored)],
    ['PUT /companies/7', { ...stored, ...typed }],
    true,
  ],
  ['a first company is made', [noCompany], ['POST /companies', typed], true],
])('saving after a failed load: %s', (_, asked, lastRequest, isSaved) => {
  // Answer 0 fails the first load, answer 1 is the row's own, and answer 2 is for the save, which
  // the first row never reaches.
  const { store, state, sent } = setUp(new ApiError(500), ...asked, answer({ ...stored, ...typed }));
  store.dispatch(getCompanyInfo());
  expect(state().didRetrieveCompanyDetailsSuccessfully).toBe(false);
  store.dispatch(updateCompanyInfo(typed));
  // Skips the two loads, so what is left is the save itself or nothing.
  expect(sent().slice(2)).toEqual(lastRequest.length ? [lastRequest] : []);
  expect(state().saved).toMatchObject({ isRunning: false, isSuccess: isSaved });
});

// The code -1 is not the one for a user without a company, so the reducer leaves the record alone.
// The id `other` is overridden by the known `7`, and `+19725550142` was stored as `9725550142`.
test('the record stays through a reload that fails, and typed values keep its id', () => {
  const { store, state } = setUp(answer(stored), new ApiError(-1));
  store.dispatch(getCompanyInfo());
  store.dispatch(changeCompanyInfo({ ...typed, id: 'other' }));
  store.dispatch(getCompanyInfo());
  expect(state().company).toEqual({ id: '7', name: 'New name', phone: { number: '9725550142' } });
});

// `stored` has an id, so each save sends one request without a load before it, and two answers are
// enough.
test('only an unknown carrier number brings words of the service', () => {
  const unknown = new ApiError(404, 4040092, 'USDOT not found');
  const { store, state } = setUp(unknown, new ApiError(500, 5000000, 'Stack trace'));
  store.dispatch(updateCompanyInfo(stored));
  expect(carrierNumberProblem(state().saved)).toBe('USDOT not found');
  store.dispatch(updateCompanyInfo(stored));
  expect(carrierNumberProblem(state().saved)).toBe('');
});
