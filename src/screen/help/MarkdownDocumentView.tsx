/*
 * Requests a document through the action it is given and shows a loading page, an error with a
 * retry, or the Markdown text. The loading flag, the error flag and the text come in as props, so
 * the caller has to read them from the state that its fetch action updates. The text style
 * exported at the end is shared with other Markdown screens.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { StyledMarkdown } from '@/component/help/markdown/StyledMarkdown';
import { ColoredScrollView, ColoredView } from '@/component/ui/container/containers';
import { useDispatch } from '@/component/ui/hooks/store';
import { useNeeds, useTryAgain } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { TappableTextContent } from '@/component/ui/text/tappableTexts';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { AppAction } from '@/store/core/types';

type Props = {
  /**
   * Also a dependency of the fetch below, so pass a function that stays the same between renders;
   * one written inline would be a new dependency on each render.
   */
  fetchDocument: () => AppAction;
  isLoading: boolean;
  hasError: boolean;
  errorMessage: string;
  text: string;
  testID: string;
};

/** A document that the service publishes, fetched anew each time it is opened. */
export const MarkdownDocumentView = ({
  fetchDocument,
  isLoading,
  hasError,
  errorMessage,
  text,
  testID,
}: Props) => {
  const dispatch = useDispatch();
  useNeeds(() => [fetchDocument()], [fetchDocument]);
  // A retry is handed over only while there is an error; otherwise the hook gets undefined.
  const tryAgain = useTryAgain(hasError ? () => dispatch(fetchDocument()) : undefined);

  // Tested before the error, so a retry shows the loading page even if the error flag is still set
  // from the last attempt.
  if (isLoading) return <LoadingPage />;
  if (hasError) {
    return (
      <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.error} testID={testID}>
        <TextContent style={styles.message} testID="error_text">
          {errorMessage}
        </TextContent>
        <TappableTextContent onPress={tryAgain} testID="try_again">
          {t(T.termsAndConditions.tryAgain)}
        </TappableTextContent>
      </ColoredView>
    );
  }
  return (
    <ColoredScrollView
      backgroundColor={ColorGroup.BACKGROUND}
      contentContainerStyle={documentStyle}
      testID={testID}
    >
      <StyledMarkdown>{text}</StyledMarkdown>
    </ColoredScrollView>
  );
};

/** Long lines are hard to follow on a tablet. */
export const documentStyle: ViewStyle = {
  width: '100%',
  maxWidth: 720,
  alignSelf: 'center',
  paddingVertical: Spacing.InterSection,
};

const styles = StyleSheet.create({
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.ScreenSideWide },
  message: { textAlign: 'center', marginBottom: Spacing.InterSection },
});
