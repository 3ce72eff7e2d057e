/*
 * Offers the four sort fields for the documents of one context, which comes from the route params.
 * A press stores the choice, fetches the list with it and pops. Without a context the screen draws
 * nothing and pops itself.
 */
import { useEffect } from 'react';
import { DOCUMENTS_CONTEXT } from '@/component/documents/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { SelectionListItem, SelectionListScreen } from '@/component/ui/selection/SelectionListScreen';
import { T, t } from '@/i18n/t';
import { fetchDocuments, updateSortingOption } from '@/store/documents/lists';
import type { DocumentsContext } from '@/store/documents/types';
import { documentsSortingOptionToString } from '@/util/documents/viewTexts';
import { DocumentsSortingOption } from '@/util/domain/document';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

const { date, alphabetical, folder, type } = DocumentsSortingOption;

/**
 * A component of its own, so that its selector runs only with a defined context; hooks cannot be
 * skipped inside the outer screen.
 */
const SortingOptions = ({ context }: { context: DocumentsContext }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const request = useSelector(({ documents }) => documents.documentLists[context].fetchRequest);
  return (
    <SelectionListScreen
      data={[date, alphabetical, folder, type]}
      renderItem={({ item }) => {
        const title = documentsSortingOptionToString(item);
        return (
          <SelectionListItem
            accessibilityLabel={title}
            item={{ title, isSelected: item === request.sorting }}
            onPress={() => {
              // The request was captured at render and still holds the old sorting after this
              // dispatch, so the fetch below sets the new item explicitly.
              dispatch(updateSortingOption(context, item));
              dispatch(fetchDocuments(context, { ...request, sorting: item }));
              navigatePop(navigation);
            }}
            testID={`sort_${item}`}
          />
        );
      }}
      title={t(T.general.select)}
    />
  );
};

export const DocumentsSortByScreen = () => {
  const navigation = useNavigation();
  const context = useRouteParams<NavigationRoutes.DocumentsSortByScreen>()[DOCUMENTS_CONTEXT];
  // Navigation is a side effect, so it waits for the effect and does not happen during render.
  useEffect(() => {
    if (!context) navigatePop(navigation);
  }, [context, navigation]);
  return context ? <SortingOptions context={context} /> : null;
};
