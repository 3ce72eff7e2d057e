/*
 * Checks that an image which stays mounted while its address changes asks for the new picture,
 * shows the loading indicator meanwhile and draws the data once the store has it. The test
 * dispatches the result itself instead of waiting for a fetch.
 */
import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { imageCache } from '@/store/imageCache';
import { fetchedImage } from '@/store/imageCache/actions';
import { CachedImage } from './CachedImage';

/**
 * Both checks are needed: `in` lets TypeScript read the address, and the type leaves out other
 * actions that may carry one.
 */
const fetched = (actions: readonly { type: string }[]) =>
  actions.flatMap(action => ('imageURL' in action && action.type === 'FETCH_IMAGE' ? [action.imageURL] : []));

test('fetches the logo of each row that a list recycles, and shows it when it is there', async () => {
  const { store, actions, rerender } = await renderInApp(<CachedImage image="https://a/1" testID="logo" />, [
    { slices: imageCache.slices },
  ]);
  // As in a recycled row, the component stays mounted, so only the changed address can cause the
  // second fetch.
  rerender(<CachedImage image="https://a/2" testID="logo" />);
  expect(fetched(actions)).toEqual(['https://a/1', 'https://a/2']);
  expect(screen.getByTestId('loading')).toBeTruthy();

  // `void` keeps the callback from returning what `dispatch` returns, which `act` might take for
  // something to await.
  act(() => void store.dispatch(fetchedImage('https://a/2', { success: true, payload: 'R0lG' })));
  expect(screen.queryByTestId('loading')).toBeNull();
  expect(screen.getByTestId('logo').props.source).toEqual({ uri: 'data:image/gif;base64,R0lG' });
});
