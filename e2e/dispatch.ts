/*
 * Runs inside the page, where it walks React's fiber tree from the root element, depth first,
 * until some component's `store` prop looks like a store, and dispatches the action there. The
 * action is serialised on its way to the browser, and the callback can use only what it defines
 * itself.
 */
import type { Page } from '@playwright/test';
import type { AppAction } from '../src/store/core/types';

type Fiber = { memoizedProps?: { store?: unknown }; child?: Fiber; sibling?: Fiber };

/** Sends an action through the app's store, for what no built screen leads to yet. */
export const dispatch = (page: Page, action: AppAction) =>
  page.evaluate(sent => {
    type Store = { dispatch: (action: object) => void };
    const isStore = (value: unknown): value is Store =>
      typeof value === 'object' && value !== null && 'dispatch' in value && 'getState' in value;
    const find = (fiber?: Fiber): Store | undefined => {
      for (let each = fiber; each; each = each.sibling) {
        const value = each.memoizedProps?.store;
        const found = isStore(value) ? value : find(each.child);
        if (found) return found;
      }
      return undefined;
    };
    const root = document.getElementById('root') as unknown as Record<string, Fiber> | null;
    // React ends this property name with a random suffix, so it is found by its prefix.
    const key = Object.keys(root ?? {}).find(name => name.startsWith('__reactContainer'));
    const store = root && key ? find(root[key]) : undefined;
    if (!store) throw new Error('The store is not there yet.');
    store.dispatch(sent);
  }, action);
