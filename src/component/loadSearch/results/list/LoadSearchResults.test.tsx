/*
 * Renders the whole result list around made-up loads and checks how it behaves: how few cards it
 * draws, when it asks for the next page, how it guards against double taps, which message it shows
 * and how new loads are announced. Results wires the sections and the scroll hook as a screen
 * would and lets a test replace single props. The spies and the record of drawings are shared by
 * the tests, so they are emptied before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { settings } from '@/store/settings';
import { type Load, LoadStatus } from '@/util/domain/load';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import { LoadSearchResults, type LoadSearchResultsProps } from './LoadSearchResults';
import { useLoadSearchResultsSections } from './sections';
import { LoadSearchStatus } from './status';
import { useScroll } from './useScroll';

const drawings: string[] = [];

/** Tells when its card is drawn: only then does anybody ask for the places. */
const load = (index: number, fields: Partial<Load> = {}): Load => {
  const id = `load${index}`;
  return {
    id,
    status: LoadStatus.Online,
    // A getter records the reading itself. Copying such a load with a spread would read it as well
    // and count as a drawing.
    get originLocation() {
      drawings.push(id);
      return undefined;
    },
    ...fields,
  };
};
const loads = Array.from({ length: 1000 }, (_, index) => load(index));

type Given = Partial<Omit<LoadSearchResultsProps, 'sections' | 'scroll'>>;

const request = createDefaultLoadSearchRequest();
const none = { loads: [], isLastResult: false };
const calls = {
  searchLoads: jest.fn(),
  nextSearchLoads: jest.fn(),
  onLoadPress: jest.fn(),
  removeLoad: jest.fn(),
  showSimilarLoads: jest.fn(),
};

/**
 * The sections are derived from the same loads that are passed on, and similar loads enter them
 * only while they are to be shown. The given props are spread last, so they win over the defaults.
 */
const Results = (given: Given) => {
  const loadsInfo = given.loadsInfo ?? { loads, isLastResult: false };
  const similarLoadsInfo = given.similarLoadsInfo ?? none;
  const sections = useLoadSearchResultsSections(
    loadsInfo,
    given.shouldShowSimilarLoads ? similarLoadsInfo : undefined,
  );
  return (
    <LoadSearchResults
      {...calls}
      isBackhauls={false}
      isLoading={false}
      loadSearchStatus={LoadSearchStatus.DISPLAY_LOADS}
      loadsInfo={loadsInfo}
      newLoadIds={[]}
      scroll={useScroll(sections, false)}
      searchRequest={request}
      sections={sections}
      shouldHideSimilarButtons={false}
      shouldShowSimilarLoads={false}
      similarLoadsInfo={similarLoadsInfo}
      totalLoadsCount={loadsInfo.loads.length}
      {...given}
    />
  );
};

/** The list draws a few rows with each frame. */
const drawAll = async () => {
  // The frames are awaited one after the other, as each may bring rows that lead to further
  // drawing.
  for (let frame = 0; frame < 20; frame++) await act(() => new Promise(requestAnimationFrame));
};

const show = async (given: Given = {}) => {
  const shown = await renderInApp(<Results {...given} />, [settings]);
  await drawAll();
  return shown;
};

const scrollTo = async (y: number) => {
  fireEvent.scroll(screen.getByTestId('load_list'), { nativeEvent: { contentOffset: { y } } });
  await drawAll();
};

beforeEach(() => {
  jest.clearAllMocks();
  // Emptied in place, because the getters of all loads hold on to this one array.
  drawings.length = 0;
});

test('of a thousand loads only those around the window are drawn, and one change draws one', async () => {
  const { rerender } = await show();
  expect(new Set(drawings).size).toBeLessThan(30);
  drawings.length = 0;
  // The other 999 loads stay the same objects, which is what lets their cards skip the drawing.
  const changed = loads.map((old, index) => (index === 2 ? load(2, { weight: 40000 }) : old));
  rerender(<Results loadsInfo={{ loads: changed, isLastResult: false }} />);
  await drawAll();
  expect([...new Set(drawings)]).toEqual(['load2']);
});

test('the next page is asked for once near the end; when it fails, the user asks', async () => {
  const loadsInfo = { loads: loads.slice(0, 20), isLastResult: false };
  const { rerender } = await show({ loadsInfo });
  expect(calls.nextSearchLoads).not.toHaveBeenCalled();
  // Both positions lie near the end of the 20 loads, so the second scroll would ask again if the
  // list did not remember its first request.
  await scrollTo(2500);
  await scrollTo(2600);
  expect(calls.nextSearchLoads).toHaveBeenCalledTimes(1);

  // After a failure scrolling no longer asks, and only the button does. The cards must outlive the
  // failure.
  rerender(<Results didNextPageFail loadsInfo={loadsInfo} />);
  await drawAll();
  await scrollTo(2700);
  expect(calls.nextSearchLoads).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Try again'));
  expect(calls.nextSearchLoads).toHaveBeenCalledTimes(2);
  expect(screen.queryAllByTestId('load_item').length).toBeGreaterThan(0);
});

test('two quick taps open one load, and no other until its details show', async () => {
  await show();
  // Faked only after the list is shown, since drawAll waits for real frames.
  jest.useFakeTimers({ now: Date.now() });
  const cards = screen.getAllByTestId('load_item_touchable');
  const press = (index: number) => cards[index] && fireEvent.press(cards[index]);
  press(0);
  press(1);
  // The pause of 2000 ms is over, so the next press is stopped only by the details that have not
  // shown yet.
  act(() => void jest.advanceTimersByTime(2100));
  press(1);
  expect(calls.onLoadPress.mock.calls.map(([{ id }]) => id)).toEqual(['load0']);
  // The second argument of onLoadPress is the callback that reports the details as shown. The
  // clock then moves on again, because the press that was dropped may have started a new pause.
  calls.onLoadPress.mock.calls[0]?.[1]();
  act(() => void jest.advanceTimersByTime(2100));
  press(1);
  expect(calls.onLoadPress.mock.calls.map(([{ id }]) => id)).toEqual(['load0', 'load1']);
  jest.useRealTimers();
});

const { ERROR, LOADING } = LoadSearchStatus;
/**
 * The total must be 0 as well, since the loading page depends on it and not on the list of loads.
 */
const noLoads = { loadsInfo: { loads: [], isLastResult: true }, totalLoadsCount: 0 };

test.each<[string, Given, string, string?]>([
  ['a failed search', { ...noLoads, loadSearchStatus: ERROR }, 'Unable to process your request', 'Try again'],
  ['no results', noLoads, 'No exact loads found', 'Show similar loads'],
  [
    'no similar loads either',
    { ...noLoads, shouldShowSimilarLoads: true, similarLoadsInfo: { loads: [], isLastResult: true } },
    "You've reached the end",
    'Edit search',
  ],
  [
    'no similar backhauls',
    {
      ...noLoads,
      isBackhauls: true,
      shouldShowSimilarLoads: true,
      similarLoadsInfo: { loads: [], isLastResult: true },
    },
    'No similar loads',
    'Hide similar loads',
  ],
])('%s', async (_, given, text, button) => {
  await show(given);
  expect(screen.getByText(text)).toBeTruthy();
  if (button) expect(screen.getByLabelText(button)).toBeTruthy();
});

test('a first search shows that it is under way', async () => {
  await show({ ...noLoads, loadSearchStatus: LOADING });
  expect(screen.getByTestId('loading_loads')).toBeTruthy();
});

// Load 500 starts far below the window, so the button points down; at 150,000 the window is past
// it and the button points up. With 185 to a row the load lies near 92,500, and once it was in
// view there the button stays away, even back at the top.
test('new loads out of view can be reached until they were seen', async () => {
  const fresh = load(500, { isFromAutorefresh: true, age: 1, fetchedAt: Math.floor(Date.now() / 1000) });
  const loadsInfo = { loads: loads.map(old => (old.id === fresh.id ? fresh : old)), isLastResult: false };
  await show({ loadsInfo, newLoadIds: [fresh.id] });
  expect(screen.getByTestId('new_loads_down')).toBeTruthy();
  await scrollTo(150_000);
  expect(screen.getByTestId('new_loads_up')).toBeTruthy();
  await scrollTo(500 * 185);
  await scrollTo(0);
  expect(screen.queryByLabelText('New loads')).toBeNull();
});
