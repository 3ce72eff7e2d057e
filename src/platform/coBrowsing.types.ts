type SessionState = 'pending' | 'authorizing' | 'active' | 'inactive' | 'ended';

/** What the kit tells of a session; the user reads its code out to the agent. */
export type SharingSession = { code?: string; state: SessionState };

/** What the agent sees beside the screen. */
type SharingUser = { device_name: string; user_email: string; user_id: string };

type Unsubscribe = () => void;

/** Shows the user's screen to a support agent. */
export type CoBrowsing = {
  /** Gets ready for sessions; once. */
  start: () => void;
  /** The handler asks the user, in place of the kit. */
  onRequest: (handler: () => void) => Unsubscribe;
  /** The new session and its code arrive by `onUpdate`. Rejects when there can be none. */
  create: () => Promise<void>;
  /** Lets the agent see. */
  activate: () => void;
  end: () => void;
  /** Nothing forgets who the user was. */
  setUserData: (user?: SharingUser) => void;
  onUpdate: (listener: (session: SharingSession) => void) => Unsubscribe;
  onEnd: (listener: () => void) => Unsubscribe;
  /** The agent never sees the views with these test ids. */
  maskViews: (testIDs: readonly string[]) => void;
};
