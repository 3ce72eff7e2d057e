import { T, t } from '@/i18n/t';
import { showSimplePrompt } from '@/store/dialog/actions';

/** Whoever counts on help or money has to know that nobody was asked, wherever he is by now. */
export const requestFailedPrompt = () =>
  showSimplePrompt({ title: t(T.common.error), content: t(T.quotes.confirmationDialog.failure) });
