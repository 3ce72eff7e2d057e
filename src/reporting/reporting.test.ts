/*
 * Checks the names given to analytics events and the contents of crash reports. The report tests
 * read the newest entry of the shared recordedReports list, which keeps growing from test to test.
 */
import { eventName } from './analytics';
import { AppStateLogger } from './appStateLogger';
import { recordedReports } from './crashReporter';
import { reportError } from './reportError';

describe('analytics event names', () => {
  // The label is kept whole and the front is cut to make room. In the second row 22 characters
  // remain before the 10 of `_phoneDial`, and a label of 33 letters leaves nothing but the
  // underscore.
  test.each([
    ['Load Search', 'Apply filters!', 'click', 'LoadSearch_Applyfilters_click'],
    ['LoadDetails_more_details', 'call_cancelled', 'phoneDial', 'LoadDetails_more_detai_phoneDial'],
    ['Any', 'thing', 'a'.repeat(33), `_${'a'.repeat(33)}`],
  ])('%s / %s / %s', (category, action, label, name) => {
    expect(eventName(category, action, label)).toBe(name);
  });
});

describe('crash reports', () => {
  const lastSections = () => recordedReports.reports.at(-1)!.sections;

  // Twelve numbered actions and the login make 13, so the last ten begin with A4.
  test('carry the last ten actions without passwords', () => {
    for (let i = 1; i <= 12; i++) AppStateLogger.logAction({ type: `A${i}` });
    AppStateLogger.logAction({ type: 'LOGIN_USER', password: 'hunter2' } as { type: string });
    reportError(new Error('boom'), { password: 'hunter2', status: 4 });
    expect(Object.keys(lastSections().actions!)).toHaveLength(10);
    expect(lastSections().actions!['0']).toContain('A4');
    expect(JSON.stringify(recordedReports.reports)).not.toContain('hunter2');
    expect(lastSections().tvx_metadata).toEqual({ password: '"***"', status: '4' });
  });

  // JSON.stringify throws on a BigInt such as 10n.
  test('keep the entries before one that cannot become text', () => {
    reportError('odd', { a: 1, b: 10n });
    expect(lastSections().tvx_metadata).toEqual({ a: '1', metadata: 'error while parsing' });
    reportError('list', [1, 2]);
    expect(lastSections().tvx_metadata).toEqual({});
  });
});
