import type { PressSurfaceProps } from './surfaceProps';

type Room = Pick<PressSurfaceProps, 'hitSlop' | 'onLayout'>;

/**
 * Lets a thumb find what is drawn smaller than it: presses beside it count, up to 44 points across. What is drawn later
 * answers for itself, so no neighbour after it loses anything. A `hitSlop` of the caller's own takes its place.
 */
export type UseRoom = (own: Room) => Room;
