import { useSelector } from '@/component/ui/hooks/store';
import { PhoneTypes } from '@/util/domain/application';
import { formatPhoneNumberExt } from '@/util/number/phone';

/** The phone that is to be verified. */
export const usePrimaryPhone = () => {
  const profile = useSelector(({ user }) => user.profile?.payload);
  return {
    id: profile?.primaryPhone?.id ?? '',
    /** Kept on one line. */
    text: formatPhoneNumberExt(profile?.phone, profile?.phoneExt).replace(/ /g, '\u00a0'),
    /** Nobody reads a message there. */
    takesCallsOnly: Boolean(profile?.phoneExt) || profile?.primaryPhone?.lineType === PhoneTypes.Landline,
  };
};
