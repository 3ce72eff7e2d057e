import type { StyleProp, ViewStyle } from 'react-native';
import { LetterBubble } from '@/component/ui/list/LetterBubble';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { FontSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';

export const CONVERSATION_INITIALS_BUBBLE_SIZE = 34;

type Props = { initials: string; style?: StyleProp<ViewStyle> };

/** Stands for the person at the other end. */
export const ConversationInitialsBubble = ({ initials, style }: Props) => (
  <LetterBubble
    backgroundColor={ColorGroup.SUBTEXT_GRAY}
    fontSize={FontSize.Content}
    letter={initials}
    size={CONVERSATION_INITIALS_BUBBLE_SIZE}
    style={style}
    // Pale letters could not be read on the night's light gray.
    textStyle={{ color: getColor(useTheme(), ColorGroup.TEXT_GRAY_INVERSE) }}
  />
);
