/*
 * Small coloured chips that mark a stored search as saved or as having an alert. The two chips
 * only draw what they are given, while SavedIcon and AlertIcon decide from the state of a search
 * whether a chip appears and in which colour. All chips share one frame and one white icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import type { Drawing } from '@/component/ui/icon/drawing';
import { BellIcon } from '@/component/ui/icon/people';
import { SaveSearchFilledIcon } from '@/component/ui/icon/searches';
import { TextBodyBold } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';

type ChipProps = { chipColor: ColorGroup };

const Chip = ({ chipColor, testID, children }: ChipProps & { testID: string; children: ReactNode }) => (
  <ColoredView backgroundColor={chipColor} style={styles.chip} testID={testID}>
    {children}
  </ColoredView>
);

const WhiteIcon = ({ Svg, testID }: { Svg: Drawing; testID: string }) => (
  <Svg
    fill={Color.WHITE}
    height={ElementSize.TextIcon}
    stroke={Color.WHITE}
    testID={testID}
    width={ElementSize.TextIcon}
  />
);

/**
 * Only undefined leaves the number out; a count of 0 would be drawn as "0", so AlertIcon passes no
 * count in that case.
 */
export const AlertChip = ({ chipColor, count }: ChipProps & { count?: number }) => (
  <Chip chipColor={chipColor} testID="alert_chip">
    <WhiteIcon Svg={BellIcon} testID="alert_icon" />
    {count !== undefined && (
      <TextBodyBold color={ColorGroup.WHITE} style={styles.count} testID="alert_count">
        {count}
      </TextBodyBold>
    )}
  </Chip>
);

export const SavedChip = ({ chipColor }: ChipProps) => (
  <Chip chipColor={chipColor} testID="saved_chip">
    <WhiteIcon Svg={SaveSearchFilledIcon} testID="saved_icon" />
  </Chip>
);

export const SavedIcon = ({ isSearchSaved }: { isSearchSaved: boolean }) =>
  isSearchSaved ? <SavedChip chipColor={ColorGroup.MAIN_ORANGE} /> : null;

/** Red with the number of new loads, orange while there are none. */
export const AlertIcon = ({ isAlertSet, count }: { isAlertSet: boolean; count?: number }) => {
  // Without an alert nothing is drawn, even if a count is still known.
  if (!isAlertSet) return null;
  // Both 0 and undefined take the orange branch; a count of 3 gives a red chip with "3" beside the
  // bell.
  return count ? (
    <AlertChip chipColor={ColorGroup.ERROR_RED} count={count} />
  ) : (
    <AlertChip chipColor={ColorGroup.MAIN_ORANGE} />
  );
};

/**
 * A radius of half the height rounds the ends fully. The chip has only a minimum width, so it can
 * grow with the digits of the count.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: ElementSize.Icon,
    minWidth: ElementSize.Icon / 2,
    paddingHorizontal: Spacing.IconPaddingHorizontal,
    borderRadius: ElementSize.Icon / 2,
  },
  count: { marginLeft: Spacing.InterElementHorizontalSmall },
});
