/*
 * Shows the user's note on a load in a bordered box, or an invitation to add one, and calls
 * onNotePress when the box is pressed. Editing happens elsewhere; the text is read from the load
 * on each render.
 */
import { StyleSheet, View } from 'react-native';
import type { LoadCardProps } from '@/component/loadDetails/types';
import { ColoredTextBorder } from '@/component/ui/container/containers';
import { RegularElevatedSurface } from '@/component/ui/layout/wrappers';
import { TextContent, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { getNote } from '@/util/load/status';

/** The user's own note on the load. */
export const NoteCard = ({ load, onNotePress }: Pick<LoadCardProps, 'load' | 'onNotePress'>) => {
  // An empty note counts as none: the box then shows the invitation in the subdued colour. The
  // accessibility label stays the same in both cases.
  const note = getNote(load);
  return (
    <>
      <RegularElevatedSurface style={styles.card} testID="note_card">
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>
          {t(T.loadDetails.moreInfo.myNote)}
        </TextContentDetail>
        <ColoredTextBorder>
          <Touchable
            accessibilityLabel={t(T.loadListItem.addNote)}
            colorRipple={ColorGroup.RIPPLE_GRAY}
            onPress={onNotePress}
            style={styles.box}
            testID="note_button"
          >
            <TextContent color={note ? ColorGroup.TEXT_GRAY : ColorGroup.SUBTEXT_GRAY} testID="note">
              {note || t(T.loadListItem.addNote)}
            </TextContent>
          </Touchable>
        </ColoredTextBorder>
      </RegularElevatedSurface>
      <View style={styles.room} />
    </>
  );
};

/**
 * The box has a minimum height, so a short note still leaves a full-size target and a long one can
 * grow. The room style adds empty space under the card, 2 more than FooterHeight.
 */
const styles = StyleSheet.create({
  card: { width: '100%', padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
  box: {
    minHeight: ElementSize.FooterHeight,
    padding: Spacing.ElementPaddingHorizontal,
    justifyContent: 'center',
  },
  room: { height: ElementSize.FooterHeight + 2 },
});
