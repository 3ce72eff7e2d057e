/*
 * Shows one modal page for two states, chosen by whether the location is accessible. The state
 * picks the title, heading and button label, while the paragraphs and the action of the button
 * stay the same. The button is disabled and shows progress while the store reports a location
 * fetch. Pressing it closes the page and then starts sharing.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useIsLocationAccessible } from '@/component/location/useCurrentLocation';
import { useShareLocation } from '@/component/location/useShareLocation';
import { useSelector } from '@/component/ui/hooks/store';
import { ShareLocationIcon } from '@/component/ui/icon/illustration/messages';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { AndroidBackButtonBlocker } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { useNavigation, useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { LargeBoldText, TextContent } from '@/component/ui/text/texts';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { navigatePop } from '@/wiring/navigateUtil';

const { benefits, sharingYourLocationAlways, shareYourLocationWithConfidence } = T.shareYourLocation;

/**
 * Holds translation entries and not translated text, as t is applied during render. Each entry
 * also serves as the React key of its paragraph, so no two of them may be equal.
 */
const paragraphs = [
  sharingYourLocationAlways,
  ...Object.values(benefits),
  shareYourLocationWithConfidence,
] as const;

/** Asks for the location and says why, or thanks for it. */
export const ShareMyLocationScreen = () => {
  const navigation = useNavigation();
  const isAccessible = useIsLocationAccessible();
  const isFetching = useSelector(({ location }) => location.isFetching);
  const share = useShareLocation(true);
  const { title, heading, buttonTitle } = isAccessible ? T.locationShared : T.shareYourLocation;
  // Memoized so that the hook gets a new options object only when the title changes. If the
  // location becomes accessible while the page is open, the title follows.
  useNavigationOptions(useMemo(() => ({ title: t(title) }), [title]));

  return (
    <AndroidBackButtonBlocker>
      <ScrollableModalScreenView
        buttonProps={{
          title: t(buttonTitle),
          accessibilityLabel: t(buttonTitle),
          disabled: isFetching,
          isLoading: isFetching,
          // The page is popped before sharing starts, so whatever share goes on to do begins with
          // this page already on its way out.
          onPress: () => {
            navigatePop(navigation);
            share();
          },
          testID: 'share_location_button',
        }}
        scrollProps={{ contentContainerStyle: styles.page }}
        testID="share_my_location"
      >
        <ShareLocationIcon />
        <LargeBoldText accessibilityRole="header" style={styles.heading} testID="heading">
          {t(heading)}
        </LargeBoldText>
        {paragraphs.map(text => (
          <TextContent key={text} style={styles.paragraph}>
            {t(text)}
          </TextContent>
        ))}
      </ScrollableModalScreenView>
    </AndroidBackButtonBlocker>
  );
};

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSideWide,
    paddingTop: Spacing.HorizontalBigDistance,
    paddingBottom: Spacing.DoubleInterSection,
  },
  heading: { textAlign: 'center', marginVertical: Spacing.InterSection },
  paragraph: { maxWidth: ElementSize.ReadableWidth, textAlign: 'center', marginBottom: Spacing.InterSection },
});
