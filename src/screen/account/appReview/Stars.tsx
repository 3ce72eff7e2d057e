/*
 * Draws a row of stars that acts as a radio group; the parent owns the rating and gets the tapped
 * value through onPress.
 */
import { StyleSheet, View } from 'react-native';
import { StarIcon } from '@/component/ui/icon/people';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';

export const MIN_APP_FEEDBACK = 1;
export const MAX_APP_FEEDBACK = 5;
export const INITIAL_APP_FEEDBACK = 3;

/**
 * Gives 1 to 5, as the indexes 0 to 4 are added to the minimum. The length equals the maximum,
 * which fits just as long as the minimum is 1.
 */
const ratings = Array.from({ length: MAX_APP_FEEDBACK }, (_, index) => MIN_APP_FEEDBACK + index);

type Props = { title: string; rating: number; disabled: boolean; onPress: (rating: number) => void };

/**
 * A rating of 3 fills the first three stars, but the third alone is checked, as a radio group has
 * one choice. The testIDs count from 0, so `star_2` stands for the value 3.
 */
export const Stars = ({ title, rating, disabled, onPress }: Props) => (
  <View accessibilityLabel={title} role="radiogroup" style={styles.row}>
    {ratings.map((value, index) => (
      <Touchable
        accessibilityLabel={`${title}: ${value}`}
        aria-checked={value === rating}
        borderless
        disabled={disabled}
        key={value}
        onPress={() => onPress(value)}
        role="radio"
        style={styles.star}
        testID={`star_${index}`}
      >
        <SvgWrapper
          fill={value <= rating ? ColorGroup.MAIN_ORANGE : ColorGroup.TRANSPARENT}
          height={36}
          stroke={ColorGroup.MAIN_ORANGE}
          Svg={StarIcon}
          width={36}
        />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  star: {
    height: 50,
    justifyContent: 'center',
    borderRadius: 25,
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
  },
});
