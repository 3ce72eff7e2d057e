/*
 * Drives conversations, alerts, notifications and the inbox in a browser, against a service that
 * the tests steer from behind. Through its controls the other side speaks, the live line is
 * dropped, and answers are delayed, refused or lost; the tests then check that each message stands
 * once, that drafts survive and that counts are right. Tests that rely on live delivery first wait
 * until the hub lists one listener, because only from then on can something arrive over that line.
 * Most of the chat tests share one conversation with a long history.
 */
import type { Page } from '@playwright/test';
import { sampleLoadIds } from '../service/data/sampleLoads';
import { createStandaloneDetailsParams } from '../src/component/loadDetails/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { demoAccount, expect, test } from './fixtures';
import { loseAnswers } from './loseAnswers';
import { dispatch, openRoute } from './openRoute';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

const { email } = demoAccount;
/**
 * The conversation that most tests open. Its id is also used to build message addresses, so a
 * change here carries over to them.
 */
const busy = '900001';
const chat = (page: Page) => page.getByTestId('chat_messages');
const tab = (page: Page) => page.getByTestId('messages').first();
const row = (page: Page, id: string) => page.getByTestId(`conversation_${id}`);

const openList = async (page: Page) => {
  await page.goto('/');
  await tab(page).click();
  await expect(row(page, busy)).toBeVisible();
};
/**
 * Waits for '150 more', which shows that the history has loaded; what a test then finds in the
 * chat is not the state before the first answer.
 */
const openChat = async (page: Page) => {
  await openList(page);
  await row(page, busy).click();
  await expect(chat(page)).toContainText('150 more');
};
const write = async (page: Page, text: string) => {
  await page.getByTestId('composer_text').fill(text);
  await page.getByTestId('send_button').click();
};

test('the broker is heard at once, and after a lost line with what he wrote meanwhile', async ({
  page,
  service,
}) => {
  const say = (text: string) => service.control('POST', `/conversations/${busy}`, { email, text });
  // The connections that the hub holds at this moment: one entry when the app is listening, none
  // after a drop.
  const listeners = () => service.control('GET', '/hub/listeners');
  await openChat(page);
  // Without this wait the first word could reach the chat with the loaded history and prove
  // nothing about the live line.
  await expect.poll(listeners).toHaveLength(1);
  await say('First word');
  await expect(chat(page)).toContainText('First word');

  // Slows the next connection before the line is cut. An app that came back at once could leave no
  // moment with zero listeners in which to say something unheard.
  await service.control('POST', '/answers', { path: '/hub/negotiate', delay: 1500 });
  await service.control('POST', '/hub/drop');
  await expect.poll(listeners).toHaveLength(0);
  await say('Said into the void');
  // Also speaks in a conversation that is not open, so that the list, and not only the open chat,
  // has something to catch up on.
  await service.control('POST', '/conversations/900004', { email, text: 'Also into the void' });
  await expect(chat(page)).toContainText('Said into the void');
  await expect.poll(listeners).toHaveLength(1);
  await say('Last word');
  // The chat has been read anew after the gap and hears live words as well, so the same message
  // can come in twice; it must still stand once.
  await expect(chat(page).getByText('Last word')).toHaveCount(1);
  await expect(chat(page).getByText('First word')).toHaveCount(1);
  await page.goBack();
  await expect(row(page, '900004').getByTestId('unread_count')).toHaveText('1');
});

test('an own message stands once, though its answer is lost and the profile was not there at first', async ({
  page,
  service,
}) => {
  const path = `/conversations/${busy}/messages`;
  // Refused before the page opens, so that the app begins without the profile.
  await service.control('POST', '/answers', { path: '/profile', status: 400 });
  await openChat(page);
  await expect.poll(() => service.control('GET', '/hub/listeners')).toHaveLength(1);
  // The message is stored but its answer is lost, up to nine times, so the app's own repeats go
  // unanswered too. The live line was awaited first, as it can still bring the message back.
  await service.control('POST', '/answers', { path, method: 'POST', lost: 'answer', times: 9 });
  await write(page, 'I will be there at 9');
  await expect(chat(page).getByText('I will be there at 9')).toHaveCount(1);
  // An empty box shows that the app counts the message as sent, despite the lost answers.
  await expect(page.getByTestId('composer_text')).toHaveValue('');
});

test('a refused message is told and stays in the box, also for whoever leaves and comes back', async ({
  page,
  service,
}) => {
  const path = `/conversations/${busy}/messages`;
  await openChat(page);
  // A refusal, unlike a lost answer, leaves nothing behind at the service, so the text has to be
  // sent again to arrive.
  await service.control('POST', '/answers', { path, method: 'POST', status: 400 });
  await write(page, 'Which dock?');
  await expect(page.getByText('There was an error sending your message')).toBeVisible();
  await expect(page.getByTestId('composer_text')).toHaveValue('Which dock?');
  await page.goBack();
  await row(page, busy).click();
  // The draft must outlive the chat screen. The next press sends it without any typing.
  await expect(page.getByTestId('composer_text')).toHaveValue('Which dock?');
  await page.getByTestId('send_button').click();
  await expect(chat(page).getByText('Which dock?')).toHaveCount(1);
});

test('a message whose answer was lost arrives once: sent again, with documents, or found on the return', async ({
  page,
  service,
}) => {
  // Nothing else tells that it has arrived.
  await service.control('POST', '/answers', { path: '/conversations/negotiate', status: 400, times: 99 });
  // Used both to set the route and to remove it; unroute needs the same pattern to find it.
  const url = `**/conversations/${busy}/messages`;
  // Stops before the last word so that it fits the failure of a plain message as well as that of
  // documents.
  const failure = page.getByText('There was an error sending your');
  // Sends once with the answer lost. The old failure must be gone first, or it would pass for the
  // new one; afterwards the line is whole again, so the next press gets its answer.
  const sendInVain = async (button: string) => {
    await expect(failure).toBeHidden();
    await loseAnswers(page, url);
    await page.getByTestId(button).click();
    await expect(failure).toBeVisible();
    await page.unroute(url);
  };
  const box = page.getByTestId('composer_text');
  await openChat(page);
  await box.fill('On my way');
  await sendInVain('send_button');
  // The same text goes out a second time, though the service already has it from the first press.
  await page.getByTestId('send_button').click();
  await expect(box).toHaveValue('');

  await box.fill('At the gate');
  await sendInVain('send_button');
  await expect(box).toHaveValue('At the gate');
  // This time nothing is sent again. Coming back reads the history, where the message is found,
  // and the box must then let go of the draft.
  await page.goBack();
  await row(page, busy).click();
  await expect(chat(page)).toContainText('At the gate');
  await expect(box).toHaveValue('');

  await page.getByTestId('attach_button').click();
  await page.getByTestId('my_documents').click();
  await page.getByTestId(/_row$/).first().click();
  await page.getByTestId('document_row').first().click();
  await page.getByTestId('attach_to_send').click();
  await page.getByTestId('attachment_message').fill('My papers');
  await sendInVain('send_attachments');
  await page.getByTestId('send_attachments').click();
  await expect(page.getByTestId('send_attachments_screen')).toHaveCount(0);
  // Leaves and returns so that the counts below are taken from the history as the service holds
  // it.
  await page.goBack();
  await row(page, busy).click();
  for (const text of ['On my way', 'At the gate', 'My papers'])
    await expect(chat(page).getByText(text)).toHaveCount(1);
});

test('offline, what was lost is said, and stays', async ({ page, context }) => {
  await openChat(page);
  await context.setOffline(true);
  await write(page, 'Which dock?');
  await expect(page.getByText('There was an error sending your message')).toBeVisible();
  // A check for absence passes at once, so the other notice is first given a second in which it
  // could appear.
  await page.waitForTimeout(1000);
  await expect(page.getByText('No internet connectivity')).toHaveCount(0);
});

test('a failed next page keeps the list; reading lowers the count; unread, then quickly all, shows all', async ({
  page,
  service,
}) => {
  await page.goto('/');
  // Each new connection reads the list anew.
  await expect.poll(() => service.control('GET', '/hub/listeners')).toHaveLength(1);
  await tab(page).click();
  await expect(page.getByTestId('conversations_tab_selected').getByTestId('count').first()).toHaveText('2');
  const list = page.getByTestId('conversation_list');
  // Attached rather than visible, since the row may lie below the edge of the screen. The first
  // page has to be in before the next one is made to fail.
  await expect(row(page, '900020')).toBeAttached();
  await service.control('POST', '/answers', { path: '/conversations', status: 400 });
  await list.hover();
  await page.mouse.wheel(0, 9000);
  await page.getByTestId('retry').click();
  await expect(row(page, '900021')).toBeAttached();
  // The first row must still be there: neither the failure nor the retry may start the list over.
  await expect(row(page, busy)).toBeAttached();

  await list.hover();
  await page.mouse.wheel(0, -20_000);
  await row(page, busy).click();
  const readMarks = () => service.requests(`/conversations/${busy}/messages/${busy}-5/status`);
  // Opening the chat marks its latest message as read exactly once; this is what lowers the count
  // from 2 to 1 below.
  await expect.poll(readMarks).toHaveLength(1);
  await page.goBack();
  await expect(page.getByTestId('conversations_tab_selected').getByTestId('count').first()).toHaveText('1');

  // Keeps the answer for Unread under way while All is chosen, so an answer that comes late must
  // not decide what the list shows.
  await service.control('POST', '/answers', { path: '/conversations', delay: 1000 });
  await page.getByTestId('view_type').click();
  await page.getByTestId('radio_item_Unread').click();
  await page.getByTestId('view_type').click();
  await page.getByTestId('radio_item_All').click();
  await expect(row(page, '900004')).toBeVisible();
});

test('the message button of a load leads straight to its poster, and back to the load', async ({ page }) => {
  await page.goto('/');
  await expect(tab(page)).toBeVisible();
  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
    params: createStandaloneDetailsParams(sampleLoadIds.team, 'Test'),
  } as never);
  await page.getByTestId('message_button').filter({ visible: true }).click();
  await expect(page.getByTestId('new_conversation')).toContainText('MC# & DOT#');
  // The first message turns the new conversation into an ordinary chat, so its introduction has to
  // disappear.
  await write(page, 'Is it still available?');
  await expect(chat(page)).toContainText('Is it still available?');
  await expect(page.getByTestId('new_conversation')).toBeHidden();
  await page.getByTestId('chat_header').getByTestId('load_details').click();
  // The chat must be gone from the page altogether, not merely covered by the load.
  await expect(page.getByTestId('chat')).toHaveCount(0);
  await expect(page.getByTestId('load_page')).toContainText('Seattle, WA');
});

test('alerts come in live, also two at once; a refused deletion brings one back', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await tab(page).click();
  await page.getByTestId('alerts_tab').click();
  const count = page.getByTestId('alerts_tab_selected').getByTestId('count').first();
  await expect(count).toHaveText('3');
  await expect.poll(() => service.control('GET', '/hub/listeners')).toHaveLength(1);
  const send = () => service.control('POST', '/truckalerts', { email }) as Promise<{ id: string }>;
  const alert = await send();
  await expect(count).toHaveText('4');
  // Two alerts at the same moment must both count, 4 + 2 = 6; if one update overwrote the other,
  // the count would stop at 5.
  await Promise.all([send(), send()]);
  await expect(count).toHaveText('6');

  await service.control('POST', '/answers', { path: `/messages/${alert.id}`, status: 400 });
  await page.getByTestId(`alert_menu_${alert.id}`).getByTestId('icon').click();
  await page.getByTestId('menu_item_Delete').click();
  await expect(page.getByText('The alert could not be changed')).toBeVisible();
  await expect(page.getByTestId(`alert_${alert.id}`)).toBeVisible();
  // The refused deletion must undo the count as well as the row: 6 again, not 5.
  await expect(count).toHaveText('6');
});

test('a notification that starts the app ends on its conversation, with the list beneath', async ({
  page,
  service,
}) => {
  // Holds back the sign-in, so that the notification arrives while the app is still starting.
  await service.control('POST', '/answers', { path: '/token', delay: 1500 });
  await page.goto('/');
  // Dispatching fails as long as the app is not ready to take it. The failure is turned into false
  // so that the poll tries again instead of ending the test.
  await expect
    .poll(() =>
      dispatch(page, {
        type: 'SET_STARTUP_NOTIFICATION',
        startupNotification: { tvx_action: 'view_conversation', tvx_id: busy },
      }).then(
        () => true,
        () => false,
      ),
    )
    .toBe(true);
  await expect(chat(page)).toContainText('150 more');
  // The list was never opened in this test, yet it must lie beneath the conversation.
  await page.getByRole('button', { name: /back/i }).click();
  await expect(row(page, busy)).toBeVisible();
});

test('an inbox message runs nothing, and its links open outside', async ({ page, context }) => {
  await page.goto('/');
  await expect(tab(page)).toBeVisible();
  await openRoute(page, NavigationRoutes.Inbox);
  await page.getByTestId('inbox_message_6f1d0003').click();
  const frame = page.frameLocator('iframe');
  // The message must be on screen first; only then does the missing text of the script say
  // anything.
  await expect(frame.getByText('Rates a mile')).toBeVisible();
  await expect(frame.getByText('A script has run')).toHaveCount(0);
  await page.getByTestId('close_modal_button').last().click();

  await page.getByTestId('inbox_message_6f1d0001').click();
  // Set on the context because the link opens a page of its own, which a route on this page would
  // not cover. The answer is made up here, so no outside server is needed.
  await context.route('https://www.trelvix.example/**', route => route.fulfill({ body: 'Outside' }));
  const opened = context.waitForEvent('page');
  await frame.getByText('Read how other carriers use it').click();
  expect((await opened).url()).toBe('https://www.trelvix.example/news/messages');
  // The message must still be in its frame: the link may not have replaced it.
  await expect(frame.getByText('Read how other carriers use it')).toBeVisible();
  await page.getByTestId('delete_message').click();
  await expect(page.getByTestId('inbox_message_6f1d0001')).toHaveCount(0);
});

test('who signs out while the hub is slow leaves no line behind; a refused start is tried again', async ({
  page,
  service,
}) => {
  // Refuses a negotiation, so a listener can only appear if the app tries again by itself.
  await service.control('POST', '/answers', { path: '/conversations/negotiate', status: 400 });
  await page.goto('/');
  await expect.poll(() => service.control('GET', '/hub/listeners')).toHaveLength(1);

  await service.control('POST', '/answers', { path: '/conversations/negotiate', delay: 1500 });
  await page.reload();
  await expect(tab(page)).toBeVisible();
  // Two negotiations came before the reload, the refused one and its repeat. A third therefore
  // means that the reloaded page is now waiting for its slow answer.
  await expect
    .poll(async () => (await service.requests('/conversations/negotiate')).length)
    .toBeGreaterThan(2);
  // Signs out in the middle of that wait, before the connection exists.
  await dispatch(page, { type: 'INVALIDATE_LOGIN' });
  const negotiations = () => service.requests('/conversations/negotiate');
  // Waits until the slow negotiation has been answered after all. Before that, an empty list of
  // listeners would prove nothing.
  await expect.poll(async () => (await negotiations()).at(-1)?.status).toBe(200);
  expect(await service.control('GET', '/hub/listeners')).toEqual([]);
});
