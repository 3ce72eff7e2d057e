/** What the operators of the service can turn, and a test too. */
export type Switches = {
  /** Every call is answered 503. */
  unavailable: boolean;
  versionStatus: string;
  updateLink: string;
  /** Seconds. */
  liveLoadRefreshInterval: number;
  isSearchAlertsActive: boolean;
  searchAlertIntervalInSeconds: number;
  isMessagingDisabled: boolean;
  /** Brokers answer and write by themselves, and alerts come in. */
  isLively: boolean;
  /** Every user is a client of Vavorav Funding. */
  isFundingIntegrated: boolean;
  /** Settings that the app reads by name. */
  named: Record<string, unknown>;
};

export const createSwitches = (isLively: boolean): Switches => ({
  isLively,
  unavailable: false,
  versionStatus: 'Ok',
  updateLink: 'https://store.example/trelvix',
  liveLoadRefreshInterval: 30,
  isSearchAlertsActive: true,
  searchAlertIntervalInSeconds: 30,
  isMessagingDisabled: false,
  isFundingIntegrated: false,
  named: {
    'client.maintenancepopup': { idversion: 0, enabled: false, title: '', description: '' },
    'client.displaysearchloadcount': true,
    'client.biddingdisabled': false,
    'client.paradebiddingdisabled': false,
  },
});
