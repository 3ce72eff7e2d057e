/*
 * Makes the drawers for a company's registration numbers and its website. Each exported function
 * takes the value now and returns a function without arguments that draws it later, which is the
 * shape `DetailsTable` wants for `render`. The hooks sit in the components `RegistryNumber` and
 * `Website`, not in the drawers, because a table calls a drawer as a plain function. Missing
 * values become plain text and the others become links.
 */
import { useUrlLink, useWebsiteUrlLink } from '@/component/ui/hooks/urlLinks';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextContentDetailDarkBold } from '@/component/ui/text/texts';
import { T, t } from '@/i18n/t';
import { getMCLink, getUSDOTLink } from '@/util/domain/links';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

type Value = string | number | null | undefined;

/**
 * Catches `null`, `undefined`, an empty string and one of blanks alone. The number 0 counts as
 * missing too, but the string '0' does not.
 */
const isMissing = (value: Value) => !value || String(value).trim() === '';

const PlainValue = ({ testID, text = NO_INFORMATION_SYMBOL }: { testID: string; text?: string }) => (
  <TextContentDetailDarkBold testID={testID}>{text}</TextContentDetailDarkBold>
);

type RegistryProps = { testID: string; name: string; number: Value; link: (number: string) => string };

const RegistryNumber = ({ testID, name, number, link }: RegistryProps) => {
  // Stands before the early return because hooks must run in the same order on each render, also
  // when the number arrives later.
  const open = useUrlLink();
  if (isMissing(number)) return <PlainValue testID={testID} />;
  // One trimmed text serves the link, the label and the screen: ' 123 ' is shown and looked up as
  // '123'.
  const text = String(number).trim();
  return (
    <TappableBoldTextContentDetail
      accessibilityLabel={`${name} ${text}`}
      onPress={open(link(text), name)}
      testID={testID}
    >
      {text}
    </TappableBoldTextContentDetail>
  );
};

const Website = ({ testID, address }: { testID: string; address?: string | null }) => {
  const open = useWebsiteUrlLink();
  // `!address` looks superfluous beside `isMissing`, but it is what narrows the type to `string`
  // for the lines below.
  if (!address || isMissing(address)) return <PlainValue testID={testID} />;
  return (
    <TappableBoldTextContentDetail
      accessibilityLabel={`${t(T.company.website)} ${address}`}
      onPress={open(address, 'company link')}
      testID={testID}
    >
      {address}
    </TappableBoldTextContentDetail>
  );
};

// Drawers of the values of a row.

/** Opens the carrier's record in the public register; a shipper needs no MC number. */
export const renderMcNumberLink = (isShipper: boolean, mcNumber: Value) => () =>
  isShipper && isMissing(mcNumber) ? (
    <PlainValue testID="mc_number" text={t(T.common.load.shipperMCNotRequired)} />
  ) : (
    <RegistryNumber link={getMCLink} name={t(T.common.mc)} number={mcNumber} testID="mc_number" />
  );

/**
 * Makes no exception for shippers: a missing number is shown as the sign for no information.
 */
export const renderUSDOTNumberLink = (usdotNumber: Value) => () => (
  <RegistryNumber link={getUSDOTLink} name={t(T.common.usDot)} number={usdotNumber} testID="usdot_number" />
);

export const renderTextLink = (testID: string, website?: string | null) => () => (
  <Website address={website} testID={testID} />
);
