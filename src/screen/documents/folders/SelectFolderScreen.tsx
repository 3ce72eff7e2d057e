/*
 * Lets the user pick a folder for a document and reports it through a callback in the route
 * params. A press on a row selects at once, while the row's more button opens a sheet that offers
 * the same selection and, for custom folders, editing and deleting. A header button leads to
 * creating a folder and passes the same select function along. Row, sheet and create stack thus
 * share one path: call the callback, then pop.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { FolderHeader } from '@/component/documents/FolderHeader';
import { FolderList, useFolders } from '@/component/documents/FolderList';
import {
  DELETE_FOLDER,
  type FolderIdentifier,
  ON_SELECT_FOLDER,
  SELECTED_FOLDER_TO_EDIT,
} from '@/component/documents/params';
import { ChipRow } from '@/component/documents/SortChips';
import { useDeleteFolder } from '@/component/documents/useDeleteFolder';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { BaseBottomSheet } from '@/component/ui/dialog/BaseBottomSheet';
import { useLatest } from '@/component/ui/hooks/rendering';
import { FolderAddIcon, PencilIcon, PointingHandIcon } from '@/component/ui/icon/documents';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { NavigationHeaderRightContainer } from '@/component/ui/navigation/HeaderButtons';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { FOLDER_TYPE_CUSTOM } from '@/util/domain/document';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { FolderSortChips } from './FolderSortChips';

type SheetProps = {
  /**
   * Undefined until a more button has been pressed for the first time.
   */
  folder?: FolderIdentifier;
  isVisible: boolean;
  onClose: () => void;
  onSelect: (folder: FolderIdentifier) => void;
};

const FolderBottomSheet = ({ folder, isVisible, onClose, onSelect }: SheetProps) => {
  const navigation = useNavigation();
  // Called before the early return, since React needs the same hooks in the same order at each
  // render; hence the optional id.
  const deleteFolder = useDeleteFolder(folder?.id);
  if (!folder) return null;
  const { select, editFolderName, deleteFolder: deletion } = T.common.myDocuments;
  // These options are added for folders of the custom type only.
  const ownOptions = [
    {
      title: t(editFolderName),
      icon: PencilIcon,
      // The delete function goes along as a route param, so the edit screen can start the same
      // deletion as the sheet.
      onPress: () =>
        navigatePush(navigation, NavigationRoutes.EditDocumentFolderStack, {
          [SELECTED_FOLDER_TO_EDIT]: folder,
          [DELETE_FOLDER]: deleteFolder,
        }),
      testID: 'edit_folder',
    },
    {
      title: t(deletion),
      icon: TrashCanIcon,
      textColor: ColorGroup.ERROR_RED,
      onPress: deleteFolder,
      testID: 'delete_folder',
    },
  ];
  // A custom folder gets three entries: select, edit and delete. A folder of another type gets
  // select alone.
  return (
    <BaseBottomSheet
      contents={[
        {
          title: t(select),
          icon: PointingHandIcon,
          onPress: () => onSelect(folder),
          testID: 'select_folder',
        },
        ...(folder.type === FOLDER_TYPE_CUSTOM ? ownOptions : []),
      ]}
      header={<FolderHeader {...folder} onClose={onClose} />}
      isVisible={isVisible}
      onClose={onClose}
      testID="folder_sheet"
    />
  );
};

/** Where a document is to lie. The user's own folders can be kept in order on the way. */
export const SelectFolderScreen = () => {
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.DocumentsSelectFolder>();
  const folders = useFolders();
  // The folder and the visibility are kept apart: closing changes only the flag, so the sheet
  // still has its contents while it goes away.
  const [opened, setOpened] = useState<FolderIdentifier>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  // The screen pops even if the params hold no callback.
  const select = useLatest((folder: FolderIdentifier) => {
    params[ON_SELECT_FOLDER]?.(folder);
    navigatePop(navigation);
  });

  // The options are memoized on navigation and select, so the header button is not rebuilt when,
  // for example, the sheet opens.
  useNavigationOptions(
    useMemo(
      () => ({
        headerRight: () => (
          <NavigationHeaderRightContainer>
            <RippleIconButton
              accessibilityLabel={t(T.common.myDocuments.createFolder.title)}
              icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={FolderAddIcon} />}
              onPress={() =>
                navigatePush(navigation, NavigationRoutes.DocumentsCreateFolderStack, {
                  [ON_SELECT_FOLDER]: select,
                })
              }
              rippleColor={ColorGroup.RIPPLE_GREEN}
              testID="create_folder"
            />
          </NavigationHeaderRightContainer>
        ),
      }),
      [navigation, select],
    ),
  );

  // Loading is checked before failure, so the loading page wins when both flags are set.
  const draw = () => {
    if (folders.isLoading) return <LoadingPage backgroundColor={ColorGroup.TRANSPARENT} />;
    if (folders.didFail) return <FullScreenMaintenanceMessage onButtonPress={folders.fetchMissing} />;
    return (
      <FolderList
        onFolderClick={select}
        onMorePress={folder => {
          setOpened(folder);
          setSheetOpen(true);
        }}
      />
    );
  };
  // Loading and failure replace only the middle part; the sort chips and the sheet stay mounted.
  return (
    <ScreenView testID="select_folder_screen">
      <ChipRow>
        <FolderSortChips />
      </ChipRow>
      <View style={{ flex: 1 }}>{draw()}</View>
      <FolderBottomSheet
        folder={opened}
        isVisible={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        onSelect={select}
      />
    </ScreenView>
  );
};
