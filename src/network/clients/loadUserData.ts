import { map, of } from 'rxjs';
import type { ApiFacade } from '@/network/http/apiFacade';
import { addArchivingHeader } from '@/network/http/requestConfig';
import { type ApiError, type ApiResult, isNetworkError } from '@/network/http/types';
import { orFound } from '@/network/http/unansweredCalls';
import { type Load, LoadProgress, type LoadUserData } from '@/util/domain/load';
import type { JsonPatchOperation } from '@/util/misc/jsonPatch';
import { path } from './path';

const untouched: Record<string, unknown> = {
  note: '',
  privateLoadNote: '',
  progress: LoadProgress.LoadAvailable,
};

/** The user hears of his change only. */
const silently = { silentNetworkFailure: true, silentApiFailure: true };

const holds =
  (data: LoadUserData = {}) =>
  ({ path: field, value }: JsonPatchOperation) => {
    const name = field.slice(1);
    return (data[name as keyof LoadUserData] ?? untouched[name] ?? false) === value;
  };

/** Changes what the user keeps on a load. When no answer comes, the load tells whether the change stands. */
export const patchLoadUserData$ = (
  api: ApiFacade,
  loadId: string,
  changes: JsonPatchOperation[],
  archivingFlowID?: string,
) => {
  const config = addArchivingHeader(archivingFlowID);
  // It may have left the board since.
  const query = { fields: 'all', onlineOnly: false };
  const find$ = (failure: ApiError) =>
    api
      .get$<Load>(path`/loads/${loadId}`, query, config, silently)
      .pipe(
        map(found =>
          found.success && changes.every(holds(found.data.metadata?.userdata)) ? found : failure,
        ),
      );
  return api
    .patch$(path`/loads/${loadId}/userdata`, changes, config)
    .pipe(orFound<unknown>(failure => (isNetworkError(failure) ? find$(failure) : of<ApiResult>(failure))));
};
