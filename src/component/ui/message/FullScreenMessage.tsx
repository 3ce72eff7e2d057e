/*
 * Puts ready-made messages on top of `FullScreenBase`. `FullScreenMessage` turns a label and an
 * action into the list of buttons, at most one, and hands everything else through. The variants
 * below it fix the image, and the maintenance one also supplies general texts and wraps the action
 * for trying again.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button, OutlinedButton } from '@/component/ui/button/Button';
import { useTryAgain } from '@/component/ui/hooks/useNeeds';
import { ErrorIcon, MaintenanceIcon, SentIcon } from '@/component/ui/icon/illustration/messages';
import type { PressHandler } from '@/component/ui/touchable/press';
import { T, t } from '@/i18n/t';
import { FullScreenBase, type FullScreenBaseProps, MESSAGE_SPACING } from './FullScreenBase';

export type FullScreenMessageProps = Omit<FullScreenBaseProps, 'buttons'> & {
  /** The button shows only when both its label and its action are given. */
  buttonLabel?: string;
  onButtonPress?: PressHandler;
  /**
   * Without it the visible label is read out.
   */
  buttonAccessibilityLabel?: string;
  /**
   * Picks the filled button, which keeps its own width; the outlined one stretches across the
   * column.
   */
  isContainedButton?: boolean;
  buttonContainerStyle?: StyleProp<ViewStyle>;
};

export const FullScreenMessage = ({
  buttonLabel,
  onButtonPress,
  buttonAccessibilityLabel = buttonLabel,
  isContainedButton = false,
  buttonContainerStyle,
  ...rest
}: FullScreenMessageProps) => {
  const ButtonKind = isContainedButton ? Button : OutlinedButton;
  // An empty label counts as missing too. The list is then empty, which also gives the image its
  // wide gap on low windows.
  const buttons =
    buttonLabel && onButtonPress
      ? [
          <ButtonKind
            accessibilityLabel={buttonAccessibilityLabel}
            containerStyle={[isContainedButton ? styles.contained : styles.outlined, buttonContainerStyle]}
            key="button"
            onPress={onButtonPress}
            testID="button"
            title={buttonLabel}
          />,
        ]
      : [];
  return <FullScreenBase {...rest} buttons={buttons} />;
};

/**
 * The image comes after the spread, so one passed by the caller is replaced.
 */
export const FullScreenErrorMessage = (props: FullScreenMessageProps) => (
  <FullScreenMessage {...props} image={<ErrorIcon />} />
);

export const FullScreenItemSentMessage = (props: FullScreenMessageProps) => (
  <FullScreenMessage {...props} image={<SentIcon />} />
);

/** A request failed: says so, and offers to try again when the screen knows how. So it does when the line is back. */
export const FullScreenMaintenanceMessage = ({
  onButtonPress,
  ...props
}: Partial<Omit<FullScreenMessageProps, 'onButtonPress'>> & { onButtonPress?: () => unknown }) => {
  // The action was taken out of `props`, so the button gets only what this hook returns, never the
  // bare action.
  const press = useTryAgain(onButtonPress);
  // These texts stand before the spread and are mere defaults. A prop passed explicitly as
  // undefined replaces them too: an undefined `buttonLabel` leaves no button.
  const { title, subtitle, buttonLabel } = T.general.genericErrorPage;
  return (
    <FullScreenMessage
      buttonLabel={t(buttonLabel)}
      subtitle={t(subtitle)}
      title={t(title)}
      {...props}
      image={<MaintenanceIcon />}
      onButtonPress={press}
    />
  );
};

const styles = StyleSheet.create({
  contained: { marginTop: 16 },
  outlined: { width: '100%', marginTop: MESSAGE_SPACING },
});
