/*
 * Lists the document types and passes on the one that is pressed. DocumentTypePicker fetches the
 * types if the store has none and mounts TypeList once there are some. The route params then set
 * what a press does: it changes the type of a given document and waits for the result in
 * documents.retyped, or it hands the type to a callback and leaves at once.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CHANGE_ON_PRESS, DOCUMENT, DOCUMENT_TYPE_DESCRIPTION, GET_TYPE } from '@/component/documents/params';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FlatList, type FlatListRef } from '@/component/ui/list/FlatList';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { SelectionListItem } from '@/component/ui/selection/SelectionListScreen';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { fetchDocumentTypes } from '@/store/documents/actions';
import { displayToast } from '@/store/toast/actions';
import type { DocumentType } from '@/util/domain/document';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

const TypeList = ({ types }: { types: readonly DocumentType[] }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const params = useRouteParams<NavigationRoutes.DocumentTypePicker>();
  const { [DOCUMENT]: document, [CHANGE_ON_PRESS]: change, [GET_TYPE]: give } = params;
  // The document's own type goes before the one in the params. The result decides which row is
  // marked and where the list opens.
  const current = document?.type ?? params[DOCUMENT_TYPE_DESCRIPTION]?.enumName;

  const retyped = useSelector(({ documents }) => documents.retyped);
  // The screen closes after a failure as well as after a success; the toast tells which it was.
  useOutcome(retyped, document?.id, ({ isSuccess, time }) => {
    const { successUpdate, errorUpdate } = T.common.myDocuments.createDocument.toast;
    dispatch(displayToast(t(isSuccess ? successUpdate : errorUpdate), time));
    navigatePop(navigation);
  });
  // Presses are ignored while a change is running. The document branch does not pop, since the
  // outcome handler above does that. change returns a function, hence the second call.
  const press = (type: DocumentType) => {
    if (retyped?.isRunning) return;
    if (document && change) return change(document, type)();
    give?.(type);
    if (give) navigatePop(navigation);
  };

  const list = useRef<FlatListRef<DocumentType>>(null);
  const place = types.findIndex(({ enumName }) => enumName === current);
  // The rows are there on opening because TypeList is mounted with its types. With the current
  // type at place 5 the list starts 4 rows down. Places 0 and 1 need no scrolling, and neither
  // does -1, which means no match.
  useOnOpen(() => {
    // The one before it shows that the list goes on above.
    if (place >= 2) list.current?.scrollToOffset({ offset: (place - 1) * ROW, animated: false });
  });
  return (
    <FlatList
      data={types}
      getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
      keyExtractor={({ enumName }) => enumName}
      ref={list}
      renderItem={({ item }) => (
        <SelectionListItem
          accessibilityLabel={item.description}
          item={{ title: item.description, isSelected: item.enumName === current }}
          onPress={() => press(item)}
          testID={`type_${item.enumName}`}
        />
      )}
      testID="document_types"
    />
  );
};

/**
 * Serves both the row layout and the opening offset, so rows drawn at another height would make
 * the list open at the wrong place.
 */
const ROW = ElementSize.ButtonHeight;

/** Gives the chosen type to whoever asked, or gives it to a document. */
export const DocumentTypePicker = () => {
  const dispatch = useDispatch();
  const { types, isLoading, didLoadingFail } = useSelector(({ documents }) => documents.documentTypes);
  const hasTypes = types.length > 0;
  useOnOpen(() => {
    if (!hasTypes) dispatch(fetchDocumentTypes());
  });
  // Types in the store win over a failed load. With neither flag set the loading page is drawn,
  // and a retry returns to it as soon as isLoading is set.
  const draw = () => {
    if (hasTypes) return <TypeList types={types} />;
    if (!isLoading && didLoadingFail)
      return <FullScreenMaintenanceMessage onButtonPress={() => dispatch(fetchDocumentTypes())} />;
    return <LoadingPage />;
  };
  return (
    <ScreenView testID="document_type_picker">
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.caption}>
        {t(T.common.myDocuments.createDocument.form.type)}
      </TextContentDetail>
      {draw()}
    </ScreenView>
  );
};

const styles = StyleSheet.create({ caption: { padding: Spacing.ScreenSide } });
