/*
 * Links a placed call to the feedback dialog for one load. The caller passes onLoadCalled to its
 * call buttons and renders the returned dialog, which shares the visibility state kept here.
 */
import { useState } from 'react';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import { AnalyticsEvent, logEvent } from '@/reporting/analytics';
import type { Load } from '@/util/domain/load';
import { isLoadBooked } from '@/util/load/status';
import { LoadFeedbackDialog } from './LoadFeedbackDialog';

/** After a call the app asks whether the load was booked, unless the user has switched that off. */
export const useAfterCall = (load: Load, markCalled: () => void) => {
  const { afterCallPrompt, fuelAdvancePrompt } = useSelector(
    ({ applicationSettings }) => applicationSettings.prompts,
  );
  const [isVisible, setVisible] = useState(false);
  // A call that was not placed changes nothing. A placed one is marked as called even if the
  // prompt is switched off or the load is already booked; those two conditions hold back just the
  // dialog.
  const onLoadCalled = useLatest((wasPlaced: boolean) => {
    if (!wasPlaced) return;
    if (afterCallPrompt && !isLoadBooked(load)) setVisible(true);
    markCalled();
  });
  // Runs for answers as well as dismissals; the flag in the event tells them apart.
  const close = (didPerfomAction: boolean) => {
    logEvent('LoadFeedback', 'Dismissed', AnalyticsEvent.ButtonClick, { didPerfomAction });
    setVisible(false);
  };
  return {
    onLoadCalled,
    dialog: (
      <LoadFeedbackDialog
        isVisible={isVisible}
        loadID={load.id}
        loadMetadata={load.metadata}
        onClose={close}
        shouldPromptForFuelAdvance={fuelAdvancePrompt}
      />
    ),
  };
};
