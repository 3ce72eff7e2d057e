/*
 * Covers the plain functions between app and map page: reading messages, writing calls as
 * statements and finding the stops of a route. None of them needs a web view to run.
 */
import { readMapPageMessage } from './messages';
import { stopsOf } from './routePoints';
import { statementOf } from './statement';

// "constructor" is a name that every object inherits, so a lookup that is not limited to own keys
// would accept it. 1e999 is valid JSON but parses to Infinity, which is a number and yet not
// finite.
test.each([
  ['no JSON', 'onTap'],
  ['no record', 'null'],
  ['another function', '{"func":"constructor"}'],
  ['a missing corner', '{"func":"onTapGroup","minlat":1,"minlong":2,"maxlat":3}'],
  ['a text for a number', '{"func":"onPanZoom","lat":"1","long":2,"fillRadius":3}'],
  ['an endless radius', '{"func":"onPanZoom","lat":1,"long":2,"fillRadius":1e999}'],
])('a message with %s is none', (_, text) => {
  expect(readMapPageMessage(text)).toBeUndefined();
});

// Leaving undefined out would move 41.88 into the place of the list. Pins given as texts keep
// their quotes.
test('a call keeps its places when a list is missing', () => {
  expect(statementOf(['drawSearchArea', undefined, 41.88, -87.63, 150])).toBe(
    'drawSearchArea(undefined, 41.88, -87.63, 150);',
  );
  expect(statementOf(['drawSearchArea', [['41.88', '-87.63', '12']], 41.88, -87.63, 150])).toBe(
    'drawSearchArea([["41.88","-87.63","12"]], 41.88, -87.63, 150);',
  );
  expect(statementOf(['setSelectionBox'])).toBe('setSelectionBox();');
});

// Points come in with longitude first and go out with latitude first. The end of the first leg,
// [-90, 38], is also the start of the second, so two legs make three stops, not four.
test.each([
  [
    'two legs',
    [
      [
        [-87, 41],
        [-90, 38],
      ],
      [
        [-90, 38],
        [-96, 32],
      ],
    ],
    [
      [41, -87],
      [38, -90],
      [32, -96],
    ],
  ],
  [
    'a leg of one point',
    [[[-87, 41]], [[-90, 38]]],
    [
      [41, -87],
      [41, -87],
      [38, -90],
    ],
  ],
  ['a broken point and an empty leg', [[[-87], [-90, 38]], []], [[38, -90]]],
])('stops of %s', (_, legs, stops) => {
  expect(stopsOf(legs)).toEqual(stops);
});
