/*
 * Shows the kit's selection controls on one page, wired to just enough local state to react:
 * checkbox and radio lists, a switch, chips and a stepper. The two lists draw on the same options
 * but keep their selections apart. The switch and the Full and Partial chips read and write one
 * flag, so changing one moves the others. The stepper's progress is a step key, and a press on a
 * step's check works out the next one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SortHighLowBaseChip } from '@/component/ui/chip/BaseChip';
import { CancelableChip } from '@/component/ui/chip/CancelableChip';
import { ActionChip, ChoiceChip, InputChip } from '@/component/ui/chip/chips';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { TextWithAction, TextWithCheckbox } from '@/component/ui/layout/stepContents';
import { BaseStepper } from '@/component/ui/layout/Stepper';
import { previousKey } from '@/component/ui/layout/stepperRows';
import { SimpleCheckbox } from '@/component/ui/selection/Checkbox';
import { NativeSwitchCheckBox } from '@/component/ui/selection/NativeSwitchCheckBox';
import { MultiSelectList, RadioList } from '@/component/ui/selection/selectLists';

/**
 * The index serves as id, key and value alike, so the selections below hold plain positions: 1 is
 * Reefer.
 */
const equipment = ['Dry van', 'Reefer', 'Flatbed with tarps, chains and straps'].map((displayValue, id) => ({
  id,
  key: id,
  value: id,
  displayValue,
}));
const steps = [
  { key: 'available', title: 'Available' },
  { key: 'booked', title: 'Booked' },
  { key: 'picked', title: 'Pickup complete' },
  { key: 'delivered', title: 'Delivered' },
];

export const Choices = () => {
  const [keys, setKeys] = useState([1]);
  const [only, setOnly] = useState(0);
  const [isOn, setOn] = useState(true);
  // Holds the key of a step, not its position, so it has to match a key in steps.
  const [progress, setProgress] = useState<string | undefined>('booked');
  // Removes a selected id and appends an unselected one, in a new array each time: from [1],
  // toggling 2 gives [1, 2], and toggling 1 then gives [2]. The order is that of selection, not of
  // the options.
  const toggle = (id: number) => setKeys(keys.includes(id) ? keys.filter(key => key !== id) : [...keys, id]);
  return (
    <ScrollableScreenView>
      <View style={styles.column}>
        <MultiSelectList
          onSelectionChange={toggle}
          options={equipment}
          selectedKeys={keys}
          testID="several"
        />
        <RadioList
          onSelectionChange={setOnly}
          options={equipment.map(option => ({ ...option, subtitle: 'Weighs up to 45,000 lbs' }))}
          selectedKey={only}
          testID="one"
        />
        <NativeSwitchCheckBox
          accessibilityLabel="Notify me"
          isChecked={isOn}
          onPress={() => setOn(!isOn)}
          testID="notify"
          title="Notify me"
        />
        <View style={styles.row}>
          <SimpleCheckbox isChecked isDisabled />
          <SimpleCheckbox isDisabled />
        </View>
        <View style={styles.row}>
          <ChoiceChip onSelected={() => setOn(true)} selected={isOn} title="Full" />
          <ChoiceChip onSelected={() => setOn(false)} selected={!isOn} title="Partial" />
          <SortHighLowBaseChip accessibilityLabel="Sort" shouldDisplaySortHigh />
          <SortHighLowBaseChip accessibilityLabel="Sort" />
        </View>
        <View style={styles.row}>
          <ActionChip selected title="Sort: Age" />
          <ActionChip title="Filter" />
        </View>
        <View style={styles.row}>
          <InputChip title="Reefer" />
          <InputChip isMatching={false} title="42,000 lbs" />
          <InputChip title="IL" />
        </View>
        <View style={styles.row}>
          <CancelableChip items={['Dry van', 'Reefer', 'Flatbed']} testID="filter" title="Equipment" />
          <CancelableChip title="With rate only" />
        </View>
      </View>
      <BaseStepper
        data={steps.map(step => ({
          ...step,
          // Pressing the check of the current step takes progress back through previousKey;
          // pressing another one jumps straight to it, in either direction. From booked, a press
          // on delivered sets delivered without passing picked.
          onPressCheck: () => setProgress(step.key === progress ? previousKey(steps, step.key) : step.key),
          // Only booked has content. The stepper supplies isDisabled, which is handed on so that
          // the action and the checkbox follow the state of their step.
          renderContent: ({ isDisabled }) =>
            step.key === 'booked' ? (
              <>
                <TextWithAction
                  actionTitle="Upload"
                  isDisabled={isDisabled}
                  text="Add the rate confirmation so that it is at hand when you get paid"
                />
                <TextWithCheckbox isChecked isDisabled={isDisabled} text="Tell the broker" />
              </>
            ) : null,
        }))}
        selectedProgress={progress}
      />
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  column: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
});
