/** A data URI; null: asked for and there is none; absent: to be asked for. */
export type Picture = string | null | undefined;

/** How a picked photo is cut. */
export enum AvatarType {
  Company = 'companyAvatar',
  Profile = 'profileAvatar',
}

export type CompanyAvatarState = {
  /** The logo of the user's own company. */
  currentAvatarFull?: Picture;
  currentAvatarSmall?: Picture;
  isFetchingForFull: boolean;
  isFetchingForSmall: boolean;
  isUploadingAvatar: boolean;
  isUploadError?: boolean;
  isDeleteCompanyAvatarLoading: boolean;
  wasDeleteCompanyAvatarCompleted: boolean;
  /** Small logos of other companies, by company id. */
  companiesAvatarMap: Record<string, { isLoading: boolean; companiesAvatar?: Picture }>;
};

declare module '@/store/core/types' {
  interface RootState {
    companyAvatar: CompanyAvatarState;
  }
}
