export type UnderDevelopmentState = {
  /** Features that are not finished, and whether they are switched on here. */
  flags: Record<string, boolean>;
};

declare module '@/store/core/types' {
  interface RootState {
    underDevelopment: UnderDevelopmentState;
  }
}
