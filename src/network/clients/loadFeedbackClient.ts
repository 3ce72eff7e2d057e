import { BaseClient } from '@/network/http/apiFacade';
import type { JsonPatchOperation } from '@/util/misc/jsonPatch';
import { patchLoadUserData$ } from './loadUserData';

/** What the user found out about a load: gone, booked, paid too low. */
export class LoadFeedbackClient extends BaseClient {
  sendLoadFeedback$(loadId: string, operation: JsonPatchOperation, archivingFlowID?: string) {
    return patchLoadUserData$(this.api, loadId, [operation], archivingFlowID);
  }
}
