/*
 * Presses through the not booked path of the feedback dialog and checks both what the parent is
 * told and what reaches the store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { loadDetails } from '@/store/loadDetails';
import { navigation } from '@/store/navigation';
import { partners } from '@/store/partners';
import { user } from '@/store/user';
import { LoadFeedbackDialog } from './LoadFeedbackDialog';

test('tells why a load was not booked', async () => {
  const onClose = jest.fn();
  const { actions } = await renderInApp(
    <LoadFeedbackDialog
      isVisible
      loadID="A"
      loadMetadata={undefined}
      onClose={onClose}
      shouldPromptForFuelAdvance
    />,
    [loadDetails, navigation, partners, user],
  );
  fireEvent.press(screen.getByTestId('not_booked'));
  // The test ID ends in the category's own value, which is also the path expected in the request
  // below.
  fireEvent.press(screen.getByTestId('reason_/isLowPayRate'));
  // True, because picking a reason counts as an answer.
  expect(onClose).toHaveBeenCalledWith(true);
  expect(actions).toContainEqual(
    expect.objectContaining({
      loadID: 'A',
      loadFeedbackRequest: expect.objectContaining({ path: '/isLowPayRate' }),
    }),
  );
});
