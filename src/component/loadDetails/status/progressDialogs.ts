/*
 * Builds the yes or no questions about booking and unbooking as dialog actions, which the caller
 * has to dispatch. Both go through `ask`, which adds the buttons: no just closes the dialog, yes
 * does the caller's work first.
 */
import { T, t } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createNoButton, createYesButton } from '@/store/dialog/buttons';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const close = () => ReduxRegistry.dispatch(dismissDialog());

type Question = { title: string; content: string; onYes: () => void; dismissable: boolean };

const ask = ({ onYes, ...texts }: Question) =>
  showDialog({
    ...texts,
    buttons: [
      createNoButton(close),
      createYesButton(() => {
        // Runs before the closing, so if it throws, the dialog stays open.
        onYes();
        close();
      }),
    ],
  });

export const showDidYouBookDialog = (onYes: () => void, dismissable = false) => {
  const { title, info } = T.common.loadDetails.didYouBook;
  return ask({ title: t(title), content: t(info), onYes, dismissable });
};

export const showUnbookDialog = (onYes: () => void) => {
  const { title, info } = T.loadDetails.loadStatusScreen.unbookThisLoad;
  return ask({ title: t(title), content: t(info), onYes, dismissable: true });
};
