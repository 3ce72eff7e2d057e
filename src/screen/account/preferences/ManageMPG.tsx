/*
 * Edits the miles-per-gallon figure kept in the routes settings. The stored figure is requested
 * through `useNeeds` and shown until the user types, after which the typed text wins. Saving
 * dispatches the update under this screen's own key, and the outcome for that key gives a toast
 * and, on success, closes the screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { fetchRoutesSettings, updateRoutesSettings } from '@/store/settings/actions';
import { displayToast } from '@/store/toast/actions';
import { PROFIT_CALCULATOR_DEFAULT_MAX_VALUE } from '@/util/profit/calculator';
import { validateIsNumberAndLessThan } from '@/util/validation/fields';
import { navigatePop } from '@/wiring/navigateUtil';

const texts = T.moreScreen.manageMPG;
/**
 * Created once outside the component, so the input gets the same function on each render.
 */
const validate = validateIsNumberAndLessThan(PROFIT_CALCULATOR_DEFAULT_MAX_VALUE);

/** Every estimate of fuel costs rests on this figure. */
export const ManageMPG = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Marks the saves of this screen, so that `isSaving` and the outcome ignore a save made under
  // another key.
  const key = useRequestKey();
  const { isLoading, routesSettings, routesSaved } = useSelector(({ settings }) => settings);
  const stored = routesSettings?.payload?.mpg;
  // Undefined means that nothing has been typed yet, which differs from a field the user has
  // emptied.
  const [typed, setTyped] = useState<{ value: string; isValid: boolean }>();
  // `??` keeps an emptied field empty instead of bringing the stored figure back. A stored 0 is
  // shown as empty, like a missing one.
  const shown = typed?.value ?? (stored ? String(stored) : '');

  const isSaving = routesSaved?.id === key && routesSaved.isRunning;

  useNeeds(() => [fetchRoutesSettings()], []);
  // A failed save shows its toast and stays here with the typed text intact, so the user can try
  // again.
  useOutcome(routesSaved, key, ({ isSuccess, time }) => {
    dispatch(displayToast(t(isSuccess ? texts.toast.updateSuccess : texts.toast.updateError), time));
    if (isSuccess) navigatePop(navigation);
  });

  const save = () => {
    // The field holds text, so it is converted here: "6.5" is sent as 6.5. An empty field is
    // stopped first, because `Number('')` would give 0 and store that as the figure.
    if (shown) dispatch(updateRoutesSettings({ mpg: Number(shown) }, key));
    else dispatch(displayToast(t(texts.toast.valueIncorrect), Date.now()));
  };
  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(texts.save),
        accessibilityLabel: t(texts.save),
        disabled: typed?.isValid === false || isLoading,
        isLoading,
        onPress: save,
        testID: 'mpg_save_button',
      }}
      scrollProps={{ contentContainerStyle: styles.content }}
      testID="manage_mpg"
    >
      <TextContent testID="manage_mpg_title">{t(texts.title)}</TextContent>
      <ValidatedTextInput
        accessibilityLabel={t(texts.mpg)}
        changeParameterState={({ value = '', isValid = true }) => {
          // Leaving the field tells its text again, which is no change.
          if (typed || value !== shown) setTyped({ value, isValid });
        }}
        // What is typed already is not taken from the user's hands.
        disabled={isSaving || (isLoading && !typed)}
        displayErrorMessageWhileTyping
        keyboardType="decimal-pad"
        label={t(texts.mpg)}
        maxLength={6}
        returnKeyType="done"
        sanitizer={text => text.replace(/[^\d.]/g, '')}
        style={styles.input}
        testID="mpg_input"
        textContentType="none"
        validate={validate}
        value={shown}
      />
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  content: { padding: Spacing.ScreenSide },
  input: { marginTop: Spacing.InterSection },
});
