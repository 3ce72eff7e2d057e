/*
 * Draws a stored document as a card in a list. DocumentRow lays out a wide touchable and a narrow
 * button with dots side by side, and fills the touchable with the optional leading element and
 * DocumentDetails. Both presses go straight to the caller's callbacks, so the row keeps no state
 * and decides nothing about what a press means. DocumentDetails reads the known document types
 * from the store, because a document carries its type in a form that must be turned into text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderMoreButton } from '@/component/ui/button/MoreButton';
import { InputChip } from '@/component/ui/chip/chips';
import { ColoredSurface, ColoredView } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { TextBody, TextTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Elevation, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { formatDateDotSeparated } from '@/util/date/format';
import { documentTypeToString } from '@/util/documents/records';
import type { Document } from '@/util/domain/document';

const { uploaded, folder, type } = T.common.myDocuments;

/** Name, date, folder and type of a document. */
export const DocumentDetails = ({ document }: { document: Document }) => {
  const types = useSelector(({ documents }) => documents.documentTypes.types);
  // The last change wins over the creation: created on 1 March and modified on 5 March shows 5
  // March. With neither date the whole line is left out below.
  const date = document.modifiedOn ?? document.createdOn;
  return (
    <View style={styles.details}>
      <TextTitle numberOfLines={2} testID="document_name">
        {document.displayName}
      </TextTitle>
      {date ? (
        <TextBody
          color={ColorGroup.SUBTEXT_GRAY}
        >{`${t(uploaded)}: ${formatDateDotSeparated(date)}`}</TextBody>
      ) : null}
      <View style={styles.chips}>
        <InputChip style={styles.chip} title={`${t(folder)}: ${document.folderName ?? ''}`} />
        <InputChip style={styles.chip} title={`${t(type)}: ${documentTypeToString(types)(document.type)}`} />
      </View>
    </View>
  );
};

type Props = {
  document: Document;
  onPress: () => void;
  onMorePress: () => void;
  /** Stands before the details, such as a check box. */
  leading?: ReactNode;
  /**
   * Three-valued: true and false both announce the row as a check box, while undefined leaves the
   * role out. Pass false, not undefined, for an unchecked row of a selectable list.
   */
  isChecked?: boolean;
};

/** One document of a list: a press does what the list is for, the dots open all else. */
export const DocumentRow = ({ document, onPress, onMorePress, leading, isChecked }: Props) => (
  <ColoredSurface style={styles.surface} testID={`document_${document.id}`}>
    <ColoredView style={styles.row}>
      <CompositeTouchable
        accessibilityLabel={document.displayName}
        colorRipple={ColorGroup.RIPPLE_GRAY}
        onPress={onPress}
        style={styles.pressed}
        testID="document_row"
        {...(isChecked !== undefined && { role: 'checkbox', 'aria-checked': isChecked })}
      >
        {leading}
        <DocumentDetails document={document} />
      </CompositeTouchable>
      <View style={styles.more}>
        <HeaderMoreButton
          aria-label={`${t(T.routing.more)}: ${document.displayName}`}
          onPress={onMorePress}
          testID="document_more"
        />
      </View>
    </ColoredView>
  </ColoredSurface>
);

/**
 * The pressed area takes the width that the fixed column of the dots leaves over. Chips wrap onto
 * a second line, and a long folder name shrinks to the row's width instead of running out of it.
 */
const styles = StyleSheet.create({
  surface: { width: '100%', marginVertical: 4, elevation: Elevation.Medium },
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.ElementPaddingVertical,
    paddingLeft: Spacing.InterElementHorizontal,
  },
  details: { flex: 1, gap: 4, paddingLeft: Spacing.InterElementHorizontal },
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  chip: { maxWidth: '100%', flexShrink: 1 },
  more: { width: ElementSize.IconButtonSize, alignItems: 'center' },
});
