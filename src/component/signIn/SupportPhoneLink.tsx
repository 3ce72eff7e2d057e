import { callNumber } from '@/store/appActions/callNumber';
import { GENERAL_CONTACT_PHONE_NUMBER, GENERAL_CONTACT_PHONE_NUMBER_FORMATTED } from '@/util/domain/links';
import { TextLink } from './TextLink';

/** The number of our support inside of a sentence. `source` tells analytics where it stands. */
export const SupportPhoneLink = ({ source }: { source: string }) => (
  <TextLink
    accessibilityLabel={GENERAL_CONTACT_PHONE_NUMBER_FORMATTED}
    onPress={callNumber(source, { number: GENERAL_CONTACT_PHONE_NUMBER })}
    testID="support_phone"
  >
    {GENERAL_CONTACT_PHONE_NUMBER_FORMATTED}
  </TextLink>
);
