/*
 * Reads a flag by name; an unknown one counts as off.
 */
import { useSelector } from './store';

export const useIsUnderDevelopmentFlagEnabled = (flag: string): boolean =>
  useSelector(({ underDevelopment }) => underDevelopment.flags[flag] ?? false);
