/*
 * The common frames of the task screens. At the centre is a card with a title, an optional text
 * and optional children, held to a readable width. One wrapper puts that card into a modal view
 * for tasks still to be done, the other into a plain scrolling view with a fixed title and a
 * picture for tasks that are done. A change to the card therefore shows in both.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { ColoredSurface } from '@/component/ui/container/containers';
import { TaskDoneIllustration } from '@/component/ui/icon/illustration/messages';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

/**
 * The caller's style comes last in the array and wins over the container's where they overlap.
 */
export const VerificationPointsContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.container, style]} />
);

type DescriptionProps = {
  title: string;
  /**
   * An empty string counts as no text: nothing is drawn for it, and the children take over its top
   * margin.
   */
  content?: string;
  children?: ReactNode;
  /**
   * For the card itself, whereas childrenContainerStyle is for the view around the children.
   */
  style?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
};

/** What a task is about, with what the user has to fill in. */
export const VerificationPointsTaskDescriptionLayout = ({
  title,
  content,
  children,
  style,
  childrenContainerStyle,
}: DescriptionProps) => (
  <VerificationPointsContainer>
    <ColoredSurface style={[styles.card, style]}>
      <TextContentBold accessibilityRole="header" testID="task_title">
        {title}
      </TextContentBold>
      {content ? <TextContent style={styles.content}>{content}</TextContent> : null}
      {children ? (
        <View style={[content ? styles.children : styles.content, childrenContainerStyle]}>{children}</View>
      ) : null}
    </ColoredSurface>
  </VerificationPointsContainer>
);

/**
 * The containerProps go whole to the modal view, button included. Everything else goes to the
 * card, so the two sets cannot clash over a name such as style.
 */
type SubmissionProps = DescriptionProps & {
  containerProps: ComponentProps<typeof ScrollableModalScreenView>;
};

/** A task that the user does here, with its one button. */
export const VerificationPointsSubmissionLayout = ({ containerProps, ...rest }: SubmissionProps) => (
  <ScrollableModalScreenView {...containerProps}>
    <VerificationPointsTaskDescriptionLayout {...rest} />
  </ScrollableModalScreenView>
);

/**
 * A plain sentence goes into content, one with links into children. If both are given, the content
 * stands above.
 */
type CompletedProps = { content?: string; children?: ReactNode; testID: string };

/**
 * The children are wrapped in one text element, so that bare strings and links flow as a single
 * paragraph. React Native does not accept a bare string directly inside a View.
 */
export const VerificationPointsTaskCompletedLayout = ({ content, children, testID }: CompletedProps) => (
  <ScrollableScreenView testID={testID}>
    <VerificationPointsTaskDescriptionLayout content={content} title={t(T.verificationPoints.completedTitle)}>
      {children && <TextContent style={styles.completedText}>{children}</TextContent>}
      <View style={styles.done}>
        <TaskDoneIllustration />
      </View>
    </VerificationPointsTaskDescriptionLayout>
  </ScrollableScreenView>
);

/** A piece of a completed task's text that leads somewhere. */
export const TaskLink = ({
  text,
  onPress,
  testID,
}: {
  text: string;
  onPress: () => void;
  /**
   * Falls back to task_link, which is enough while a screen has a single link.
   */
  testID?: string;
}) => (
  <TextContentBold
    accessibilityRole="link"
    color={ColorGroup.MAIN_ORANGE}
    onPress={onPress}
    testID={testID ?? 'task_link'}
  >
    {text}
  </TextContentBold>
);

/**
 * The maximum width includes the padding of both sides, so the card itself can grow to the
 * readable width. The children style, with a margin above and below, applies only under a text.
 */
const styles = StyleSheet.create({
  container: {
    width: '100%',
    maxWidth: ElementSize.ReadableWidth + 2 * Spacing.ScreenSide,
    alignSelf: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    marginTop: Spacing.InterSection,
    paddingVertical: Spacing.InterElementVertical,
  },
  card: { padding: Spacing.InterSection, borderRadius: BorderRadius.ToolButton, elevation: 2 },
  content: { marginTop: Spacing.InterElementVertical },
  children: { marginVertical: Spacing.InterSection },
  completedText: { marginTop: Spacing.InterElementVertical },
  done: { alignItems: 'center', marginTop: Spacing.InterSection, marginBottom: Spacing.DoubleInterSection },
});
