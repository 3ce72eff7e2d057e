/*
 * The rate check section of a load, as an accordion item whose subtitle shows the average rate
 * even before it is opened. Everything comes from the load's entry in the store: the loading flag
 * and the answer set the status, and the payload feeds the subtitle and the content. The content
 * combines the header, the comparison with the posted rate and the user's feedback.
 */
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { AccordionItemContentWrapperBorderless, SubtitleText } from '@/component/ui/accordion/pieces';
import { useSelector } from '@/component/ui/hooks/store';
import { RateCheckIcon } from '@/component/ui/icon/money';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import type { Load } from '@/util/domain/load';
import { PostedRateWithoutBorder } from './PostedRate';
import { RateCheckFeedback } from './RateCheckFeedback';
import { perMile, RateCheckHeader } from './RateCheckHeader';

/**
 * The card does not act on a collapse itself; it hands the callback on to the accordion item.
 */
type Props = { load: Load; onCollapse: () => void };

/** What the market pays for a load like this one. */
export const RateCheckAccordionCard = ({ load, onCollapse }: Props) => {
  const { isLoadingRateCheck, rateCheck: answer } = useSelector(loadInfoOf(load.id));
  // A failed answer is treated like none, so everything below needs to test just for undefined.
  const rateCheck = answer?.success ? answer.payload : undefined;
  // Applies once loading is over; while a check is loading, LOADING wins even if an earlier answer
  // is still there.
  const known = rateCheck ? AccordionInfoStatus.AVAILABLE : AccordionInfoStatus.UNAVAILABLE;
  const title = t(T.loadGeneric.rateCheck);
  // The status depends on the payload, but the content also needs a nonzero average, because the
  // header, comparison and feedback are all built around it. The load's ID doubles as the rate
  // check ID here.
  return (
    <AccordionItemBase
      accessibilityLabel={title}
      header={title}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RateCheckIcon} />}
      onCollapse={onCollapse}
      status={isLoadingRateCheck ? AccordionInfoStatus.LOADING : known}
      subtitle={
        <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} testID="rate_check_subtitle">
          {`${perMile(rateCheck?.avgRatePerMile)} ${t(T.loadGeneric.averageRate).toLowerCase()}`}
        </SubtitleText>
      }
      testID="rate_check_card"
    >
      <AccordionItemContentWrapperBorderless backgroundColor={ColorGroup.BACKGROUND}>
        {rateCheck?.avgRatePerMile ? (
          <>
            <RateCheckHeader rateCheck={rateCheck} />
            <PostedRateWithoutBorder load={load} rateCheck={rateCheck} />
            <RateCheckFeedback loadID={load.id} rateCheck={rateCheck} rateCheckID={load.id} />
          </>
        ) : null}
      </AccordionItemContentWrapperBorderless>
    </AccordionItemBase>
  );
};
