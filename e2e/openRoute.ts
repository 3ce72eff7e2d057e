import type { Page } from '@playwright/test';
import type { OpenRequest } from '../src/navigation/requests';

type Fiber = { memoizedProps?: { value?: unknown }; child?: Fiber; sibling?: Fiber };

/** Opens a screen as a notification would: without the taps that lead there. */
export const openRoute = (page: Page, routeName: OpenRequest['routeName'], request?: Partial<OpenRequest>) =>
  page.evaluate(
    payload => {
      type Navigator = { getRootState: unknown; dispatch: (action: object) => void };
      const isNavigator = (value: unknown): value is Navigator =>
        typeof value === 'object' && value !== null && 'getRootState' in value && 'dispatch' in value;
      const find = (fiber?: Fiber): Navigator | undefined => {
        for (let each = fiber; each; each = each.sibling) {
          const value = each.memoizedProps?.value;
          const found = isNavigator(value) ? value : find(each.child);
          if (found) return found;
        }
        return undefined;
      };
      const root = document.getElementById('root') as unknown as Record<string, Fiber> | null;
      const key = Object.keys(root ?? {}).find(name => name.startsWith('__reactContainer'));
      const navigator = root && key ? find(root[key]) : undefined;
      if (!navigator) throw new Error('The navigator is not drawn yet.');
      navigator.dispatch({ type: 'NAVIGATION_REQUEST', payload });
    },
    { type: 'navigate', routeName, ...request },
  );
