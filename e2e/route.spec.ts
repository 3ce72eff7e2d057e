/*
 * Opens a load's trip on the map screen and compares the route summary, the state mileage and the
 * downloaded report. `openTrip` goes from the load page to the trip and `download` returns the
 * text of the report. The two loads of the first test are opened one after the other in the same
 * session, so that anything left over from the first would show in the second.
 */
import type { Page } from '@playwright/test';
import { readFile } from 'node:fs/promises';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';

test.use({ signedIn: true });

const openTrip = async (page: Page, loadID: string) => {
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, { params: { loadID } });
  await page.getByTestId('route_map_card_header').click();
  await page.getByTestId('pcmiler').click();
  await expect(page.getByTestId('summary_road_info')).toBeVisible();
};

const download = async (page: Page) => {
  // The wait has to begin before the tap, or a quick download would be missed.
  const started = page.waitForEvent('download');
  await page.getByTestId('download_report').click();
  const file = await started;
  expect(file.suggestedFilename()).toMatch(/^trip-mileage-report-\d{4}-\d\d-\d\d\.csv$/);
  // `path` resolves when the download has finished, so the file is complete when it is read.
  return readFile(await file.path(), 'utf8');
};

test('each load has its own route and its own fuel-tax report', async ({ page, service }) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  await openTrip(page, sampleLoadIds.flatRate);
  await expect(page.getByTestId('summary_road_info')).toContainText('End: Memphis, TN');
  await page.getByTestId('ifta_header').click();
  await expect(page.getByTestId('state_mileage')).toContainText('TN');
  expect(await download(page)).toMatch(/^IFTA report\nState,Miles\nTX,[\d.]+\nAR,[\d.]+\nTN,[\d.]+\n$/);
  // Two screens lie on top of the start, the trip and the load page. Each must be gone before the
  // next step, so that the second load is not mistaken for the first.
  await page.goBack();
  await expect(page.getByTestId('pcmiler_screen')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('load_page')).toBeHidden();

  await service.control('POST', '/answers', { path: '/routes/exportReport', status: 400 });
  await openTrip(page, sampleLoadIds.moreStopsThanListed);
  // Open as the user has left it.
  await expect(page.getByTestId('state_mileage')).toBeVisible();
  await expect(page.getByTestId('stops_info')).toContainText('Stops: 3');
  await page.getByTestId('download_report').click();
  await expect(page.getByText('Download document error')).toBeVisible();
  const table = await page.getByTestId('state_mileage').innerText();
  // One request for the first load, one that was refused and one that the app sends again without
  // a tap. The download below waits until that third one has been made.
  await expect.poll(async () => (await service.requests('/routes/exportReport')).length).toBe(3);
  const report = await download(page);
  // Reads the table as it is shown: 'TX' and '120.5 mi' on two lines become 'TX,120.5' in the
  // expected file, so report and screen have to agree row for row and in order.
  const rows = table.matchAll(/([A-Z]{2})\n([\d.]+) mi/g);
  expect(report).toBe(
    `IFTA report\nState,Miles\n${[...rows].map(([, state, miles]) => `${state},${miles}\n`).join('')}`,
  );

  await expect(nameless(page)).toHaveCount(0);
  await page.getByTestId('routing_header').click();
  const directions = page.getByTestId('directions_list');
  await expect(directions).toContainText('1. Take the truck route out of Dallas');
  await expect(directions).not.toContainText('Stop 1');
});

test('a route that could not be had is asked for again', async ({ page, service }) => {
  await page.goto('/');
  await expect(page.getByTestId('dashboard')).toBeVisible();
  // Refused before the load is opened, so that the first request for the route fails.
  await service.control('POST', '/answers', { path: '/routes/direction', status: 400 });
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
    params: { loadID: sampleLoadIds.flatRate },
  });
  await page.getByTestId('route_map_card_header').click();
  await page.getByTestId('pcmiler').click();
  // No name is needed: a click on several matches would fail, so the button to try again has to be
  // the only one on the screen.
  await page.getByTestId('pcmiler_screen').getByRole('button').click();
  await expect(page.getByTestId('summary_road_info')).toContainText('Start: Dallas, TX');
});
