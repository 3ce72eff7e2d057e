/*
 * Draws the dialog that the store describes. Features dispatch showDialog and dismissDialog, and
 * this component turns that state into a BaseDialog with an optional text and optional custom
 * content below it.
 */
import { StyleSheet } from 'react-native';
import { Dialog } from 'react-native-paper';
import { BaseDialog, buttonPropsOf } from '@/component/ui/dialog/BaseDialog';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ModalSubtitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { dismissDialog } from '@/store/dialog/actions';

/** The one dialog that every feature asks for through the store. */
export const AppDialog = () => {
  const dispatch = useDispatch();
  // The rest goes to BaseDialog as it is. A dialog with its own onDismiss must dispatch the
  // dismissal itself; one without it is simply dismissed in the store.
  const { show, content, contentTextStyle, withoutContentPadding, renderContent, buttons, ...frame } =
    useSelector(({ dialog }) => dialog);
  return (
    <BaseDialog
      {...frame}
      buttons={buttons.map(buttonPropsOf)}
      onDismiss={frame.onDismiss ?? (() => dispatch(dismissDialog()))}
      visible={show}
    >
      <Dialog.Content style={withoutContentPadding && styles.withoutPadding}>
        {content ? (
          <ModalSubtitle color={ColorGroup.SUBTEXT_GRAY} style={contentTextStyle} testID="content">
            {content}
          </ModalSubtitle>
        ) : null}
        {renderContent?.()}
      </Dialog.Content>
    </BaseDialog>
  );
};

const styles = StyleSheet.create({ withoutPadding: { paddingBottom: 0, paddingHorizontal: 0 } });
