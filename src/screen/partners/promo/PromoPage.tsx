/*
 * Lays out a partner's offer as a centred header, the caller's own content and an optional
 * bordered banner, and supplies two pieces to fill it: a list of benefits and a banner about an
 * earlier request. Everything shown comes in through props, so nothing here reads the store or
 * navigates. Benefits are keyed by their own text, so the lines of one list have to differ from
 * each other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MessageBanner } from '@/component/ui/badge/banners';
import { ColoredBorder } from '@/component/ui/container/containers';
import { CheckIcon } from '@/component/ui/icon/documents';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import {
  TextContent,
  TextContentBold,
  TextContentDetailDarkBold,
  TextTitle,
} from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { formatDateHHMMA } from '@/util/date/format';
import { isToday } from '@/util/date/fromNow';

/** What speaks for an offer, a line each. */
export const BenefitsList = ({ benefits }: { benefits: readonly string[] }) => (
  <View style={styles.benefits}>
    <TextContentBold>{t(T.quotes.keyBenefits)}</TextContentBold>
    {benefits.map(benefit => (
      <View key={benefit} style={styles.benefit}>
        <SvgWrapper stroke={ColorGroup.MAIN_ORANGE} Svg={CheckIcon} />
        <TextContent style={styles.text}>{benefit}</TextContent>
      </View>
    ))}
  </View>
);

type BannerProps = {
  /** When the user asked last, on the phone's clock. */
  previousSubmissionDate?: string;
  /** What to do if nobody has called since. */
  resubmitText: string;
  /**
   * Reached only from the button of the banner for an earlier day; the banner for a request made
   * today has no button.
   */
  onResubmit: () => void;
};

/** Tells that the user has asked before, and when. */
export const SubmittedBanner = ({ previousSubmissionDate: date, resubmitText, onResubmit }: BannerProps) => {
  // A missing or empty date means that no earlier request is known, so there is nothing to tell.
  if (!date) return null;
  const { submitted, submittedToday } = T.quotes.advisoryMessage;
  // A request made today gets one compact line with its time and no way to ask again. One made
  // yesterday falls through to the larger banner with the resubmit button.
  if (isToday(date)) {
    // The value brings its own leading space, so the translated sentence needs none in front of
    // the placeholder.
    const time = ` ${t(T.common.at)} ${formatDateHHMMA(date)}`;
    return <MessageBanner contentText={t(submittedToday, { time })} isCompact />;
  }
  return (
    <MessageBanner
      button={{ text: t(T.general.resubmit), onPress: onResubmit }}
      contentText={resubmitText}
      headingText={t(submitted.header)}
    />
  );
};

/**
 * An empty title or subtitle is treated like a missing one: its text element is left out, so it
 * takes up no gap in the header.
 */
type Props = { image: ReactNode; title?: string; subtitle?: string; children: ReactNode; banner?: ReactNode };

/** An offer of a partner: what it is, what speaks for it, and what the user has asked so far. */
export const PromoPage = ({ image, title, subtitle, children, banner }: Props) => (
  <View style={styles.page}>
    <View style={styles.header}>
      {image}
      {title ? <TextTitle style={styles.centered}>{title}</TextTitle> : null}
      {subtitle ? (
        <TextContentDetailDarkBold style={styles.centered}>{subtitle}</TextContentDetailDarkBold>
      ) : null}
    </View>
    {children}
    {banner && (
      <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.banner}>
        {banner}
      </ColoredBorder>
    )}
  </View>
);

/**
 * The automatic top margin of the banner takes up the free height of the page. It therefore sits
 * at the lower edge under short content and follows directly after long content. This works only
 * because the page itself may grow.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  header: {
    alignItems: 'center',
    gap: Spacing.InterElementVertical,
    paddingVertical: Spacing.InterSection,
    paddingHorizontal: Spacing.ScreenSide,
  },
  centered: { textAlign: 'center' },
  benefits: {
    gap: Spacing.InterElementVertical,
    paddingHorizontal: Spacing.ScreenSideWide,
    paddingBottom: Spacing.DoubleInterSection,
    width: '100%',
    maxWidth: ElementSize.ReadableWidth,
    alignSelf: 'center',
  },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  text: { flex: 1 },
  banner: { marginTop: 'auto' },
});
