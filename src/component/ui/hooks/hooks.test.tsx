/*
 * Tests the hooks for automatic refresh, for links and for remembering earlier drawings, each
 * through a small component that hands out what the hook does. The refresh tests replace the
 * clock, the navigation and the app's state, so that time and visibility move only when a test
 * says so. The link tests replace the platform's calls and read the resulting message from the
 * store.
 */
import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { renderInApp } from '@/component/ui/testKit';
import { links } from '@/platform/links';
import { settings } from '@/store/settings';
import { toast } from '@/store/toast';
import { useHasChanged, usePrevious } from './rendering';
import { useUrlLink, useWebsiteUrlLink } from './urlLinks';
import { useAutoRefresh } from './useAutoRefresh';

/** A screen that the test covers and uncovers. */
const createScreen = () => {
  // Sets, so that a listener can be taken out again when its component stops listening.
  const listeners: Record<string, Set<() => void>> = { focus: new Set(), blur: new Set() };
  let isFocused = true;
  // Has just the two members that the focus hooks use, hence the cast.
  const navigation = {
    isFocused: () => isFocused,
    addListener: (event: string, listener: () => void) => {
      listeners[event]?.add(listener);
      return () => listeners[event]?.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const show = (focused: boolean) =>
    act(() => {
      // Must change before the listeners run: they make the hook read `isFocused()` at once, and
      // it would still find the old answer.
      isFocused = focused;
      listeners[focused ? 'focus' : 'blur']?.forEach(listener => listener());
    });
  const Screen = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
  );
  return { Screen, show };
};

describe('automatic refresh', () => {
  const Results = ({ refresh, enabled }: { refresh: () => void; enabled: boolean }) => {
    useAutoRefresh(refresh, enabled);
    return null;
  };
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  /** The app, or the page that holds it, leaves the front and comes back. */
  const bring = (state: AppStateStatus) =>
    act(() => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state)));

  const open = async (enabled = true) => {
    // The hook takes its first app state from here, so a state left by an earlier test would keep
    // the timer from starting.
    Object.assign(AppState, { currentState: 'active' });
    // The clock has to be replaced before the drawing, as the hook starts its timer when it
    // mounts. The two exceptions stay real, so that work queued through them still runs while the
    // clock stands.
    jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
    const refresh = jest.fn();
    const { Screen, show } = createScreen();
    await renderInApp(
      <Screen>
        <Results enabled={enabled} refresh={refresh} />
      </Screen>,
      [settings],
    );
    return { refresh, show };
  };
  afterEach(() => jest.useRealTimers());

  test('comes every 30 seconds while the screen shows, and never while it is covered', async () => {
    const { refresh, show } = await open();
    // With the default interval of 30 seconds, calls fall due at 30 and 60, so 61 seconds give
    // two.
    wait(61);
    expect(refresh).toHaveBeenCalledTimes(2);
    show(false);
    wait(300);
    expect(refresh).toHaveBeenCalledTimes(2);
  });

  // One case on each side of the 30-second interval: 10 seconds away is too short to matter, 31 is
  // longer than one interval.
  test.each([
    [10, 0],
    [31, 1],
  ])('after %d seconds under another screen asks %d times at once', async (seconds, times) => {
    // Without the regular refresh, a call can only come from the return to the screen.
    const { refresh, show } = await open(false);
    show(false);
    wait(seconds);
    show(true);
    expect(refresh).toHaveBeenCalledTimes(times);
  });

  test('rests in the background, makes up for it once, and goes on', async () => {
    const { refresh } = await open();
    bring('background');
    // Ten intervals pass unseen, yet the return brings one call, not ten.
    wait(300);
    expect(refresh).not.toHaveBeenCalled();
    bring('active');
    expect(refresh).toHaveBeenCalledTimes(1);
    // The regular timer runs again after the return, so one more interval brings the second call.
    wait(31);
    expect(refresh).toHaveBeenCalledTimes(2);
  });
});

describe('links', () => {
  afterEach(() => jest.restoreAllMocks());

  const openLink = async (canOpen: boolean, open: () => Promise<void>) => {
    jest.spyOn(links, 'canOpen').mockResolvedValue(canOpen);
    const opened = jest.spyOn(links, 'open').mockImplementation(open);
    // Filled in while `Button` draws, so that the test can press both links without finding
    // anything on the screen.
    let press = () => {};
    const Button = () => {
      const app = useUrlLink();
      const website = useWebsiteUrlLink();
      press = () => {
        app('maps://x', 'Maps')();
        website('example.com', 'Example')();
      };
      return null;
    };
    const { store } = await renderInApp(<Button />, [toast]);
    // The asynchronous `act` lets the promises behind both presses settle before the message is
    // read.
    await act(async () => press());
    return { opened, message: () => store.getState().toast.messageToDisplay };
  };

  test('says which app is missing', async () => {
    const { message } = await openLink(false, () => Promise.reject(new Error('no app')));
    // Both links fail, and the message left in the store is that of the website, which was pressed
    // last.
    expect(message()).toBe('Example app not supported');
  });

  test('says what could not be opened', async () => {
    const { opened, message } = await openLink(true, () => Promise.reject(new Error('refused')));
    // The app's address goes out as it is, while the bare host gets a scheme in front.
    expect(opened.mock.calls).toEqual([['maps://x'], ['https://example.com']]);
    expect(message()).toBe('Unable to open Example website');
  });
});

test('remembers the drawing before', async () => {
  const seen: unknown[] = [];
  const Probe = ({ value }: { value: string }) => {
    seen.push([usePrevious(value), ...useHasChanged(value)]);
    return null;
  };
  const { rerender } = await renderInApp(<Probe value="a" />);
  rerender(<Probe value="b" />);
  // The hooks update their refs after drawing, so each row shows what was known before. The first
  // has no earlier value and gives its own, "a"; the second, drawn with "b", still gives "a".
  expect(seen).toEqual([
    ['a', false],
    ['a', true],
  ]);
});
