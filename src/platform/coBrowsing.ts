/*
 * Chooses one of two ways to share the screen when the module loads: a local build gets a
 * simulated agent, any other build one that refuses to create sessions. The simulation keeps one
 * session and one timer, and tells its listeners through subjects. These replay nothing, so
 * listeners must subscribe before a session is created.
 */
import { Subject } from 'rxjs';
import type { CoBrowsing, SharingSession } from './coBrowsing.types';
import { AppEnvironment, Environment } from './config';

const TRIAL_AGENT_ANSWERS_AFTER_MS = 3000;

const listen =
  <T>(subject: Subject<T>) =>
  (listener: (value: T) => void) => {
    const subscription = subject.subscribe(listener);
    return () => subscription.unsubscribe();
  };

/** Whoever tries the app has no agent on the phone, so one asks by himself. Nothing is shown to anybody. */
const createTrialCoBrowsing = (): CoBrowsing => {
  const requests = new Subject<void>();
  const updates = new Subject<SharingSession>();
  const ends = new Subject<void>();
  let session: SharingSession | undefined;
  let agent: ReturnType<typeof setTimeout> | undefined;
  const update = (next: SharingSession) => {
    session = next;
    updates.next(next);
  };
  return {
    start: () => undefined,
    setUserData: () => undefined,
    maskViews: () => undefined,
    onRequest: listen(requests),
    onUpdate: listen(updates),
    onEnd: listen(ends),
    create: async () => {
      // A second call restarts the wait, so two calls in a row bring one request.
      clearTimeout(agent);
      // Always six digits: a random 0 gives 100000, and one just below 1 gives 999999.
      update({ code: String(Math.floor(100_000 + Math.random() * 900_000)), state: 'pending' });
      agent = setTimeout(() => requests.next(), TRIAL_AGENT_ANSWERS_AFTER_MS);
    },
    activate: () => {
      // After the end there is no session left to revive.
      if (session) update({ ...session, state: 'active' });
    },
    end: () => {
      clearTimeout(agent);
      if (!session) return;
      // Cleared before the listeners hear of it, so one that calls `end` again stops at the check
      // above.
      session = undefined;
      ends.next();
    },
  };
};

const nothing = () => () => undefined;

/** A build without a contract for a kit: there is nobody who could see the screen. */
const noCoBrowsing: CoBrowsing = {
  start: () => undefined,
  activate: () => undefined,
  end: () => undefined,
  setUserData: () => undefined,
  maskViews: () => undefined,
  onRequest: nothing,
  onUpdate: nothing,
  onEnd: nothing,
  create: async () => {
    throw new Error('This build has no kit for screen sharing');
  },
};

export const coBrowsing = AppEnvironment === Environment.LOCAL ? createTrialCoBrowsing() : noCoBrowsing;
