import type { Locator, Page } from '@playwright/test';
import { setTimeout as pause } from 'node:timers/promises';

/** What a finger needs to reach the next control; by then a closed dialog has faded out. */
const TO_NEXT = 400;

/** So soon after the last one, the app takes a press at the same control for a slip, or one on any load of a list. */
const SLIP = 850;
const SLIP_ON_LOADS = 2050;

/** Lets whatever a test clicks be clicked no faster than by a person, until the returned function is called. */
export const keepPace = (page: Page) => {
  const locators = Object.getPrototypeOf(page.locator('html')) as Pick<Locator, 'click'>;
  const { click } = locators;
  const clickedAt = new Map<string, number>();
  let lastClick = -Infinity;

  locators.click = async function (this: Locator, options) {
    const name = String(this);
    // The rows of a list and the parts of a control are found from the same start.
    const [start = name] = name.split(').');
    const slip = name.includes("'load_item'") ? SLIP_ON_LOADS : SLIP;
    const next = Math.max(lastClick + TO_NEXT, (clickedAt.get(start) ?? -Infinity) + slip);
    await pause(Math.max(0, next - performance.now()));
    try {
      await click.call(this, options);
    } catch (error) {
      // The report shall show the line of the test.
      if (error instanceof Error) error.stack = error.stack?.replace(/\n.*\bpace\.ts.*/, '');
      throw error;
    }
    lastClick = performance.now();
    clickedAt.set(start, lastClick);
  };
  return () => {
    locators.click = click;
  };
};
