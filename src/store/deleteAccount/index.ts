/*
 * Joins the deletion state to the effect that calls the service, whose outcome comes back as
 * `askForDeletion.done`.
 */
import { answer } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { deleteAccount as askForDeletion } from './actions';
import { deleteAccountReducer } from './reducer';

export const deleteAccount: Feature = {
  slices: { deleteAccount: deleteAccountReducer },
  effects: ({ clients }) => [
    answer(askForDeletion, () => clients.registration.deleteAccount$(), askForDeletion.done),
  ],
};
