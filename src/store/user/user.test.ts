/*
 * Checks the user feature through a scripted store, above all how overlapping profile requests
 * share, replace or outlive one another. Requests are answered by their position in the order of
 * sending, so a test can let an older one answer late. The lengths of `paths()` show whether an
 * action reached the network or was served from what the store had.
 */
import { resetAppState } from '@/store/core/reset';
import { createScriptedStore } from '@/store/scriptedStore';
import { user } from '.';
import { fetchUser, fetchUserAlerts, fetchUserInboxMessageUpdated, updateUserInfo } from './actions';

const setUp = () => {
  const { store, requests, reply, fail } = createScriptedStore([user]);
  return {
    store,
    // Body of the latest request, whichever that is at the time of the call.
    sent: () => requests.at(-1)?.data,
    paths: () => requests.map(({ verb, path }) => `${verb} ${path}`),
    state: () => store.getState().user,
    reply,
    fail,
  };
};

const profile = { id: '1', firstName: 'Ann', phone: '9725550142', roles: ['company_admin'] };

test('one request for all who ask; a forced one takes its place; a failed one keeps the profile', () => {
  const { store, paths, state, reply, fail } = setUp();
  store.dispatch(fetchUser());
  store.dispatch(fetchUser());
  // The second call joins the request that is under way.
  expect(paths()).toHaveLength(1);
  store.dispatch(fetchUser(true, true));
  // The forced refresh is request 1. The late answer to request 0 is ignored, and loading goes on.
  reply(0, { ...profile, firstName: 'Stale' });
  expect(state()).toMatchObject({ isLoading: true });
  reply(1, profile);
  store.dispatch(fetchUser());
  // The known profile answers the third plain call, so no request is added to the two.
  expect(paths()).toHaveLength(2);
  expect(state()).toMatchObject({ isLoading: false, profile: { success: true, payload: profile } });

  store.dispatch(fetchUser(true, true));
  fail(2);
  expect(state()).toMatchObject({ isLoading: false, profile: { success: false, payload: profile } });
  expect(state().roles?.has('company_admin')).toBe(true);
  store.dispatch(fetchUser());
  // The kept profile is now marked as failed, so a plain call goes to the network again, as the
  // fourth request.
  expect(paths()).toHaveLength(4);
});

test('a refresh is not lost to somebody who is content with the known profile', () => {
  const { store, paths, state, reply } = setUp();
  store.dispatch(fetchUser());
  reply(0, profile);
  store.dispatch(fetchUser(true, true));
  // This call must join the running refresh. Answering it from the store would cut the refresh off
  // and leave the old phone number.
  store.dispatch(fetchUser());
  reply(1, { ...profile, phone: '9725550143' });
  expect(paths()).toHaveLength(2);
  expect(state()).toMatchObject({ isLoading: false, profile: { payload: { phone: '9725550143' } } });
});

test('what comes late for one user is not shown to the next', () => {
  const { store, state, reply } = setUp();
  store.dispatch(fetchUser());
  store.dispatch(fetchUserAlerts());
  store.dispatch(resetAppState());
  store.dispatch(fetchUser());
  // Requests 0 and 1 were sent before the reset, request 2 after it for the next user.
  reply(0, profile);
  reply(1, { messagesInfo: { unreadMessagesCount: 5 } });
  expect(state().isLoading).toBe(true);
  // The `??` covers both: the result is undefined only when neither a profile nor alerts have got
  // in.
  expect(state().profile ?? state().userAlerts).toBeUndefined();
  reply(2, { id: '2', firstName: 'Bob' });
  expect(state().profile?.payload).toEqual({ id: '2', firstName: 'Bob' });
});

test('an update changes what came back, and a new phone brings a fresh profile', () => {
  const { store, paths, sent, state, reply, fail } = setUp();
  store.dispatch(fetchUser());
  reply(0, profile);
  store.dispatch(updateUserInfo({ lastName: 'Lee' }));
  // An update takes two requests: the contact is read first, and its id `c` then forms the path of
  // the write.
  reply(1, { id: 'c' });
  // First name and phone come from the loaded profile, as the record is written whole; `id` and
  // `roles` do not go along.
  expect(sent()).toEqual({ firstName: 'Ann', lastName: 'Lee', phone: profile.phone });
  reply(2, { lastName: 'Lee' });
  expect(state()).toMatchObject({
    profile: { payload: { ...profile, lastName: 'Lee' } },
    updated: { isRunning: false, isSuccess: true },
  });

  store.dispatch(updateUserInfo({ phone: '9725550143' }));
  reply(3, { id: 'c' });
  reply(4, { phone: '9725550143' });
  // The profile is fetched again because the phone differs from the known one. The earlier change
  // of last name brought no such request.
  expect(paths().slice(3)).toEqual(['GET /contacts', 'PUT /contacts/c', 'GET /profile']);

  store.dispatch(updateUserInfo({ lastName: 'Ray' }));
  fail(6);
  // Request 6 is the reading of the contact. When it fails, neither the write nor a fresh profile
  // follows.
  expect(paths()).toHaveLength(7);
  expect(state().updated?.isSuccess).toBe(false);
});

test('the count of unread messages changes only where one is known', () => {
  const { store, state, reply } = setUp();
  // No alerts have been loaded yet, so there is nothing to put the count into.
  store.dispatch(fetchUserInboxMessageUpdated(3));
  expect(state().userAlerts).toBeUndefined();
  store.dispatch(fetchUserAlerts());
  reply(0, { messagesInfo: { unreadMessagesCount: 5 } });
  store.dispatch(fetchUserInboxMessageUpdated(3));
  expect(state().userAlerts?.payload?.messagesInfo?.unreadMessagesCount).toBe(3);
});
