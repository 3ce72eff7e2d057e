/*
 * Offers the states and provinces of the USA and Canada in a section that folds out, grouped by
 * region. The selection belongs to the parent: a single state is reported by its code, a region as
 * the complete new list, and both come back as selectedStates. A message above the regions shows
 * the count against the maximum and can clear the choice.
 */
import { StyleSheet } from 'react-native';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { StatesRegionsIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { CanadaRegionOptions, type RegionOption, USARegionOptions } from '@/util/search/regions';
import { CheckboxWithChips } from './CheckboxWithChips';
import { toggleRegion } from './statesSelection';
import { WarningMessageWithClearButton } from './WarningMessageWithClearButton';

type Props = {
  autoExpand: boolean;
  /** 0 for none. */
  maxStateSelectionCount: number;
  selectedStates: readonly string[];
  /**
   * Gets just the pressed code; adding or removing it is up to the parent.
   */
  onStatePress: (code: string) => void;
  /**
   * Gets the whole selection after the change, not only the codes of the region.
   */
  onChangeStates: (codes: string[]) => void;
  /**
   * Not used for the layout, only handed back through onCollapse.
   */
  itemIndex: number;
  /** The section has finished opening. */
  onCollapse: (itemIndex: number) => void;
  clearLocation: () => void;
  onPress: (wasCollapsed: boolean) => void;
};

const { statesProvincesRegions, usaRegions, canadaRegions } = T.locationPicker.options;

export const MergedStatesRegionsSelectorAccordion = ({
  autoExpand,
  maxStateSelectionCount,
  selectedStates,
  onStatePress,
  onChangeStates,
  itemIndex,
  onCollapse,
  clearLocation,
  onPress,
}: Props) => {
  const title = t(statesProvincesRegions);
  // The region's box is derived, not stored: it is ticked once all its codes are selected, so
  // ticking the last missing chip ticks the box too, and removing one unticks it. A code listed in
  // two regions would show as chosen in both.
  const renderRegion = ({ id, key, value: region }: RegionOption) => (
    <CheckboxWithChips
      chips={region.map(code => ({
        label: code,
        isChecked: selectedStates.includes(code),
        onClick: onStatePress,
      }))}
      handleChange={() => onChangeStates(toggleRegion(selectedStates, region))}
      id={id}
      isChecked={region.every(code => selectedStates.includes(code))}
      key={key}
      label={key}
    />
  );
  // The maximum counts as passed only above it: with 5 allowed, five states give false and six
  // give true. With 0 it is false for any number. Clearing is disabled while nothing is selected.
  return (
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.line}>
      <AccordionItemBase
        accessibilityLabel={title}
        autoExpand={autoExpand}
        header={title}
        iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={StatesRegionsIcon} />}
        isStateAccordion
        onCollapse={() => onCollapse(itemIndex)}
        onPress={onPress}
        status={AccordionInfoStatus.AVAILABLE}
      >
        <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.body}>
          <WarningMessageWithClearButton
            isClearingDisabled={selectedStates.length === 0}
            maxStateSelectionCount={maxStateSelectionCount}
            maxStatesSelected={maxStateSelectionCount > 0 && selectedStates.length > maxStateSelectionCount}
            onClearLocation={clearLocation}
            selectedStatesCount={selectedStates.length}
          />
          <TextContentBold>{t(usaRegions)}</TextContentBold>
          {USARegionOptions.map(renderRegion)}
          <TextContentBold style={styles.nextTitle}>{t(canadaRegions)}</TextContentBold>
          {CanadaRegionOptions.map(renderRegion)}
        </ColoredView>
      </AccordionItemBase>
    </ColoredBorder>
  );
};

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1 },
  body: { paddingHorizontal: Spacing.ScreenSide, paddingBottom: Spacing.InterSection },
  nextTitle: { marginTop: Spacing.InterElementVertical },
});
