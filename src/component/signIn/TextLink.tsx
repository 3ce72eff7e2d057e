/*
 * Renders a pressable piece of text for use within a sentence, and exports its Enter key handler
 * for other links. A press goes through the analytics hook to `onPress`; a disabled link turns
 * gray and gets no press handler.
 */
import { Text } from '@/component/ui/text/Text';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { useOnPressWithAnalytics } from '@/component/ui/touchable/press';

type Props = {
  children: string;
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
};

/** A browser presses only its own links by key. */
export const pressWithEnter = {
  // `currentTarget` is the element that holds the handler, so Enter clicks the link itself.
  onKeyDown: ({ key, currentTarget }: { key: string; currentTarget: { click: () => void } }) => {
    if (key === 'Enter') currentTarget.click();
  },
};

/** A link inside of a sentence, which wraps with it. */
export const TextLink = ({ children, disabled, onPress, ...rest }: Props) => {
  const color = getColor(useTheme(), disabled ? ColorGroup.SUBTEXT_GRAY : ColorGroup.MAIN_ORANGE);
  // Called for a disabled link too, since hooks must run in the same order on each render.
  const press = useOnPressWithAnalytics({ ...rest, onPress });
  return (
    <Text
      {...rest}
      {...pressWithEnter}
      accessibilityRole="link"
      accessibilityState={{ disabled }}
      accessible
      onPress={disabled ? undefined : press}
      style={{ color, fontFamily: FontFamily.Bold }}
    >
      {children}
    </Text>
  );
};
