/*
 * Runs the partner feature in a store whose requests are answered by hand: `reply` and `fail` take
 * the position of a request in `requests`, so a test decides which answer comes first and which is
 * lost. The cases follow a request for money from builder to partner, above all where no answer
 * came and a repeat could ask twice. The rest covers loads side by side, folders and their
 * documents, and the registration. Where time matters, fake timers stand in for the clock.
 */
import { ApiErrorCode, AppErrorCode } from '@/network/http/errorCodes';
import { dialog } from '@/store/dialog';
import { createScriptedStore } from '@/store/scriptedStore';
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
/**
 * The amount is a number here, while the steps hold it as '500'. A quote therefore has to go
 * through `stepsOf` before it can be compared with a body.
 */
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
  // The second press finds the first still running and is ignored.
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
  // After the answer the list and the request of the folder's load are read again; the space in
  // 'load 1' is encoded for the path.
  expect(requests.slice(1).map(({ path }) => path)).toEqual([
    '/fueladvance/vavoravfunding/quotes',
    'loads/load%201/fuelAdvance/vavoravFunding/quote',
  ]);
});

const byPartner = { invoiceType: { isVavoravFundingInvoice: true } };

// A quote without changes still goes out, with an empty patch. With the invoice written by the
// partner, the old document leaves the body, which the patch shows as 'remove'.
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
  const { store, requests, reply, fail } = createScriptedStore([partners, toast]);
  const send = () => {
    store.dispatch(kind.send('a'));
    // The first call of a press reads the list; answering it lets the PATCH go out as the newest
    // request.
    reply(requests.length - 1, { quotes: [quote] });
  };
  store.dispatch(kind.open('a', { quote }));
  store.dispatch(kind.update('a', steps));
  send();
  // The partner has changed nothing, so the second press reads the list again and makes the same
  // patch.
  fail(requests.length - 1, undefined, 400);
  expect(store.getState()[kind.slice].open.a?.sent).toMatchObject({ isRunning: false, isSuccess: false });
  send();
  const sent = requests.filter(({ verb }) => verb !== 'GET');
  expect(sent).toHaveLength(2);
  for (const request of sent) {
    expect(request).toMatchObject({ verb: 'PATCH', data: patch });
    expect(request.path).toMatch(new RegExp(`/quotes/${quote.id}$`));
  }
});

describe('money without an answer', () => {
  const lists = (...quotes: object[]) => ({ quotes });
  const ADVANCES = '/fueladvance/vavoravfunding/quotes';
  const setUp = () => {
    const scripted = createScriptedStore([partners, toast]);
    const { store, requests } = scripted;
    /** Answers all that is asked for: lists with what the partner has, or nothing at all. */
    let answered = 0;
    // Goes on from the first request not yet answered. The length is read in each round, since an
    // answer can cause new requests, and these are settled as well. Without `has` each list call
    // fails as if the line were down, and sends fail unless `isSendingHeard` is set.
    const settle = (has?: object, isSendingHeard = false) => {
      for (; answered < requests.length; answered++) {
        const isHeard = requests[answered]?.verb === 'GET' ? has : isSendingHeard;
        if (isHeard) scripted.reply(answered, has);
        else scripted.fail(answered, AppErrorCode.NETWORK_ERROR, -1);
      }
    };
    const press = (key: string, desiredAmount: string) => {
      store.dispatch(fa.update(key, { desiredAmount }));
      store.dispatch(fa.send(key));
    };
    // Copies the steps of `advance` into a fresh builder and drops `requestSent`, so the new
    // request equals the listed one except for the amount.
    const write = (key: string, desiredAmount: string) => {
      const { requestSent: _, ...steps } = fuelAdvanceQuoteToRequest(advance, []);
      store.dispatch(fa.open(key, {}));
      store.dispatch(fa.update(key, steps));
      press(key, desiredAmount);
    };
    const sent = () =>
      requests.flatMap(({ verb, data }) =>
        verb === 'GET'
          ? []
          : [`${verb} ${verb === 'POST' ? (data as typeof advance).desiredAmount : JSON.stringify(data)}`],
      );
    return { ...scripted, settle, press, write, sent };
  };
  const replaced = (value: string) =>
    `PATCH ${JSON.stringify([{ op: 'replace', path: '/desiredAmount', value }])}`;

  test('is not asked for again by the next builder, nor by the third amount', () => {
    const { store, settle, press, write, sent } = setUp();
    write('a', '500');
    settle();
    press('a', '750');
    settle(lists());
    store.dispatch(fa.close('a'));
    write('b', '900');
    // Builder 'b' goes on with the bodies for 500, 750 and 900. The entry in 'f2' fails on its
    // folder, the one for 750 fits, so a single PATCH sets 900.
    settle(
      lists({ ...advance, id: 'other', folder: folder('f2') }, { ...advance, desiredAmount: 750 }),
      true,
    );
    expect(sent()).toEqual(['POST 500', 'POST 750', replaced('900')]);
    expect(store.getState().fuelAdvanceRequests.open.b?.sent?.isSuccess).toBe(true);
  });

  test('counts as sent once it is listed, and an equal one from before does not', () => {
    const { store, settle, write } = setUp();
    const isSent = (key: string) => store.getState().fuelAdvanceRequests.open[key]?.sent?.isSuccess;
    store.dispatch(fa.fetchQuotes());
    settle(lists(advance));
    write('a', '500');
    // The post fails, and 'q1' cannot stand for it, though its contents are the same: it was
    // listed before 'a' sent anything.
    settle(lists(advance));
    expect(isSent('a')).toBe(false);
    write('b', '500');
    // 'q3' is new and equal, so 'b' ends with success and has nothing to send.
    settle(lists({ ...advance, id: 'q3' }, advance), true);
    expect(isSent('b')).toBe(true);
  });

  test('a change set back goes out, since the partner may have it', () => {
    const { store, settle, press, sent } = setUp();
    store.dispatch(fa.open('a', { quote: advance }));
    press('a', '900');
    settle(lists(advance));
    // The builder opened with 500, so against its own quote this would be no change. The list says
    // 900, and so the patch sets 500.
    press('a', '500');
    settle(lists({ ...advance, desiredAmount: 900 }), true);
    expect(sent()).toEqual([replaced('900'), replaced('500')]);
  });

  test('a changed request shows no more as it was, though the list fails; an older builder changes what is', () => {
    const { store, requests, reply, fail, press, sent } = setUp();
    store.dispatch(fa.fetchQuotes());
    reply(0, lists(advance));
    store.dispatch(fa.open('old', { quote: advance }));
    store.dispatch(fa.open('a', { quote: advance }));
    press('a', '900');
    // Position 0 is the first list, 1 the look before the change, 2 the PATCH and 3 the list read
    // after it.
    reply(1, lists(advance));
    reply(2, undefined);
    fail(3);
    // The success had emptied the list before the reading failed, so the old amount is not shown.
    expect(store.getState().fuelAdvanceRequests.quotes.entries).toBeUndefined();
    press('old', '500');
    reply(requests.length - 1, lists({ ...advance, desiredAmount: 900 }));
    expect(sent()).toEqual([replaced('900'), replaced('500')]);
  });

  test('the list is read until it answers', () => {
    jest.useFakeTimers();
    const { store, requests, settle, write } = setUp();
    // Lets a minute go by, six pauses of ten seconds, and gives the paths asked for in it. A look
    // without an answer holds back the next ones, so one path comes out and not six.
    const look = () => {
      const known = requests.length;
      jest.advanceTimersByTime(60_000);
      return requests.slice(known).map(({ path }) => path);
    };
    store.dispatch(fa.fetchQuotes());
    settle(lists());
    write('a', '500');
    settle();
    // The list in view asks for more at its end.
    store.dispatch(fa.fetchMoreQuotes());
    settle(lists());
    expect(look()).toEqual([ADVANCES]);
    settle();
    expect(look()).toEqual([ADVANCES]);
    settle(lists());
    settle(lists());
    expect(look()).toEqual([]);
    jest.useRealTimers();
  });

  test('a partner who is out of service is not asked again and again', () => {
    jest.useFakeTimers();
    const { store, requests, settle, write, fail } = setUp();
    const isAsked = () => {
      const known = requests.length;
      jest.advanceTimersByTime(60_000);
      return requests.length > known;
    };
    write('a', '500');
    settle();
    settle();
    expect(isAsked()).toBe(true);
    // 503 is an answer, too, so the looking ends, and the list is not read again for it.
    fail(requests.length - 1, undefined, 503);
    expect(isAsked()).toBe(false);
    store.dispatch(fa.fetchQuotes());
    fail(requests.length - 1, undefined, 503);
    expect(isAsked()).toBe(false);
    jest.useRealTimers();
  });

  test.each([
    ['other contents are a request of their own', '300', ['POST 500', 'POST 300', replaced('750')]],
    ['the same count as the one that is there', '500', ['POST 500', replaced('750')]],
  ])('once the user has seen it in the list, %s', (_, amount, expected) => {
    const { store, settle, press, write, sent } = setUp();
    const arrived = { ...advance, folder: folder('f1') };
    write('a', '500');
    settle();
    store.dispatch(fa.fetchQuotes());
    settle(lists(arrived), true);
    // The list with the arrived request was there before 'b' opened: 300 is posted on its own,
    // while 500 is taken for the same one and sends nothing.
    write('b', amount);
    settle(lists(arrived), true);
    expect(store.getState().fuelAdvanceRequests.open.b?.sent?.isSuccess).toBe(true);
    // The builder from before goes on with its own.
    press('a', '750');
    // The attempt of 'a' is still kept under its own key. It fits the entry for 500, not 'q3' for
    // 300, so the 500 becomes 750.
    settle(lists({ ...arrived, id: 'q3', desiredAmount: 300 }, arrived), true);
    expect(sent()).toEqual(expected);
  });

  // In each of these the earlier attempt is either settled or marked as taken, so a new builder
  // must not go on with it.
  const onItsOwn: [string, (test: ReturnType<typeof setUp>) => void][] = [
    [
      'the same was found at a second press',
      ({ settle, press, write }) => {
        write('a', '500');
        settle();
        press('a', '500');
        settle(lists(advance), true);
      },
    ],
    [
      'another builder was told that the same is there',
      ({ store, settle, write }) => {
        write('a', '500');
        settle();
        store.dispatch(fa.fetchQuotes());
        settle(lists(advance), true);
        write('b', '500');
        settle(lists(advance), true);
      },
    ],
    [
      'a change of a listed one got no answer',
      ({ store, settle, press, reply, requests }) => {
        store.dispatch(fa.open('a', { quote: advance }));
        press('a', '900');
        reply(requests.length - 1, lists(advance));
        settle();
        settle();
      },
    ],
  ];
  test.each(onItsOwn)('a new request is one of its own after %s', (_, happen) => {
    const scripted = setUp();
    happen(scripted);
    const known = scripted.requests.length;
    scripted.write('new', '500');
    scripted.settle(lists(advance), true);
    const posted = scripted.requests.slice(known).find(({ verb }) => verb === 'POST');
    expect(posted).toMatchObject({ path: ADVANCES, data: { desiredAmount: '500' } });
    // The header marks a post that follows earlier tries; a request of its own must go without it.
    expect(posted?.headers).not.toHaveProperty('TVX-Is-Request-Retry');
  });
});

test('each load keeps its own request, each builder its own steps', () => {
  const { store, reply, fail } = createScriptedStore([partners, toast]);
  const state = () => store.getState().fuelAdvanceRequests;
  store.dispatch(fa.fetchQuoteOfLoad('1'));
  store.dispatch(fa.fetchQuoteOfLoad('2'));
  // The second load is answered first, and `{}` says that it has no request.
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
  // Position 2 is the look at the list before the change. Its failure ends the press, and the
  // builder that was left goes.
  fail(2);
  // `toEqual` passes over fields that are undefined, so `quote`, `seen` and `folder` of 'b' need
  // not be named.
  expect(state().open).toEqual({ b: { steps: { desiredAmount: '9' }, additionalNotes: '' } });
  expect(store.getState().toast.messageToDisplay).toMatch(/error submitting/);
});

test('documents go with their folder; what was chosen from a list gets its name once the list is there', () => {
  const { store, reply } = createScriptedStore([partners, toast]);
  const steps = () => store.getState().fuelAdvanceRequests.open.a?.steps;
  store.dispatch(fa.open('a', { quote: advance }));
  // The id is the same, though the object is another, so the documents stay.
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

// The place in `missingInfo` matters: 'PhoneNumber' ahead of 'Email' gives a status of its own,
// the other order an error.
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
  // The older answer comes last. After a success it must not replace the 15th by the 14th;
  // otherwise the 14th is all that is known.
  expect(state().previousRegistrationRequest.previousRequestDate).toMatch(
    responseStatus === 'SUCCESSFUL' ? /^2022-03-15/ : /^2022-03-14/,
  );
});

test('whether the user is a client is kept over a failure, unless the partner itself cannot tell', () => {
  const { store, reply, fail } = createScriptedStore([partners, toast]);
  const ask = () => {
    store.dispatch(fetchVavoravFundingStatus());
    // Returns a reader and not a value, as the status is looked at after the answer.
    return () => store.getState().vavoravFundingRegistration.status;
  };
  const status = ask();
  fail(0);
  expect(status()).toEqual({ error: 'OTHER' });
  ask();
  reply(1, { isTFIntegrated: true });
  ask();
  // A plain failure keeps what is known; the partner's own code, further down, replaces it by an
  // error.
  fail(2);
  expect(status()).toEqual({ isTFIntegrated: true });
  ask();
  fail(3, ApiErrorCode.UNABLE_TO_RETRIEVE_TF_INTEGRATION_STATUS);
  expect(status()).toEqual({ error: 'UNABLE_TO_RETRIEVE_STATUS' });
});
