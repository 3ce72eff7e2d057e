/*
 * Lets the user choose trailer types on a screen of their own. The choice lives in local state,
 * starts from the types passed in and runs through `onTrailerTypeSelected` at each tap; only the
 * apply button hands it to the caller and goes back.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { SectionWrapper } from '@/component/ui/layout/wrappers';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ApplyButton } from '@/component/ui/picker/ApplyButton';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { EquipmentType } from '@/util/domain/equipment';
import { TrailerOptions } from '@/util/search/pickLists';
import { navigatePop } from '@/wiring/navigateUtil';
import { onTrailerTypeSelected } from './trailerSelection';

const { equipmentTitle } = T.loadSearch.trailerType;
/**
 * The titles are translated once, when the module loads. `name` serves as React key and as part of
 * the test ID, so it has to differ between the groups.
 */
const groups = [
  { name: 'types', title: t(equipmentTitle.types), options: TrailerOptions.types },
  { name: 'popular', title: t(equipmentTitle.popular), options: TrailerOptions.popular },
  { name: 'other', title: t(equipmentTitle.other), options: TrailerOptions.other },
];

type Props = {
  /** As it was when the screen opened. */
  trailerTypes: readonly EquipmentType[];
  /**
   * Called once per press of the button with the whole selection, not with the changes.
   */
  onApply: (trailerTypes: EquipmentType[]) => void;
};

/** A whole screen. Leaving it without the button changes nothing. */
export const TrailerTypePicker = ({ trailerTypes, onApply }: Props) => {
  const navigation = useNavigation();
  // Copies the list because the prop is readonly. The initializer runs on the first render only,
  // so a later change of `trailerTypes` does not overwrite what the user has tapped.
  const [selection, setSelection] = useState(() => [...trailerTypes]);
  // Hands the selection over first and leaves the screen afterwards, so the caller has the new
  // types before the form is back in view.
  const apply = () => {
    onApply(selection);
    navigatePop(navigation);
  };
  // All groups share one selection. A tap in one group can therefore change another: choosing a
  // type removes "any" wherever that is listed.
  return (
    <ScreenView testID="trailer_type_screen">
      <ScrollableContainer contentContainerStyle={styles.list}>
        {groups.map(({ name, title, options }) => (
          <SectionWrapper key={name}>
            <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY}>{title}</TextSectionTitle>
            <MultiSelectList
              onSelectionChange={type => setSelection(onTrailerTypeSelected(selection, type))}
              options={options}
              selectedKeys={selection}
              testID={`trailer_types_${name}`}
            />
          </SectionWrapper>
        ))}
      </ScrollableContainer>
      <ApplyButton onPress={apply} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ list: { paddingBottom: Spacing.InterSection } });
