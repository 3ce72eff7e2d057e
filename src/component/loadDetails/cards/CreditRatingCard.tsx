/*
 * Lists the credit ratings of a load's poster, with a row about faster payment beneath them. The
 * ratings come from the load's entry in the store and pass through shownRating once; the subtitle
 * and the rows share that result, so the scores stand in the same order in both.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreditRatingRow, GetPaidFasterRow } from '@/component/companies/creditRating';
import type { LoadCardProps } from '@/component/loadDetails/types';
import { useVavoravfundingNavigation } from '@/component/partners/offers';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { SubtitleText } from '@/component/ui/accordion/pieces';
import { useSelector } from '@/component/ui/hooks/store';
import { CreditRatingIcon } from '@/component/ui/icon/money';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { CachedImage } from '@/component/ui/image/CachedImage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import { navigatePush } from '@/wiring/navigateUtil';
import { shownRating } from './creditRatings';

/**
 * Without a logo an empty view of the same 96 by 40 takes its place, so rows with and without one
 * keep the same layout.
 */
const Logo = ({ creditor, logo }: { creditor: string; logo: string }) =>
  logo ? (
    <CachedImage
      accessibilityLabel={t(T.loadDetails.accessibility.creditRatingAccordionCard.logo, { creditor })}
      image={logo}
      resizeMode="contain"
      style={styles.logo}
    />
  ) : (
    <View style={styles.logo} />
  );

/** How well the poster pays, by those who keep count. */
export const CreditRatingAccordionCard = memo(
  ({ load: { id }, onCollapse }: Pick<LoadCardProps, 'load' | 'onCollapse'>) => {
    // The memo around this function compares props by identity, so it spares a render only if the
    // load and onCollapse stay the same objects. New ratings get through regardless, because
    // useSelector subscribes the card itself.
    const navigation = useNavigation();
    const { getPaidFasterRoute } = useVavoravfundingNavigation(false);
    // The default covers ratings that are undefined in the store; the card then has no rating
    // rows, and is UNAVAILABLE unless loading.
    const { isLoadingCreditRating, creditRatings = [] } = useSelector(loadInfoOf(id));
    // Two ratings shown with scores 95 and 88 give a subtitle ending in "95 / 88" and two rows.
    // The row keys join creditor and index, so two ratings by the same creditor do not clash.
    const ratings = creditRatings.map(shownRating);
    const found = ratings.length > 0 ? AccordionInfoStatus.AVAILABLE : AccordionInfoStatus.UNAVAILABLE;
    const { title, score: scoreText } = T.loadDetails.creditRating;
    return (
      <AccordionItemBase
        accessibilityLabel={t(title)}
        header={t(title)}
        iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CreditRatingIcon} />}
        onCollapse={onCollapse}
        status={isLoadingCreditRating ? AccordionInfoStatus.LOADING : found}
        subtitle={
          <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} testID="credit_scores">
            {`${t(scoreText)}: ${ratings.map(({ score }) => score).join(' / ')}`}
          </SubtitleText>
        }
        testID="credit_rating_card"
      >
        {ratings.map(({ creditor, logo, ...figures }, index) => (
          <CreditRatingRow
            {...figures}
            isFirst={index === 0}
            key={`${creditor}_${index}`}
            logo={<Logo creditor={creditor} logo={logo} />}
            testID="creditor"
          />
        ))}
        <GetPaidFasterRow onPress={() => navigatePush(navigation, getPaidFasterRoute)} />
      </AccordionItemBase>
    );
  },
);
// The arrow function inside memo has no name of its own, so this supplies the one that React's
// tools and warnings show.
CreditRatingAccordionCard.displayName = 'CreditRatingAccordionCard';

const styles = StyleSheet.create({ logo: { width: 96, height: 40 } });
