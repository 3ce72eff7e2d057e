import { AppErrorCode } from '@/network/http/errorCodes';
import type { ActionResponse } from '@/store/core/actions';
import { pictureOf } from '@/util/misc/dataUri';
import type { Picture } from './types';

const NOT_FOUND = 404;

/** Only the service can say that there is no picture; any other failure says nothing about it. */
export const pictureAfter = (response: ActionResponse<string | undefined>, known: Picture): Picture => {
  if (response.success) return pictureOf(response.payload, response.headers);
  const { httpStatus, code } = response.error;
  return httpStatus === NOT_FOUND || code === AppErrorCode.EMPTY_ANSWER ? null : known;
};
