/*
 * Fetches and lists document folders, which live in the store as two separate lists: default
 * folders and custom ones. useFolders starts the first fetch and sums up loading and failure for
 * the screen, while FolderList reads the same state, joins both lists and handles refreshing and
 * further pages. Only custom folders come in pages; the default ones are fetched as a whole.
 * FolderRow draws a single entry and knows nothing of the store, so it also serves for other
 * groups of documents.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderMoreButton } from '@/component/ui/button/MoreButton';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { FolderIcon } from '@/component/ui/icon/documents';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { FlatList } from '@/component/ui/list/FlatList';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { renderRefreshControl } from '@/component/ui/list/renderRefreshControl';
import { TextBody, TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { fetchCustomFolders, fetchDefaultFolders, fetchMoreCustomFolders } from '@/store/documents/folders';
import { formatDateMMMDDYYYY } from '@/util/date/format';
import { resetCustomFoldersRequest } from '@/util/domain/document';
import { type FolderIdentifier, folderIdentifierOf } from './params';

type RowProps = {
  title: string;
  /**
   * Shown at the row's end only when onMorePress is absent, since the dots take that place; the
   * accessibility label has it in both cases. Zero is a real count and is shown, undefined is not.
   * A title "Receipts" with no lane and a count of 3 is read as "Receipts, 3".
   */
  count?: number;
  /** Of a load's folder: where the load goes, and since when the folder is there. */
  load?: { lane: string; date: string };
  onPress: () => void;
  onMorePress?: () => void;
  /**
   * Prefix for the touchable's own ID as well: "folder_12" gives "folder_12_row".
   */
  testID?: string;
};

/** Stands for several documents: a folder, a period, a type. */
export const FolderRow = ({ title, count, load, onPress, onMorePress, testID = 'folder' }: RowProps) => (
  <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.border}>
    <ColoredView style={styles.row} testID={testID}>
      <CompositeTouchable
        accessibilityLabel={[title, load?.lane, count].filter(part => part !== undefined).join(', ')}
        colorRipple={ColorGroup.RIPPLE_GREEN}
        onPress={onPress}
        style={styles.pressed}
        testID={`${testID}_row`}
      >
        <SvgWrapper stroke={ColorGroup.MAIN_ORANGE} Svg={FolderIcon} />
        <View style={styles.texts}>
          <TextContent numberOfLines={1}>{title}</TextContent>
          {load && (
            <>
              <TextBody color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
                {load.lane}
              </TextBody>
              <TextBody color={ColorGroup.SUBTEXT_GRAY}>{load.date}</TextBody>
            </>
          )}
        </View>
        {!onMorePress && count !== undefined && (
          <TextContentBold color={ColorGroup.MAIN_ORANGE} testID="folder_count">
            {count}
          </TextContentBold>
        )}
      </CompositeTouchable>
      {onMorePress && (
        <View style={styles.more}>
          <HeaderMoreButton
            aria-label={`${t(T.routing.more)}: ${title}`}
            onPress={onMorePress}
            testID="folder_more"
          />
        </View>
      )}
    </ColoredView>
  </ColoredBorder>
);

/** Fetches the folders when the screen opens. */
export const useFolders = () => {
  const dispatch = useDispatch();
  const { customFolders, defaultFolders } = useSelector(({ documents }) => documents.folders);
  // Built from the current request by way of the reset, and used both for the first fetch and for
  // a retry, so the two ask for the same thing.
  const fetchCustom = fetchCustomFolders(resetCustomFoldersRequest(customFolders.fetchRequest));
  useNeeds(() => [fetchCustom, fetchDefaultFolders()], []);
  // Both lists are merged into one answer: loading or failure of either counts for the whole.
  // Refreshing the custom folders is left out of isLoading, because the list shows its own refresh
  // indicator and should stay visible meanwhile.
  return {
    request: customFolders.fetchRequest,
    isLoading: defaultFolders.isLoading || (customFolders.isLoading && !customFolders.isRefreshing),
    didFail: defaultFolders.didLoadingFail || customFolders.didLoadingFail,
    // Repeats only what failed. If the custom folders arrived and the default ones did not, just
    // the default ones are requested again.
    fetchMissing: () => {
      if (customFolders.didLoadingFail) dispatch(fetchCustom);
      if (defaultFolders.didLoadingFail) dispatch(fetchDefaultFolders());
    },
  };
};

type Props = {
  onFolderClick: (folder: FolderIdentifier) => void;
  onMorePress?: (folder: FolderIdentifier) => void;
};

/** The service's own folders, then the user's. */
export const FolderList = ({ onFolderClick, onMorePress }: Props) => {
  const dispatch = useDispatch();
  const { customFolders, defaultFolders } = useSelector(({ documents }) => documents.folders);
  // Default folders come first, and custom ones not yet loaded count as none: 4 default folders
  // and undefined entries give 4 rows. The memo keeps the same array until either source changes,
  // so other renders don't hand the list new data. A folder without an ID is keyed by its type, so
  // such folders must differ in type.
  const folders = useMemo(
    () => [...defaultFolders.defaultFolders, ...(customFolders.entries ?? [])],
    [customFolders.entries, defaultFolders.defaultFolders],
  );
  // The indicator stays until both lists are done, as a pull refreshes both.
  const isRefreshing = customFolders.isRefreshing || defaultFolders.isRefreshing;
  const fetchMore = () => {
    const { isLoadingMore, isLastResult, entries } = customFolders;
    // The end of the list can be reached repeatedly, and also while only default folders are
    // shown. These checks prevent a second request for a page under way, one past the last page,
    // one during a refresh, and one before there is a first page to continue from.
    if (!isLoadingMore && !isLastResult && !isRefreshing && entries?.length)
      dispatch(fetchMoreCustomFolders());
  };
  const refresh = () => {
    dispatch(fetchCustomFolders());
    dispatch(fetchDefaultFolders(true));
  };
  return (
    <>
      <FlatList
        data={folders}
        keyExtractor={({ id, type }) => id ?? type}
        onEndReached={fetchMore}
        refreshControl={renderRefreshControl(isRefreshing, refresh)}
        renderItem={({ item }) => {
          // Load info is set only if the folder has both places in full and a creation date.
          // Testing createdOn again below assures the type checker that there is a date to format.
          const folder = folderIdentifierOf(item);
          const { loadInfo } = folder;
          return (
            <FolderRow
              count={item.fileCount}
              load={
                loadInfo && item.createdOn
                  ? { lane: loadInfo, date: formatDateMMMDDYYYY(item.createdOn) }
                  : undefined
              }
              onMorePress={onMorePress && (() => onMorePress(folder))}
              onPress={() => onFolderClick(folder)}
              testID={`folder_${item.id ?? item.type}`}
              title={item.name}
            />
          );
        }}
        style={styles.list}
        testID="folders"
      />
      <IndeterminateProgressBar isVisible={customFolders.isLoadingMore} />
    </>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  border: { borderBottomWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ElementSize.ListRowHeight,
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
    gap: Spacing.ElementPaddingHorizontal,
  },
  texts: { flex: 1 },
  more: { width: ElementSize.IconButtonSize, alignItems: 'center' },
});
