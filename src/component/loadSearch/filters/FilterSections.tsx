/*
 * Draws the filter choices: a section with its title, a check box for each option, and under a
 * selected option the field with its detailed values. Nothing is kept here, as the sections arrive
 * ready made and presses go up through two handlers. `Section` passes both handlers on to its
 * options, and `Option` decides which of them a press reaches.
 */
import { StyleSheet, View } from 'react-native';
import { ItemContent } from '@/component/loadSearch/results/card/ItemContent';
import { renderInputChipWithKeySuffix } from '@/component/ui/chip/chips';
import { ColoredTextBorder, ColoredView } from '@/component/ui/container/containers';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { Checkbox, selectionText } from '@/component/ui/selection/Checkbox';
import { TextContent, TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import type { FilterType } from '@/util/search/filterModel';
import type {
  FilterSpecificInput as Input,
  SearchFilterOption,
  SearchFilterSection,
} from '@/util/search/filterSections';

/**
 * `values` holds the texts to show as chips. When it is empty, both the field and its
 * accessibility label say "any", since joining an empty list gives an empty string and `||` moves
 * on to the fallback.
 */
type InputProps = { filterSpecificInput: Input; onPress: () => void; testID?: string };

/** What a filter asks for in detail; pressing it leads to the choice. */
export const FilterSpecificInput = ({
  filterSpecificInput: { label, values },
  onPress,
  testID,
}: InputProps) => (
  <>
    <CompositeTouchable
      accessibilityLabel={values.join(' ') || t(T.common.any)}
      colorRipple={ColorGroup.RIPPLE_GRAY}
      onPress={onPress}
      testID={testID}
    >
      <ColoredTextBorder backgroundColor={ColorGroup.BLACK_WHITE} style={styles.field}>
        <View style={styles.fieldContent}>
          <TextContent color={ColorGroup.SUBTEXT_GRAY}>{label}</TextContent>
          {values.length > 0 ? (
            <ItemContent
              items={values.map(title => ({ title }))}
              renderItem={renderInputChipWithKeySuffix}
              style={styles.values}
            />
          ) : (
            <TextContent style={styles.values}>{t(T.common.any)}</TextContent>
          )}
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />
        </View>
      </ColoredTextBorder>
    </CompositeTouchable>
    <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={styles.divider} />
  </>
);

/**
 * `onSelectOption` gets the option as it was drawn, with `isSelected` still at its old value, so
 * the receiver has to flip it. `openSpecificFilterScreen` gets only the filter type.
 */
type Handlers = {
  onSelectOption: (option: SearchFilterOption) => void;
  openSpecificFilterScreen: (type: FilterType) => void;
};

export const Option = ({
  option,
  onSelectOption,
  openSpecificFilterScreen,
}: Handlers & { option: SearchFilterOption }) => {
  // Many filters can be just on or off, so `filterSpecificInput` may be absent. The field needs
  // both it and a selected option: unticking the box hides the field even if it has values.
  const { filterType, title, isSelected, filterSpecificInput } = option;
  return (
    <>
      <Checkbox
        accessibilityLabel={`${title} ${selectionText(isSelected)}`}
        isChecked={isSelected}
        onPress={() => onSelectOption(option)}
        style={styles.option}
        testID={`filter_${filterType}`}
        title={title}
      />
      {filterSpecificInput && isSelected && (
        <FilterSpecificInput
          filterSpecificInput={filterSpecificInput}
          onPress={() => openSpecificFilterScreen(filterType)}
          testID={`filter_values_${filterType}`}
        />
      )}
    </>
  );
};

/**
 * The filter type is the key of each option, so a type may occur only once in a section.
 */
export const Section = ({ section, ...handlers }: Handlers & { section: SearchFilterSection }) => (
  <View style={styles.section} testID={section.id}>
    <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY}>{section.title}</TextSectionTitle>
    {section.options.map(option => (
      <Option {...handlers} key={option.filterType} option={option} />
    ))}
  </View>
);

/**
 * `values` is shared by the chips and the "any" text, so both fill the space between the label and
 * the caret and keep the caret at the end of the row.
 */
const styles = StyleSheet.create({
  field: {
    height: SizeTextField,
    justifyContent: 'center',
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
  },
  fieldContent: { flexDirection: 'row', alignItems: 'center' },
  values: { flex: 1, marginLeft: Spacing.InterElementHorizontal },
  divider: { height: 1 },
  option: { minHeight: ElementSize.ButtonHeight },
  section: { marginBottom: Spacing.InterSection },
});
