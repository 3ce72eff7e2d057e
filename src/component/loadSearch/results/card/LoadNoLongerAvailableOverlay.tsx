/*
 * Lays a veil, a title and a bin over a card, all within one touchable. The bin has no press
 * handler of its own, so a tap on it does the same as a tap beside it. When to show the overlay
 * and what removal means is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { TrashCanIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { HeaderBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Elevation } from '@/component/ui/theme/tokens';
import { TouchableOpacity } from '@/component/ui/touchable/TouchableOpacity';
import { T, t } from '@/i18n/t';
import { useCardLook } from './look';

/** Covers the card of a load that is gone; any tap takes the load away. */
export const LoadNoLongerAvailableOverlay = ({ onDelete }: { onDelete: () => void }) => {
  const look = useCardLook();
  const title = t(T.loadListItem.notAvailable);
  // The bin is a picture without words, so the label joins the title with the word for removal.
  // The veil comes first among the children, which puts the title and the bin on top of it.
  return (
    <TouchableOpacity
      accessibilityLabel={`${title}. ${t(T.common.remove)}`}
      onPress={onDelete}
      style={look.overlay}
      testID="overlay_unavailable"
    >
      <View style={look.veil} />
      <HeaderBold numberOfLines={1}>{title}</HeaderBold>
      <ColoredView style={styles.button} testID="delete_load">
        <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={TrashCanIcon} />
      </ColoredView>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    width: ElementSize.TrashButton,
    height: ElementSize.TrashButton,
    marginTop: 16,
    borderRadius: BorderRadius.TrashButton,
    alignItems: 'center',
    justifyContent: 'center',
    elevation: Elevation.Medium,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
});
