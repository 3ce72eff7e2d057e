import { ApiErrorCode } from '@/network/http/errorCodes';
import { createScriptedStore } from '@/store/scriptedStore';
import { dialog } from '@/store/dialog';
import { toast } from '@/store/toast';
import type { Document, DocumentFolder } from '@/util/domain/document';
import { fuelAdvanceQuoteToRequest, VavoravFundingRegistrationSource } from '@/util/domain/partnerQuote';
import { partners } from '.';
import { fuelAdvanceRequests as fa, getPaidFasterRequests as gpf } from './fundingRequests';
import {
  fetchVavoravFundingPreviousRegistration,
  fetchVavoravFundingStatus,
  postVavoravFundingRegistration,
} from './registration';

const folder = (id: string, loadId?: string): DocumentFolder => ({
  id,
  loadId,
  name: `Folder ${id}`,
  type: 'CustomFolder',
});
const paper = (id: string) => ({ id, displayName: id }) as Document;
const advance = {
  id: 'q1',
  folder: folder('f1', 'load 1'),
  desiredAmount: 500,
  fundingType: 'MoneyCode',
  rateConfirmationDocument: paper('rate'),
  bolOrPodDocument: paper('bol'),
};
const early = {
  id: 'q2',
  folder: folder('f1'),
  paymentSchedule: 'SameDay',
  tfCreatesInvoice: false,
  invoiceDocument: paper('invoice'),
  rateConfirmationDocument: paper('rate'),
  bolDocument: paper('bol'),
};

test('a new request tells the partner all of it, once', () => {
  const { store, requests, reply } = createScriptedStore([partners, toast]);
  store.dispatch(fa.open('a', { folder: folder('f1', 'load 1') }));
  store.dispatch(
    fa.update('a', {
      desiredAmount: '1500',
      fundingType: { name: 'MoneyCode', friendlyName: 'Money code' },
      rateConfirmation: paper('rate'),
      deliveryDocument: paper('bol'),
    }),
  );
  store.dispatch(fa.send('a'));
  store.dispatch(fa.send('a'));
  expect(requests).toHaveLength(1);
  expect(requests[0]).toMatchObject({
    verb: 'POST',
    path: '/fueladvance/vavoravfunding/quotes',
    data: {
      folderId: 'f1',
      desiredAmount: '1500',
      fundingType: 'MoneyCode',
      bolOrPodDocumentId: 'bol',
      rateConfirmationDocumentId: 'rate',
    },
  });
  expect(store.getState().vavoravFundingQuotes.hasQuotes).toBe(false);
  reply(0, undefined);
  expect(store.getState().vavoravFundingQuotes.hasQuotes).toBe(true);
  expect(requests.slice(1).map(({ path }) => path)).toEqual([
    '/fueladvance/vavoravfunding/quotes',
    'loads/load%201/fuelAdvance/vavoravFunding/quote',
  ]);
});

const byPartner = { invoiceType: { isVavoravFundingInvoice: true } };

test.each([
  ['nothing', fa, advance, {}, []],
  [
    'the amount',
    fa,
    advance,
    { desiredAmount: '750' },
    [{ op: 'replace', path: '/desiredAmount', value: '750' }],
  ],
  [
    'who writes the invoice',
    gpf,
    early,
    byPartner,
    [
      { op: 'replace', path: '/tfCreatesInvoice', value: true },
      { op: 'remove', path: '/invoiceDocumentId' },
    ],
  ],
])('changing %s of a sent request, also after a refusal', (_, kind, quote, steps, patch) => {
  const { store, requests, fail } = createScriptedStore([partners, toast]);
  store.dispatch(kind.open('a', { quote }));
  store.dispatch(kind.update('a', steps));
  store.dispatch(kind.send('a'));
  fail(0);
  expect(store.getState()[kind.slice].open.a?.sent).toMatchObject({ isRunning: false, isSuccess: false });
  store.dispatch(kind.send('a'));
  const sent = requests.filter(({ verb }) => verb !== 'GET');
  expect(sent).toHaveLength(2);
  for (const request of sent) {
    expect(request).toMatchObject({ verb: 'PATCH', data: patch });
    expect(request.path).toMatch(new RegExp(`/quotes/${quote.id}$`));
  }
});

test('money is asked for once, however many answers are lost', () => {
  const { store, requests, reply, fail } = createScriptedStore([partners, toast]);
  const sent = () => store.getState().fuelAdvanceRequests.open.a?.sent;
  const last = () => requests.length - 1;
  store.dispatch(fa.open('a', { folder: folder('f1') }));
  const { desiredAmount, fundingType, rateConfirmation, deliveryDocument } = fuelAdvanceQuoteToRequest(
    advance,
    [],
  );
  store.dispatch(fa.update('a', { desiredAmount, fundingType, rateConfirmation, deliveryDocument }));
  store.dispatch(fa.send('a'));
  fail(last());
  expect(sent()?.isRunning).toBe(true);
  fail(last());
  expect(sent()?.isSuccess).toBe(false);

  store.dispatch(fa.update('a', { desiredAmount: '750' }));
  store.dispatch(fa.send('a'));
  reply(last(), { quotes: [{ ...advance, id: 'of another load', folder: folder('f2') }, advance] });
  expect(requests[last()]).toMatchObject({
    path: '/fueladvance/vavoravfunding/quotes/q1',
    data: [{ op: 'replace', path: '/desiredAmount', value: '750' }],
  });
  reply(last(), undefined);
  expect(sent()?.isSuccess).toBe(true);
  expect(requests.filter(({ verb }) => verb === 'POST')).toHaveLength(1);
});

test('each load keeps its own request, each builder its own steps', () => {
  const { store, reply, fail } = createScriptedStore([partners, toast]);
  const state = () => store.getState().fuelAdvanceRequests;
  store.dispatch(fa.fetchQuoteOfLoad('1'));
  store.dispatch(fa.fetchQuoteOfLoad('2'));
  reply(1, {});
  reply(0, advance);
  expect(state().ofLoads).toMatchObject({ 1: { quote: { id: 'q1' } }, 2: { isLoading: false } });
  expect(state().ofLoads[2]?.quote).toBeUndefined();

  store.dispatch(fa.open('a', { quote: advance }));
  store.dispatch(fa.open('b', {}));
  store.dispatch(fa.update('b', { desiredAmount: '9' }));
  expect(state().open.a?.steps.desiredAmount).toBe('500');

  // Left in the middle: the next builder hears nothing of it, the user does.
  store.dispatch(fa.send('a'));
  store.dispatch(fa.close('a'));
  expect(state().open.a?.sent?.isRunning).toBe(true);
  fail(2);
  expect(state().open).toEqual({ b: { steps: { desiredAmount: '9' }, additionalNotes: '' } });
  expect(store.getState().toast.messageToDisplay).toMatch(/error submitting/);
});

test('documents go with their folder; what was chosen from a list gets its name once the list is there', () => {
  const { store, reply } = createScriptedStore([partners, toast]);
  const steps = () => store.getState().fuelAdvanceRequests.open.a?.steps;
  store.dispatch(fa.open('a', { quote: advance }));
  store.dispatch(fa.update('a', { folder: folder('f1') }));
  expect(steps()?.rateConfirmation).toBeDefined();
  store.dispatch(fa.fetchOptions());
  reply(0, { fundingTypes: [{ name: 'MoneyCode', friendlyName: 'Money code' }] });
  store.dispatch(fa.update('a', { folder: folder('f2') }));
  expect(steps()).toEqual({
    desiredAmount: '500',
    fundingType: { name: 'MoneyCode', friendlyName: 'Money code' },
    folder: folder('f2'),
  });
});

const today = 'Tue, 15 Mar 2022 16:30:00 GMT';

test.each([
  [{ date: today }, 'SUCCESSFUL'],
  [{ date: today, metadata: { missingInfo: ['PhoneNumber', 'Email'] } }, 'MISSING_PHONE_NUMBER'],
  [{ date: today, metadata: { missingInfo: ['Email', 'PhoneNumber'] } }, 'ERROR'],
  [undefined, 'ERROR'],
])('the partner answers %j to a registration: %s', (payload, responseStatus) => {
  const { store, reply, fail } = createScriptedStore([partners, dialog]);
  const state = () => store.getState().vavoravFundingRegistration;
  store.dispatch(fetchVavoravFundingPreviousRegistration());
  store.dispatch(postVavoravFundingRegistration('Owner', VavoravFundingRegistrationSource.FuelCard, 'a'));
  if (payload) reply(1, payload);
  else fail(1);
  expect(state().submitRegistration).toMatchObject({ id: 'a', isRunning: false, responseStatus });
  expect(store.getState().dialog.show).toBe(responseStatus === 'ERROR');
  // What was asked before knows less.
  reply(0, { quotes: [{ date: 'Mon, 14 Mar 2022 16:30:00 GMT' }] });
  expect(state().previousRegistrationRequest.previousRequestDate).toMatch(
    responseStatus === 'SUCCESSFUL' ? /^2022-03-15/ : /^2022-03-14/,
  );
});

test('whether the user is a client is kept over a failure, unless the partner itself cannot tell', () => {
  const { store, reply, fail } = createScriptedStore([partners, toast]);
  const ask = () => {
    store.dispatch(fetchVavoravFundingStatus());
    return () => store.getState().vavoravFundingRegistration.status;
  };
  const status = ask();
  fail(0);
  expect(status()).toEqual({ error: 'OTHER' });
  ask();
  reply(1, { isTFIntegrated: true });
  ask();
  fail(2);
  expect(status()).toEqual({ isTFIntegrated: true });
  ask();
  fail(3, ApiErrorCode.UNABLE_TO_RETRIEVE_TF_INTEGRATION_STATUS);
  expect(status()).toEqual({ error: 'UNABLE_TO_RETRIEVE_STATUS' });
});
