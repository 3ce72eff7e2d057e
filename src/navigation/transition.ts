/*
 * Decides what each kind of navigation request does to the tree. Requests that open something go
 * to the opening helpers, and those that close something walk a path through the tree and change
 * it there. A change that finds no place to apply yields undefined, which leads to a fallback or
 * to the unchanged state.
 */
import type { NavigationRequest, OpenRequest } from '@/wiring/requests';
import { changeOnWay, close, hasKey, type Path, pathTo, replaceWith, shownPath } from './leaving';
import { open, resetStack, selectTab, withRoutes } from './opening';
import type { NavigatorShape, TreeState } from './tree';

/**
 * The whole tree after a request; the same object when there is nothing to do.
 * `source` is the key of the screen that asks. What it closes is itself, so a second press finds nothing to close.
 */
export const nextState = (
  shape: NavigatorShape,
  state: TreeState,
  request: NavigationRequest,
  source?: string,
): TreeState => {
  // With a source that is no longer in the tree this is undefined, and closing requests then
  // change nothing.
  const from = source === undefined ? shownPath(shape, state) : pathTo(state, route => route.key === source);
  const leave = (path: Path | undefined, count?: number) =>
    (path && changeOnWay(shape, state, path, close(count))) ?? state;

  switch (request.type) {
    case 'navigate':
    case 'push':
      return open(shape, state, request);
    case 'replace': {
      const { routeName, params } = request;
      // Without a screen to replace, the request is carried out as a plain navigate.
      const replaced = from && changeOnWay(shape, state, from, replaceWith(routeName, params));
      return replaced ?? open(shape, state, { ...request, type: 'navigate' } as OpenRequest);
    }
    case 'reset': {
      const { key, actions } = request;
      if (key !== undefined) return resetStack(shape, state, key, actions);
      // Applies just to a stack on the shown path that knows all the routes named.
      const reset = changeOnWay(shape, state, shownPath(shape, state), (stack, inner) =>
        stack.kind === 'stack' && actions.every(({ routeName }) => stack.routes[routeName])
          ? withRoutes(stack, inner, actions)
          : undefined,
      );
      // Otherwise the actions are opened one after another, each on the result of the one before.
      return reset ?? actions.reduce((next, action) => open(shape, next, action), state);
    }
    case 'back':
      return leave(request.key === undefined ? from : pathTo(state, hasKey(request.key)));
    case 'pop':
      return leave(from, request.count);
    case 'dismiss':
      // Dropping the last step of the path aims at the flow around the screen, so `InboxMessage`
      // leaves together with `Inbox`.
      return leave(from?.slice(0, -1));
    case 'selectTab':
      return (
        changeOnWay(shape, state, shownPath(shape, state), (tabs, inner) =>
          tabs.kind === 'tabs' && tabs.routes[request.routeName]
            ? selectTab(tabs, inner, request.routeName)
            : undefined,
        ) ?? state
      );
  }
};
