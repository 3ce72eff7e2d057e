/*
 * Fills the screen with a picture and a title when a load is no longer available.
 */
import { NoLoadsIcon } from '@/component/ui/icon/illustration/emptyStates';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { T, t } from '@/i18n/t';

export const LoadNotFound = () => (
  <FullScreenMessage image={<NoLoadsIcon />} title={t(T.loadInfo.notAvailable)} />
);
