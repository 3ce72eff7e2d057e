/*
 * Shows the poster of a load as an accordion of titled values. Everything is read from the load
 * passed in and nothing is fetched, so the status is fixed at AVAILABLE. The marks beside the name
 * come from getLoadBrokerStatus, the other values from poster. Links and memberships are drawn by
 * shared helpers that return the render function a row expects.
 */
import { StyleSheet } from 'react-native';
import { renderMcNumberLink, renderTextLink, renderUSDOTNumberLink } from '@/component/companies/links';
import { FavoriteIcon, OnboardedIcon } from '@/component/companies/marks';
import { renderFactorable, renderTiaStatus } from '@/component/companies/memberships';
import type { LoadCardProps } from '@/component/loadDetails/types';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import {
  AccordionItemContentWrapper,
  LoadDetailsValueRow,
  renderLoadDetailsValueRowTextRight,
  SubtitleContainer,
  SubtitleText,
} from '@/component/ui/accordion/pieces';
import { CompanyIcon } from '@/component/ui/icon/people';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentDetailDarkBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { CompanyCategory } from '@/util/domain/business';
import type { Company } from '@/util/domain/company';
import { getLoadBrokerStatus } from '@/util/load/status';
import { stringifyLocation } from '@/util/location/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

/**
 * The street line is left out when missing or empty. The second line drops empty parts before
 * joining, so no stray commas appear: a locationName of "Dallas, TX", no zip code and the country
 * "USA" give "Dallas, TX, USA". With no part at all the line is still drawn, as an empty text.
 */
const Address = ({ address }: Pick<Company, 'address'>) => (
  <>
    {address?.addressLine1 ? (
      <TextContentDetailDarkBold>{address.addressLine1}</TextContentDetailDarkBold>
    ) : null}
    <TextContentDetailDarkBold testID="company_locality">
      {[stringifyLocation(address).locationName, address?.zipCode, address?.country]
        .filter(Boolean)
        .join(', ')}
    </TextContentDetailDarkBold>
  </>
);

/** Who posted the load. */
export const CompanyAccordionCard = ({ load, onCollapse }: Pick<LoadCardProps, 'load' | 'onCollapse'>) => {
  // The poster may be absent, hence the optional reads below. The name row then shows
  // NO_INFORMATION_SYMBOL, as it also does for an empty name, while the subtitle stays blank and
  // the address row draws nothing.
  const { poster } = load;
  // The company header makes the same call for its buttons, so the icons here agree with them as
  // long as both get the same load.
  const { onboarded, isFavorite } = getLoadBrokerStatus(load);
  const title = t(T.loadGeneric.company);
  // Affects only the MC number row, whose helper receives it ahead of the number. A missing
  // category counts as not being a shipper.
  const isShipper = poster?.category === CompanyCategory.ShipperManufacturer;
  // The last two rows treat a missing flag differently: isOcfp is compared with true, so undefined
  // becomes false, while isTia is handed over as it is and its helper can receive undefined.
  return (
    <AccordionItemBase
      accessibilityLabel={title}
      header={title}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={CompanyIcon} />}
      onCollapse={onCollapse}
      status={AccordionInfoStatus.AVAILABLE}
      subtitle={
        <SubtitleContainer>
          <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} style={styles.name}>
            {poster?.name}
          </SubtitleText>
          {onboarded && <OnboardedIcon />}
          {isFavorite && <FavoriteIcon />}
        </SubtitleContainer>
      }
      testID="company_card"
    >
      <AccordionItemContentWrapper style={styles.rows}>
        <LoadDetailsValueRow
          renderRight={renderLoadDetailsValueRowTextRight(
            'company_card_name',
            poster?.name || NO_INFORMATION_SYMBOL,
          )}
          title={t(T.common.load.Company_Name)}
        />
        <LoadDetailsValueRow
          renderRight={() => poster && <Address address={poster.address} />}
          title={t(T.company.address)}
        />
        <LoadDetailsValueRow
          renderRight={renderMcNumberLink(isShipper, poster?.brokerMcNumber)}
          title={t(T.common.mc)}
        />
        <LoadDetailsValueRow
          renderRight={renderUSDOTNumberLink(poster?.usdotNumber)}
          title={t(T.common.usDot)}
        />
        <LoadDetailsValueRow
          renderRight={renderTextLink('company_website', poster?.webSite)}
          title={t(T.company.website)}
        />
        <LoadDetailsValueRow
          renderRight={renderTiaStatus('company_tia', poster?.isTia)}
          title={t(T.company.tia)}
        />
        <LoadDetailsValueRow
          renderRight={renderFactorable('company_factorable', poster?.isOcfp === true)}
          title={t(T.company.factorable)}
        />
      </AccordionItemContentWrapper>
    </AccordionItemBase>
  );
};

/**
 * Shrinking lets a long name be cut short, so that the icons after it keep their place on the
 * line.
 */
const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  rows: { gap: Spacing.InterElementVertical },
});
