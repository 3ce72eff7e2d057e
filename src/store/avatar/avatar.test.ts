/*
 * Plays the service by hand to check which answers may change the user's picture. Every request
 * adds a subject to one list, so an index there is the order in which requests were sent.
 */
import { Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestStore } from '@/store/testStore';
import { verificationPoints } from '@/store/verificationPoints';
import { avatar } from '.';
import { deleteAvatar, fetchAvatar, fetchSmallAvatar, uploadAvatar } from './actions';

const picture = (text: string) => new ApiResponseSuccess(200, text, { 'content-type': 'image/png' });

test('only a 404 means "no picture"; an old picture never comes back after a change', () => {
  const answers: Subject<ApiResult>[] = [];
  const { store } = createTestStore([avatar, verificationPoints], () => {
    const answer = new Subject<ApiResult>();
    answers.push(answer);
    return answer;
  });
  const state = () => store.getState().avatar;

  store.dispatch(fetchAvatar());
  answers[0]?.next(new ApiError(500));
  expect(state().currentAvatarFull).toBeUndefined();
  store.dispatch(fetchAvatar());
  answers[1]?.next(new ApiError(404));
  expect(state().currentAvatarFull).toBeNull();

  store.dispatch(fetchSmallAvatar());
  // This is request 3; its success sends 4 and 5, which fetch the full and the small picture anew.
  store.dispatch(uploadAvatar({ file: new Uint8Array(1), mimeType: 'image/jpeg' }));
  answers[3]?.next(new ApiResponseSuccess(204, undefined));
  // Request 2 began before the upload. Request 5 has replaced it, so its old picture is ignored.
  answers[2]?.next(picture('old'));
  answers[5]?.next(picture('new'));
  expect(state().currentAvatarSmall).toBe('data:image/png;base64,new');

  store.dispatch(deleteAvatar());
  answers[6]?.next(new ApiError(500));
  // A failed delete leaves the picture in place.
  expect(state().currentAvatarSmall).toContain('new');
  store.dispatch(deleteAvatar());
  answers[7]?.next(new ApiResponseSuccess(204, undefined));
  // Both are null before the requests that follow the delete are answered.
  expect(state()).toMatchObject({ currentAvatarFull: null, currentAvatarSmall: null });
});
