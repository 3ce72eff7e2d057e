/*
 * Shows the current progress of a load as a coloured label in a row that leads on when pressed.
 * The label comes from a shared list, indexed by a position worked out from the load's metadata,
 * and the row has no content of its own to unfold.
 */
import type { LoadCardProps } from '@/component/loadDetails/types';
import { AccordionItemBase, LINE_HEIGHT } from '@/component/ui/accordion/AccordionItemBase';
import { SubtitleText } from '@/component/ui/accordion/pieces';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { UpdateStatusIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { currentLoadProgressLabelIndex, loadProgressLabel } from '@/util/load/progress';
import { isLoadAvailable } from '@/util/load/status';

/** How far the user is with the load; a press leads to where he changes it. */
export const DocumentStepperAccordionCard = ({
  load,
  onDocumentStepperPress,
}: Pick<LoadCardProps, 'load' | 'onDocumentStepperPress'>) => {
  // Used twice: as the position in loadProgressLabel and, when it is 0, as the sign for green.
  const index = currentLoadProgressLabelIndex(load.metadata);
  // Applies to positions other than 0: grey while the load is available, red when it is not. At
  // position 0 the label is green even if the load is unavailable.
  const offlineColor = isLoadAvailable(load) ? ColorGroup.TEXT_GRAY : ColorGroup.ERROR_RED;
  const status = t(T.common.loadDetails.status);
  // A position outside the list gives an empty label instead of an error.
  const label = loadProgressLabel[index]?.title ?? '';
  return (
    <AccordionItemBase
      accessibilityLabel={`${status}: ${label}`}
      header={
        <TextContentBold numberOfLines={1} style={{ height: LINE_HEIGHT, lineHeight: LINE_HEIGHT }}>
          {`${status}: `}
          <TextContentBold color={index === 0 ? ColorGroup.MAIN_GREEN : offlineColor} testID="load_status">
            {label}
          </TextContentBold>
        </TextContentBold>
      }
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={UpdateStatusIcon} />}
      onPress={onDocumentStepperPress}
      rightIconSVG={RightCaretIcon}
      subtitle={
        <SubtitleText color={ColorGroup.SUBTEXT_GRAY}>
          {t(T.component.documentStepper.updateStatus)}
        </SubtitleText>
      }
      testID="status_card"
    />
  );
};
