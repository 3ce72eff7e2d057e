/*
 * Chooses which of three location prompts to show and records the user's answers. The stored
 * settings, the permission status and the number of searches go into `promptToShow`, whose result
 * picks the prompt. Each answer is tracked and written back to the settings, which feed the next
 * choice. Two effects run beside this, one for counting searches and one for remembering that
 * permission was once allowed; they run only where `Prompts` is mounted.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { Device } from '@/platform/device';
import { locationListener } from '@/platform/locationListener';
import { createIOSPermissionPopupTrackData, PromptTrackingActionName, track } from '@/reporting/tracking';
import { openAppSettings } from '@/store/appActions/appSettings';
import { setIOSLocationPromptDismissSettings } from '@/store/applicationSettings/actions';
import type { LocationPromptState } from '@/store/applicationSettings/types';
import { toggleCountingSearches } from '@/store/loadSearch/actions';
import { mapSearchActions } from '@/store/mapSearch/actions';
import { LocationPermissionStatus as Status } from '@/util/domain/region';
import { IOSLocationPromptOne, IOSLocationPromptThree, IOSLocationPromptTwo } from './Prompt';
import { promptToShow } from './promptToShow';

const { Prompt1Dismiss, Prompt2Dismiss, Prompt3Dismiss, Prompt3DontPrompt, Prompt3Settings } =
  PromptTrackingActionName;

const trackAnswer = (name: PromptTrackingActionName) => track(createIOSPermissionPopupTrackData(name));

const Prompts = () => {
  const dispatch = useDispatch();
  const settings = useSelector(({ applicationSettings }) => applicationSettings.locationPrompt);
  const status = useSelector(({ location }) => location.permissionStatus);
  // Adds up both counters, so two list searches and one map search count as three.
  const searchCount = useSelector(
    ({ loadSearch, mapSearch }) => loadSearch.searchCount + mapSearch.searchCount,
  );
  const { mostRecentLocationPrompt, wasLocationPermissionEverAllowed, isPrompt3DismissVisible } = settings;

  // The answers below store 1, 2 or 3, so 0 means that no prompt has been answered yet.
  const isFirstToCome = mostRecentLocationPrompt === 0 && status === Status.GRANTED;
  useEffect(() => {
    // The actions toggle, so they must not run at each render; the boolean dependency limits them
    // to mounting and to the moments when the condition turns true.
    if (!isFirstToCome) return;
    dispatch(toggleCountingSearches());
    dispatch(mapSearchActions.toggleCountingSearches());
  }, [dispatch, isFirstToCome]);

  // Permission limited to use of the app counts here, though it does not start the counting above.
  const isAllowed = status === Status.GRANTED || status === Status.ALLOWED_IN_APP;
  useEffect(() => {
    // The check on the stored flag keeps this to one write, and nothing here resets the flag when
    // permission is withdrawn.
    if (isAllowed && !wasLocationPermissionEverAllowed)
      dispatch(setIOSLocationPromptDismissSettings({ wasLocationPermissionEverAllowed: true }));
  }, [dispatch, isAllowed, wasLocationPermissionEverAllowed]);

  // Returns a handler, so nothing is tracked or stored until the user answers, and the date is
  // that of the answer.
  const answer = (name: PromptTrackingActionName, fields: Partial<LocationPromptState>) => () => {
    trackAnswer(name);
    const lastLocationPromptDate = new Date().toISOString();
    dispatch(setIOSLocationPromptDismissSettings({ ...fields, lastLocationPromptDate }));
  };

  switch (promptToShow({ ...settings, status, searchCount })) {
    case 1:
      return <IOSLocationPromptOne onDismiss={answer(Prompt1Dismiss, { mostRecentLocationPrompt: 1 })} />;
    case 2:
      return <IOSLocationPromptTwo onDismiss={answer(Prompt2Dismiss, { mostRecentLocationPrompt: 2 })} />;
    case 3: {
      // `isPrompt3DismissVisible` is stored with the first answer to this prompt, so the button to
      // stop asking is absent the first time and offered from then on.
      const shown = { mostRecentLocationPrompt: 3, isPrompt3DismissVisible: true };
      const dismiss = answer(Prompt3Dismiss, shown);
      // Dismisses first, so the prompt counts as answered before the user leaves for the settings;
      // two events are tracked.
      const openSettings = () => {
        dismiss();
        trackAnswer(Prompt3Settings);
        openAppSettings();
      };
      const stopAsking = () => {
        dismiss();
        // Called at once, hence the second pair of parentheses. It repeats the stored fields and
        // adds the one that disables the prompt.
        answer(Prompt3DontPrompt, { ...shown, isPrompt3Disabled: true })();
      };
      return (
        <IOSLocationPromptThree
          onDismiss={dismiss}
          onNeverAgain={isPrompt3DismissVisible ? stopAsking : undefined}
          onOpenSettings={openSettings}
        />
      );
    }
    default:
      return null;
  }
};

/**
 * From iOS 13 on, the system offers to take back what the user allowed; the search results speak for keeping it.
 * Without the tracker there is no "Always" to choose.
 */
export const IOS13PermissionContainer = () =>
  locationListener && Device.isiOS && (Device.majorVersion ?? 0) >= 13 ? <Prompts /> : null;
