/*
 * Puts a confirmation between a press on a feature and the change of its flag. The press opens a
 * warning dialog, and its Yes button updates the store, writes it to storage and reloads the app,
 * in that order. If writing or reloading fails, an error prompt takes the place of the warning.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { reloadApp } from '@/platform/reload';
import { StorePersistor } from '@/store/core/storePersistor';
import { dismissDialog, showDialog, showSimplePrompt } from '@/store/dialog/actions';
import { createCancelButton, createYesButton } from '@/store/dialog/buttons';
import { updateUnderDevelopmentFlagStatuses } from '@/store/underDevelopment/reducer';

const texts = T.underDevelopment;

/** Switches unfinished features on and off. Each switch starts the app anew, so that every part of it knows. */
export const UnderDevelopmentScreen = () => {
  const dispatch = useDispatch();
  const flags = useSelector(({ underDevelopment }) => underDevelopment.flags);
  const names = Object.keys(flags);

  const switchAndRestart = async (flag: string, isEnabled: boolean) => {
    dispatch(updateUnderDevelopmentFlagStatuses([{ flag, isEnabled }]));
    try {
      // The write must be finished before the reload, which discards what is held in memory. A
      // reload that came first could bring back the old flag.
      await StorePersistor.flush();
      await reloadApp();
    } catch {
      // The warning is still open at this point, so it is closed before the error prompt is shown.
      // The flag keeps its new value in the running app.
      dispatch(dismissDialog());
      dispatch(showSimplePrompt({ title: t(T.common.error), content: t(texts.error) }));
    }
  };

  const askToSwitch = (flag: string) => {
    // The new value is fixed when the dialog is built and serves both the wording and the later
    // update. A flag of false gives true here, which picks warningMessage_2a.
    const isEnabled = !flags[flag];
    const verb = isEnabled ? texts.warningMessage_2a : texts.warningMessage_2b;
    dispatch(
      showDialog({
        title: t(T.common.warning),
        content: [texts.warningMessage_1, verb, texts.warningMessage_3].map(key => t(key)).join(' '),
        dismissable: true,
        buttons: [
          createCancelButton(() => dispatch(dismissDialog())),
          createYesButton(() => void switchAndRestart(flag, isEnabled)),
        ],
      }),
    );
  };

  return (
    <ScrollableScreenView>
      <MultiSelectList
        onSelectionChange={askToSwitch}
        options={names.map(name => ({ id: name, key: name, value: name, displayValue: name }))}
        selectedKeys={names.filter(name => flags[name])}
        style={styles.list}
        testID="under_development_feature_list"
      />
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({ list: { paddingHorizontal: Spacing.ScreenSide } });
