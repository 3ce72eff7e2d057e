/*
 * Fits the app's own transition function into the router interface of React Navigation. The state
 * begins as initialState(root), and a request action goes to nextState with the current tree, its
 * payload and its source. Other actions get null, which React Navigation reads as not handled.
 */
import type {
  DefaultRouterOptions,
  NavigationAction,
  NavigationState,
  Router,
} from '@react-navigation/native';
import { NAVIGATION_REQUEST, type navigationAction } from '@/wiring/navigateUtil';
import { nextState } from './transition';
import { initialState, type NavigatorShape, type TreeState } from './tree';

type RequestAction = ReturnType<typeof navigationAction> & { source?: string };

const isRequest = (action: NavigationAction): action is RequestAction => action.type === NAVIGATION_REQUEST;

/** Requests rise here from wherever they are sent, since no navigator below knows their type. */
export const createRootRouter =
  (root: NavigatorShape) =>
  (_options: DefaultRouterOptions): Router<NavigationState, NavigationAction> => ({
    type: 'switch',
    getInitialState: () => initialState(root),
    getRehydratedState: state => state as NavigationState,
    // The route names come from root, which is fixed when the router is created, so there is
    // nothing to adapt here.
    getStateForRouteNamesChange: state => state,
    getStateForRouteFocus: state => state,
    getStateForAction: (state, action) =>
      isRequest(action) ? nextState(root, state as TreeState, action.payload, action.source) : null,
    shouldActionChangeFocus: () => false,
  });
