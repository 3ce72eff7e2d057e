/**
 * Converts lengths of time between units and writes them as short texts, by plain arithmetic on
 * numbers with no clock or zone involved.
 */
export const MILLISECONDS_IN_ONE_DAY = 86_400_000;

const twoDigits = (n: number) => String(n).padStart(2, '0');

/**
 * Each part is what the larger unit leaves over: 90,061 seconds give 1 day, 1 hour, 1 minute and 1
 * second.
 */
export const secondsToTimeObject = (seconds: number) => ({
  days: Math.floor(seconds / 86_400),
  hours: Math.floor((seconds % 86_400) / 3_600),
  minutes: Math.floor((seconds % 3_600) / 60),
  seconds: seconds % 60,
});

export const formatSecondsToMilliseconds = (seconds: number): number => seconds * 1_000;

/** A drive time: 5,400 seconds are "1:30", 90,000 are "25:00". */
export const formatSecondsToDuration = (seconds: number): string =>
  `${Math.floor(seconds / 3_600)}:${twoDigits(Math.floor(seconds / 60) % 60)}`;

/** 135 minutes are "2h15". */
export const formatMinutesToHoursAndMinutes = (minutes: number): string =>
  `${Math.floor(minutes / 60)}h${twoDigits(minutes % 60)}`;
