import type { Page } from '@playwright/test';
import type { OpenRequest } from '../src/wiring/requests';

type Fiber = { memoizedProps?: Record<string, unknown>; child?: Fiber; sibling?: Fiber };

/** Hands an action to what the app keeps out of reach: its navigator or its store, known by one of its functions. */
const send = (page: Page, knownBy: 'getRootState' | 'replaceReducer', action: object) =>
  page.evaluate(
    ([name, sent]) => {
      type Target = { dispatch: (action: object) => void };
      const isTarget = (value: unknown): value is Target =>
        typeof value === 'object' && value !== null && name in value && 'dispatch' in value;
      const find = (fiber?: Fiber): Target | undefined => {
        for (let each = fiber; each; each = each.sibling) {
          const { value, store } = each.memoizedProps ?? {};
          const found = [value, store].find(isTarget) ?? find(each.child);
          if (found) return found;
        }
        return undefined;
      };
      const root = document.getElementById('root') as unknown as Record<string, Fiber> | null;
      const key = Object.keys(root ?? {}).find(property => property.startsWith('__reactContainer'));
      const target = root && key ? find(root[key]) : undefined;
      if (!target) throw new Error('The app is not drawn yet.');
      target.dispatch(sent);
    },
    [knownBy, action] as const,
  );

/** Opens a screen as a notification would: without the taps that lead there. */
export const openRoute = (page: Page, routeName: OpenRequest['routeName'], request?: Partial<OpenRequest>) =>
  send(page, 'getRootState', {
    type: 'NAVIGATION_REQUEST',
    payload: { type: 'navigate', routeName, ...request },
  });

/** Changes the app's state as a screen would. */
export const dispatch = (page: Page, action: object) => send(page, 'replaceReducer', action);
