/*
 * Builds the dialog that tells the user the location services are off, with a link to a help page
 * and a button to go on without sharing. The exported function only creates the showDialog action;
 * nothing appears until the caller dispatches it. The dialog brings no buttons of its own, as the
 * content renders the one it needs, and that button and the dialog's dismissal both end in the
 * same close action.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/ui/button/Button';
import { useWebsiteUrlLink } from '@/component/ui/hooks/urlLinks';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const HELP_PAGE = 'support.apple.com/en-us/102647';

const texts = T.locationServicesTurnedOffPopUp;

/**
 * Dispatches through the registry rather than a hook, so it can also serve as onDismiss, which is
 * set outside of a component.
 */
const close = () => ReduxRegistry.dispatch(dismissDialog());

const Divider = () => (
  <View style={[styles.divider, { backgroundColor: getColor(useTheme(), ColorGroup.BORDER_GRAY) }]} />
);

const Content = () => {
  const openWebsite = useWebsiteUrlLink();
  const goOn = t(texts.buttonTitle);
  return (
    <View style={styles.content}>
      <TextContent>{t(texts.message)}</TextContent>
      <Divider />
      <TextContent>
        {`${t(texts.pleaseTurnOn)} `}
        <TextContentBold
          accessibilityRole="link"
          color={ColorGroup.MAIN_ORANGE}
          onPress={openWebsite(HELP_PAGE, 'Apple Support')}
          testID="learn_how_link"
        >
          {t(texts.learnHowButtonTitle)}
        </TextContentBold>
      </TextContent>
      <Divider />
      <TextContent>{t(texts.orContinueWithoutSharing)}</TextContent>
      <Button
        accessibilityLabel={goOn}
        compact
        containerStyle={styles.button}
        onPress={close}
        testID="continue_without_sharing_button"
        title={goOn}
      />
    </View>
  );
};

/** On iOS only the user can switch the location services on, and only outside of the app. */
export const showDialogLocationServicesDisabled = () =>
  showDialog({
    title: t(texts.title),
    buttons: [],
    dismissable: false,
    hasCloseButton: true,
    onDismiss: close,
    // Rendered as an element and not called as a function, so that the hooks in Content belong to
    // a component of their own.
    renderContent: () => <Content />,
  });

/**
 * The button is 310 wide, but shrinks with the dialog where there is less room.
 */
const styles = StyleSheet.create({
  content: { marginBottom: Spacing.InterSection },
  divider: { height: StyleSheet.hairlineWidth, marginVertical: Spacing.InterSection },
  button: { width: 310, maxWidth: '100%', alignSelf: 'center', marginTop: Spacing.InterSection },
});
