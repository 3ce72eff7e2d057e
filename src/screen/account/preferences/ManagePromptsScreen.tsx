/*
 * Draws two switches straight from the stored prompt settings and keeps no state of its own. A
 * flip dispatches the opposite of the stored flag, one flag per action, and the row redraws when
 * the store changes. The second switch hangs on the first: with afterCallPrompt false and
 * fuelAdvancePrompt true it shows off and is disabled, though its own flag is still true.
 */
import { ListToggleItem } from '@/component/account/toggleRows';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { T, t } from '@/i18n/t';
import { updatePromptsState } from '@/store/applicationSettings/actions';

const texts = T.moreScreen.settings.managePrompts;

/** What the app asks after a call; the offer of an advance is part of that question. */
export const ManagePromptsScreen = () => {
  const dispatch = useDispatch();
  const { afterCallPrompt, fuelAdvancePrompt } = useSelector(
    ({ applicationSettings }) => applicationSettings.prompts,
  );
  return (
    <ScrollableScreenView testID="manage_prompts">
      <ListToggleItem
        isOn={afterCallPrompt}
        onChange={() => dispatch(updatePromptsState({ afterCallPrompt: !afterCallPrompt }))}
        testID="after_call_prompt"
        text={t(texts.afterCallPrompt)}
      />
      <ListToggleItem
        disabled={!afterCallPrompt}
        isOn={afterCallPrompt && fuelAdvancePrompt}
        onChange={() => dispatch(updatePromptsState({ fuelAdvancePrompt: !fuelAdvancePrompt }))}
        testID="fuel_advance_prompt"
        text={t(texts.fuelAdvance)}
      />
    </ScrollableScreenView>
  );
};
