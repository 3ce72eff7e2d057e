import type { ExtraStopLocationType } from '@/util/domain/load';
import type { LocationType } from '@/util/domain/region';

type RouteStop = {
  address: {
    type?: LocationType | ExtraStopLocationType;
    city?: string;
    state?: string;
    zipCode?: string;
    /** The same again: not every part of the service reads the other name. */
    zip?: string;
  };
};

export type MileageRoutesRequest = { stops: RouteStop[] };

export type RouteStopAddress = { streetAddress?: string; zipCode?: string; city?: string; state?: string };

type StopStep = { stop: string; routeMiles?: number; routeTime?: string };
type WarningStep = { warning: string };
type DrivingStep = { instruction?: string; miles?: number; time?: string; toll?: number | string };

export type DirectionStep = Partial<StopStep & WarningStep & DrivingStep>;

export type RouteDirections = {
  rideMiles?: number;
  /** "12:30" */
  rideTime?: string;
  /** Dollars. */
  tollCosts?: number;
  origin?: RouteStopAddress;
  destination?: RouteStopAddress;
  stops?: RouteStopAddress[];
  directionSteps?: DirectionStep[];
};

type Mileages = { mileages?: { state: string; mileage: number }[] };
export type StateMileage = { us?: Mileages; canada?: Mileages };

/** The service may keep more here; it goes back as it came. */
export type RoutesUiSettings = { iftaFuelTaxIsExpanded?: boolean } & Record<string, unknown>;
