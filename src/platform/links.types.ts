export type Links = {
  /** Opens another app, the dialler, the mail composer or a web page. Rejects when nothing can. */
  open: (url: string) => Promise<void>;
  canOpen: (url: string) => Promise<boolean>;
  /** The link that started the app. */
  getInitial: () => Promise<string | null>;
  /** Links that arrive while the app runs; returns the way to stop listening. */
  subscribe: (listener: (url: string) => void) => () => void;
  openAppSettings: () => Promise<void>;
};
