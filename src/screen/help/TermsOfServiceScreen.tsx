/*
 * Shows the terms of service from the `termsAndConditions` slice, with their loading and error
 * states. The screen dispatches nothing itself: it hands the action creator `fetchTermsOfService`
 * to `MarkdownDocumentView`, along with the text and the flags.
 */
import { useSelector } from '@/component/ui/hooks/store';
import { ThemedStatusBar } from '@/component/ui/theme/ThemedStatusBar';
import { T, t } from '@/i18n/t';
import { fetchTermsOfService } from '@/store/termsAndConditions/actions';
import { MarkdownDocumentView } from './MarkdownDocumentView';

export const TermsOfServiceScreen = () => {
  const { termsOfService, isLoadingTermsOfService, hasTermsOfServiceError } = useSelector(
    state => state.termsAndConditions,
  );
  return (
    <>
      <ThemedStatusBar />
      <MarkdownDocumentView
        errorMessage={t(T.termsAndConditions.termsOfServiceError)}
        fetchDocument={fetchTermsOfService}
        hasError={hasTermsOfServiceError}
        isLoading={isLoadingTermsOfService}
        testID="view"
        text={termsOfService}
      />
    </>
  );
};
