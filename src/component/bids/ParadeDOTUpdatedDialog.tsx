/*
 * Asks for a DOT number, saves it with the company and replaces itself with the bid dialog. The
 * save carries a key made for this form, and the store's record of the last save is matched
 * against it, so another save of the company is not mistaken for this one. Either outcome closes
 * the dialog; a success opens the bid for the same load, a failure shows a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/ui/button/Button';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { TextField } from '@/component/ui/input/TextField';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { updateCompanyInfo } from '@/store/company/actions';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import { isDOTValid } from '@/util/bids/parade';
import type { Load } from '@/util/domain/load';
import { showParadeBidDialog } from './ParadeBidDialog';

const texts = T.common.parade.dotPopUp;

/** Nobody hauls without a USDOT number: asks for it once, then goes on to the bid. */
export const ParadeDOTUpdatedDialog = ({ load }: { load: Load }) => {
  const dispatch = useDispatch();
  const key = useRequestKey();
  const { company, saved } = useSelector(state => state.company);
  // Holds text rather than a number, so leading zeros stay visible while typing. If isDOTValid
  // returns null or undefined the former text is kept; an empty result is accepted, which lets the
  // field be cleared.
  const [number, setNumber] = useState('');
  const [hasError, setHasError] = useState(false);
  // True only for the save started here, so the form is not locked by a save with another key.
  const isSaving = saved?.id === key && saved.isRunning;

  useOutcome(saved, key, ({ isSuccess, time }) => {
    // Comes before the next dialog is shown: the action names no dialog, so in the reverse order
    // it could close the new one.
    dispatch(dismissDialog());
    if (isSuccess) dispatch(showParadeBidDialog(load));
    else dispatch(displayToast(t(texts.updateStatus.failure), time));
  });

  const submit = () => {
    // The flag is never lowered, but the field shows the error only while it is empty, so typing
    // removes it. Stopping here also keeps an empty text from being sent as 0. Otherwise the whole
    // company goes out with its number replaced: "001234" is sent as 1234.
    if (!number) setHasError(true);
    else if (!isSaving) dispatch(updateCompanyInfo({ ...company, usdotNumber: Number(number) }, key));
  };
  return (
    <View style={styles.form} testID="dot_form">
      <TextField
        disabled={isSaving}
        error={hasError && !number}
        keyboardType="numeric"
        label={t(texts.textFieldLabel)}
        onChangeText={typed => setNumber(current => isDOTValid(typed) ?? current)}
        returnKeyType="done"
        testID="dot_number"
        value={number}
      />
      <Button
        accessibilityLabel={t(texts.button)}
        containerStyle={styles.button}
        isLoading={isSaving}
        onPress={submit}
        testID="submit_dot"
        title={t(texts.button)}
      />
    </View>
  );
};

export const showDotNumberDialog = (load: Load) =>
  showDialog({
    title: t(texts.title),
    content: t(texts.info),
    buttons: [],
    dismissable: true,
    hasCloseButton: true,
    // The load is not needed for the question itself; it is carried along for the bid that
    // follows.
    renderContent: () => <ParadeDOTUpdatedDialog load={load} />,
  });

const styles = StyleSheet.create({
  form: { gap: Spacing.InterSection, marginTop: Spacing.InterSection },
  button: { width: '100%' },
});
