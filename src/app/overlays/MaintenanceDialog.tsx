/*
 * Watches the maintenance message in the store and puts it into the app's dialog, drawing nothing
 * in its own place. A message counts as new while its version is above the last one acknowledged,
 * and acknowledging it stores that version.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useReduxSelector } from '@/component/ui/hooks/store';
import { MaintenanceIcon } from '@/component/ui/icon/illustration/messages';
import { OverlayTitle, TextBody } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import type { AppAction, RootState } from '@/store/core/types';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { updateLastId } from '@/store/user/actions';
import type { MaintenanceMessage } from '@/store/user/types';

/**
 * Also serves as the mark by which the effect below recognizes its own dialog.
 */
const BUTTON_ID = 'maintenance_popup_button';

const Notice = ({ title, description }: MaintenanceMessage) => (
  <ColoredScrollView
    backgroundColor={ColorGroup.BLACK_WHITE}
    bounces={false}
    contentContainerStyle={styles.notice}
    keyboardShouldPersistTaps="never"
    overScrollMode="never"
  >
    <MaintenanceIcon />
    <OverlayTitle style={styles.title} testID="ios_dialog_prompt_content">
      {title}
    </OverlayTitle>
    <TextBody style={styles.text}>{description}</TextBody>
  </ColoredScrollView>
);

/** Tells of maintenance until the user has taken note of it, whatever else is open. */
export const MaintenanceDialog = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  const message = useReduxSelector(({ user }) => user.maintenanceSetting.maintenanceMessage);

  useEffect(() => {
    // Read at this moment and not subscribed to, so the effect runs for a new message and not for
    // each change of the dialog.
    const { user, dialog } = getState();
    // With 4 as the last version, a message 4 is dropped and a 5 goes on. The negated comparison
    // also returns when a version is missing.
    if (!message || !(message.idversion > user.lastMaintenanceIdVersion)) return;
    if (!message.enabled) {
      // A withdrawn notice closes only its own dialog; one from another feature has a different
      // first button and stays. The version is not stored, since the user has acknowledged
      // nothing.
      if (dialog.buttons[0]?.testID === BUTTON_ID) dispatch(dismissDialog());
      return;
    }
    const acknowledge = () => {
      // The version comes from the message this dialog was made for, so it holds even if the
      // store's message changes meanwhile.
      dispatch(updateLastId(message.idversion));
      dispatch(dismissDialog());
    };
    dispatch(dismissDialog());
    dispatch(
      showDialog({
        title: '',
        buttons: [{ ...createOkButton(acknowledge), testID: BUTTON_ID }],
        dismissable: false,
        hasCloseButton: true,
        onDismiss: acknowledge,
        renderContent: () => <Notice {...message} />,
      }),
    );
  }, [dispatch, getState, message]);

  return null;
};

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center' },
  title: { textAlign: 'center', padding: Spacing.ElementPaddingVerticalTall },
  text: { textAlign: 'center' },
});
