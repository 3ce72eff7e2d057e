/*
 * Checks that crash reports leave out private text while the store is full of it. A store with all
 * features runs against canned answers, and one marker word is sent through messages, drafts, the
 * inbox and several codes. After each step an error is reported and the newest report is searched
 * for the marker.
 */
import { of } from 'rxjs';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { createTestHub } from '@/network/hub/testHub';
import { CommunicationTopic } from '@/network/hub/topics';
import { recordedReports } from '@/reporting/crashReporter';
import { reportError } from '@/reporting/reportError';
import { NumberCategory } from '@/util/domain/verification';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import type { AppAction } from './core/types';
import { fetchInboxMessage, fetchInboxMessages } from './inbox/actions';
import { getCommunicationStatus, getMessagesList, keepDraft, sendMessage } from './messages/actions';
import { features } from './root';
import { saveScreenSharingCode, updateScreenSharingSession } from './screenSharing';
import { shouldRequestServiceCode } from './serviceCode/actions';
import { createTestStore } from './testStore';
import { createCodeVerification } from './verifyPhone/actions';

/**
 * One word stands for everything private, so a single search finds a leak from any of the steps.
 */
const SECRET = 'hunter2';

/**
 * Looked up by the exact path; a path that is not listed here gets a 400 with code 4001294.
 */
const answers: Record<string, object> = {
  'conversations/status': { disabled: false },
  '/conversations/c/messages': { messages: [{ messageId: '1', text: SECRET }] },
  '/internalmessages': { items: [{ guid: 'i', subject: SECRET }] },
  '/internalmessages/i': { guid: 'i', subject: SECRET, content: `<p>${SECRET}</p>` },
  '/support/servicecode': { serviceCode: SECRET },
};

test('no report tells what people write to each other, or a code that opens something', () => {
  const line = createTestHub();
  const { store } = createTestStore(
    features,
    ({ path }) => of(answers[path] ? new ApiResponseSuccess(200, answers[path]) : new ApiError(400, 4001294)),
    { hub: line.hub },
  );
  const disconnect = ReduxRegistry.connect(store);
  // Reports a fresh error, so that the text returned reflects the store as it is after the latest
  // step.
  const report = () => {
    reportError(new Error('boom'));
    return JSON.stringify(recordedReports.reports.at(-1));
  };
  store.dispatch(getCommunicationStatus());
  // Actions are dispatched; a function is simply run, which lets the hub push a message in
  // between.
  const steps: (AppAction | (() => void))[] = [
    getMessagesList({ conversationID: 'c' }),
    sendMessage('c', 'me', { text: SECRET }, 'phone'),
    keepDraft('c', SECRET),
    () => line.push(CommunicationTopic.NewMessage, { conversationId: 'c', messageId: '2', text: SECRET }),
    fetchInboxMessages({}),
    fetchInboxMessage({ messageId: 'i' }),
    shouldRequestServiceCode(true),
    saveScreenSharingCode(SECRET),
    updateScreenSharingSession({ code: SECRET, state: 'pending' }),
    createCodeVerification({ guid: 'p', code: SECRET, category: NumberCategory.Primary }),
  ];
  for (const step of steps) {
    if (typeof step === 'function') step();
    else store.dispatch(step);
    expect(report()).not.toContain(SECRET);
  }
  // Proves that the marker did reach the state; without this the checks above could pass on an
  // empty store.
  expect(JSON.stringify(store.getState())).toContain(SECRET);
  // The code of the refused requests does appear, so the reports are not merely blank.
  expect(report()).toContain('4001294');
  disconnect();
});
