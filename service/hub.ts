/*
 * Keeps the open sockets of the apps and passes messages between them and the rest of the service.
 * An app gets in with a token from `createToken`, either directly or through `negotiate`, which
 * trades it for a connection token. After the upgrade its first frame must be the protocol
 * handshake; until that succeeds the connection receives no broadcasts and is not listed as a
 * listener. Pings, pushes and the closing message all go out through `broadcast`.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage, Server } from 'node:http';
import { WebSocket, WebSocketServer } from 'ws';
import { isRecord } from './http/fields';

/**
 * Ends each JSON message, since one socket message may carry several.
 */
const END = '\x1e';
const PING_EVERY = 15_000;

enum MessageType {
  Invocation = 1,
  Completion = 3,
  Ping = 6,
  Close = 7,
}

/**
 * `isReady` turns true once the handshake has been accepted.
 */
type Connection = { socket: WebSocket; userId: string; isReady: boolean };

/** The real-time hub: SignalR's protocol in its JSON form, over a web socket. */
export class Hub {
  private readonly connections = new Set<Connection>();
  private readonly userOfToken = new Map<string, string>();
  /**
   * Keyed by the connection token that `negotiate` hands out, which the app sends back as `id`
   * when it opens the socket.
   */
  private readonly userOfConnection = new Map<string, string>();
  /** What the apps reported, oldest first. */
  statuses: { userId: string; status: unknown }[] = [];

  createToken(userId: string): string {
    const token = randomUUID();
    this.userOfToken.set(token, userId);
    return token;
  }

  negotiate(token: string | undefined) {
    const userId = this.userOfToken.get(token ?? '');
    if (!userId) return undefined;
    const connectionToken = randomUUID();
    this.userOfConnection.set(connectionToken, userId);
    return {
      negotiateVersion: 1,
      connectionId: randomUUID(),
      connectionToken,
      availableTransports: [{ transport: 'WebSockets', transferFormats: ['Text'] }],
    };
  }

  listen(server: Server) {
    const sockets = new WebSocketServer({ noServer: true });
    server.on('upgrade', (request, stream, head) => {
      // Decided before the upgrade, so a stranger gets a plain HTTP 401 and never a web socket.
      const userId = this.userOfRequest(request);
      if (!userId) {
        stream.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
        return;
      }
      sockets.handleUpgrade(request, stream, head, socket => this.connect(socket, userId));
    });
    const pings = setInterval(() => this.broadcast({ type: MessageType.Ping }), PING_EVERY);
    // Without this the timer would go on and keep the process alive after the server has closed.
    server.on('close', () => clearInterval(pings));
  }

  private userOfRequest({ url = '', headers }: IncomingMessage) {
    // `url` holds only path and query; the base is there because `URL` needs an absolute address.
    const { pathname, searchParams } = new URL(url, 'http://hub');
    if (pathname !== '/hub') return undefined;
    // Browsers cannot set headers on a web socket, so the token may come in the query, which goes
    // before the header.
    const token = searchParams.get('access_token') ?? headers.authorization?.replace(/^Bearer /, '');
    return this.userOfToken.get(token ?? '') ?? this.userOfConnection.get(searchParams.get('id') ?? '');
  }

  private connect(socket: WebSocket, userId: string) {
    const connection: Connection = { socket, userId, isReady: false };
    this.connections.add(connection);
    socket.on('close', () => this.connections.delete(connection));
    // An "error" event without a listener would be thrown and could end the process. Terminating
    // leads to "close", which removes the connection.
    socket.on('error', () => socket.terminate());
    socket.on('message', data => {
      for (const frame of String(data).split(END).filter(Boolean)) this.receive(connection, frame);
    });
  }

  private receive(connection: Connection, frame: string) {
    const message: unknown = JSON.parse(frame);
    if (!isRecord(message)) return;
    if (!connection.isReady) {
      const error = message.protocol === 'json' ? undefined : 'Only the JSON protocol is spoken here.';
      // On success `error` is undefined and JSON leaves it out, so the app gets the empty record
      // that means accepted.
      connection.socket.send(JSON.stringify({ error }) + END);
      connection.isReady = !error;
      // Has to follow the line that sets `isReady`, because `broadcast` passes over connections
      // that are not ready. It reaches all ready connections of this user, not just the new one.
      if (connection.isReady) this.push('UpdateClientStatus', {}, connection.userId);
      return;
    }
    if (message.type !== MessageType.Invocation) return;
    if (message.target === 'UpdateClientStatus' && Array.isArray(message.arguments)) {
      this.statuses.push({ userId: connection.userId, status: message.arguments[0] });
    }
    // Only an invocation with an id waits for a completion; one without is not answered.
    if (message.invocationId) {
      const completion = { type: MessageType.Completion, invocationId: message.invocationId };
      connection.socket.send(JSON.stringify(completion) + END);
    }
  }

  private broadcast(message: object, userId?: string) {
    for (const connection of this.connections) {
      if (connection.isReady && (!userId || connection.userId === userId)) {
        connection.socket.send(JSON.stringify(message) + END);
      }
    }
  }

  /** Who listens now. */
  get listeners(): string[] {
    // One entry per connection, so a user with two open apps appears twice.
    return [...this.connections].filter(({ isReady }) => isReady).map(({ userId }) => userId);
  }

  /** To everybody, or to one user's apps. */
  push(target: string, argument: unknown, userId?: string) {
    this.broadcast({ type: MessageType.Invocation, target, arguments: [argument] }, userId);
  }

  /** For good: the apps do not reconnect by themselves. */
  close() {
    // Sent before the sockets close, so that the apps learn not to reconnect.
    this.broadcast({ type: MessageType.Close, allowReconnect: false });
    for (const { socket } of this.connections) socket.close();
  }

  /** As a lost network does it. */
  drop() {
    // Ends the sockets without a closing message or handshake, unlike `close`.
    for (const { socket } of this.connections) socket.terminate();
  }
}
