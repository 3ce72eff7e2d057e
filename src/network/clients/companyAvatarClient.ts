/*
 * Reads, replaces and removes company logos, asking for binary responses on both reads.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { path } from './path';

export type PictureUpload = { file: ArrayBuffer | Uint8Array; mimeType: string };

const asBytes = { responseType: 'arraybuffer' } as const;

/** Logos, which come as Base64 text. */
export class CompanyAvatarClient extends BaseClient {
  /**
   * `imageType` can stand in the address unescaped because its type admits just two plain words.
   */
  fetchCompanyAvatar$(imageType: 'Full' | 'Small') {
    return this.api.get$<string>(`/companies/avatar/?imageType=${imageType}`, undefined, asBytes);
  }

  fetchOtherCompanyAvatar$(companyId: string) {
    return this.api.get$<string>(path`/companies/${companyId}/avatar`, { imageType: 'Small' }, asBytes);
  }

  /**
   * The body is bare bytes, so the picture's format is told by the `Content-Type` header alone.
   */
  uploadCompanyAvatar$({ file, mimeType }: PictureUpload) {
    return this.api.put$('/companies/avatar', file, { headers: { 'Content-Type': mimeType } });
  }

  deleteCompanyAvatar$() {
    return this.api.delete$('/companies/avatar');
  }
}
