/*
 * Holds the controls for load size, trailer length and trailer weight. The sliders work in two
 * stages: each move goes to `setLength` or `setWeight` for display, and the release sends the
 * final range to the filters through `updateFormFields`. A load size and a narrowed range exclude
 * each other: committing such a range resets the load size, and while one is set the size choice
 * gives way to a note with a reset link.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { SearchFormFilters } from '@/store/searchForm/types';
import { LoadSize } from '@/util/domain/load';
import { ANY_LENGTH, ANY_WEIGHT, isAnyRange } from './capacity';
import { isPowerOnlySelected } from './trailerSelection';
import {
  LoadSizeSection,
  LoadSizeWrapper,
  TrailerLengthSection,
  TrailerWeightSection,
} from './truckSections';

export type Range = [min: number, max: number];

/** Shows a range while its handles move and hands it over once, when they are let go. */
const useRangeDrag = (show: (range: Range) => void, commit: (range: Range) => void) => {
  // Showing a range renders the form again and makes new handlers, so the value sits in a ref that
  // they all share.
  const dragged = useRef<Range>(undefined);
  return {
    // A handle value missing from the array counts as 0.
    onChange: ([min = 0, max = 0]: number[]) => {
      dragged.current = [min, max];
      show(dragged.current);
    },
    onTouchEnd: () => {
      const range = dragged.current;
      // Emptied before the commit, so a touch that moves nothing, or a second touch end, commits
      // nothing. Moves to [10, 40] and [12, 40] followed by a release show two ranges and commit
      // only [12, 40].
      dragged.current = undefined;
      if (range) commit(range);
    },
  };
};

/**
 * Takes the place of the size choice; its link clears length and weight together, whichever of
 * them was narrowed.
 */
export const LoadSizeDescription = ({ clearLengthAndWeight }: { clearLengthAndWeight: () => void }) => (
  <LoadSizeWrapper>
    <View style={styles.note}>
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.noteText}>
        {t(T.loadSearch.sizeDescription)}
      </TextContentDetail>
      <TappableBoldTextContentDetail
        accessibilityLabel={t(T.general.reset)}
        onPress={clearLengthAndWeight}
        testID="reset_capacity"
      >
        {t(T.general.reset)}
      </TappableBoldTextContentDetail>
    </View>
  </LoadSizeWrapper>
);

type Props = {
  /** As the sliders stand; the filters follow when they are let go. */
  length: Range;
  weight: Range;
  setLength: (range: Range) => void;
  setWeight: (range: Range) => void;
  filters: SearchFormFilters;
  isFetchingCount: boolean;
  updateFormFields: (fields: Partial<SearchFormFilters>) => void;
};

export const CapacityForm = ({
  length,
  weight,
  setLength,
  setWeight,
  filters,
  isFetchingCount,
  updateFormFields,
}: Props) => {
  const { trailerTypes, loadSize, includeLoadsWithoutLength, includeLoadsWithoutWeight } = filters;
  const sliders = { isFetchingCount, isPowerOnlyTrailer: isPowerOnlySelected(trailerTypes) };

  // A range that counts as any length leaves `loadSize` out of the update, so the chosen size
  // stays. Any other range sets it to `LoadSize.None` in the same update, with no step in between
  // where both would hold.
  const lengthDrag = useRangeDrag(setLength, range =>
    updateFormFields({ length: range, ...(!isAnyRange(range, ANY_LENGTH) && { loadSize: LoadSize.None }) }),
  );
  const weightDrag = useRangeDrag(setWeight, range =>
    updateFormFields({ weight: range, ...(!isAnyRange(range, ANY_WEIGHT) && { loadSize: LoadSize.None }) }),
  );

  // The test looks at the sliders' ranges, not at `filters`, so the size choice makes way during
  // the drag, before anything is committed. Both ranges have to be open again for it to come back.
  return (
    <View testID="capacity_form">
      {isAnyRange(length, ANY_LENGTH) && isAnyRange(weight, ANY_WEIGHT) ? (
        <LoadSizeSection
          changeLoadSize={size => () => updateFormFields({ loadSize: size })}
          loadSize={loadSize}
        />
      ) : (
        <LoadSizeDescription
          clearLengthAndWeight={() => updateFormFields({ weight: ANY_WEIGHT, length: ANY_LENGTH })}
        />
      )}
      <TrailerLengthSection
        {...sliders}
        includeLoadsWithoutLength={includeLoadsWithoutLength}
        onIncludeLoadsWithoutLengthCheck={() =>
          updateFormFields({ includeLoadsWithoutLength: !includeLoadsWithoutLength })
        }
        onLengthChange={lengthDrag.onChange}
        onLengthTouchEnd={lengthDrag.onTouchEnd}
        trailerLength={length}
      />
      <TrailerWeightSection
        {...sliders}
        includeLoadsWithoutWeight={includeLoadsWithoutWeight}
        onIncludeLoadsWithoutWeightCheck={() =>
          updateFormFields({ includeLoadsWithoutWeight: !includeLoadsWithoutWeight })
        }
        onWeightChange={weightDrag.onChange}
        onWeightTouchEnd={weightDrag.onTouchEnd}
        trailerWeight={weight}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  noteText: { flex: 1 },
});
