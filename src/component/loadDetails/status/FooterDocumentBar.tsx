/*
 * Draws a full-width bar with a documents title, two lines of explanation, the number of documents
 * and an arrow. It keeps no state: the caller supplies the count and decides in `onPress` what a
 * press leads to. The bar is one single touchable whose accessibility label carries the count as
 * well, and the inner row takes no touches of its own.
 */
import { StyleSheet, View } from 'react-native';
import { RightArrowIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody, TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchableColored } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';

/**
 * A `count` of 0 is drawn as 0; nothing here hides the number or the bar.
 */
type Props = { count: number; onPress: () => void };

/** The way to the papers of the load. */
export const FooterDocumentBar = ({ count, onPress }: Props) => {
  const { manageDocumentsForThisLoad, rateConfirmationBolEtc } = T.common.loadDetails;
  return (
    <CompositeTouchableColored
      accessibilityLabel={t(T.loadDetails.accessibility.footerDocumentBar, { documentsQuantity: count })}
      borderColor={ColorGroup.BORDER_GRAY}
      color={ColorGroup.BLACK_WHITE}
      onPress={onPress}
      style={styles.bar}
      testID="footer_document_bar"
    >
      <View pointerEvents="none" style={styles.row}>
        <View style={styles.texts}>
          <TextContentBold>{t(T.general.documents)}</TextContentBold>
          <TextContentDetail>{t(manageDocumentsForThisLoad)}</TextContentDetail>
          <TextBody color={ColorGroup.SUBTEXT_GRAY}>{t(rateConfirmationBolEtc)}</TextBody>
        </View>
        <TextContentBold color={ColorGroup.MAIN_ORANGE} testID="document_count">
          {count}
        </TextContentBold>
        <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightArrowIcon} />
      </View>
    </CompositeTouchableColored>
  );
};

/**
 * `flex: 1` on the texts takes the spare width, which pushes the count and the arrow to the far
 * edge.
 */
const styles = StyleSheet.create({
  bar: { width: '100%', borderTopWidth: 1, padding: Spacing.ScreenSide },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  texts: { flex: 1 },
});
