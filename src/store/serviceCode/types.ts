export type ServiceCodeState = {
  /** Empty while none is held. */
  serviceCode: string;
  isLoadingServiceCode: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    serviceCode: ServiceCodeState;
  }
}
