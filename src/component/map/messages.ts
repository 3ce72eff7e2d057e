/** Latitude, longitude and how many loads start there; without a number, one. */
export type MapPin = readonly [
  latitude: number | string,
  longitude: number | string,
  count?: number | string,
];

/** The service gives the points of a route with their longitude first. */
export type PathPoint = readonly number[];
export type StopPoint = readonly [latitude: number, longitude: number];

/** What the app can ask of the map page. Radii are in miles; a call without arguments takes away what it drew. */
export type MapPageFunctions = {
  setLocations: (locations?: readonly MapPin[]) => void;
  flyTo: (lat: number, long: number, radius: number) => void;
  jumpTo: (lat: number, long: number, radius: number, animate?: boolean) => void;
  setUserPosition: (lat?: number, long?: number) => void;
  setResultRadius: (lat?: number, long?: number, radius?: number) => void;
  setSelectionBox: (minLat?: number, minLong?: number, maxLat?: number, maxLong?: number) => void;
  drawSearchArea: (
    locations: readonly MapPin[] | undefined,
    lat: number,
    long: number,
    radius: number,
  ) => void;
  drawPath: (points: readonly PathPoint[]) => void;
  drawStops: (points: readonly StopPoint[]) => void;
};

export type MapPageCall = {
  [Name in keyof MapPageFunctions]: [name: Name, ...args: Parameters<MapPageFunctions[Name]>];
}[keyof MapPageFunctions];

const fieldsOf = {
  /** The box around the loads of the tapped pin or cluster. */
  onTapGroup: ['minlat', 'minlong', 'maxlat', 'maxlong'],
  /** Beside all pins. */
  onTap: [],
  /** The user has moved the map: its middle, and how many miles around it are in view. */
  onPanZoom: ['lat', 'long', 'fillRadius'],
  /** The link to whoever made the map. */
  onTapSite: [],
} as const;

type MessageFields = typeof fieldsOf;

export type MapPageMessage = {
  [Func in keyof MessageFields]: { func: Func } & Record<MessageFields[Func][number], number>;
}[keyof MessageFields];

const parse = (text: unknown): Record<string, unknown> => {
  try {
    const value: unknown = typeof text === 'string' ? JSON.parse(text) : undefined;
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};
  } catch {
    return {};
  }
};

/** Nothing for a text that the page would not have sent. */
export const readMapPageMessage = (text: unknown): MapPageMessage | undefined => {
  const message = parse(text);
  const { func } = message;
  if (typeof func !== 'string' || !Object.hasOwn(fieldsOf, func)) return undefined;
  const fields: readonly string[] = fieldsOf[func as keyof MessageFields];
  return fields.every(field => Number.isFinite(message[field])) ? (message as MapPageMessage) : undefined;
};
