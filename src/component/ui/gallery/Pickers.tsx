/*
 * Shows picker controls inside a view with three tabs, and an apply button below them. All choices
 * live in the state of the one component, and each control gets its value from there and reports
 * changes back. The tabs share one scene, so a choice made under one tab is also there under the
 * others.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CalendarIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { ApplyButton } from '@/component/ui/picker/ApplyButton';
import { Dropdown } from '@/component/ui/picker/Dropdown';
import { FakePickerTextField } from '@/component/ui/picker/FakePickerField';
import { Slider } from '@/component/ui/picker/Slider';
import { StyledTabView } from '@/component/ui/picker/StyledTabView';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';

/**
 * The options of all three sliders. The start values below (10 and 48, 28, 20 and 40) are all
 * taken from this list.
 */
const lengths = [5, 10, 20, 28, 40, 48, 53];
const fees = ['Flat fee', 'Percentage of the rate', 'None'];
const routes = [
  { key: 'all', title: 'All', testID: 'tab_all' },
  { key: 'new', title: 'New', testID: 'tab_new', badgeCount: 12 },
  { key: 'old', title: 'Archive', testID: 'tab_old' },
];

export const Pickers = () => {
  const { width } = useWindowDimensions();
  // Two numbers make a range from one end to the other; the text above the slider joins them as
  // "10 to 48".
  const [range, setRange] = useState([10, 48]);
  // A list of one number, as the slider takes its values as an array even for a single choice.
  const [weight, setWeight] = useState([28]);
  // A position in `fees`, not the text itself: 0 is "Flat fee". Reordering that list changes what
  // is selected at the start.
  const [fee, setFee] = useState(0);
  // Pressing the field sets "Today" without opening a calendar. The clear button is offered only
  // while there is a date to clear.
  const [date, setDate] = useState('Tomorrow');
  const [index, setIndex] = useState(0);
  // Takes no notice of the route it is called for, which is why the tabs look alike. The last
  // slider is disabled and has fixed values, so it does not follow `weight` although it shares
  // that setter.
  const scene = () => (
    <View style={styles.column}>
      <FakePickerTextField
        accessibilityLabel="Pick-up date"
        icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CalendarIcon} />}
        label="Pick-up date"
        onClear={() => setDate('')}
        onPress={() => setDate('Today')}
        showClearButton={date !== ''}
        testID="date"
        value={date}
      />
      <FakePickerTextField hasRightArrow isError label="Trip length" value="Any" />
      <View style={styles.dropdown}>
        <Dropdown
          accessibilityLabel="Dispatch fee"
          items={fees}
          onItemSelect={(_item, position) => setFee(position)}
          selectedItemIndex={fee}
          testID="fee"
          title="Dispatch fee"
        />
      </View>
      <TextContent testID="range">{range.join(' to ')}</TextContent>
      <Slider
        accessibilityLabel="Length"
        onChange={setRange}
        optionsArray={lengths}
        testID="length"
        values={range}
      />
      <Slider accessibilityLabel="Weight" onChange={setWeight} optionsArray={lengths} values={weight} />
      <Slider
        accessibilityLabel="Width"
        isDisabled
        onChange={setWeight}
        optionsArray={lengths}
        values={[20, 40]}
      />
    </View>
  );
  return (
    <ScreenView>
      <StyledTabView
        initialLayout={{ width }}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={scene}
      />
      <ApplyButton onPress={() => undefined} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  column: { padding: 16, gap: 16 },
  dropdown: { height: 56 },
});
