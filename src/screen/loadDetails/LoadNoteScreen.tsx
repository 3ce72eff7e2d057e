/*
 * Edits the note on one load, which arrives with its saved note as route parameters. The text
 * starts from the unsaved note in the store if there is one, else from the saved one. Saving
 * dispatches the trimmed text, updates the route parameter and closes the screen without waiting
 * for an outcome.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LOAD_NOTE, NOTE_CONTENT } from '@/component/loadDetails/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { TextField } from '@/component/ui/input/TextField';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { addNote, discardNote } from '@/store/loadDetails/actions';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import { DEFAULT_MAX_FIELD_LENGTH } from '@/util/domain/links';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

/** The keyboard waits until the screen has come in. */
const FOCUS_DELAY_MS = 1000;

/** The user's own note on a load. One that could not be saved is still there when he comes back. */
export const LoadNoteScreen = () => {
  const { [LOAD_NOTE]: load, [NOTE_CONTENT]: saved = '' } = useRouteParams<NavigationRoutes.LoadNotesPage>();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { unsavedNote } = useSelector(loadInfoOf(load?.id));
  // Read on the first render only, so a later change in the store does not overwrite what is being
  // typed. With ?? an unsaved note that is empty still wins over the saved one.
  const [note, setNote] = useState(unsavedNote ?? saved);
  const trimmed = note.trim();
  // Only the typed text is trimmed: with "call first" saved, adding a space at the end leaves the
  // save button disabled.
  const isModified = trimmed !== saved;

  const field = useRef<{ focus: () => void }>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const write = (text: string) => {
    // Kept untrimmed, or the space typed before the next word would vanish.
    setNote(text);
    // Back at what is stored there is nothing left to try again.
    if (load && unsavedNote !== undefined && text.trim() === saved) dispatch(discardNote(load.id));
  };
  const save = () => {
    // A missing load does not disable the button, so the press ends here and the screen stays
    // open.
    if (!load || !isModified) return;
    dispatch(addNote(load.id, trimmed));
    // Acts on this route, so it comes before the pop. Once it has taken effect, the note equals
    // the saved one and counts as unmodified.
    navigation.setParams({ [NOTE_CONTENT]: trimmed });
    navigatePop(navigation);
  };

  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.save),
        accessibilityLabel: t(T.general.save),
        disabled: !isModified,
        onPress: save,
        testID: 'save_note',
      }}
      scrollProps={{ contentContainerStyle: styles.filling }}
      testID="note_editor"
    >
      <TextField
        maxLength={DEFAULT_MAX_FIELD_LENGTH}
        multiline
        onChangeText={write}
        placeholder={t(T.loadListItem.addNote)}
        ref={field as never}
        style={styles.field}
        testID="note_input"
        textBorderStyle={styles.plain}
        value={note}
      />
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  field: { flex: 1, minHeight: 240 },
  plain: { flex: 1, borderWidth: 0 },
});
