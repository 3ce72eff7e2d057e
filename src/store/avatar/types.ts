import type { Picture } from '@/store/companyAvatar/types';
import type { Outcome } from '@/store/core/outcome';

export type AvatarState = {
  /** The signed-in user's picture. */
  currentAvatarFull?: Picture;
  currentAvatarSmall?: Picture;
  isFetchingForFull: boolean;
  isFetchingForSmall: boolean;
  uploaded?: Outcome;
  deleted?: Outcome;
  /** Small pictures of other users, by user id. */
  companiesProfileAvatarMap: Record<string, { isLoading: boolean; companiesProfileAvatar?: Picture }>;
};

declare module '@/store/core/types' {
  interface RootState {
    avatar: AvatarState;
  }
}
