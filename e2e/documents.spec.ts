/*
 * Takes the document screens through whole journeys: capturing, uploading, viewing, renaming,
 * filing, deleting, and sending to recipients or into a chat. Small helpers carry the shared
 * steps, and most tests begin in the folder list or in a chat. The expected counts build on what
 * the service holds at first, such as three documents in the insurance folder. Answers scripted
 * through `service.control` make a request fail or take long, and results are checked on screen,
 * in downloaded files or in the service's request log.
 */
import { PDFDocument } from '@cantoo/pdf-lib';
import type { Page } from '@playwright/test';
import { readFile } from 'node:fs/promises';
import { createPdf } from '../service/images/pdf';
import { createStandaloneDetailsParams } from '../src/component/loadDetails/params';
import { NavigationRoutes } from '../src/wiring/routes';
import { expect, test } from './fixtures';
import { nameless } from './nameless';
import { openRoute } from './openRoute';

test.use({ signedIn: true, viewport: { width: 390, height: 844 } });

/**
 * These are stems of test ids: adding `_row` gives the row in a folder list, here
 * `folder_f-4_row`.
 */
const fuel = 'folder_f-4';
const insurance = 'folder_f-5';
/** Of a load that the user has booked. */
const ofLoad = { folder: 'folder_f-2', loadId: '48200095' };

const openFolders = async (page: Page) => {
  await page.goto('/');
  // The app must be up before a route is opened in it; the fuel row then shows that the folders
  // have been loaded.
  await page.getByTestId('messages').first().waitFor();
  await openRoute(page, NavigationRoutes.MyDocumentsFolders);
  await expect(page.getByTestId(`${fuel}_row`)).toBeVisible();
};
const openFolder = async (page: Page, folder: string) => {
  await page.getByTestId(`${folder}_row`).last().click();
  await expect(page.getByTestId('folder_actions')).toBeVisible();
};
/**
 * Kept within the folder's own screen, so that names shown elsewhere in the page are not counted.
 */
const documents = (page: Page) => page.getByTestId('my_documents').getByTestId('document_name');
/**
 * Opens the menu of one document and picks an entry: `download` clicks `document_download`. The
 * name must fit a single button, as Playwright refuses to click when several match; documents with
 * the same name have to be told apart by position.
 */
const act = async (page: Page, name: string, action: string) => {
  await page
    .getByTestId('my_documents')
    .getByRole('button', { name: `More: ${name}` })
    .click();
  await page.getByTestId(`document_${action}`).click();
};
const choose = async (page: Page, testID: string, name: string, mimeType: string, buffer: Buffer) => {
  // The wait begins before the click and is awaited after it; begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId(testID).click();
  // Ten megabytes take their time on a busy machine.
  await (await chooser).setFiles({ name, mimeType, buffer }, { timeout: 0 });
};
const chooseFile = (page: Page, name: string, buffer: Buffer) =>
  choose(page, 'upload_file', name, 'application/pdf', buffer);
const downloaded = async (page: Page, start: () => Promise<void>) => {
  // Listens before `start` runs, for a download may begin at once. The content is read from the
  // file that the browser has saved.
  const download = page.waitForEvent('download');
  await start();
  const file = await download;
  return { name: file.suggestedFilename(), content: await readFile(await file.path()) };
};

test('two photos become one file of two pages, in the folder that was open', async ({ page, service }) => {
  await openFolders(page);
  await openFolder(page, insurance);
  await expect(documents(page)).toHaveCount(3);
  await page.getByTestId('add_to_folder').click();
  // A picture of the page itself serves as the photo, for both pages.
  const photo = await page.screenshot({ type: 'jpeg' });
  await choose(page, 'upload_photo', 'one.jpg', 'image/jpeg', photo);
  await page.getByTestId('add_page').click();
  await choose(page, 'upload_photo', 'two.jpg', 'image/jpeg', photo);
  await expect(page.getByTestId('captured_page')).toHaveCount(2);
  await page.getByTestId('save_pages').click();
  await page.getByTestId('document_name_input').fill('Cab card');
  await page.getByTestId('create_document_button').click();
  await expect(documents(page)).toHaveCount(4);

  const { name, content } = await downloaded(page, () => act(page, 'Cab card', 'download'));
  expect(name).toBe('cab_card.pdf');
  expect((await PDFDocument.load(content)).getPageCount()).toBe(2);
  await act(page, 'Cab card', 'view');
  await expect(page.getByTestId('pdf_page').first()).toBeVisible();
  // The document was downloaded and then viewed, yet its content may be fetched only once: the
  // viewer has to make do with what the download brought.
  const all = (await service.control('GET', '/requests')) as { method: string; path: string }[];
  expect(all.filter(({ method, path }) => method === 'GET' && path.startsWith('/documents/d-'))).toHaveLength(
    1,
  );
  await page.goBack();

  // Gives a second document the same name, to see that each menu still acts on its own document.
  await act(page, 'W9 signed', 'rename');
  await page.getByTestId('document_name_input').fill('Cab card');
  await page.getByTestId('save_name').click();
  const namesakes = page.getByRole('button', { name: 'More: Cab card' });
  await expect(namesakes).toHaveCount(2);
  const files = [];
  for (const index of [0, 1]) {
    const start = async () => {
      await namesakes.nth(index).click();
      await page.getByTestId('document_download').click();
    };
    files.push((await downloaded(page, start)).content.length);
  }
  // The two files differ in length, so equal lengths would mean that both menus delivered the same
  // one.
  expect(files[0]).not.toBe(files[1]);
});

test('what is too large or not what it says goes nowhere; leaving in the middle asks first', async ({
  page,
  service,
}) => {
  // Other methods may use the same path, so only the POST requests count as uploads.
  const uploads = async () =>
    (await service.requests('/documents')).filter(({ method }) => method === 'POST');
  await openFolders(page);
  await page.getByTestId('add_document').click();
  // One byte more than ten million, just past the limit.
  await chooseFile(page, 'large.pdf', Buffer.alloc(10_000_001));
  await expect(page.getByText('File must be less than 10Mb')).toBeVisible();

  await page.getByTestId('add_page').click();
  // The name is proposed from the file: the extension goes, and the underscore and the hyphen
  // become spaces. The content is plain text despite its type, which makes the upload fail.
  await chooseFile(page, 'Scale_ticket-7.pdf', Buffer.from('no paper at all'));
  await expect(page.getByTestId('document_name_input')).toHaveValue('Scale ticket 7');
  await page.getByTestId('create_document_button').click();
  await page.getByTestId('document_upload_failed').getByRole('button').click();

  await page.getByTestId('add_page').click();
  await chooseFile(page, 'ticket.pdf', createPdf('Scale ticket'));
  // Three seconds keep the upload on its way while the user goes back and is asked whether to
  // leave.
  await service.control('POST', '/answers', { path: '/documents', method: 'POST', delay: 3000 });
  await page.getByTestId('create_document_button').click();
  await page.goBack();
  await page.getByTestId('stay_button').click();
  await expect(page.getByText('Upload was successful')).toBeVisible();
  // One upload failed and one went through after the user stayed. The file that was too large
  // never led to a request.
  expect(await uploads()).toHaveLength(2);
  // The folder starts with three documents, and only the last upload adds to it.
  await expect(page.getByTestId('folder_Unsorted_row')).toContainText('4');
});

test('a new name and a new folder show wherever the document does', async ({ page }) => {
  await openFolders(page);
  await openFolder(page, insurance);
  // Chosen for sending under its old name, so that the send screen can later be checked for the
  // new one.
  await page.getByTestId('document_row').first().click();
  await page.getByTestId('attach_to_send').click();
  await page.goBack();
  const old = (await documents(page).first().textContent()) ?? '';
  await act(page, old, 'view');
  // The sheet of the list is still on its way out.
  await expect(page.getByTestId('document_rename')).toHaveCount(0);
  await page.getByTestId('document_menu').click();
  await page.getByTestId('document_rename').click();
  await page.getByTestId('document_name_input').fill('Policy 2027');
  await page.getByTestId('save_name').click();
  await expect(page.getByRole('heading', { name: 'Policy 2027' })).toBeVisible();
  await page.goBack();
  await expect(documents(page).filter({ hasText: 'Policy 2027' })).toBeVisible();
  await page.getByTestId('my_documents').waitFor();
  await page.getByTestId('send_documents_button').last().click();
  // The attachment was picked before the renaming, so a name copied at that time would show here
  // as the old one.
  await expect(page.getByTestId('attached_document')).toHaveText('Policy 2027');
  await page.goBack();

  await act(page, 'Policy 2027', 'change_folder');
  // Looked up within the selection screen, because the list of folders has rows with the same test
  // ids.
  await page.getByTestId('select_folder_screen').getByTestId(`${fuel}_row`).click();
  await expect(page.getByText('Document folder updated')).toBeVisible();
  // The open folder loses the document at once, from three to two, before the counts in the folder
  // list are checked.
  await expect(documents(page)).toHaveCount(2);
  await page.goBack();
  await expect(page.getByTestId(`${insurance}_row`)).toContainText('2');
  await expect(page.getByTestId(`${fuel}_row`)).toContainText('35');
});

test('a folder closes once it is gone; that of a load goes by making the load available', async ({
  page,
  service,
}) => {
  const remove = async () => {
    await page.getByTestId('delete_folder').click();
    await page.getByTestId('delete_button').click();
  };
  await openFolders(page);
  await openFolder(page, insurance);
  // The scripted refusal serves a single request: the second `remove` below succeeds without
  // anything being reset.
  await service.control('POST', '/answers', {
    path: '/documents/folders/custom/f-5',
    method: 'DELETE',
    status: 409,
  });
  await remove();
  await expect(page.getByText('Error deleting folder')).toBeVisible();
  // After the refusal the folder must still be open with all its documents.
  await expect(documents(page)).toHaveCount(3);
  await remove();
  await expect(page.getByTestId('my_documents')).toHaveCount(0);
  await expect(page.getByTestId(`${insurance}_row`)).toHaveCount(0);
  // Deleting a folder keeps its documents: its three join the three that were unsorted.
  await expect(page.getByTestId('folder_Unsorted_row')).toContainText('6');

  await openFolder(page, ofLoad.folder);
  // It lies beyond the first page of a list that is fetched again.
  const answer = { path: '/documents/folders/custom', method: 'GET', body: { customFolders: [] } };
  await service.control('POST', '/answers', answer);
  // The first call on the folder itself would be refused, so the success message further down has
  // to come about through the load instead.
  await service.control('POST', '/answers', { path: '/documents/folders/custom/f-2', status: 409 });
  // The folder list is scripted to come back empty. After this deletion the screen must still know
  // that its folder belongs to a load, which the warning about Load details proves.
  await page.getByTestId('document_more').first().click();
  await page.getByTestId('document_delete').click();
  await page.getByTestId('delete_button').click();
  await expect(page.getByText('Document deleted')).toBeVisible();
  await page.getByTestId('delete_folder').click();
  await expect(page.getByText('you may no longer be able to view Load details')).toBeVisible();
  await page.getByTestId('delete_button').click();
  await expect(page.getByText('Folder was deleted successfully')).toBeVisible();
  await expect(page.getByTestId('my_documents')).toHaveCount(0);
  const [feedback] = await service.requests(`/loads/${ofLoad.loadId}/userdata`);
  // The whole body is compared: a single operation that sets the progress, and nothing besides.
  // Had no request been sent, `feedback` would be undefined and the comparison would fail.
  expect(feedback?.body).toEqual([{ op: 'replace', path: '/progress', value: 'LoadAvailable' }]);
  const asked = await service.requests('/documents/folders/custom/f-2');
  expect(asked.map(({ method }) => method)).not.toContain('DELETE');
});

test('a taken folder name stays to be corrected, and the new folder is chosen at once', async ({ page }) => {
  await openFolders(page);
  await openFolder(page, insurance);
  await act(page, 'W9 signed', 'change_folder');
  await page.getByTestId('create_folder').click();
  const name = page.getByTestId('folder_name_input');
  await name.fill('Fuel receipts');
  await page.getByTestId('save_folder').click();
  await expect(page.getByText('Folder already exists')).toBeVisible();
  await page.getByTestId('ok_button').click();
  // Closing the message leads back to the form with the refused name still in it, so that it can
  // be changed rather than typed again.
  await expect(name).toHaveValue('Fuel receipts');
  await name.fill('Taxes');
  await page.getByTestId('save_folder').click();
  // Saving the folder also moves the document that started the change: the list falls from three
  // to two with no further choice.
  await expect(documents(page)).toHaveCount(2);
  await page.goBack();
  // The accessible name of the row joins the folder's name and its count, here the one document
  // just moved.
  await expect(page.getByRole('button', { name: 'Taxes, 1' })).toBeVisible();
});

test('papers of a load may go to its poster; from the menu nobody is proposed', async ({ page, service }) => {
  await openFolders(page);
  await openFolder(page, ofLoad.folder);
  await page.getByTestId('document_row').first().click();
  await page.getByTestId('attach_to_send').click();
  // Opened from the folder, the screen offers two choices. Opened from the load's details further
  // down it offers three, the poster of the load being the one more.
  await expect(page.getByTestId('recipients').getByRole('radio')).toHaveCount(2);
  await page.getByTestId('radio_item_Other').click();
  await page.getByTestId('send_documents').click();
  await expect(page.getByText('An email address or fax number is required')).toHaveCount(2);
  await page.getByTestId('recipientName').fill('Joe');
  // Going off for more documents and coming back must not empty the form that is half filled in.
  await page.getByTestId('attach_more').click();
  await page.getByTestId('attach_to_send').click();
  await expect(page.getByTestId('recipientName')).toHaveValue('Joe');
  await page.goBack();

  await openRoute(page, NavigationRoutes.StandaloneLoadDetails, {
    params: createStandaloneDetailsParams(ofLoad.loadId),
  });
  await page.getByRole('button', { name: /^Load documents/ }).click();
  await page.getByTestId('manage_documents').click();
  await page.getByTestId('document_row').last().click();
  await page.getByTestId('attach_to_send').last().click();
  // The screens opened earlier may still be in the page, so the last list of recipients is the one
  // in view.
  await expect(page.getByTestId('recipients').last().getByRole('radio')).toHaveCount(3);
  await page.getByTestId('send_documents').last().click();
  await expect(page.getByTestId('documents_sent')).toBeVisible();
  // No recipient was picked this time, so the body shows what the screen had set beforehand.
  // `toMatchObject` compares only the two fields named.
  const [sent] = await service.requests('/documents/send');
  expect(sent?.body).toMatchObject({ sendToVavoravFunding: false, sendBy: 'Email' });
});

test('attachments end in the chat that they were chosen for, with its half-typed text', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await page.getByTestId('messages').first().click();
  await page.getByTestId('conversation_900002').click();
  const text = page.getByTestId('composer_text');
  // Left unsent on purpose: it has to outlast the viewer, the choice of documents and two sent
  // messages, and is checked at the very end.
  await text.fill('Half a th');
  // Each `*` stands for an id. The first attempt to open the attachment fails, and the retry gets
  // the real answer.
  await service.control('POST', '/answers', { path: '/conversations/*/messages/*/documents/*', status: 409 });
  await page.getByText('Rate confirmation.pdf').click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('pdf_page').first()).toBeVisible();
  await page.goBack();

  await page.getByTestId('attach_button').click();
  await page.getByTestId('my_documents').click();
  await page.getByTestId(`${insurance}_row`).click();
  await page.getByTestId('document_row').first().click();
  await page.getByTestId('attach_to_send').click();
  const message = page.getByTestId('attachment_message');
  await message.fill('Here you are');
  const attachAnother = async (index: number) => {
    await page.getByTestId('attach_more').click();
    await page.getByTestId('document_row').nth(index).click();
    await page.getByTestId('attach_to_send').click();
  };
  await attachAnother(1);
  await expect(message).toHaveValue('Here you are');
  // A second of delay lets the user go back while the first message is still being sent.
  await service.control('POST', '/answers', {
    path: '/conversations/*/messages',
    method: 'POST',
    delay: 1000,
  });
  await page.getByTestId('send_attachments').click();
  await page.goBack();
  // What has arrived is not sent along with the next message.
  await expect(page.getByTestId('attach_to_send')).toHaveText('Attach to send (0)');
  await page.getByTestId('document_row').nth(2).click();
  await page.getByTestId('attach_to_send').click();
  // The first message carried two documents. Were they still selected, there would be three here
  // instead of one.
  await expect(page.getByTestId('attached_document')).toHaveCount(1);
  await expect(message).toHaveValue('');
  await page.getByTestId('send_attachments').click();
  // The text of the first message must arrive although its screen was left during the sending.
  await expect(page.getByTestId('chat_messages')).toContainText('Here you are');
  await expect(text).toHaveValue('Half a th');
});

test('a new document for a message is filed with its load, which gets a folder only if it has none', async ({
  page,
  service,
}) => {
  const load = '/loads/48200021';
  await page.goto('/');
  await page.getByTestId('messages').first().click();
  await page.getByTestId('conversation_900001').click();
  const add = async () => {
    await page.getByTestId('attach_button').click();
    await page.getByTestId('add_document').click();
  };
  // Refuses the folder for the load once, so the first `add` ends in an error with the chat still
  // open, and the second one can go on.
  await service.control('POST', '/answers', { path: `${load}/folder`, status: 409 });
  await add();
  await expect(page.getByText('Error creating new folder')).toBeVisible();
  await expect(page.getByTestId('chat_messages')).toBeVisible();
  // The folder is asked for through the load's own path, so nothing may have gone to the general
  // path for custom folders.
  expect(await service.requests('/documents/folders/custom')).toEqual([]);

  await add();
  await chooseFile(page, 'insurance.pdf', createPdf('Certificate'));
  // Keeps the upload under way for two seconds, long enough to leave it in the middle.
  await service.control('POST', '/answers', { path: '/documents', method: 'POST', delay: 2000 });
  await page.getByTestId('create_document_button').click();
  await page.getByTestId('back_and_action').last().click();
  await page.getByTestId('leave_button').click();
  await expect(page.getByTestId('document_capture')).toBeVisible();
  // An upload that the user has walked away from must not announce itself on the capture screen.
  await expect(page.getByTestId('toast_text')).toBeHidden();
  await page.getByTestId('add_page').click();
  await chooseFile(page, 'insurance.pdf', createPdf('Certificate'));
  await page.getByTestId('create_document_button').click();
  // What was on its way when he left may have arrived all the same.
  await page.getByTestId('document_row').first().click();
  await page.getByTestId('attach_to_send').click();
  await page.getByTestId('send_attachments').click();
  await expect(page.getByTestId('chat_messages')).toContainText('insurance.pdf');
  const [feedback] = await service.requests(`${load}/userdata`);
  // The load's progress must be reported as well, by a single operation that sets it to `Booked`.
  expect(feedback?.body).toEqual([{ op: 'replace', path: '/progress', value: 'Booked' }]);
});

test('a new document follows its folder', async ({ page }) => {
  await openFolders(page);
  await page.getByTestId('add_document').click();
  await chooseFile(page, 'ticket.pdf', createPdf('Scale ticket'));
  // The folder field of the form. It is read again after each change to the folder, without the
  // folder being chosen anew.
  const folder = page.getByTestId('document_folder');
  await folder.click();
  await page.getByTestId(`${insurance}_row`).last().click();
  // Names are matched by part, so `More: Insurance` still finds the folder once it is called
  // `Insurance 2027`, and the same helper serves for deleting it.
  const manage = async (action: string) => {
    await folder.click();
    await page.getByTestId('select_folder_screen').getByRole('button', { name: 'More: Insurance' }).click();
    await page.getByTestId(action).click();
  };
  await manage('edit_folder');
  await page.getByTestId('folder_name_input').fill('Insurance 2027');
  await page.getByTestId('save_folder').click();
  // Waits until the edit form has given way to the selection; going back too early would leave the
  // wrong screen.
  await page.getByTestId('select_folder_screen').waitFor();
  await page.goBack();
  await expect(folder).toContainText('Insurance 2027');
  await manage('delete_folder');
  await page.getByTestId('delete_button').click();
  await expect(page.getByText('Folder was deleted successfully')).toBeVisible();
  await page.goBack();
  // The chosen folder no longer exists, so the form has to fall back to the unsorted documents.
  await expect(folder).toContainText('Unsorted');

  await page.getByTestId('create_document_button').click();
  // Three were there at first, three came from the deleted folder, and the new document makes
  // seven.
  await expect(page.getByTestId('folder_Unsorted_row')).toContainText('7');
});

test('a screen reader finds a name on every control', async ({ page }) => {
  // The screen must be visible first, since a page that shows nothing yet has no nameless controls
  // either and would pass. The screen's name goes into the failure message.
  const check = async (screen: string) => {
    await expect(page.getByTestId(screen)).toBeVisible();
    await expect(nameless(page), screen).toHaveCount(0);
  };
  await openFolders(page);
  await check('document_folders');
  await openFolder(page, insurance);
  // Waits for the documents, so that the controls in their rows are there to be checked.
  await expect(documents(page).first()).toBeVisible();
  await check('my_documents');
  await page.getByTestId('document_more').first().click();
  await check('document_sheet');
  await page.getByTestId('document_view').click();
  await expect(page.getByTestId('pdf_page').first()).toBeVisible();
  await check('view_document');
  await page.getByTestId('document_menu').click();
  await page.getByTestId('document_send').click();
  // This choice brings up the fields for a recipient, which then are checked too.
  await page.getByTestId('radio_item_Other').click();
  await check('send_documents_screen');
  await openRoute(page, NavigationRoutes.DocumentCapture);
  await choose(page, 'upload_photo', 'a.png', 'image/png', await page.screenshot());
  // Selecting pages brings controls of its own, so the check runs in that state before the
  // selection is cancelled.
  await page.getByTestId('select_pages').click();
  await check('captured_pages');
  await page.getByTestId('cancel_selection').click();
  await page.getByTestId('save_pages').click();
  await check('create_document');
});
