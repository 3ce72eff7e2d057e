/*
 * Draws the parts of a result list that are not load cards, and fixes the heights of those that
 * are rows. listRows.ts gives the exported heights to the list's rows while the styles here build
 * on the same constants, so changing a constant moves both together. The section header chooses
 * between toggling similar loads and editing the search. The new loads button is not a row: it
 * floats over the list, and UnseenNewLoads decides whether it is shown and where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { OutlinedButton } from '@/component/ui/button/Button';
import { useTryAgain } from '@/component/ui/hooks/useNeeds';
import { DownArrowIcon, UpArrowIcon } from '@/component/ui/icon/arrows';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Elevation, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import type { SimilarLoadsInfo } from './sections';

const BUTTON_MARGIN = Spacing.InterElementVertical;

export const END_MARKER_HEIGHT = 40;
/**
 * The margin counts twice, above and below the button, as sectionButton sets it through
 * marginVertical. Were the two to differ, the row height given in listRowsFrom would no longer fit
 * the button.
 */
export const SECTION_HEADER_HEIGHT = ElementSize.ButtonHeight + 2 * BUTTON_MARGIN;
export const NEXT_PAGE_ERROR_HEIGHT = 112;

/**
 * A customLabel replaces the translated text; even an empty string does, as ?? falls back for null
 * and undefined alone.
 */
export const EndOfListMarker = ({ customLabel }: { customLabel?: string }) => (
  <View style={styles.endMarker} testID="end_of_list">
    <TextContent>{customLabel ?? t(T.loadSearch.similarLoads.endReached)}</TextContent>
  </View>
);

type SectionHeaderProps = {
  shouldShowSimilarLoads: boolean;
  shouldHideSimilarButtons: boolean;
  isBackhauls: boolean;
  similarLoadsInfo: SimilarLoadsInfo;
  onEditSearchPress?: () => void;
  onToggleSimilarLoadsPress?: () => void;
};

/** Between what was searched and what is like it. */
export const IntermediarySectionHeader = ({
  shouldShowSimilarLoads,
  shouldHideSimilarButtons,
  isBackhauls,
  similarLoadsInfo: { loads, isLastResult },
  onEditSearchPress,
  onToggleSimilarLoadsPress,
}: SectionHeaderProps) => {
  // Similar loads are switched on, the last of them has come, and there were none: a toggle would
  // have nothing to hide, so the button leads to editing the search instead. With one similar load
  // found, with more still to come, or for backhauls, it stays a toggle.
  const leadsToForm = shouldShowSimilarLoads && isLastResult && loads.length === 0 && !isBackhauls;
  const press = leadsToForm ? onEditSearchPress : onToggleSimilarLoadsPress;
  // The handler is tested after the choice, so a toggle handler does not help when the form is
  // wanted and onEditSearchPress is missing.
  if (shouldHideSimilarButtons || !press) return null;
  const { hideButton, showButton } = T.loadSearch.similarLoads;
  const toggleTitle = shouldShowSimilarLoads ? hideButton : showButton;
  const title = t(leadsToForm ? T.loadSearch.noResults.buttonLabel : toggleTitle);
  return (
    <OutlinedButton
      accessibilityLabel={title}
      containerStyle={styles.sectionButton}
      onPress={press}
      testID="similar_loads_button"
      title={title}
    />
  );
};

/** The loads above stay; only what comes after them is missing. */
export const NextPageError = ({ onRetry }: { onRetry: () => void }) => {
  const { title, buttonLabel } = T.loadSearch.errorFetchingResults;
  const press = useTryAgain(onRetry);
  return (
    <View style={styles.nextPageError} testID="next_page_error">
      <TextContent>{t(title)}</TextContent>
      <OutlinedButton
        accessibilityLabel={t(buttonLabel)}
        containerStyle={styles.sectionButton}
        onPress={press}
        testID="next_page_retry"
        title={t(buttonLabel)}
      />
    </View>
  );
};

type NewLoadsProps = { isUp: boolean; onPress: () => void };

/** Leads to loads that came in by themselves where the user is not looking. */
export const NewLoadsButton = ({ isUp, onPress }: NewLoadsProps) => {
  const Arrow = isUp ? UpArrowIcon : DownArrowIcon;
  // The outer view spans the full width to centre the button, and box-none lets touches on either
  // side of it through to the list.
  return (
    <View pointerEvents="box-none" style={styles.floating}>
      <View style={styles.newLoads}>
        <Touchable
          accessibilityLabel={t(T.loadListItem.newLoads)}
          backgroundColor={ColorGroup.MAIN_ORANGE}
          colorRipple={ColorGroup.RIPPLE_ORANGE}
          onPress={onPress}
          style={styles.newLoadsTouchable}
          testID={isUp ? 'new_loads_up' : 'new_loads_down'}
        >
          <View style={styles.newLoadsContent}>
            <Arrow height={24} stroke={Color.GRAY_DARK} strokeWidth={2} width={30} />
            <TextContentBold numberOfLines={1} style={styles.newLoadsText}>
              {t(T.loadListItem.newLoads)}
            </TextContentBold>
          </View>
        </Touchable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  endMarker: { width: '100%', height: END_MARKER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  sectionButton: {
    width: 'auto',
    alignSelf: 'stretch',
    marginHorizontal: Spacing.ScreenSide,
    marginVertical: BUTTON_MARGIN,
  },
  nextPageError: { height: NEXT_PAGE_ERROR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  floating: { position: 'absolute', top: 24, left: 0, right: 0, alignItems: 'center' },
  newLoads: {
    width: 126,
    height: 40,
    borderRadius: 20,
    overflow: 'hidden',
    elevation: Elevation.Medium,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
  newLoadsTouchable: { flex: 1, justifyContent: 'center' },
  newLoadsContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // White would drown in the orange.
  newLoadsText: { color: Color.GRAY_DARK, marginRight: 8 },
});
