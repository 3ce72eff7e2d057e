/*
 * Builds a dialog saying that results may vary, with an OK button and a link in the middle of its
 * text; the caller supplies what both of them do.
 */
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';

const texts = T.common.loadAvailability.resultsMayVary;

type Handlers = { onOk: () => void; onBlockedCompanies: () => void };

export const showResultsMayVaryDialog = ({ onOk, onBlockedCompanies }: Handlers) =>
  showDialog({
    title: t(texts.title),
    buttons: [createOkButton(onOk)],
    dismissable: true,
    // The link is a text nested in a text, so it wraps with the words around it. JSX adds no
    // spaces here, so the translations have to bring them.
    renderContent: () => (
      <TextContentDetail>
        {t(texts.contentBeforeLink)}
        <TextContentDetail
          accessibilityRole="link"
          color={ColorGroup.MAIN_ORANGE}
          onPress={onBlockedCompanies}
          testID="blocked_companies"
        >
          {t(texts.blockedCompanies)}
        </TextContentDetail>
        {t(texts.contentAfterLink)}
      </TextContentDetail>
    ),
  });
