/*
 * Edits the trailer types, length and weight that nearby loads are matched against. Every change
 * goes to a draft in the store, which TrailerTypeNearbyLoads also writes, so a choice made there
 * shows up here. Saving turns the draft into settings and closes the screen.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { isPowerOnlySelected } from '@/component/loadSearch/form/trailerSelection';
import { TrailerTypeSection } from '@/component/loadSearch/form/truckSections';
import { LengthAndWidthSliders } from '@/component/trucks/LengthAndWidthSliders';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScrollableModalScreenView } from '@/component/ui/layout/ScrollableModalScreenView';
import { SectionWrapper } from '@/component/ui/layout/wrappers';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { saveNearbyLoadsSettings, setNearbyLoadsDraft } from '@/store/loadSearch/actions';
import { EquipmentType } from '@/util/domain/equipment';
import { MAX_PLUS_TRUCK_LENGTH, MAX_PLUS_TRUCK_WEIGHT } from '@/util/domain/truck';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const anyTrailer = [EquipmentType.All];
/**
 * The top value of each slider stands for "no limit". It is used for display and in the draft,
 * while the saved settings hold undefined instead.
 */
const unlimited = { length: MAX_PLUS_TRUCK_LENGTH, weight: MAX_PLUS_TRUCK_WEIGHT };

/** What the loads around the truck have to fit. */
export const NearbyLoadsSettingsScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The draft may be missing, and single fields may be undefined. The defaults on the next line
  // then show any trailer and no limits, without writing them to the draft.
  const draft = useSelector(state => state.loadSearch.nearbyLoads.nearbyLoadsDraft) ?? {};
  const { equipmentTypes = anyTrailer, length = unlimited.length, weight = unlimited.weight } = draft;
  const isPowerOnly = isPowerOnlySelected(equipmentTypes);

  // A power-only choice has no trailer to measure, so length and weight go back to unlimited. This
  // also runs on opening if the draft is already power-only. The sliders are disabled meanwhile,
  // so the limits can't be moved until another trailer type is chosen.
  useEffect(() => {
    if (isPowerOnly) dispatch(setNearbyLoadsDraft(unlimited));
  }, [isPowerOnly, dispatch]);

  // A length left at the maximum is saved as undefined, any lower one as it is; the weight works
  // the same way. The trailer types are taken from the draft itself, so the displayed default of
  // any trailer isn't saved as if it had been chosen.
  const save = () => {
    dispatch(
      saveNearbyLoadsSettings({
        equipmentTypes: draft.equipmentTypes,
        length: length === unlimited.length ? undefined : length,
        weight: weight === unlimited.weight ? undefined : weight,
      }),
    );
    navigatePop(navigation);
  };

  return (
    <ScrollableModalScreenView
      buttonProps={{
        title: t(T.general.save),
        accessibilityLabel: t(T.general.save),
        onPress: save,
        testID: 'save',
      }}
      testID="nearby_loads_settings"
    >
      <SectionWrapper style={styles.form}>
        <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY}>{t(T.loadSearch.truckSpec.title)}</TextSectionTitle>
        <TrailerTypeSection
          onTrailerTypePress={() => navigatePush(navigation, NavigationRoutes.TrailerType)}
          trailerTypes={equipmentTypes}
        />
        <LengthAndWidthSliders
          isDisabled={isPowerOnly}
          length={length}
          onLengthChange={([feet]) => dispatch(setNearbyLoadsDraft({ length: feet }))}
          onWeightChange={([pounds]) => dispatch(setNearbyLoadsDraft({ weight: pounds }))}
          weight={weight}
        />
      </SectionWrapper>
    </ScrollableModalScreenView>
  );
};

const styles = StyleSheet.create({ form: { paddingBottom: Spacing.InterSection } });
