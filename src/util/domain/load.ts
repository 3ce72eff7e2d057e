import type { BaseLocation, LocationAddress } from '@/util/location/types';
import type { Company, PhoneNumber } from './company';
import type { EquipmentType } from './equipment';

export enum LoadStatus {
  None = 'None',
  InProcess = 'InProcess',
  Online = 'Online',
  Deleted = 'Deleted',
  Offline = 'Offline',
  UIR = 'UIR',
}

export enum LoadSize {
  None = 'None',
  /** Partial load. */
  LTL = 'LTL',
  /** Full truckload. */
  TL = 'TL',
}

export enum PayRateUnit {
  Flat = 'Flat',
  PerMile = 'PerMile',
}

export enum ExtraStopLocationType {
  None = 'None',
  CityState = 'CityState',
  ZipCode = 'ZipCode',
  Geolocation = 'Geolocation',
}

/** In the order of a load's life. */
export enum LoadProgress {
  LoadAvailable = 'LoadAvailable',
  Booked = 'Booked',
  ScheduledForPickup = 'ScheduledForPickup',
  PickupComplete = 'PickupComplete',
  LoadEnRoute = 'LoadEnRoute',
  Delivered = 'Delivered',
}

/** In what a similar load may differ from the search. */
export enum LoadFields {
  Length = 'Length',
  Weight = 'Weight',
  Mileage = 'Mileage',
  Origin = 'Origin',
  Size = 'Size',
  Destination = 'Destination',
  PickupDate = 'PickupDate',
}

/** The shape of a route-map image. */
export enum AspectRatio {
  Ratio2_1 = 'Ratio2_1',
  Ratio3_1 = 'Ratio3_1',
}

export enum ParadeActions {
  Book = 'book',
  Bid = 'bid',
}

export enum LoadRateNegotiationsStatus {
  Enabled = 'Enabled',
  Disabled = 'Disabled',
}

export enum SortExpression {
  MostRecentlyViewed = 'MostRecentlyViewed',
  LoadProgress = 'LoadProgress',
}

export enum StopPurposeType {
  None = 'None',
  Pickup = 'Pickup',
  Dropoff = 'Dropoff',
  Both = 'Both',
}

export type LoadRate = { amount?: number; type?: PayRateUnit };

export type LoadEquipment = {
  equipmentType?: EquipmentType;
  /** Names separated by ", "; "None" or empty when there are none. */
  equipmentSpecifications?: string;
};

export type ExtraStop = { type?: ExtraStopLocationType; address?: Partial<LocationAddress> };

export type LoadRateNegotiations = { status?: LoadRateNegotiationsStatus; numberOfBids?: number };

export type ParadeQuote = { amount?: number; dateTime?: string };

export type LoadParade = { actions?: string[]; quote?: ParadeQuote };

export type Deadhead = { value?: number };

/** What the signed-in user did with a load. */
export type LoadUserData = {
  isNotInterested?: boolean;
  isGone?: boolean;
  isLowPayRate?: boolean;
  isWrongInfo?: boolean;
  isViewed?: boolean;
  isHidden?: boolean;
  isCalled?: boolean;
  isEmailed?: boolean;
  isContacted?: boolean;
  isSaved?: boolean;
  progress?: LoadProgress;
  note?: string;
  privateLoadNote?: string;
  /** Empty miles from the searched origin to the load. */
  originDeadhead?: Deadhead;
  destinationDeadhead?: Deadhead;
};

/** A posted load. The service may leave out any field, or send it as null: both mean not given. */
export type Load = {
  id: string;
  postReference?: string;
  status?: LoadStatus;
  /** Seconds since posting, as of `fetchedAt`. */
  age?: number;
  /** Set on the phone: seconds since 1970 when the load arrived. */
  fetchedAt?: number;
  /** Set on the phone: an automatic refresh added the load to its list. */
  isFromAutorefresh?: boolean;
  poster?: Company;
  dispatchName?: string;
  dispatchPhone?: PhoneNumber;
  dispatchEmail?: string;
  originLocation?: BaseLocation;
  destinationLocation?: BaseLocation;
  pickupDateTime?: string;
  pickupDateTimes?: string[];
  deliveryDateTime?: string;
  extraStops?: ExtraStop[];
  /** As the poster declared; may exceed the listed stops. */
  numberOfStops?: number;
  equipments?: LoadEquipment[];
  /** Goes before `equipments` when a list is sorted by equipment. */
  sortEquipCode?: string;
  loadSize?: LoadSize;
  /** Feet. */
  length?: number;
  /** Pounds. */
  weight?: number;
  /** Miles, as the poster stated. */
  mileage?: number;
  /** Miles, as the service computed. */
  computedMileage?: number;
  rate?: LoadRate;
  pricePerMile?: number;
  commodity?: string;
  notes?: string;
  numberOfLoads?: number;
  teamDriving?: boolean;
  rateNegotiations?: LoadRateNegotiations;
  parade?: LoadParade;
  vHub?: { url: string };
  rateCheck?: { avgRatePerMile?: number; totalMileage?: number };
  conversation?: {
    canInitiateConversation?: boolean;
    sentConversationCount?: number;
    receivedConversationCount?: number;
    unreadConversationCount?: number;
  };
  metadata?: { userdata?: LoadUserData; messagesSentCounter?: number };
};

export type LoadMetadata = Record<string, never>;

export type PostedLoadsUrl = { url: string };
