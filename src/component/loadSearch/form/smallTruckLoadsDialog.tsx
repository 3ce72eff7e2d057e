/*
 * Builds a dialog action whose content lets the user change the trailer types of a search form.
 * The content reads the current types from the store, keeps the taps in local state and passes the
 * result to the request's callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { useSelector } from '@/component/ui/hooks/store';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { RootState } from '@/store/core/types';
import { showDialog } from '@/store/dialog/actions';
import type { EquipmentType } from '@/util/domain/equipment';
import { SmallTrailerOptions } from '@/util/search/pickLists';
import { onTrailerTypeSelected } from './trailerSelection';

/** Where the forms that ask keep their trailer types. */
const filtersAt = {
  'loadSearchForm.filters': (state: RootState) => state.loadSearchForm.filters,
  'companySearchForm.filters': (state: RootState) => state.companySearchForm.filters,
};

/**
 * Neither callback is wrapped here, so whatever has to follow a press, such as closing the dialog,
 * is up to the caller.
 */
export type SmallTruckLoadsRequest = {
  onCancel: () => void;
  onApply: (trailerTypes: EquipmentType[]) => void;
  /**
   * A plain string instead of a selector; only the keys of `filtersAt` are accepted, so a further
   * form needs an entry there first.
   */
  trailerTypesPath: keyof typeof filtersAt;
};

const Content = ({ onCancel, onApply, trailerTypesPath }: SmallTruckLoadsRequest) => {
  const { trailerTypes } = useSelector(filtersAt[trailerTypesPath]);
  // Starts with all types of the search, also those that this list does not offer. They stay
  // selected while others are tapped and are part of what `onApply` gets, unless "any" replaces
  // them.
  const [selection, setSelection] = useState(trailerTypes);
  return (
    <View style={styles.content}>
      <MultiSelectList
        onSelectionChange={type => setSelection(onTrailerTypeSelected(selection, type))}
        options={SmallTrailerOptions}
        selectedKeys={selection}
        testID="small_truck_types"
      />
      <View style={styles.buttons}>
        <TextOnlyButton onPress={onCancel} testID="small_truck_cancel" title={t(T.general.cancel)} />
        <TextOnlyButton
          onPress={() => onApply(selection)}
          testID="small_truck_apply"
          title={t(T.common.apply)}
        />
      </View>
    </View>
  );
};

/** Small loads are posted for several kinds of trucks: offers the ones that the search leaves out. */
export const showSmallTruckLoadsPopupDialog = (request: SmallTruckLoadsRequest) =>
  showDialog({
    title: t(T.common.smallTruckLoadsDialog.title),
    content: t(T.common.smallTruckLoadsDialog.content),
    // Rendered as a component of its own, so that its hooks have a place to live. The dialog's own
    // button list stays empty because the apply button needs the selection, which only `Content`
    // knows.
    renderContent: () => <Content {...request} />,
    buttons: [],
    dismissable: true,
    hasCloseButton: true,
  });

const styles = StyleSheet.create({
  content: { marginTop: Spacing.InterElementVertical },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
});
