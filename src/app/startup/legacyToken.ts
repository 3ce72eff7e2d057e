import { saveData } from '@/network/http/authenticationStorage';
import { nativeParameters } from '@/platform/nativeParameters';
import { StorageKey } from '@/util/domain/application';

/** Keeps those signed in who update from an earlier version. The old copy goes only once the new one is safe. */
export const moveLegacyRefreshToken = async () => {
  const token = nativeParameters?.legacyRefreshToken;
  if (token && (await saveData(StorageKey.RefreshToken, token))) nativeParameters?.clearLegacyRefreshToken();
};
