/*
 * Checks what an accordion card shows and reports in each status, and how often it tells that it
 * has opened. Both tests render through open, which supplies a header, a subtitle and one line of
 * content.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { Text } from '@/component/ui/text/Text';
import { AccordionInfoStatus, AccordionItemBase } from './AccordionItemBase';

const { LOADING, AVAILABLE, UNAVAILABLE } = AccordionInfoStatus;

/**
 * The given props come last and so override the defaults. The returned press acts on the header,
 * and onPress records what the card reports.
 */
const open = async (props: Partial<Parameters<typeof AccordionItemBase>[0]>) => {
  const onPress = jest.fn();
  await renderInApp(
    <AccordionItemBase header="Route" onPress={onPress} subtitle={<Text>Two stops</Text>} {...props}>
      <Text>The stops</Text>
    </AccordionItemBase>,
  );
  return { onPress, press: () => fireEvent.press(screen.getByTestId('accordion_header')) };
};

// Each row holds a name, the props, the subtitle expected before any press, and whether a press
// opens the card.
test.each([
  ['loading', { status: LOADING }, 'Loading details...', false],
  ['available', { status: AVAILABLE }, 'Two stops', true],
  ['without status', {}, 'Two stops', true],
  ['missing', { status: UNAVAILABLE }, 'Not available', false],
  [
    'missing, with something to say',
    { status: UNAVAILABLE, customUnavailableSubtitle: 'Ask the broker', hasContentWhenUnavailable: true },
    'Ask the broker',
    true,
  ],
])('%s', async (_, props, subtitle, canOpen) => {
  const { press, onPress } = await open(props);
  expect(screen.getByText(subtitle)).toBeTruthy();
  expect(screen.queryByText('The stops')).toBeNull();
  press();
  expect(screen.queryAllByText('The stops')).toHaveLength(canOpen ? 1 : 0);
  // An opening press reports true exactly once; a blocked header reports nothing.
  expect(onPress.mock.calls).toEqual(canOpen ? [[true]] : []);
});

test('tells once that it has opened, and not again while it stays open', async () => {
  const onCollapse = jest.fn();
  // With autoExpand the content is there without a press, ready to receive layout events.
  await open({ autoExpand: true, onCollapse });
  const layout = { nativeEvent: { layout: { height: 100 } } };
  fireEvent(screen.getByTestId('accordion_content'), 'layout', layout);
  fireEvent(screen.getByTestId('accordion_content'), 'layout', layout);
  expect(onCollapse).toHaveBeenCalledTimes(1);
});
