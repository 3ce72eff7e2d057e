import type { AppAction, RootState } from '@/store/core/types';

type Connection = { dispatch: (action: AppAction) => unknown; getState: () => RootState };

let connection: Connection | undefined;

/** The way to the store for code that no component renders. Imports nothing, so everybody may import it. */
export const ReduxRegistry = {
  connect(store: Connection) {
    connection = store;
    return () => {
      if (connection === store) connection = undefined;
    };
  },
  /** Before the store exists, an action has nobody to reach and is dropped. */
  dispatch(action: AppAction) {
    connection?.dispatch(action);
  },
  getState(): RootState | undefined {
    return connection?.getState();
  },
};
