/*
 * Lists the document groups of the two views that are not folders, by period and by document type,
 * each row with its count. The rows come from local date ranges or from the types in the store,
 * while the counts come from the documents metadata, which may be absent. Neither list opens
 * anything itself; a press hands the range or type to the caller.
 */
import { useMemo, useState } from 'react';
import { FolderRow } from '@/component/documents/FolderList';
import { useSelector } from '@/component/ui/hooks/store';
import { useDispatch } from '@/component/ui/hooks/store';
import { FlatList } from '@/component/ui/list/FlatList';
import { RetryFooter } from '@/component/ui/list/RetryFooter';
import { T, t } from '@/i18n/t';
import { fetchDocumentTypes } from '@/store/documents/actions';
import { generateDateRangeSortingOptions, ORIGIN_YEAR } from '@/util/documents/dateRanges';
import { allDocumentTypes } from '@/util/documents/records';
import { DOCUMENT_TYPE_ALL, type DocumentDateRange, type DocumentType } from '@/util/domain/document';

type DatesProps = { onPress: (range: DocumentDateRange) => void };

/** The documents by the time they came in. */
export const DatesList = ({ onPress }: DatesProps) => {
  const periodDataCounts = useSelector(({ documents }) => documents.metadata?.periodDataCounts);
  // Fixed at mount, so the periods are worked out from the same moment at each render.
  const [currentDate] = useState(() => new Date());
  const periods = generateDateRangeSortingOptions({
    currentDate,
    updateDateFilterAction: onPress,
    originYear: ORIGIN_YEAR,
    periodDataCounts,
  });
  return (
    <FlatList
      data={periods}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => (
        <FolderRow count={item.filesCount} onPress={item.onPress} testID={item.key} title={item.title} />
      )}
      testID="dates"
    />
  );
};

type TypesProps = { onPress: (type: DocumentType) => void };

/** The documents by what they are. */
export const TypesList = ({ onPress }: TypesProps) => {
  const dispatch = useDispatch();
  const { types, didLoadingFail } = useSelector(({ documents }) => documents.documentTypes);
  const metadata = useSelector(({ documents }) => documents.metadata);
  // Without metadata this is an empty map, as Map accepts undefined. The map saves a search
  // through the counts for each row.
  const counts = useMemo(
    () => new Map(metadata?.typeDataCounts?.map(({ type, count }) => [type, count])),
    [metadata?.typeDataCounts],
  );
  // The row for all types is put in front, so the list has a row even when no types could be
  // loaded. That is why the retry sits in the footer, shown only after a failure with no types
  // held.
  return (
    <FlatList
      data={[allDocumentTypes(), ...types]}
      keyExtractor={({ enumName }) => enumName}
      renderItem={({ item }) => {
        // The row for all takes the total, which stays undefined without metadata. Another type
        // falls back to 0 when the counts have no entry for it.
        const isAll = item.enumName === DOCUMENT_TYPE_ALL;
        return (
          <FolderRow
            count={isAll ? metadata?.totalResultCount : (counts.get(item.enumName) ?? 0)}
            onPress={() => onPress(item)}
            testID={`type_${item.enumName}`}
            title={isAll ? t(T.common.all) : item.description}
          />
        );
      }}
      ListFooterComponent={
        <RetryFooter
          isVisible={didLoadingFail && types.length === 0}
          onPress={() => dispatch(fetchDocumentTypes())}
        />
      }
      testID="types"
    />
  );
};
