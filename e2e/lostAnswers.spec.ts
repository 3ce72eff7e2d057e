/*
 * Runs one browser test for each row of two tables of writes, and each proves that a write whose
 * answer gets lost still ends well for the user. A row brings the app up to its last press; then
 * answers to requests other than GET at its address are thrown away, although the service has
 * carried them out. Where the row has a failure text, the user must see it, the loss is lifted and
 * the same press must now succeed. For creations the service's record must also show one
 * correlation id for all the POSTs. The last test stands apart: it gives up a booking whose load
 * is gone, while the answers stay lost.
 */
import type { Locator, Page } from '@playwright/test';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { createPdf } from '../service/images/pdf';
import { createStandaloneDetailsParams } from '../src/component/loadDetails/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { loseAnswers } from './loseAnswers';
import { openRoute } from './openRoute';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

/**
 * One row of the tables below. prepare runs while answers still arrive, so it may do writes of its
 * own; only what press sends is cut off.
 */
type Write = {
  /**
   * Gets a star appended for the route. In Playwright's patterns a star does not cross a slash, so
   * '/trucks' catches '/trucks' or '/trucks?a=1' but not '/trucks/801', while '/trucks/' catches
   * '/trucks/801'.
   */
  path: string;
  /** Up to the last press. */
  prepare: (page: Page) => Promise<void>;
  /**
   * Runs twice when there is a failure text, so it must work from the screen that the failure
   * leaves as well as from the one that prepare leaves.
   */
  press: (page: Page) => Promise<void>;
  /** Absent: the app finds out by itself that it was done. */
  failure?: string;
  /**
   * Looked for after the last press, so it must be something that does not show before the write
   * has succeeded.
   */
  done: (page: Page) => Locator;
};

/**
 * A click fails when its locator matches several elements. Hidden ones are dropped and the last of
 * the rest is taken, so the same test id may stand in the page more than once.
 */
const pressing = (testID: string) => (page: Page) =>
  page.getByTestId(testID).filter({ visible: true }).last().click();
/**
 * Two clicks make one press: the first asks for the deletion, the second confirms it. A second try
 * goes through both again.
 */
const deleting = (testID: string) => async (page: Page) => {
  await pressing(testID)(page);
  await page.getByTestId('delete_button').click();
};
const openLoad = (page: Page, id: string) =>
  openRoute(page, NavigationRoutes.StandaloneLoadDetails, { params: createStandaloneDetailsParams(id) });

/**
 * Stops short of saving. The creation row loses the answer to that save, while the deletion row
 * first saves in peace to have a truck to delete.
 */
const fillTruck = async (page: Page) => {
  await openRoute(page, NavigationRoutes.MyTruck);
  await page.getByTestId('create_new_truck').click();
  await page.getByLabel('Truck name').fill('Old Bessie');
  await page.getByTestId('selector').click();
  await page.getByTestId('selector_screen').getByText('Flatbed (F)').click();
};
const openPosts = async (page: Page, kind: string) => {
  await page.getByTestId('truck_posts').click();
  await page.getByTestId(`posts_${kind}`).click();
};
const openFolder = async (page: Page) => {
  await openRoute(page, NavigationRoutes.MyDocumentsFolders);
  await page.getByTestId('folder_f-5_row').click();
};

const refused = 'There was an error submitting your request';

/**
 * The names matter. They become test titles, the loop asks by name whether a row is a creation,
 * and a name used in both tables would let the deletion silently replace the creation.
 */
const creations: Record<string, Write> = {
  truck: {
    path: '/trucks',
    prepare: fillTruck,
    press: pressing('save'),
    failure: 'There was an error adding your truck',
    done: page => page.getByTestId('my_trucks').getByText('Old Bessie'),
  },
  'truck post': {
    path: '/trucks/801/availability',
    prepare: async page => {
      await openPosts(page, 'scheduled');
      await page.getByTestId('create_new_post').click();
      await page.getByTestId('post_truck_type').click();
      await page.getByRole('button', { name: /^My truck is Van \(Blue Van\)/ }).press('Enter');
      await page.getByTestId('post_dates').click();
      // Takes the first day that can be chosen, so the row needs no fixed date.
      await page.locator('[data-testid^=day_]:not([aria-disabled=true])').first().click();
      await page.getByRole('button', { name: 'Apply' }).click();
    },
    press: pressing('submit_post'),
    failure: 'Post failed to save',
    done: page => page.getByText('Post saved'),
  },
  'e-mail to a poster': {
    path: `/loads/${sampleLoadIds.flatRate}/sendEmailtoBroker`,
    prepare: async page => {
      await openLoad(page, sampleLoadIds.flatRate);
      await page.getByTestId('email_button').click();
      await page.getByTestId('email_option_1').click();
    },
    press: pressing('send_email'),
    failure: refused,
    done: page => page.getByTestId('email_sent'),
  },
  folder: {
    path: '/documents/folders/custom',
    prepare: async page => {
      await openFolder(page);
      await page.getByTestId('document_more').first().click();
      await page.getByTestId('document_change_folder').click();
      await page.getByTestId('create_folder').click();
      await page.getByTestId('folder_name_input').fill('Taxes');
    },
    press: pressing('save_folder'),
    failure: 'Error creating new folder',
    done: page => page.getByText('Document folder updated'),
  },
  document: {
    path: '/documents',
    prepare: async page => {
      await openFolder(page);
      await page.getByTestId('add_to_folder').click();
      // The wait has to begin before the click that opens the chooser, or the event could pass
      // unheard. It is awaited only when the file is handed over.
      const chooser = page.waitForEvent('filechooser');
      await page.getByTestId('upload_file').click();
      const buffer = createPdf('Ticket');
      await (await chooser).setFiles({ name: 'ticket.pdf', mimeType: 'application/pdf', buffer });
    },
    press: pressing('create_document_button'),
    failure: 'Error uploading',
    done: page => page.getByText('Upload was successful'),
  },
  'sent documents': {
    path: '/documents/send',
    prepare: async page => {
      await openRoute(page, NavigationRoutes.MyDocumentsFolders);
      await page.getByTestId('folder_f-2_row').click();
      await page.getByTestId('document_row').first().click();
      await page.getByTestId('attach_to_send').click();
    },
    press: pressing('send_documents'),
    failure: 'There was an error sending your documents',
    done: page => page.getByTestId('documents_sent'),
  },
  'wish for roadside help': {
    path: '/roadsideassistance/zevazizez/quotes',
    prepare: page => openRoute(page, NavigationRoutes.RoadsideAssistance),
    press: pressing('get_started'),
    failure: refused,
    done: page => page.getByText('a representative from Rig Nation'),
  },
  'lead for the funding partner': {
    path: '/vavoravfunding/leads',
    prepare: async page => {
      await openRoute(page, NavigationRoutes.FuelAdvanceMore);
      await page.getByTestId('get_started').click();
    },
    press: pressing('option_OwnerOperator'),
    failure: refused,
    done: page => page.getByText('a representative from Vavorav Funding'),
  },
  'early payment': {
    path: '/factoring/vavoravfunding/quotes',
    prepare: async page => {
      // Opens one step of the request for editing: 'Load' leads to the first action button inside
      // 'step_Load'.
      const change = (step: string) =>
        page.getByTestId(`step_${step}`).getByTestId('action_button').first().click();
      await openRoute(page, NavigationRoutes.GetPaidFasterRequestsMore);
      await page.getByTestId('new_request').click();
      await change('PaySched');
      await page.getByTestId('option_SameDay').click();
      await change('Load');
      await page.getByTestId('folder_f-3').click();
      await page.getByTestId('partner_creates_invoice').getByRole('checkbox').click();
      for (const step of ['RateConf', 'BOL']) {
        await change(step);
        await page.getByTestId('document_row').first().click();
      }
    },
    press: pressing('submit_request'),
    // Without a failure text the button is pressed once and the loss is never lifted, so this must
    // appear although no POST is answered; GETs still get through.
    done: page => page.getByText('Request sent', { exact: true }),
  },
  'price for a load': {
    path: `/loads/${sampleLoadIds.parade}/parade-quote`,
    prepare: async page => {
      await openLoad(page, sampleLoadIds.parade);
      await page.getByTestId('parade_bid_button').click();
    },
    press: pressing('submit_parade_bid'),
    done: page => page.getByText('Bid placed'),
  },
  'opinion about a tool': {
    path: '/feedback',
    prepare: async page => {
      await openRoute(page, NavigationRoutes.ToolSatisfactionScreen);
      await page.getByText('Satisfied', { exact: true }).click();
    },
    press: async page => page.getByTestId('tool_satisfaction').getByRole('button').last().click(),
    failure: 'Oops, something went wrong',
    done: page => page.getByText('Task completed'),
  },
  'verified phone': {
    path: '/phones/*/verifyCode',
    prepare: async page => {
      await openRoute(page, NavigationRoutes.PhoneVerificationCreation);
      await page.getByTestId('send_button').click();
      await page.getByTestId('code').fill('246810');
    },
    press: pressing('verify_button'),
    failure: 'Oops, something went wrong',
    done: page => page.getByTestId('phone_completed'),
  },
  'wish to be deleted': {
    path: '/account/requestDeletion',
    prepare: async page => {
      await openRoute(page, NavigationRoutes.DeleteAccount);
      await page.getByTestId('confirm_deletion').click();
    },
    // After a failure the second press may find 'Try again' in place of the button. The locator
    // takes either, but only one of them may be there at a time.
    press: async page => {
      await page.getByTestId('delete_account_button').or(page.getByText('Try again')).click();
    },
    failure: 'Oops, something went wrong',
    done: page => page.getByText('Request to delete your account has been sent'),
  },
};

/**
 * These rows are not checked for a common correlation id; the test returns before that for names
 * outside the creations.
 */
const deletions: Record<string, Write> = {
  'deleted truck': {
    path: '/trucks/',
    // Makes the truck it will delete and opens it. This save is answered, since the loss begins
    // only after prepare.
    prepare: async page => {
      await fillTruck(page);
      await pressing('save')(page);
      await page.locator('[data-testid^=truck_]').filter({ hasText: 'Old Bessie' }).click();
    },
    press: deleting('delete_truck'),
    failure: 'There was an error deleting your truck',
    done: page => page.getByText('Truck deleted'),
  },
  'deleted truck post': {
    path: '/truckavailability/',
    prepare: page => openPosts(page, 'scheduled'),
    // Opening the post belongs to the press, not to prepare, so the second try can start from the
    // list again.
    press: async page => {
      await page.locator('[data-testid^=truck_post_]').first().click();
      await deleting('delete_post')(page);
    },
    failure: 'Post failed to delete',
    done: page => page.getByText('Post deleted'),
  },
  'deleted folder': {
    path: '/documents/folders/custom/',
    prepare: openFolder,
    press: deleting('delete_folder'),
    failure: 'Error deleting folder',
    done: page => page.getByText('Folder was deleted successfully'),
  },
  'deleted document': {
    path: '/documents/delete',
    prepare: openFolder,
    press: async page => {
      await page.getByTestId('document_more').first().click();
      await deleting('document_delete')(page);
    },
    failure: 'Error in deleting document',
    done: page => page.getByText('Document deleted'),
  },
};

for (const [name, write] of Object.entries({ ...creations, ...deletions })) {
  test(`${name}: done once, and told so, however often the answer is lost`, async ({ page, service }) => {
    await page.goto('/');
    await page.getByTestId('load_search').waitFor();
    await write.prepare(page);
    // Set up only now, because the preparations may save things themselves and need their answers.
    await loseAnswers(page, `${service.url}${write.path}*`);
    await write.press(page);
    // The failure must be on screen before the loss is lifted; otherwise one of the app's own
    // repeats could still get its answer and the failure would never show.
    if (write.failure) {
      await expect(page.getByText(write.failure)).toBeVisible();
      await page.unrouteAll();
      const ok = page.getByTestId('ok_button');
      // isVisible answers at once instead of waiting, so a failure shown without an OK button
      // simply goes on to the second press.
      if (await ok.isVisible()) await ok.click();
      await write.press(page);
    }
    await expect(write.done(page)).toBeVisible();
    // Rows without a failure text look for 'error' instead; getByText ignores case and matches
    // parts of a text, so 'Error uploading' would count too.
    await expect(page.getByText(write.failure ?? 'error')).toBeHidden();

    if (!(name in creations)) return;
    const sent = (await service.requests(write.path)).filter(({ method }) => method === 'POST');
    // Three POSTs with the ids a, a, a give 1 and pass. With a, a, b the second press has passed
    // for a new write and the size is 2; with no POST at all it is 0, which fails as well.
    expect(new Set(sent.map(({ headers }) => headers['tvx-correlation-id'])).size).toBe(1);
  });
}

test('a booked load that has left the board can be given up without an answer', async ({ page, service }) => {
  const id = sampleLoadIds.flatRate;
  await page.goto('/');
  await page.getByTestId('load_search').waitFor();
  await openLoad(page, id);
  await page.getByTestId('update_status_button').click();
  const box = (step: string) => page.getByTestId(`step_${step}`).getByTestId('checkbox');
  // The same two clicks book the load and give it up again, depending on whether the box is
  // ticked.
  const changeBooking = async () => {
    await box('booked').click();
    await page.getByTestId('yes_button').click();
  };
  await changeBooking();
  // Pickup can be ticked only while the load is booked, so this step shows whether the booking
  // holds, here and at the end.
  await expect(box('pickup_complete')).toBeEnabled();
  // The load leaves the board only after the booking has gone through, so the second change meets
  // a deleted load.
  await service.control('PATCH', `/loads/${id}`, { status: 'Deleted' });
  // Never lifted in this test: the booking must vanish from the screen although no answer to the
  // change arrives.
  await loseAnswers(page, `${service.url}/loads/${id}/userdata`);
  await changeBooking();
  await expect(box('pickup_complete')).toBeDisabled();
});
