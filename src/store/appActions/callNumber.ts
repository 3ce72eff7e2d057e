import { T, t } from '@/i18n/t';
import { showAlert } from '@/platform/alert';
import { Device } from '@/platform/device';
import { openLink } from '@/platform/openLink';
import { AnalyticsEvent, logEvent } from '@/reporting/analytics';
import { addCountryCodeIfNecessary, formatPhoneNumber } from '@/util/number/phone';

type CallablePhone = { number: string; extension?: string | null };

/** A number that names its country is dialled as it is. */
const dialledText = ({ number, extension }: CallablePhone) =>
  (number.startsWith('+') ? number : addCountryCodeIfNecessary(number)) + (extension ? `;${extension}` : '');

const showNumber = ({ number, extension }: CallablePhone) =>
  showAlert(
    `Call number: ${formatPhoneNumber(number)}${extension ? `${t(T.common.phone_ext)} ${extension}` : ''}`,
  );

/** Without an app that dials, the user can still read the number. */
const dial = async (phone: CallablePhone) => {
  const text = dialledText(phone);
  for (const url of [`tel:${text}`, `skype:${text}`]) {
    if (await openLink(url)) return;
  }
  showNumber(phone);
};

/** The press handler of a call button. `source` tells analytics where it stands; `done` hears whether it worked. */
export const callNumber =
  (source: string, phone?: CallablePhone, done?: (isSuccessful: boolean) => void) => async () => {
    if (!phone) return;
    const isPlaced = await dial(phone).then(
      () => true,
      () => {
        showNumber(phone);
        return false;
      },
    );
    const action = Device.isiOS && !isPlaced ? 'call_cancelled' : 'call';
    logEvent(source, action, AnalyticsEvent.PhoneDial);
    done?.(isPlaced);
  };
