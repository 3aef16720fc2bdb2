import { randomUUID } from 'node:crypto';
import { type Id, sameId } from '@/constants/values';
import type { SocketMessage } from '@/services/SocketClient';
import type { UserRecord } from '@/store/accounts/types';
import { type AccountName, seedAccounts } from './seed';

export type Account = {
  /** Which seeded account this is; none for one that registered later. */
  name?: AccountName;
  user: UserRecord;
  password: string;
  isVerified: boolean;
};

export type Session = {
  id: number;
  token: string;
  account: Account;
  device: string;
  startedAt: Date;
  isEnded: boolean;
};
export type Mail = { to: string; subject: string; text: string };
export type StoredFile = { type: string; content: Buffer };

/** What a test makes of the next request to one path. */
export type Mishap =
  { refuse: string; data?: object } | { status: number } | { isLost: true } | { until: Promise<unknown> };

/** Everything that one running back end knows. Areas keep their own records per account (see `perAccount`). */
export class Backend {
  readonly accounts: Account[];
  readonly sessions: Session[] = [];
  readonly mails: Mail[] = [];
  readonly files = new Map<string, StoredFile>();
  /** Every request to the web service, in order. */
  readonly requests: { path: string; body: unknown }[] = [];
  /** What went over the event server, and who is online there. */
  readonly events: SocketMessage[] = [];
  readonly online = new Map<string, string>();
  /** Hands a message to the connections of its `to_id`. The event server sets it. */
  deliver = (_message: SocketMessage) => {};
  /** What the app got wrong: unknown paths, missing, misspelt or mistyped keys. */
  readonly faults: string[] = [];
  readonly mishaps = new Map<string, Mishap>();
  /** How many requests wait for a test to let them go on. */
  heldBack = 0;

  /** @param url The address of the site, ending in "/". */
  constructor(readonly url: string) {
    this.accounts = seedAccounts(url);
  }

  account(name: AccountName) {
    return this.accounts.find((account) => account.name === name)!;
  }

  accountWithId(userId: Id) {
    return this.accounts.find(({ user }) => sameId(user.usr_id, userId));
  }

  startSession(account: Account, device: string) {
    const session = {
      id: this.sessions.length + 1,
      token: randomUUID(),
      account,
      device,
      startedAt: new Date(),
      isEnded: false,
    };
    this.sessions.push(session);
    return session;
  }

  /** Keeps an upload, and gives the address from which it can be loaded. */
  keepFile(name: string, file: StoredFile) {
    const id = randomUUID();
    this.files.set(id, file);
    return `${this.url}files/${id}/${encodeURIComponent(name)}`;
  }

  async keepUpload(file: File) {
    return this.keepFile(file.name, { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
  }

  /** The same for a picture that came as Base64 text. */
  keepPicture(base64: string) {
    const type = base64.startsWith('iVBOR') ? 'png' : 'jpeg';
    return this.keepFile(`picture.${type}`, { type: `image/${type}`, content: Buffer.from(base64, 'base64') });
  }

  fault(message: string) {
    this.faults.push(message);
    console.error(`The app made a mistake: ${message}`);
  }

  // For tests. Each switch acts once, on the next request to the path.

  bodiesSentTo = (path: string) => this.requests.filter((request) => request.path === path).map(({ body }) => body);

  refuseOnce = (path: string, message: string, data?: object) => void this.mishaps.set(path, { refuse: message, data });

  failOnce = (path: string, status: number) => void this.mishaps.set(path, { status });

  /** Answers the request, but the answer is lost on its way. */
  dropOnce = (path: string) => void this.mishaps.set(path, { isLost: true });

  /** Holds the request back until the returned function is called. */
  slowOnce(path: string) {
    let release = () => {};
    this.mishaps.set(path, { until: new Promise<void>((resolve) => (release = resolve)) });
    return release;
  }
}
