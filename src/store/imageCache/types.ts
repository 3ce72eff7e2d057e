export type ImageCacheState = {
  /** Base64 text by image address, for this run of the app. */
  cache: Record<string, string>;
};

declare module '@/store/core/types' {
  interface RootState {
    imageCache: ImageCacheState;
  }
}
