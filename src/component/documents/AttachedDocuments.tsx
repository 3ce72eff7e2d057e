/*
 * Lists the documents attached to something about to be sent, and opens a bottom sheet to view or
 * remove one of them. The list belongs to the parent: it comes in as `documents`, and a removal
 * goes out through `onChange` as a new array. The component itself remembers just which document
 * the sheet is about and whether the sheet is open. Adding more is done by going back to the
 * screen below, where the choice is made.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { HeaderMoreButton } from '@/component/ui/button/MoreButton';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { BaseBottomSheet } from '@/component/ui/dialog/BaseBottomSheet';
import { EyeIcon } from '@/component/ui/icon/basic';
import { PlusIcon } from '@/component/ui/icon/documents';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { Document } from '@/util/domain/document';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { createViewDocumentNavigationParams, ViewDocumentContext } from './params';

/**
 * The document may be missing because the sheet is rendered along with the list, before a row has
 * been tapped.
 */
type SheetProps = {
  isVisible: boolean;
  document?: Document;
  removeSelectedDocument: (document: Document) => void;
  onClose: () => void;
};

export const AttachedDocumentBottomSheet = ({
  isVisible,
  document,
  removeSelectedDocument,
  onClose,
}: SheetProps) => {
  // Has to stay above the early return, since the first render comes without a document and later
  // ones with one.
  const navigation = useNavigation();
  if (!document) return null;
  // Opens the viewer with sending turned off, as the document is already among those to be sent.
  const view = () =>
    navigatePush(
      navigation,
      NavigationRoutes.ViewDocument,
      createViewDocumentNavigationParams({
        headerTitle: document.displayName,
        documentInformation: {
          context: ViewDocumentContext.DEFAULT,
          document,
          showSendDocumentOptionForContext: false,
        },
      }),
    );
  return (
    <BaseBottomSheet
      contents={[
        {
          title: t(T.common.myDocuments.viewDocument),
          icon: EyeIcon,
          onPress: view,
          testID: 'view_attached',
        },
        {
          title: t(T.common.myDocuments.removeAttachment),
          icon: TrashCanIcon,
          // Hands over the whole document and changes nothing itself; the list takes the id from
          // it and tells the parent.
          onPress: () => removeSelectedDocument(document),
          testID: 'remove_attached',
        },
      ]}
      isVisible={isVisible}
      onClose={onClose}
      subtitle={document.displayName}
      testID="attached_sheet"
    />
  );
};

/**
 * `onChange` receives the complete remaining list, not the removed document. With ids 1, 2 and 3,
 * removing 2 calls it with 1 and 3, and the rows change once the parent passes that list back in.
 * While `shouldDisableButtons` is set, the buttons to add and to open the sheet are not rendered
 * at all, so the list can be read but not changed from its rows.
 */
type Props = {
  documents: readonly Document[];
  onChange: (documents: Document[]) => void;
  /** They are on their way. */
  shouldDisableButtons: boolean;
};

/** What is about to be sent. More of it is chosen on the screen below. */
export const AttachedDocumentsList = ({ documents, onChange, shouldDisableButtons }: Props) => {
  const navigation = useNavigation();
  // Kept apart from `isOpen` on purpose: closing sets just the flag, so the sheet still has its
  // document and subtitle while it goes away. Clearing this as well would make it return `null` at
  // once.
  const [opened, setOpened] = useState<Document>();
  const [isOpen, setOpen] = useState(false);
  // Serves as the visible heading and also as the spoken label of the plus button, which has no
  // text of its own.
  const title = t(T.common.myDocuments.sendDocuments.attachFiles);
  return (
    <ColoredView testID="attached_documents">
      <View style={styles.row}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.text}>
          {title}
        </TextContentDetail>
        {!shouldDisableButtons && (
          <RippleIconButton
            accessibilityLabel={title}
            icon={
              <ColoredView backgroundColor={ColorGroup.MAIN_GREEN} style={styles.add}>
                <SvgWrapper height={18} stroke={ColorGroup.WHITE} Svg={PlusIcon} width={18} />
              </ColoredView>
            }
            onPress={() => navigatePop(navigation)}
            testID="attach_more"
          />
        )}
      </View>
      {documents.map(document => (
        <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} key={document.id} style={styles.border}>
          <View style={styles.row} testID="attached_document">
            <TextContent numberOfLines={1} style={styles.text}>
              {document.displayName}
            </TextContent>
            {!shouldDisableButtons && (
              <HeaderMoreButton
                aria-label={`${t(T.routing.more)}: ${document.displayName}`}
                onPress={() => {
                  // Both are set in one handler, so React renders them together and the sheet
                  // doesn't open with the document tapped before.
                  setOpened(document);
                  setOpen(true);
                }}
                testID="attached_more"
              />
            )}
          </View>
        </ColoredBorder>
      ))}
      <AttachedDocumentBottomSheet
        document={opened}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        removeSelectedDocument={({ id }) => onChange(documents.filter(document => document.id !== id))}
      />
    </ColoredView>
  );
};

/**
 * The 24 by 24 box with a radius of 12 makes `add` a circle, so the three numbers belong together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ElementSize.IconButtonSize,
    paddingLeft: Spacing.ScreenSide,
    paddingRight: Spacing.ScreenSide,
  },
  text: { flex: 1 },
  border: { borderTopWidth: 1 },
  add: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
