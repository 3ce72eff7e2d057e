/*
 * Puts a send button with a counter into a navigation header. The count comes from the documents
 * chosen in the store for the given context, and a press opens the sending screen that fits this
 * context.
 */
import { BorderedBadgeWithCount } from '@/component/ui/badge/badges';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { useSelector } from '@/component/ui/hooks/store';
import { SendIcon } from '@/component/ui/icon/documents';
import { IconWithBadge } from '@/component/ui/icon/IconWithBadge';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { NavigationHeaderRightContainer } from '@/component/ui/navigation/HeaderButtons';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import type { DocumentsContext } from '@/store/documents/types';
import { openSending, selectChosenDocuments } from './sending';

type ButtonProps = { badgeNumber: number; onPress: () => void };

/**
 * The comparison yields false for zero, which renders nothing; a bare 0 would be rendered as text
 * outside a text element. The label names the number even when the badge is hidden.
 */
export const SendButton = ({ badgeNumber, onPress }: ButtonProps) => (
  <RippleIconButton
    accessibilityLabel={`${t(T.common.myDocuments.sendDocuments.title)}: ${badgeNumber}`}
    icon={
      <IconWithBadge
        badgeElement={
          badgeNumber > 0 && <BorderedBadgeWithCount count={badgeNumber} testID="send_documents_count" />
        }
        iconBadgeStyle={{ top: -8, right: -10 }}
        mainElement={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={SendIcon} />}
      />
    }
    onPress={onPress}
    rippleColor={ColorGroup.RIPPLE_GREEN}
    testID="send_documents_button"
  />
);

/** In a header: how many documents wait to be sent, and the way to send them. */
export const SendDocumentsButton = ({ context, loadID }: { context: DocumentsContext; loadID?: string }) => {
  // Conversation attachments have a selection of their own; all other contexts share the one of
  // the sending form, so they show the same number.
  const chosen = useSelector(selectChosenDocuments(context));
  return (
    <NavigationHeaderRightContainer>
      <SendButton badgeNumber={chosen.length} onPress={() => openSending(context, loadID)} />
    </NavigationHeaderRightContainer>
  );
};
