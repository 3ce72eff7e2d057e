/*
 * Lays out a full-screen list to choose from, and a row that fits it. The screen knows nothing of
 * selection: the caller's `renderItem` draws each entry, for instance with the row here, and
 * handles its press. The heading and the shadows above and below are passed as the list's header
 * and footer, not set beside it.
 */
import type { ReactNode } from 'react';
import { type ListRenderItem, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ColoredFlatList } from '@/component/ui/container/containers';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { DropShadow } from '@/component/ui/layout/wrappers';
import { TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { SelectableTouchable, type TouchableProps } from '@/component/ui/touchable/Touchable';

type ItemProps = Omit<TouchableProps, 'backgroundColor' | 'children' | 'style'> & {
  item: { title: string; isSelected?: boolean };
  textStyle?: StyleProp<TextStyle>;
};

/**
 * The ripple colour stands before `rest`, so a caller can replace it; the selected state and the
 * style stand after it and hold.
 */
export const SelectionListItem = ({ item, textStyle, ...rest }: ItemProps) => (
  <SelectableTouchable
    colorRipple={ColorGroup.RIPPLE_GREEN}
    {...rest}
    isSelected={item.isSelected}
    style={styles.item}
  >
    <TextContentBold style={textStyle}>{item.title}</TextContentBold>
  </SelectableTouchable>
);

type ScreenProps<Item> = {
  /** A text becomes the grey line above the list; an element is shown as it is. */
  title?: ReactNode;
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  /**
   * Called near the end of the list, the place to load more; without it the list just ends with
   * `data`.
   */
  onEndReached?: () => void;
};

/** A long list to choose one from. The title scrolls away with it. */
export const SelectionListScreen = <Item,>({ title, data, renderItem, onEndReached }: ScreenProps<Item>) => (
  <ScreenView>
    <ColoredFlatList
      alwaysBounceVertical
      backgroundColor={ColorGroup.BACKGROUND}
      contentContainerStyle={styles.content}
      data={data}
      ListFooterComponent={DropShadow}
      ListHeaderComponent={
        <>
          {typeof title === 'string' ? (
            <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.title} testID="title">
              {title}
            </TextContentDetail>
          ) : (
            title
          )}
          <DropShadow />
        </>
      }
      onEndReached={onEndReached}
      renderItem={renderItem}
    />
  </ScreenView>
);

/**
 * `flexGrow` lets the content of a short list fill the height there is, while a long one still
 * grows past it and scrolls.
 */
const styles = StyleSheet.create({
  item: {
    height: ElementSize.ButtonHeight,
    justifyContent: 'center',
    paddingHorizontal: Spacing.ScreenSide,
  },
  content: { flexGrow: 1 },
  title: { paddingVertical: Spacing.InterSection, paddingHorizontal: Spacing.ScreenSide },
});
