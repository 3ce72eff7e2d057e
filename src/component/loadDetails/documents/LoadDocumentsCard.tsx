/*
 * Shows how many files are attached to a load and offers a button to manage them. The count is
 * read from the folder kept in the store under the load's id; the card requests nothing itself and
 * so relies on other code to fill that entry.
 */
import type { LoadCardProps } from '@/component/loadDetails/types';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { AccordionItemContentWrapper, SubtitleText } from '@/component/ui/accordion/pieces';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { useSelector } from '@/component/ui/hooks/store';
import { DocumentIcon } from '@/component/ui/icon/documents';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';

const texts = T.common.loadDetails.loadDocuments;

export const LoadDocumentsAccordionCard = ({
  load,
  onCollapse,
  onManageDocumentsPress,
}: Pick<LoadCardProps, 'load' | 'onCollapse' | 'onManageDocumentsPress'>) => {
  // A load without an entry falls back to an empty object, which reads as not loading and without
  // a folder, so the card shows a count of 0.
  const { isLoading = false, folder } = useSelector(({ documents }) => documents.loadFolders[load.id]) ?? {};
  const count = folder?.fileCount ?? 0;
  // Exactly 1 has its own wording; 0 shares the plural text with the larger counts.
  const attached = count === 1 ? t(texts.oneFileAttached) : t(texts.filesAttached, { num: count });
  // The status stays available even during loading, because the description and button do not
  // depend on the folder. The subtitle alone tells of an update in progress.
  return (
    <AccordionItemBase
      accessibilityLabel={t(texts.title)}
      header={t(texts.title)}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={DocumentIcon} />}
      onCollapse={onCollapse}
      status={AccordionInfoStatus.AVAILABLE}
      subtitle={
        <SubtitleText color={ColorGroup.SUBTEXT_GRAY} testID="load_document_count">
          {isLoading ? t(T.common.myDocuments.updateFolder.updating) : attached}
        </SubtitleText>
      }
      testID="load_documents_card"
    >
      <AccordionItemContentWrapper>
        <TextContentDetail>{t(texts.description)}</TextContentDetail>
        <TextOnlyButton
          onPress={onManageDocumentsPress}
          testID="manage_documents"
          title={t(texts.manageDocuments)}
        />
      </AccordionItemContentWrapper>
    </AccordionItemBase>
  );
};
