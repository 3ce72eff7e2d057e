import type { HubConnection, ILogger } from '@microsoft/signalr';
import { filter, lastValueFrom, map, type Observable, Subject } from 'rxjs';
import type { CommunicationClient } from '@/network/clients/communicationClient';
import { log } from '@/reporting/reportError';
import { isRecord, withoutNulls } from '@/util/misc/values';
import { type ClientStatus, type ClientType, CommunicationTopic, type HubEvents } from './topics';

const SERVER_TIMEOUT = 120_000;
/** The client's own schedule for a lost connection, which it does not follow for one that never began. */
const PAUSES_AFTER_FAILED_START = [2_000, 10_000, 30_000];
const WARNING = 3;

const logger: ILogger = {
  log: (level, message) => {
    if (level >= WARNING) log(`Hub: ${message}`);
  },
};

const describe = (error?: Error) =>
  error ? `${error.name}: ${error.message}\n${error.stack}` : 'connection closed with no error provided';

/**
 * The app's one line to the hub. Whoever listens to a topic hears it over every connection, present and future;
 * what an ended connection still has to say is ignored.
 */
export class CommunicationService {
  /** A connection is up: the first, or one after a loss, in which events may have been missed. */
  readonly connected$ = new Subject<void>();
  /** Why the connection is gone and will not come back by itself. */
  recentCauseOfConnectionPermanentlyClosed?: string;
  private readonly event$ = new Subject<{ name: string; payload: object }>();
  private connection?: HubConnection;
  /** Each start and each stop has its own number; what belongs to an older one has come too late. */
  private turn = 0;
  private retry?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly client: Pick<CommunicationClient, 'negotiate$'>,
    private readonly clientType: ClientType,
  ) {}

  on$<Name extends CommunicationTopic>(topic: Name): Observable<HubEvents[Name]> {
    return this.event$.pipe(
      filter(({ name }) => name === topic),
      map(({ payload }) => payload as HubEvents[Name]),
    );
  }

  /** Connects, in place of the connection that there is. */
  startListening(failedBefore = 0) {
    void this.leave()?.stop();
    const turn = this.turn;
    this.connect(turn).catch((error: Error) => {
      if (turn !== this.turn) return;
      this.recentCauseOfConnectionPermanentlyClosed = describe(error);
      const pause = PAUSES_AFTER_FAILED_START[failedBefore];
      if (pause) this.retry = setTimeout(() => this.startListening(failedBefore + 1), pause);
    });
  }

  /** Says good-bye and hangs up. */
  stopListening() {
    const goodBye = this.updateClientStatus('offline');
    const connection = this.leave();
    // The client drops what it has not sent yet when it stops.
    void goodBye.then(() => connection?.stop());
  }

  isConnected() {
    return this.connection?.state === 'Connected';
  }

  isPermanentlyDisconnected() {
    return !this.isConnected() && this.recentCauseOfConnectionPermanentlyClosed !== undefined;
  }

  /** Without a connection nothing is told: the hub asks as soon as there is one. */
  async updateClientStatus(status: ClientStatus) {
    if (!this.isConnected()) return;
    await this.connection
      ?.send('UpdateClientStatus', { type: this.clientType, status })
      .catch(() => undefined);
  }

  private leave() {
    const { connection } = this;
    this.turn += 1;
    this.connection = undefined;
    this.recentCauseOfConnectionPermanentlyClosed = undefined;
    clearTimeout(this.retry);
    return connection;
  }

  private async connect(turn: number) {
    const [{ HubConnectionBuilder }, answer] = await Promise.all([
      import('@microsoft/signalr'),
      lastValueFrom(this.client.negotiate$(), { defaultValue: undefined }),
    ]);
    if (turn !== this.turn || !answer) return;
    if (!answer.success) throw new Error(`${answer.title}: ${answer.message}`);
    const { url, accessToken } = answer.data ?? {};
    if (!url || !accessToken) throw new Error('negotiation returned data with undefined url or accessToken');

    const connection = new HubConnectionBuilder()
      .withUrl(url, { accessTokenFactory: () => accessToken, withCredentials: false })
      .withAutomaticReconnect()
      .configureLogging(logger)
      .build();
    this.connection = connection;
    const ifCurrent = (tell: () => void) => {
      if (turn === this.turn) tell();
    };
    connection.serverTimeoutInMilliseconds = SERVER_TIMEOUT;
    connection.onclose(error =>
      ifCurrent(() => {
        this.recentCauseOfConnectionPermanentlyClosed = describe(error);
      }),
    );
    connection.onreconnected(() => ifCurrent(() => this.connected$.next()));
    for (const name of Object.values(CommunicationTopic)) {
      connection.on(name, (payload: unknown) =>
        ifCurrent(() =>
          this.event$.next({
            name,
            payload: isRecord(payload) ? (withoutNulls(payload) as object) : {},
          }),
        ),
      );
    }
    await connection.start();
    ifCurrent(() => this.connected$.next());
  }
}
