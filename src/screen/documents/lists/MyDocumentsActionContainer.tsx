/*
 * Draws a row of actions for one folder: adding a document, renaming, deleting and opening its
 * load. Which of them appear depends on the folder type, a flag and whether a load id was passed.
 * Adding is left to the caller, while the others navigate or delete through hooks. The folder
 * itself is not changed here but handed on as a route param.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenLoadOfFolder } from '@/component/documents/FolderHeader';
import { DELETE_FOLDER, SELECTED_FOLDER_TO_EDIT } from '@/component/documents/params';
import { useDeleteFolder } from '@/component/documents/useDeleteFolder';
import { ColoredView } from '@/component/ui/container/containers';
import { EyeIcon } from '@/component/ui/icon/basic';
import { DocumentAddIcon, PencilIcon } from '@/component/ui/icon/documents';
import type { Drawing } from '@/component/ui/icon/drawing';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextBody } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { FOLDER_TYPE_CUSTOM, type FolderForm } from '@/util/domain/document';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

type ActionProps = { title: string; icon: Drawing; onPress: () => void; testID: string };

/**
 * The title serves both as the visible label and as the accessibility label of the whole touch
 * area.
 */
const FolderAction = ({ title, icon, onPress, testID }: ActionProps) => (
  <Touchable accessibilityLabel={title} onPress={onPress} style={styles.action} testID={testID}>
    <View style={styles.column}>
      <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={icon} />
      <TextBody numberOfLines={2} style={styles.label}>
        {title}
      </TextBody>
    </View>
  </Touchable>
);

type Props = {
  folder: FolderForm;
  onCreateDocument: () => void;
  /**
   * Leaving it out hides the way to the load, which the caller uses where that would lead too far
   * away.
   */
  loadID?: string;
  /**
   * Hides the button in this row only; the edit stack receives the delete function either way.
   */
  hideDeleteButton: boolean;
};

/** What can be done with the folder whose documents are listed. */
export const MyDocumentsActionContainer = ({ folder, onCreateDocument, loadID, hideDeleteButton }: Props) => {
  const navigation = useNavigation();
  const openLoad = useOpenLoadOfFolder();
  // One function for both uses: the delete button calls it directly, and the edit stack gets it as
  // a param.
  const deleteFolder = useDeleteFolder(folder.id);
  // Editing and deleting are offered for this type alone, so other folders keep their name and
  // cannot be deleted from here.
  const isCustom = folder.type === FOLDER_TYPE_CUSTOM;
  const { addNewDocument, editFolderName, deleteFolder: deletion, viewLoadDetails } = T.common.myDocuments;
  // A custom folder with a load id and no hidden delete button shows four actions. A folder of
  // another type without a load id shows only the one for adding.
  return (
    <ColoredView style={styles.row} testID="folder_actions">
      <FolderAction
        icon={DocumentAddIcon}
        onPress={onCreateDocument}
        testID="add_to_folder"
        title={t(addNewDocument)}
      />
      {isCustom && (
        <FolderAction
          icon={PencilIcon}
          onPress={() =>
            navigatePush(navigation, NavigationRoutes.EditDocumentFolderStack, {
              [SELECTED_FOLDER_TO_EDIT]: folder,
              [DELETE_FOLDER]: deleteFolder,
            })
          }
          testID="edit_folder"
          title={t(editFolderName)}
        />
      )}
      {isCustom && !hideDeleteButton && (
        <FolderAction icon={TrashCanIcon} onPress={deleteFolder} testID="delete_folder" title={t(deletion)} />
      )}
      {loadID !== undefined && (
        <FolderAction
          icon={EyeIcon}
          onPress={() => openLoad(loadID)}
          testID="view_load"
          title={t(viewLoadDetails)}
        />
      )}
    </ColoredView>
  );
};

/**
 * With flex 1 on each action the ones present share the width equally, be it one or four, and no
 * empty place is left for a hidden one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: Spacing.InterElementVertical },
  action: { flex: 1 },
  column: { alignItems: 'center', padding: Spacing.InterListElement, gap: 4 },
  label: { textAlign: 'center' },
});
