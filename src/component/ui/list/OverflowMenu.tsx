/*
 * Shows a three-dot button that opens a menu of list items. One state value drives it all:
 * undefined until the first opening, when the bare button is drawn, then true or false, with the
 * same button as the menu's anchor. Dismissing the menu, going back and choosing an item each set
 * it to false, so the menu stays mounted once it has been opened.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Menu } from 'react-native-paper';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { MoreVerticalIcon, MoreVerticalWhiteIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { Color, ColorGroup, getColor, isDark } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { addBackHandler } from '@/platform/backHandlers';
import { ListItem } from './ListItem';

export type OverflowMenuItem = {
  /**
   * Serves as title, accessibility label, React key and part of the testID, so it has to be unique
   * within a menu.
   */
  name: string;
  onPress: () => void;
  svgIcon?: ReactNode;
  /**
   * When left out, ListItem falls back to its own default colour.
   */
  customTextColor?: ColorGroup;
  /**
   * Applied last, over the menu's own row colours and border.
   */
  style?: StyleProp<ViewStyle>;
};

type Props = {
  testID?: string;
  items: readonly OverflowMenuItem[];
  colorRipple?: ColorGroup;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The variant that takes its place in the layout of its parent, such as a header; OverflowMenu
 * below lays it over the parent's right edge instead.
 */
export const HeaderOverflowMenu = ({
  testID,
  items,
  colorRipple,
  containerStyle,
  isWhite,
}: Props & { isWhite?: boolean }) => {
  const theme = useTheme();
  // Absent until first opened: the kit's menu takes the keyboard's focus as soon as it is there.
  const [isOpen, setIsOpen] = useState<boolean>();
  const close = () => setIsOpen(false);
  useEffect(() => {
    // The back handler exists only while the menu is open, so at other times going back isn't
    // caught here.
    if (!isOpen) return undefined;
    const closeInstead = () => {
      setIsOpen(false);
      return true;
    };
    // What addBackHandler returns becomes the effect's cleanup, run when the menu closes or the
    // component unmounts.
    return addBackHandler(closeInstead, 'screen');
  }, [isOpen]);
  // Returns the handler for one item. The menu is told to close before the item's action runs, so
  // an action that leaves the screen doesn't leave an open menu behind.
  const choose = (item: OverflowMenuItem) => () => {
    close();
    item.onPress();
  };
  const icon = isWhite ? (
    <SvgWrapper Svg={MoreVerticalWhiteIcon} fill={ColorGroup.BORDER_GRAY} />
  ) : (
    <SvgWrapper Svg={MoreVerticalIcon} fill={ColorGroup.TEXT_GRAY} />
  );
  // Dark rows are black and get a thin line between them; light ones are white with a border width
  // of 0. The menu's own background takes the same colour, so no other shade shows around the
  // rows.
  const row = {
    backgroundColor: isDark(theme) ? Color.BLACK : Color.WHITE,
    borderBottomWidth: isDark(theme) ? 1 : 0,
    borderBottomColor: getColor(theme, ColorGroup.BORDER_GRAY),
  };

  const button = (
    <RippleIconButton
      aria-label={t(T.routing.more)}
      icon={icon}
      onPress={() => setIsOpen(true)}
      rippleColor={colorRipple}
      testID="icon"
    />
  );

  return (
    <View style={[styles.header, containerStyle]} testID={testID}>
      {isOpen === undefined ? (
        button
      ) : (
        <Menu
          anchor={button}
          contentStyle={[styles.menu, { backgroundColor: row.backgroundColor }]}
          onDismiss={close}
          theme={AT_ONCE}
          visible={isOpen}
        >
          {items.map(item => (
            <ListItem
              key={item.name}
              accessibilityLabel={item.name}
              leftIcon={item.svgIcon}
              onPress={choose(item)}
              style={[styles.item, row, item.style]}
              testID={`menu_item_${item.name}`}
              textColor={item.customTextColor}
              title={item.name}
            />
          ))}
        </Menu>
      )}
    </View>
  );
};

/**
 * The containerStyle goes to the outer box alone and isn't passed on, or it would be applied
 * twice.
 */
export const OverflowMenu = ({ containerStyle, ...rest }: Props) => (
  <View style={[styles.right, containerStyle]}>
    <HeaderOverflowMenu {...rest} />
  </View>
);

/** An item that still moves slips away from under a quick finger. */
const AT_ONCE = { animation: { scale: 0 } };

/**
 * The absolute box takes the full height of its parent, which centres the button vertically
 * whatever the height of the content.
 */
const styles = StyleSheet.create({
  header: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', marginRight: Spacing.ScreenSide },
  menu: { paddingVertical: 0 },
  item: { flex: 1, minWidth: ElementSize.OverflowMenuItemWidth },
  right: {
    position: 'absolute',
    right: 0,
    top: 0,
    height: '100%',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
