/*
 * Connects the privacy policy in the termsAndConditions state to the shared document view, which
 * does the fetching, the retry and the display.
 */
import { useSelector } from '@/component/ui/hooks/store';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { T, t } from '@/i18n/t';
import { fetchPrivacyPolicy } from '@/store/termsAndConditions/actions';
import { MarkdownDocumentView } from './MarkdownDocumentView';

export const PrivacyPolicyScreen = () => {
  // All three values belong to the same fetch action, which is imported and so keeps its identity
  // between renders, as the view's dependency list needs.
  const { privacyPolicy, isLoadingPrivacyPolicy, hasPrivacyPolicyError } = useSelector(
    state => state.termsAndConditions,
  );
  return (
    <>
      <ThemedStatusBar />
      <MarkdownDocumentView
        errorMessage={t(T.termsAndConditions.privacyPolicyError)}
        fetchDocument={fetchPrivacyPolicy}
        hasError={hasPrivacyPolicyError}
        isLoading={isLoadingPrivacyPolicy}
        testID="view"
        text={privacyPolicy}
      />
    </>
  );
};
