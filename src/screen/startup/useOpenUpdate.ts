import { useCallback } from 'react';
import { useDispatch } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { links } from '@/platform/links';
import { displayToast } from '@/store/toast/actions';

/** Makes the press handler that opens the page of the new version. */
export const useOpenUpdate = (onOpened?: () => void) => {
  const dispatch = useDispatch();
  return useCallback(
    (link: string) => () => {
      links.open(link).then(onOpened, () => {
        dispatch(displayToast(t(T.general.errors.unableToOpen, { appName: 'store' }), Date.now()));
      });
    },
    [dispatch, onOpened],
  );
};
