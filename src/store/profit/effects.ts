import { map, NEVER, switchMap, timer } from 'rxjs';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import { updateRoutesSettings } from '@/store/settings/actions';
import { keepMPG } from './actions';

const PAUSE = 2000;

/** Waits in the store, so that the figure is kept although the screen has closed. */
const keepTypedMPG: Epic = action$ =>
  action$.pipe(
    ofType(keepMPG),
    switchMap(({ mpg }) => (mpg ? timer(PAUSE).pipe(map(() => updateRoutesSettings({ mpg }))) : NEVER)),
  );

export const profitEffects = () => [keepTypedMPG];
