/*
 * Builds the rows shown inside a step: grey text at the left and a check box, one action or
 * several at the right. The three text components differ in what they put into the right column
 * and share the same row and column views for the layout. The row's testID goes to the outer view,
 * while the parts inside carry fixed IDs, so a part is best looked up within its row. Presses go
 * to the handlers passed in, and no state is held.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { SimpleCheckbox } from '@/component/ui/selection/Checkbox';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextBody } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import type { PressEventData, PressHandler } from '@/component/ui/touchable/press';
import { Device } from '@/platform/device';

/** As wide as the widest action. */
const ACTION_WIDTH = 98;

export const LeftColumn = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.left, style]} />;

/**
 * The outer view takes its share of the row and the inner one has the fixed action width, so
 * actions of different length are centred on the same axis.
 */
export const RightColumn = ({ children }: { children?: ReactNode }) => (
  <View style={styles.right}>
    <View style={styles.action}>{children}</View>
  </View>
);

export const StepContentRow = (props: Pick<ViewProps, 'children' | 'testID'>) => (
  <View {...props} style={styles.row} />
);

type RowProps = { text: ReactNode; testID?: string; isDisabled?: boolean; eventData?: PressEventData };

/**
 * Narrows text to a string because it also serves as the title of the check box.
 */
type WithCheckboxProps = RowProps & {
  text: string;
  isChecked?: boolean;
  onPress?: PressHandler;
};

export const TextWithCheckbox = ({ text, testID, onPress, ...checkbox }: WithCheckboxProps) => (
  <StepContentRow testID={testID}>
    <LeftColumn>
      <TextBody color={ColorGroup.SUBTEXT_GRAY} testID="text">
        {text}
      </TextBody>
    </LeftColumn>
    <RightColumn>
      <SimpleCheckbox {...checkbox} onSelect={onPress} testID="checkbox" title={text} />
    </RightColumn>
  </StepContentRow>
);

type Action = { title: string; onPress?: PressHandler };
type ActionTextProps = Action &
  Pick<RowProps, 'isDisabled' | 'eventData'> & {
    style: StyleProp<TextStyle>;
    accessibilityLabel?: string;
    isLine?: boolean;
  };

/**
 * The spoken label falls back to the visible title, also when a caller passes undefined.
 */
const ActionText = ({ title, accessibilityLabel = title, isDisabled, ...rest }: ActionTextProps) => (
  <TappableTextContent
    {...rest}
    accessibilityLabel={accessibilityLabel}
    disabled={isDisabled}
    testID="action_button"
  >
    {title}
  </TappableTextContent>
);

const Description = ({ children }: { children: ReactNode }) => (
  <TextBody color={ColorGroup.SUBTEXT_GRAY} testID="description">
    {children}
  </TextBody>
);

type WithActionProps = RowProps & {
  actionTitle: string;
  /** For a screen with several actions of one name. */
  accessibilityLabel?: string;
  onPress?: PressHandler;
  actionTitleStyles?: StyleProp<TextStyle>;
};

/**
 * The props left in action, such as onPress, isDisabled and eventData, travel on to the tappable
 * text. Passing actionTitleStyles replaces the default top padding instead of adding to it.
 */
export const TextWithAction = ({
  text,
  testID,
  actionTitle,
  actionTitleStyles = styles.singleAction,
  ...action
}: WithActionProps) => (
  <StepContentRow testID={testID}>
    <LeftColumn>
      <Description>{text}</Description>
    </LeftColumn>
    <RightColumn>
      <ActionText {...action} style={actionTitleStyles} title={actionTitle} />
    </RightColumn>
  </StepContentRow>
);

type WithActionsProps = RowProps & {
  actions: readonly Action[];
  renderInfo?: (props: object) => ReactNode;
};

/**
 * isDisabled and eventData apply to all actions of the row, while each action brings its own title
 * and onPress. The title is also the React key, so two actions of one row must not share it.
 */
export const TextWithActions = ({ text, testID, actions, renderInfo, ...shared }: WithActionsProps) => (
  <StepContentRow testID={testID}>
    <LeftColumn>
      <Description>{text}</Description>
      {renderInfo?.({})}
    </LeftColumn>
    <RightColumn>
      {actions.map(action => (
        <ActionText {...shared} {...action} isLine key={action.title} style={styles.oneOfActions} />
      ))}
    </RightColumn>
  </StepContentRow>
);

/**
 * The two bases add up to 100 percent: 60 and 40 on small devices, 67 and 33 otherwise. Only the
 * left column is allowed to shrink, so the text gives way before the actions do.
 */
const styles = StyleSheet.create({
  left: { flexGrow: 0, flexShrink: 1, flexBasis: Device.isSmall ? '60%' : '67%' },
  right: { flexGrow: 0, flexBasis: Device.isSmall ? '40%' : '33%', alignItems: 'flex-end' },
  action: { width: ACTION_WIDTH, alignItems: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    marginTop: 10,
    marginBottom: 22.5,
  },
  singleAction: { paddingTop: Spacing.InterElementVertical },
  oneOfActions: { paddingTop: 0, paddingBottom: Spacing.ElementPaddingVertical },
});
