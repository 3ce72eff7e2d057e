/*
 * Draws one company in a list from nothing but its id. The card reads the company from the store,
 * asks for the details if the name is not there yet, and renders again when they arrive. Until
 * then the helpers work on an empty object, so they must cope with every field missing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { MetaIcons } from '@/component/companies/MetaIcons';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { BaseListItem } from '@/component/ui/list/listItems';
import { TextBody, TextContentDetail, TextTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { getCompanyDetails } from '@/store/companies/actions';
import { getCompanyMetaData, selectCompany } from '@/store/companies/selectors';
import { CompanyCategory } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';
import { stringifyLocation } from '@/util/location/text';
import { NO_INFORMATION_SYMBOL_LONG } from '@/util/misc/values';

/**
 * A shipper without a number gets a text saying that none is required; a shipper that has one is
 * shown like any other company. Elsewhere an absent or empty number becomes the placeholder.
 */
const docketText = ({ brokerMcNumber, category }: Company) => {
  if (!brokerMcNumber && category === CompanyCategory.ShipperManufacturer) {
    return t(T.common.load.shipperMCNotRequired);
  }
  return `${t(T.common.mc)} ${brokerMcNumber || NO_INFORMATION_SYMBOL_LONG}`;
};

/**
 * Joins the parts that exist. With the state 'None' and zip code 75201 the place is empty and gets
 * filtered out, which leaves "75201" and not ", 75201".
 */
const placeText = ({ address }: Company) => {
  if (!address) return '';
  // The service's word for no state.
  const place = address.state === 'None' ? '' : stringifyLocation(address).locationName;
  return [place, address.zipCode].filter(Boolean).join(', ');
};

type Props = { companyId: string; onPress: (companyId: string) => void };

/**
 * The memo helps only while `onPress` stays the same function, so the list should pass a stable
 * callback. The id goes back through it, which lets all rows share one.
 */
export const CompanyCard = memo(({ companyId, onPress }: Props) => {
  // The fallback stands outside the selector, which would otherwise return a new object at every
  // call.
  const company = useSelector(state => selectCompany(state, companyId)) ?? {};
  // A missing name is taken as the sign that the details have not been loaded.
  const isNameless = !company.name;

  useNeeds(() => [isNameless && getCompanyDetails(companyId)], []);

  return (
    <BaseListItem>
      <Touchable
        accessibilityLabel={company.name}
        onPress={() => onPress(companyId)}
        testID={`company_${companyId}`}
      >
        <View style={styles.card}>
          <TextBody color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
            {docketText(company)}
          </TextBody>
          <View style={styles.row}>
            <TextTitle numberOfLines={1} style={styles.name}>
              {company.name}
            </TextTitle>
            <MetaIcons {...getCompanyMetaData(company)} />
          </View>
          <TextContentDetail numberOfLines={1}>{placeText(company)}</TextContentDetail>
        </View>
      </Touchable>
    </BaseListItem>
  );
});
// An arrow function passed straight to `memo` has no name of its own for React's developer tools
// to show.
CompanyCard.displayName = 'CompanyCard';

const styles = StyleSheet.create({
  card: { paddingHorizontal: Spacing.ScreenSide, paddingVertical: Spacing.ElementPaddingVertical },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
});
