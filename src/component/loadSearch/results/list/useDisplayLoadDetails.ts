/*
 * Guards the opening of load details: further presses are ignored until the open call reports that
 * it loaded or five seconds pass. The ID of the opened load is kept apart from that and handed to
 * onReturn once, at the next focus.
 */
import { useCallback, useRef } from 'react';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useFocus } from '@/component/ui/hooks/screenFocus';
import { reportError } from '@/reporting/reportError';
import type { Load } from '@/util/domain/load';

const PATIENCE_MS = 5000;

type OpenLoad = (load: Load, didLoad: () => void) => void;

/** Opens the details of one load at a time, and tells when the user is back from them. */
export const useDisplayLoadDetails = (open: OpenLoad, onReturn: (openedLoadID: string) => void) => {
  const opening = useRef<symbol>(undefined);
  const openedLoadID = useRef<string>(undefined);

  useFocus(
    useLatest(() => {
      // Cleared before onReturn runs, so a later focus does not report the same load again.
      const id = openedLoadID.current;
      openedLoadID.current = undefined;
      if (id) onReturn(id);
    }),
  );

  const openLatest = useLatest(open);
  return useCallback(
    (load: Load) => {
      if (opening.current) return;
      const ticket = Symbol(load.id);
      opening.current = ticket;
      openedLoadID.current = load.id;
      const finish = () => {
        // Say load A is done after 1 s and B is opened at 3 s: A's timer at 5 s finds B's ticket,
        // and neither frees it nor reports an error.
        const isOpen = opening.current === ticket;
        if (isOpen) opening.current = undefined;
        return isOpen;
      };
      openLatest(load, () => void finish());
      setTimeout(() => {
        if (finish()) reportError(new Error('Load Details did not load for at least 5 seconds.'));
      }, PATIENCE_MS);
    },
    [openLatest],
  );
};
