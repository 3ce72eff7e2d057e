import { BaseClient } from '@/network/http/apiFacade';
import { addArchivingHeader } from '@/network/http/requestConfig';
import type { JsonPatchOperation } from '@/util/misc/jsonPatch';
import { path } from './path';

/** What the user found out about a load: gone, booked, paid too low. */
export class LoadFeedbackClient extends BaseClient {
  sendLoadFeedback$(loadId: string, operation: JsonPatchOperation, archivingFlowID?: string) {
    return this.api.patch$(path`loads/${loadId}/userdata`, [operation], addArchivingHeader(archivingFlowID));
  }
}
