/*
 * Gives the dashboard its common frame: a section with a title row above its content, and rounded
 * cards. Message cards are built on the plain card, so a change to its style reaches both. Nothing
 * here keeps state; texts and press handlers come in as props, apart from the default title of the
 * side button.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { ColoredSurface } from '@/component/ui/container/containers';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

type Link = { title: string; onPress: () => void };

type SectionProps = {
  title: ReactNode;
  /** "View all" unless it has a title of its own. */
  sideButton?: Partial<Link> & Pick<Link, 'onPress'>;
  /** Beside the title, in brackets. */
  link?: Link;
  testID: string;
  children?: ReactNode;
};

/**
 * A string title is wrapped as a header for screen readers and added to the side button's label,
 * such as 'View all, Loads', so that several such buttons can be told apart. Any other node is
 * drawn as it is and must bring its own role.
 */
export const SectionContainer = ({ title, sideButton, link, testID, children }: SectionProps) => {
  const sideTitle = sideButton?.title ?? t(T.dashboard.rightButton);
  return (
    <View style={styles.section} testID={testID}>
      <View style={styles.header}>
        {typeof title === 'string' ? (
          <TextContent accessibilityRole="header" color={ColorGroup.SUBTEXT_GRAY}>
            {title}
          </TextContent>
        ) : (
          title
        )}
        {link && (
          <TextContentBold
            accessibilityRole="link"
            onPress={link.onPress}
            style={styles.link}
            testID="title_link"
          >
            {` (${link.title})`}
          </TextContentBold>
        )}
        {sideButton && (
          <TappableTextContent
            accessibilityLabel={typeof title === 'string' ? `${sideTitle}, ${title}` : sideTitle}
            onPress={sideButton.onPress}
            style={styles.sideButton}
            testID="right_button"
          >
            {sideTitle}
          </TappableTextContent>
        )}
      </View>
      {children}
    </View>
  );
};

type CardProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * style is taken out of the props and put last in the list, so a caller's values win over those of
 * the card.
 */
export const DashboardCard = ({ style, ...rest }: CardProps) => (
  <ColoredSurface {...rest} style={[styles.card, style]} />
);

type MessageProps = { message: string; button?: Link; testID?: string };

export const MessageCard = ({ message, button, testID }: MessageProps) => (
  <DashboardCard style={styles.message}>
    <TextContentBold style={styles.messageText} testID={testID}>
      {message}
    </TextContentBold>
    {button && (
      <TextOnlyButton
        accessibilityLabel={button.title}
        onPress={button.onPress}
        testID="message_button"
        title={button.title}
      />
    )}
  </DashboardCard>
);

/**
 * With a link, its flex: 1 fills the row, so it stays right beside the title and the side button
 * goes to the far end; without one, space-between does that.
 */
const styles = StyleSheet.create({
  section: { marginTop: Spacing.HorizontalBigDistance },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Spacing.InterElementVertical,
  },
  link: { flex: 1 },
  sideButton: { paddingVertical: Spacing.InterElementVertical },
  card: { borderRadius: BorderRadius.ToolButton, elevation: 2, overflow: 'hidden' },
  message: { flexDirection: 'row', alignItems: 'center', padding: Spacing.InterSection },
  messageText: { flex: 1 },
});
