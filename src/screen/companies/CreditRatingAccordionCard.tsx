/*
 * Draws an accordion item with a company's credit figures from two sources, read from the store by
 * company id. The header shows both scores side by side, and the body has a row for either source,
 * then one that leads to the faster payment offer. The figures are read and not requested here, so
 * the item follows whatever the store holds at the moment.
 */
import { CreditRatingRow, GetPaidFasterRow } from '@/component/companies/creditRating';
import { useVavoravfundingNavigation } from '@/component/partners/offers';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { SubtitleText } from '@/component/ui/accordion/pieces';
import { useSelector } from '@/component/ui/hooks/store';
import { TransCreditLogo, VavoravFundingLogo } from '@/component/ui/icon/illustration/logos';
import { CreditRatingIcon } from '@/component/ui/icon/money';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import type { Fact } from '@/store/companies/types';
import type { CompanyCreditInfo } from '@/util/domain/companyFacts';
import { dashIfUndefined } from '@/util/misc/values';
import { navigatePush } from '@/wiring/navigateUtil';

/**
 * Null, undefined and `{}` all count as no figures. The test looks at keys and not at values, so
 * `{ score: undefined }` counts as filled.
 */
const isEmpty = (figures: object | null | undefined) => !figures || Object.keys(figures).length === 0;

/**
 * Figures win over the loading flag: while a reload runs, one filled source is enough to keep the
 * item AVAILABLE. Without figures the flag decides, and a company with no entry in the store ends
 * up UNAVAILABLE, because its `isLoading` is undefined.
 */
const statusOf = (credit: Fact<CompanyCreditInfo> | undefined) => {
  const { payload } = credit ?? {};
  if (payload && !(isEmpty(payload.transcredit) && isEmpty(payload.vavoravFunding)))
    return AccordionInfoStatus.AVAILABLE;
  return credit?.isLoading ? AccordionInfoStatus.LOADING : AccordionInfoStatus.UNAVAILABLE;
};

/** Whether a company pays its carriers, and how soon. */
export const CreditRatingAccordionCard = ({
  companyId,
  onCollapse,
}: {
  companyId: string;
  onCollapse: () => void;
}) => {
  const navigation = useNavigation();
  const { getPaidFasterRoute } = useVavoravfundingNavigation(false);
  const credit = useSelector(state => state.companies.credit[companyId]);
  // The empty fallback leaves both sources undefined until a payload exists, and the optional
  // chaining below then hands on undefined instead of throwing.
  const { transcredit, vavoravFunding } = credit?.payload ?? {};
  const title = t(T.loadDetails.creditRating.title);
  return (
    <AccordionItemBase
      accessibilityLabel={title}
      header={title}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CreditRatingIcon} />}
      onCollapse={onCollapse}
      status={statusOf(credit)}
      subtitle={
        <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} testID="credit_scores">
          {`${dashIfUndefined(transcredit?.score)} / ${dashIfUndefined(vavoravFunding?.score)}`}
        </SubtitleText>
      }
      testID="credit_rating"
    >
      <CreditRatingRow
        daysToPay={transcredit?.averageDaysToPay}
        isFirst
        logo={<TransCreditLogo />}
        score={transcredit?.score}
        testID="transcredit"
      />
      <CreditRatingRow
        daysToPay={vavoravFunding?.averageDaysToPay}
        logo={<VavoravFundingLogo />}
        score={vavoravFunding?.score}
        testID="vavorav_funding"
      />
      <GetPaidFasterRow onPress={() => navigatePush(navigation, getPaidFasterRoute)} />
    </AccordionItemBase>
  );
};
