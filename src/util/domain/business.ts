/**
 * Fixes the values that bids, companies, rate checks, credit ratings, FTP settings and load
 * postings are described with. Most of the enums hold strings equal to their member names, so a
 * value reads the same in data and in code. Three are numeric, and there the number itself is the
 * contract: reordering or renumbering members changes the meaning of values already in use.
 * Nothing here has behaviour or state.
 */
export enum BidStatus {
  ActionRequired = 'ActionRequired',
  Pending = 'Pending',
  Rejected = 'Rejected',
  Withdrawn = 'Withdrawn',
  Confirmed = 'Confirmed',
  AcceptanceWithdrawn = 'AcceptanceWithdrawn',
  Canceled = 'Canceled',
  Assigned = 'Assigned',
}

export enum BidAction {
  Accept = 'Accept',
  Reject = 'Reject',
  /** After the other side accepted the user's offer. */
  Confirm = 'Confirm',
  /** Instead of confirming. */
  Cancel = 'Cancel',
  Withdraw = 'Withdraw',
  WithdrawAcceptance = 'WithdrawAcceptance',
  // The user has seen it:
  OfferAck = 'OfferAck',
  /**
   * Apart from `OfferAck`, each acknowledgement pairs with an action above: `Accept` with
   * `AcceptAck`, `Cancel` with `CancelAck`.
   */
  AcceptAck = 'AcceptAck',
  ConfirmAck = 'ConfirmAck',
  RejectAck = 'RejectAck',
  WithdrawAck = 'WithdrawAck',
  WithdrawAcceptanceAck = 'WithdrawAcceptanceAck',
  CancelAck = 'CancelAck',
}

export enum BiddingRole {
  Carrier = 'Carrier',
  Broker = 'Broker',
}

/** All that the load of a bid is asked for. */
export const LoadFieldsBiddingOnly = 'equipments,commodity,notes,rate,mileage,computedMileage';

/** Live events of the real-time hub. */
export enum UpdateBidEventType {
  /**
   * Zero is falsy, so compare with the member; a truthiness test would take this event for a
   * missing one.
   */
  NewBids = 0,
  UpdatedBids = 1,
}

export enum CompanyCategory {
  None = 'None',
  PL3 = 'PL3',
  Broker = 'Broker',
  BrokerCarrier = 'BrokerCarrier',
  CarrierTL = 'CarrierTL',
  FreightForwarder = 'FreightForwarder',
  /** Needs no MC number. */
  ShipperManufacturer = 'ShipperManufacturer',
  Other = 'Other',
  OwnerOperator = 'OwnerOperator',
  CarrierLTL = 'CarrierLTL',
}

/** The company form, in its order. */
export enum CompanyInfoFields {
  NAME = 'NAME',
  DOT = 'DOT',
  MC = 'MC',
  PHONE = 'PHONE',
  ADDRESS1 = 'ADDRESS1',
  ADDRESS2 = 'ADDRESS2',
  CITY = 'CITY',
  STATE = 'STATE',
  ZIP = 'ZIP',
}

export enum RateCheckExpansionLevel {
  CityToCity = 'CityToCity',
  CityToCounty = 'CityToCounty',
  CountyToCity = 'CountyToCity',
  CityToState = 'CityToState',
  StateToCity = 'StateToCity',
  CountyToState = 'CountyToState',
  StateToCounty = 'StateToCounty',
  StateToState = 'StateToState',
  NationalAverage = 'NationalAverage',
  None = 'None',
}

export enum RateCheckTimeSpan {
  Monthly = 'Monthly',
  Daily = 'Daily',
  Weekly = 'Weekly',
}

/** The kind of a credit-rating entry: its id modulo 10. */
export enum RatingInfoType {
  CREDIT_SCORE = 0,
  DAYS_TO_PAY = 1,
  DAYS_TO_PAY_60 = 2,
  /**
   * An entry with id 23 is of this kind, since 23 modulo 10 is 3.
   */
  DAYS_TO_PAY_90 = 3,
  TRADE_EXPERIENCES = 4,
  TRADE_EXPERIENCES_60 = 5,
  TRADE_EXPERIENCES_90 = 6,
  /**
   * Remainders 8 and 9 have no member, so an id such as 18 matches no kind.
   */
  LAST_PAYMENT_DATE = 7,
}

export enum FtpProtocol {
  None = 'None',
  Ftp = 'Ftp',
}

export enum FtpEncryption {
  None = 'None',
  PlainFtp = 'PlainFtp',
  ImplicitFtpOverTls = 'ImplicitFtpOverTls',
  ExplicitFtpOverTls = 'ExplicitFtpOverTls',
  ExplicitFtpOverTlsIfAvailable = 'ExplicitFtpOverTlsIfAvailable',
}

export enum ContactPostingFtpStatus {
  None = 'None',
  Active = 'Active',
  Deleted = 'Deleted',
  FailedWithRetry = 'FailedWithRetry',
  Failed = 'Failed',
}

export const MAX_FTP_NAME_LENGTH = 255;

export enum Hazmat {
  None = 'None',
  General = 'General',
  Caustic = 'Caustic',
  /**
   * The value is plural while the member is singular, so one can't be derived from the other as in
   * the rest of this enum.
   */
  Explosive = 'Explosives',
  Flammable = 'Flammable',
  Inhalants = 'Inhalants',
  Radioactive = 'Radioactive',
}

export enum LoadPostingUiVersion {
  /**
   * Also zero: a default written with `||` would replace it, while `??` keeps it.
   */
  Default = 0,
  Web = 1,
  MemV1 = 2,
  MemNoSwitch = 3,
}
