/*
 * Draws the three location prompts as dialogs in one shared frame. The first two differ only in
 * their picture, so `preparing` makes both; the third adds a settings button and, if the caller
 * gives a handler, a button to stop asking. No state is kept here: a prompt is visible as long as
 * it is mounted, and the caller has to remove it after a callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog, Portal } from 'react-native-paper';
import { OutlinedButton, TextOnlyButton } from '@/component/ui/button/Button';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { ModalCloseIcon } from '@/component/ui/icon/basic';
import { ShareLocationIcon } from '@/component/ui/icon/illustration/messages';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { OverlayTitle, TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily, FontSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { AlwaysAllowIllustration, MapIllustration } from './illustrations';

const texts = T.general.ios13PermissionPrompt;

type FrameProps = { onDismiss: () => void; children: ReactNode };

/**
 * The close icon and the dialog's own dismissal call the same `onDismiss`, so the caller cannot
 * tell them apart. `visible` is fixed on, which is why the frame does not close by itself.
 */
const Frame = ({ onDismiss, children }: FrameProps) => (
  <Portal>
    <Dialog onDismiss={onDismiss} style={styles.dialog} visible>
      <ColoredScrollView backgroundColor={ColorGroup.BLACK_WHITE} bounces={false} overScrollMode="never">
        <View style={styles.header}>
          <Touchable accessibilityLabel={t(T.general.close)} onPress={onDismiss} testID="close_modal_button">
            <SvgWrapper fill={ColorGroup.TEXT_GRAY} stroke={ColorGroup.TEXT_GRAY} Svg={ModalCloseIcon} />
          </Touchable>
          <OverlayTitle style={styles.title} testID="ios_dialog_prompt_content">
            {t(texts.alwaysAllow)}
          </OverlayTitle>
        </View>
        <View style={styles.content}>{children}</View>
      </ColoredScrollView>
    </Dialog>
  </Portal>
);

/**
 * Placed inside a `TextContent`, so that the bold words run on within the sentence around them.
 */
const AlwaysAllow = () => <TextContentBold>{t(texts.settingsPromptContentAlwaysAllow)}</TextContentBold>;

/**
 * Makes a prompt component around a picture. Call it at module level, as done below: a call during
 * rendering would give a new component type each time, and React would mount the dialog afresh.
 */
const preparing = (Picture: typeof MapIllustration) => {
  const Prompt = ({ onDismiss }: { onDismiss: () => void }) => (
    <Frame onDismiss={onDismiss}>
      <TextContent style={styles.text} testID="prompt_content">
        {t(texts.promptContent1)}
        <AlwaysAllow />
        {t(texts.promptContent2)}
      </TextContent>
      <Picture style={styles.picture} />
    </Frame>
  );
  return Prompt;
};

export const IOSLocationPromptOne = preparing(AlwaysAllowIllustration);
export const IOSLocationPromptTwo = preparing(MapIllustration);

type SettingsPromptProps = {
  onDismiss: () => void;
  /**
   * The button calls this alone, without `onDismiss`, so the handler must record the dismissal
   * too. The same holds for `onNeverAgain`.
   */
  onOpenSettings: () => void;
  /** Offered from the second time on. */
  onNeverAgain?: () => void;
};

export const IOSLocationPromptThree = ({ onDismiss, onOpenSettings, onNeverAgain }: SettingsPromptProps) => {
  // Used for both the label and the title, so a screen reader says what the button shows.
  const settings = t(T.general.settings);
  return (
    <Frame onDismiss={onDismiss}>
      <ShareLocationIcon style={styles.icon} />
      <TextContent style={styles.text} testID="settings_prompt_content">
        {t(texts.settingsPromptContent)}
        <AlwaysAllow />.
      </TextContent>
      <OutlinedButton
        accessibilityLabel={settings}
        containerStyle={styles.settings}
        onPress={onOpenSettings}
        testID="settings_prompt__button"
        title={settings}
      />
      {onNeverAgain && (
        <TextOnlyButton
          accessibilityLabel="no_prompt"
          containerStyle={styles.neverAgain}
          onPress={onNeverAgain}
          testID="no_prompt"
          textStyle={styles.neverAgainText}
          title={t(texts.doNotPrompt)}
        />
      )}
    </Frame>
  );
};

/**
 * The dialog may be at most 50 less than the device height, so 750 on a height of 800, and longer
 * content scrolls inside it. Its own background is transparent, which leaves the visible colour to
 * the scroll view.
 */
const styles = StyleSheet.create({
  dialog: { maxHeight: Device.height - 50, backgroundColor: 'transparent' },
  header: { paddingLeft: Spacing.ScreenSide, paddingTop: Spacing.TitleTopDistance, paddingBottom: 26 },
  title: { width: '90%', alignSelf: 'center', textAlign: 'center' },
  content: {
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSideWide,
    paddingBottom: Spacing.DoubleInterSection,
  },
  text: { textAlign: 'center' },
  picture: { marginTop: 10 },
  icon: { marginBottom: Spacing.TitleTopDistance },
  settings: { width: 149, height: 44, marginTop: Spacing.ElementPaddingVertical },
  neverAgain: { marginTop: Spacing.DoubleInterSection },
  neverAgainText: { fontFamily: FontFamily.Regular, fontSize: FontSize.ContentDetail },
});
