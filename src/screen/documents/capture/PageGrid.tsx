/*
 * Draws the captured pages two to a row, numbered from 1, and reports the key of a pressed page.
 * It holds no state: the parent owns the list and the selection and passes a new set after a
 * press. The presence of a set, even an empty one, turns on pressing and shows the checkboxes.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { SimpleCheckbox } from '@/component/ui/selection/Checkbox';
import { TextBodyBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';

/**
 * The key identifies a page in the list and in the selection; the uri would not do if the same
 * picture were added twice.
 */
export type CapturedPage = { key: string; uri: string };

type Props = {
  pages: readonly CapturedPage[];
  /** Absent while nothing is being selected. */
  selected?: ReadonlySet<string>;
  /**
   * The picture and the checkbox both call this with the same key for ticking and unticking, so
   * the parent has to toggle.
   */
  onPress: (key: string) => void;
};

/** The pages of the new document in their order. */
export const PageGrid = ({ pages, selected, onPress }: Props) => (
  <ScrollableContainer contentContainerStyle={styles.grid} testID="captured_pages">
    {pages.map(({ key, uri }, index) => {
      const isSelected = selected?.has(key) ?? false;
      return (
        <View key={key} style={styles.cell}>
          <ColoredBorder
            borderColor={isSelected ? ColorGroup.MAIN_GREEN : ColorGroup.BORDER_GRAY}
            style={styles.frame}
          >
            <Touchable
              accessibilityLabel={String(index + 1)}
              aria-selected={isSelected}
              disabled={!selected}
              onPress={() => onPress(key)}
              testID="captured_page"
            >
              <Image resizeMode="contain" source={{ uri }} style={styles.picture} />
            </Touchable>
          </ColoredBorder>
          <ColoredView style={styles.number}>
            <TextBodyBold>{index + 1}</TextBodyBold>
          </ColoredView>
          {selected && (
            <ColoredView style={styles.check}>
              <SimpleCheckbox isChecked={isSelected} isSilent onSelect={() => onPress(key)} />
            </ColoredView>
          )}
        </View>
      );
    })}
  </ScrollableContainer>
);

/**
 * React Native counts padding inside the width, so two cells of 50% fill a row and a third page
 * starts the next. The border is equally wide in both colours, so ticking does not move the
 * picture.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: Spacing.InterElementHorizontal },
  cell: { width: '50%', padding: Spacing.InterElementHorizontal },
  frame: { borderWidth: 2, borderRadius: 6, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 3 / 4 },
  number: {
    position: 'absolute',
    left: 16,
    bottom: 16,
    minWidth: 24,
    alignItems: 'center',
    borderRadius: 12,
    paddingHorizontal: 6,
    paddingVertical: 2,
  },
  check: { position: 'absolute', right: 14, top: 14, borderRadius: 6 },
});
