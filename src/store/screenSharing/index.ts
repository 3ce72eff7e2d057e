import type { SharingSession } from '@/platform/coBrowsing.types';
import { action } from '@/store/core/actions';
import type { Feature } from '@/store/core/feature';
import { createReducer } from '@/store/core/reducer';

/** `code` is what the user reads out to the agent. */
type ScreenSharingState = { session?: SharingSession; code?: string };

declare module '@/store/core/types' {
  interface RootState {
    screenSharing: ScreenSharingState;
  }
}

export const clearScreenSharingSession = action('CLEAR_SCREEN_SHARING_CODE');
export const saveScreenSharingCode = action('SAVE_SCREEN_SHARING_CODE', (code: string) => ({ code }));
export const updateScreenSharingSession = action('UPDATE_SCREEN_SHARING_SESSION', (data: SharingSession) => ({
  data,
}));

const screenSharingReducer = createReducer<ScreenSharingState>({}, on => {
  // The code of an ended session opens nothing any more.
  on(clearScreenSharingSession, () => ({}));
  on(saveScreenSharingCode, (state, { code }) => {
    state.code = code;
  });
  on(updateScreenSharingSession, (state, { data }) => {
    state.session = data;
  });
});

/** The session in which a support agent sees the user's screen. */
export const screenSharing: Feature = { slices: { screenSharing: screenSharingReducer } };
