/*
 * The form shared by adding and editing a truck. It keeps no draft of its own: each input builds a
 * new draft from the prop and reports it through onChange, and the caller passes it back in.
 * Whether saving is possible or running is also the caller's decision.
 */
import { StyleSheet } from 'react-native';
import { type TruckDraft, withEquipmentType } from '@/component/trucks/truckDraft';
import { TruckForm } from '@/component/trucks/TruckForm';
import { useTrailerTypeMenu } from '@/component/trucks/useTrailerTypeMenu';
import { useLatest } from '@/component/ui/hooks/rendering';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { EquipmentType } from '@/util/domain/equipment';

type Props = {
  draft: TruckDraft;
  onChange: (draft: TruckDraft) => void;
  canSave: boolean;
  isSaving: boolean;
  onSave: () => void;
  testID: string;
};

export const TruckEditor = ({ draft, onChange, canSave, isSaving, onSave, testID }: Props) => {
  // Starts from the draft of this render and replaces only the named fields. A call marks the
  // draft as changed in EditTruckScreen even if the values are equal, which is why the name field
  // below filters out repeated text; a missing name counts as ''.
  const change = (changes: Partial<TruckDraft>) => onChange({ ...draft, ...changes });
  // The handler closes over draft, so one kept from an earlier render would write old values back
  // over newer ones; useLatest guards against that.
  const openMenu = useTrailerTypeMenu(
    useLatest((type: EquipmentType) => onChange(withEquipmentType(draft, type))),
  );
  return (
    <ScrollableModalScreenView
      buttonProps={{
        accessibilityLabel: t(T.general.save),
        disabled: !canSave,
        isLoading: isSaving,
        onPress: onSave,
        testID: 'save',
        title: t(T.general.save),
      }}
      testID={testID}
    >
      <TruckForm
        equipmentType={draft.equipmentType}
        isDisabled={draft.equipmentType === EquipmentType.PowerOnly}
        length={draft.length}
        name={draft.name}
        onChangeName={name => {
          // Leaving the field reports its text again.
          if (name !== (draft.name ?? '')) change({ name });
        }}
        onLengthChange={([length]) => change({ length })}
        onWeightChange={([weight]) => change({ weight })}
        openMenu={openMenu}
        style={styles.form}
        weight={draft.weight}
      />
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: Spacing.ScreenSide, paddingVertical: Spacing.InterSection },
});
