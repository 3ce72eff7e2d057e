/*
 * Runs a small HTTP server inside the test process, so that the code under test talks over real
 * connections. Each request is recorded once its body is complete, and then the current responder
 * decides on the answer. `answerWith` changes the responder and empties the record, so a test
 * calls it to count from that moment on.
 */
import { createServer, type IncomingHttpHeaders, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

export type ReceivedRequest = {
  line: string;
  headers: IncomingHttpHeaders;
  body: string;
};

export type Answer = {
  status?: number;
  body?: unknown;
  text?: string;
  type?: string;
  headers?: Record<string, string>;
  /** Hangs up without an answer. */
  drop?: boolean;
  wait?: Promise<unknown>;
};

type Responder = (request: ReceivedRequest) => Answer;

const reply = (response: ServerResponse, answer: Answer) => {
  if (answer.drop) {
    response.destroy();
    return;
  }
  // `text` wins over `body` and goes out as it is, which makes broken JSON possible.
  const text = answer.text ?? (answer.body === undefined ? '' : JSON.stringify(answer.body));
  response.writeHead(answer.status ?? 200, {
    'Content-Type': answer.type ?? 'application/json',
    ...answer.headers,
  });
  response.end(answer.status === 204 ? undefined : text);
};

/** A real server on a free port, which keeps what it received. */
export const startTestServer = async () => {
  const received: ReceivedRequest[] = [];
  let respond: Responder = () => ({});
  const server = createServer((request, response) => {
    const chunks: Buffer[] = [];
    request.on('data', (chunk: Buffer) => chunks.push(chunk));
    request.on('end', () => {
      const entry = {
        line: `${request.method} ${request.url}`,
        headers: request.headers,
        body: Buffer.concat(chunks).toString(),
      };
      received.push(entry);
      const answer = respond(entry);
      void Promise.resolve(answer.wait).then(() => reply(response, answer));
    });
  });
  // The port is known only once the server listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return {
    root: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    received,
    lines: () => received.map(({ line }) => line),
    answerWith(responder: Responder) {
      // Emptied in place, because callers hold this same array.
      received.length = 0;
      respond = responder;
    },
    stop: () => {
      // `close` calls back only when all connections have ended; one kept open would hold up the
      // end of the tests.
      server.closeAllConnections();
      return new Promise<void>(resolve => server.close(() => resolve()));
    },
  };
};

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;
