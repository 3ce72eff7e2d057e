/*
 * Runs callNumber against faked links, where a set of URL schemes stands for the installed apps,
 * and looks at the opened URLs, the result, the alert and the analytics event. The helper call
 * turns the done callback into a promise, so a test can wait until the event is logged.
 */
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { recordedAnalytics } from '@/reporting/analytics';
import { callNumber } from './callNumber';

jest.mock('@/platform/alert');

afterEach(() => jest.restoreAllMocks());

/** The phone tells of none of its apps, as newer ones do; opening shows which there are. */
const openable = (...schemes: string[]) => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(false);
  return jest.spyOn(links, 'open').mockImplementation(async url => {
    if (!schemes.some(scheme => url.startsWith(scheme))) throw new Error('No app for this');
  });
};

const call = (phone: Parameters<typeof callNumber>[1]) =>
  new Promise<boolean>(resolve => callNumber('LoadDetails', phone, resolve)());

// '8005551234' gets +1 and its extension follows a semicolon; an empty extension adds nothing, and
// a number with + stays as it is.
test.each([
  [{ number: '8005551234', extension: '12' }, 'tel:+18005551234;12'],
  [{ number: '18005551234', extension: '' }, 'tel:+18005551234'],
  [{ number: '+18005551234' }, 'tel:+18005551234'],
  [{ number: '+442079460000' }, 'tel:+442079460000'],
])('%o is dialled', async (phone, url) => {
  const open = openable('tel:', 'skype:');
  await expect(call(phone)).resolves.toBe(true);
  // One opening in all: once tel: works, skype: is not tried.
  expect(open.mock.calls).toEqual([[url]]);
  expect(recordedAnalytics.events.at(-1)?.name).toBe('LoadDetails_call_phoneDial');
});

test('without a dialler another app calls; without any the user sees the number', async () => {
  const open = openable('skype:');
  await call({ number: '8005551234' });
  expect(open).toHaveBeenCalledWith('skype:+18005551234');
  openable();
  // Showing the number counts as success, as dial ends without an error.
  await expect(call({ number: '8005551234', extension: '12' })).resolves.toBe(true);
  expect(showAlert).toHaveBeenCalledWith(expect.stringContaining('(800) 555-1234'));
});

test('a dialler that fails is not taken for a call', async () => {
  openable('tel:').mockRejectedValue(new Error('No permission'));
  // canOpen says yes here, and the failed opening rejects dial instead of ending in a shown number
  // and true.
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  await expect(call({ number: '8005551234' })).resolves.toBe(false);
  expect(showAlert).toHaveBeenCalled();
});
