/*
 * Shows a header menu, a full-screen maintenance message and a dialog that the message's button
 * opens. A single state value says both whether the dialog is visible and which buttons it has, so
 * the two cannot disagree.
 */
import { useState } from 'react';
import { ColoredView } from '@/component/ui/container/containers';
import { BaseDialog, BaseDialogTextContent, buttonPropsOf } from '@/component/ui/dialog/BaseDialog';
import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { createCancelButton, createNoButton, createYesButton } from '@/store/dialog/buttons';

export const Messages = () => {
  const [open, setOpen] = useState<'none' | 'two' | 'three'>('none');
  const close = () => setOpen('none');
  // "Yes" does not close the dialog but moves it to `three`, where a cancel button joins these
  // two. Pressing "Yes" again there changes nothing; the other buttons and a dismissal lead back
  // to `none`.
  const two = [createNoButton(close), createYesButton(() => setOpen('three'))];
  return (
    <>
      <ColoredView style={{ height: 48 }}>
        <HeaderOverflowMenu items={[{ name: 'Block this company', onPress: close }]} testID="menu" />
      </ColoredView>
      <FullScreenMaintenanceMessage onButtonPress={() => setOpen('two')} />
      <BaseDialog
        buttons={(open === 'three' ? [...two, createCancelButton(close)] : two).map(buttonPropsOf)}
        dismissable
        hasCloseButton
        onDismiss={close}
        subtitle="You can post it again at any time."
        title="Take your truck off the board?"
        visible={open !== 'none'}
      >
        <BaseDialogTextContent testID="content">
          Brokers who saw the post can still call you.
        </BaseDialogTextContent>
      </BaseDialog>
    </>
  );
};
