/*
 * Lists who is bidding and what the load asks for. The company comes from the store, the trailer,
 * specifications, commodity and notes from the load passed in. Lines about the load vanish when
 * they have no value, whereas the company's name and number fall back to a symbol. The edit link
 * leaves the dialog for the company form.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextContentDetail } from '@/component/ui/text/texts';
import { FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { dismissDialog } from '@/store/dialog/actions';
import { EquipmentSpecification, EquipmentType } from '@/util/domain/equipment';
import type { Load, LoadEquipment } from '@/util/domain/load';
import { equipmentSpecificationsFrom } from '@/util/equipment/specifications';
import { equipmentSpecificationName, equipmentTypeName } from '@/util/equipment/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const texts = T.common.parade.placeBid;

/**
 * An empty text counts as no value, so a list that comes out empty takes its title away with it.
 */
const Line = ({ title, value, testID }: { title: TextKey; value?: string; testID: string }) =>
  value ? (
    <TextContentDetail testID={testID}>
      <TextContentDetail style={styles.bold}>{t(title)}</TextContentDetail>
      {value}
    </TextContentDetail>
  ) : null;

/**
 * Drops empty names first and then repeats, keeping the order of first appearance: "Van", "",
 * "Reefer", "Van" becomes "Van, Reefer".
 */
const listOf = (names: readonly string[]) => [...new Set(names.filter(Boolean))].join(', ');

/**
 * A missing type is looked up as None, so the name function gets a real member of the enum.
 */
const typesOf = (equipments: readonly LoadEquipment[]) =>
  listOf(equipments.map(({ equipmentType }) => equipmentTypeName(equipmentType ?? EquipmentType.None)));

/**
 * Works in two steps: the specifications of one piece of equipment are joined into one text, then
 * listOf joins these texts. Repeats are therefore compared as whole texts, so two trailers with
 * the same specifications in the same order are shown once. Equipment with none gives an empty
 * text, which listOf drops.
 */
const specificationsOf = (equipments: readonly LoadEquipment[]) =>
  listOf(
    equipments.map(({ equipmentSpecifications }) =>
      equipmentSpecificationsFrom(equipmentSpecifications)
        .filter(name => name !== EquipmentSpecification.None)
        .map(equipmentSpecificationName)
        .join(', '),
    ),
  );

/** Who bids, and what the load takes. */
export const LoadBidRequirements = ({ load }: { load: Load }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Selected from the store, so a changed name or number shows up here without a new load being
  // passed.
  const company = useSelector(state => state.company.company);
  // A load without equipment gives two empty lists, and both of their lines disappear.
  const { equipments = [], commodity, notes } = load;
  const editCompany = () => {
    // These lines are shown inside the bid dialog, so it is dismissed before the form is pushed;
    // otherwise it would still be open during the navigation.
    dispatch(dismissDialog());
    navigatePush(navigation, NavigationRoutes.EditCompanyStack);
  };
  return (
    <View style={styles.lines} testID="bid_requirements">
      <View style={styles.company}>
        <View style={styles.filling}>
          <Line
            testID="bid_company"
            title={texts.companyName}
            value={company?.name ?? NO_INFORMATION_SYMBOL}
          />
          <Line
            testID="bid_dot"
            title={texts.companyDOT}
            value={String(company?.usdotNumber ?? NO_INFORMATION_SYMBOL)}
          />
        </View>
        <TappableBoldTextContentDetail
          accessibilityLabel={t(T.dashboard.nearbyLoads.edit)}
          onPress={editCompany}
          testID="edit_company"
        >
          {t(T.dashboard.nearbyLoads.edit)}
        </TappableBoldTextContentDetail>
      </View>
      <Line testID="bid_trailer" title={texts.equipmentTypes} value={typesOf(equipments)} />
      <Line testID="bid_specs" title={texts.equipmentSpecs} value={specificationsOf(equipments)} />
      <Line testID="bid_item" title={texts.commodity} value={commodity} />
      <Line testID="bid_notes" title={texts.equipmentNotes} value={notes} />
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { width: '100%', marginTop: Spacing.InterElementVertical, gap: Spacing.InterListElement },
  company: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  filling: { flex: 1 },
  bold: { fontFamily: FontFamily.Bold },
});
