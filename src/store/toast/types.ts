/**
 * Describes the toast slice and adds it to the type of the root state.
 */
export type ToastState = { messageToDisplay: string; key: number };

declare module '@/store/core/types' {
  interface RootState {
    toast: ToastState;
  }
}
