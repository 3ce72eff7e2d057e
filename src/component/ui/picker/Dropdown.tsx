/*
 * Shows a field with the chosen item and, on a press, a modal list to choose from. The measured
 * place of the field is the only state: while it is set the list is open, and clearing it closes
 * the list. A press on the field measures it, placeDropdown turns that measure, the window height
 * and the item count into the list's style, and a press on a row reports the row and closes. The
 * choice itself stays with the caller, who must pass a new selectedItemIndex for the field to
 * change.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ColoredScrollView, ColoredSurface } from '@/component/ui/container/containers';
import { DownCaretIcon, UpCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBorder } from '@/component/ui/text/TextBorder';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Elevation, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { addBackHandler } from '@/platform/backHandlers';
import { type FieldPlace, placeDropdown } from './dropdownPlace';

type Props = {
  items: readonly string[];
  /**
   * An index outside the list, such as -1, makes the field show the first item, while no row in
   * the list is marked as selected.
   */
  selectedItemIndex: number;
  onItemSelect: (item: string, index: number) => void;
  title?: string;
  /**
   * The field's own id is this with _dropdown added, so "size" becomes "size_dropdown".
   */
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  userInteractionEnabled?: boolean;
  expandedListHeight?: number;
};

export const Dropdown = ({
  items,
  selectedItemIndex,
  onItemSelect,
  title,
  testID,
  accessibilityLabel = title,
  style,
  userInteractionEnabled = true,
  expandedListHeight,
}: Props) => {
  const theme = useTheme();
  const { height: windowHeight } = useWindowDimensions();
  const field = useRef<View>(null);
  // Where the field stood in the window when it was pressed. Undefined means closed, so there is
  // no second flag that could disagree with it.
  const [place, setPlace] = useState<FieldPlace>();
  const isExpanded = place !== undefined;

  // The measure arrives in a callback, so the list appears only after it. Window coordinates are
  // needed because the modal covers the window and does not lie inside the field's parent.
  const open = () =>
    field.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
  const close = () => setPlace(undefined);

  // The back handler exists only while the list is open. What addBackHandler returns serves as the
  // cleanup of the effect, which runs on closing and also when the component goes away with its
  // list open.
  useEffect(() => {
    if (!isExpanded) return undefined;
    // Uses only the state setter, which React keeps the same between renders, so isExpanded is
    // enough as a dependency.
    const closeInstead = () => {
      setPlace(undefined);
      return true;
    };
    return addBackHandler(closeInstead, 'screen');
  }, [isExpanded]);

  const border = getColor(theme, ColorGroup.BORDER_GRAY);
  // Inside the modal an invisible Pressable fills the window and comes before the list, so a press
  // beside the list closes it while a press on a row still reaches the row.
  return (
    <>
      <CompositeTouchable
        accessibilityLabel={accessibilityLabel}
        colorRipple={ColorGroup.RIPPLE_GRAY}
        disabled={!userInteractionEnabled}
        onPress={open}
        ref={field}
        style={[styles.touchable, style]}
        testID={`${testID ?? ''}_dropdown`}
      >
        <TextBorder
          style={[
            styles.field,
            {
              backgroundColor: getColor(theme, ColorGroup.BLACK_WHITE),
              borderColor: border,
              borderBottomColor: isExpanded ? getColor(theme, ColorGroup.MAIN_GREEN) : border,
            },
          ]}
        >
          <View style={styles.texts}>
            {title ? (
              <TextBody color={isExpanded ? ColorGroup.MAIN_GREEN : ColorGroup.SUBTEXT_GRAY} testID="title">
                {title}
              </TextBody>
            ) : null}
            <TextContent numberOfLines={1} testID="value">
              {items[selectedItemIndex] || items[0]}
            </TextContent>
          </View>
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={isExpanded ? UpCaretIcon : DownCaretIcon} />
        </TextBorder>
      </CompositeTouchable>
      {place && (
        <Modal
          aria-label={accessibilityLabel}
          animationType="none"
          onRequestClose={close}
          statusBarTranslucent
          transparent
          visible
        >
          <Pressable accessible={false} onPress={close} style={StyleSheet.absoluteFill} tabIndex={-1} />
          <ColoredSurface
            style={[styles.list, placeDropdown(place, windowHeight, items.length, expandedListHeight)]}
          >
            <ColoredScrollView backgroundColor={ColorGroup.BACKGROUND}>
              {items.map((item, index) => (
                <Touchable
                  accessibilityLabel={item}
                  aria-selected={index === selectedItemIndex}
                  backgroundColor={
                    index === selectedItemIndex ? ColorGroup.ACTIVE_GREEN : ColorGroup.TRANSPARENT
                  }
                  colorRipple={ColorGroup.ACTIVE_GREEN}
                  key={index}
                  onPress={() => {
                    // The index goes along with the text, so two items with equal texts can be
                    // told apart.
                    onItemSelect(item, index);
                    close();
                  }}
                  style={styles.item}
                  testID={`dropdown_list_item_${index}`}
                >
                  <TextContent numberOfLines={1}>{item}</TextContent>
                </Touchable>
              ))}
            </ColoredScrollView>
          </ColoredSurface>
        </Modal>
      )}
    </>
  );
};

/**
 * Rows have one fixed height and one line of text, so the length of the list follows from the item
 * count, which is all that placeDropdown is told of the items.
 */
const styles = StyleSheet.create({
  touchable: { flex: 1 },
  field: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
    paddingTop: 7,
  },
  texts: { flex: 1 },
  list: {
    position: 'absolute',
    paddingVertical: Spacing.InterElementVertical,
    borderRadius: BorderRadius.Dropdown,
    elevation: Elevation.Medium,
  },
  item: {
    height: ElementSize.DropdownListItemHeight,
    justifyContent: 'center',
    paddingHorizontal: Spacing.ScreenSide,
  },
});
