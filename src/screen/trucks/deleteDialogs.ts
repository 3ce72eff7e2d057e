/*
 * Builds two delete confirmations for a truck. Being plain functions without access to hooks, they
 * dispatch the deletion through ReduxRegistry once onDelete is called.
 */
import { T, t } from '@/i18n/t';
import { askToDelete } from '@/store/dialog/actions';
import { deleteTruck } from '@/store/trucks/actions';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const { dialogTitle, dialogContent } = T.truckPostingEditScreen.post;
const { title, body } = T.common.postTruck.popUps.truckInUseDelete;

export const askToDeleteTruck = (id: string) =>
  askToDelete({
    title: t(dialogTitle),
    content: t(dialogContent),
    onDelete: () => ReduxRegistry.dispatch(deleteTruck(id)),
  });

export const askToDeleteTruckWithPosts = (id: string) =>
  askToDelete({
    title: t(title),
    content: t(body),
    // The second argument is what sets this deletion apart from the plain one above.
    onDelete: () => ReduxRegistry.dispatch(deleteTruck(id, true)),
  });
