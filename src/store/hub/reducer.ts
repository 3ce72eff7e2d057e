import { createReducer } from '@/store/core/reducer';
import { hubConnected, liveScreenLeft, liveScreenShown } from './actions';
import type { HubState } from './types';

export const hubReducer = createReducer<HubState>({ connections: 0, liveScreens: 0 }, on => {
  on(hubConnected, state => {
    state.connections += 1;
  });
  on(liveScreenShown, state => {
    state.liveScreens += 1;
  });
  on(liveScreenLeft, state => {
    // The sign-out may have cleared the count before the screen went away.
    state.liveScreens = Math.max(0, state.liveScreens - 1);
  });
});
