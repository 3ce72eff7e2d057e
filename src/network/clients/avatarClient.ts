/*
 * Loads, replaces and deletes profile pictures, with the same byte response setting for both
 * downloads.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { PictureUpload } from './companyAvatarClient';
import { path } from './path';

const asBytes = { responseType: 'arraybuffer' } as const;

/** Pictures of users, which come as Base64 text. */
export class AvatarClient extends BaseClient {
  fetchAvatar$(imageType: 'Full' | 'Small') {
    return this.api.get$<string>(`/profile/avatar/?imageType=${imageType}`, undefined, asBytes);
  }

  fetchOtherUserAvatar$(userId: string) {
    return this.api.get$<string>(path`/profile/${userId}/avatar`, { imageType: 'Small' }, asBytes);
  }

  uploadAvatar$({ file, mimeType }: PictureUpload) {
    // The file itself is the body, not a form or JSON, so the content type has to name the
    // picture's own format.
    return this.api.put$('/profile/avatar', file, { headers: { 'Content-Type': mimeType } });
  }

  deleteAvatar$() {
    return this.api.delete$('/profile/avatar');
  }
}
