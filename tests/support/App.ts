import { expect, type Locator, type Page } from '@playwright/test';
import type { RouteName } from '@/navigation/types';
import type { Account, Backend, Session } from '../../backend/Backend';
import type { AccountName } from '../../backend/seed';

type Start = {
  /** Who is signed in when the app starts; null for nobody. */
  as?: AccountName | null;
  /** What the key-value store holds besides. */
  stored?: Record<string, string>;
  /** The query of the page's address, such as "?kit". */
  query?: string;
  /** The time on the device's clock. */
  time?: Date | string;
};

/** Runs in the page, where a request counts from the moment it is made: the back end learns of it later. */
function countRequests() {
  const page = Object.assign(window, { requestsUnderWay: 0 });
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...call: [string, string | URL]) {
    if (String(call[1]).includes('/api/')) {
      this.addEventListener('loadstart', () => page.requestsUnderWay++);
      this.addEventListener('loadend', () => page.requestsUnderWay--);
    }
    Reflect.apply(open, this, call);
  };
}

/** The app in one browser window, as a test sees it. Its clock runs, and `page.clock` moves it. */
export class App {
  account!: Account;
  session!: Session;
  /** Errors that nothing caught, and problems that the app logged. A test fails when any is left. */
  readonly errors: string[] = [];

  constructor(
    readonly page: Page,
    readonly backend: Backend,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.on('console', (message) => {
      if (/^\[problem\] (A callback threw|An operation broke|A screen broke)/.test(message.text()))
        this.errors.push(message.text());
    });
  }

  /** Starts the app, and waits until the splash has gone and the first requests have ended. */
  async start({ as = 'practitioner', stored = {}, query = '', time }: Start = {}) {
    if (as) {
      this.account = this.backend.account(as);
      this.session = this.backend.startSession(this.account, 'Test phone');
      // The app moves a plain token into its secure store by itself.
      stored = { USER: JSON.stringify(this.account.user), TOKEN: this.session.token, ...stored };
      // Else Home asks some accounts to verify, a second after the start: in the middle of a slow flow's first step.
      stored = { VERIFY_ACCOUNT_POPUP: '1', ...stored };
    }
    await this.page.clock.install({ time });
    await this.page.addInitScript(countRequests);
    await this.page.goto(`${this.backend.url}mail`);
    await this.page.evaluate((entries) => void Object.assign(localStorage, entries), stored);
    await this.restart(query);
  }

  /** Starts the app again, with what it has stored. */
  async restart(query = '') {
    await this.page.goto(this.backend.url + query);
    await this.page.locator('#root > *').first().waitFor();
    await expect(async () => {
      await this.page.clock.fastForward(2000);
      await expect(this.page.getByLabel('Nuvela Consent is starting')).toBeHidden({ timeout: 2000 });
    }).toPass();
    // The gallery shows a loading overlay that never ends.
    if (!query.startsWith('?kit')) await this.idle();
  }

  /** Opens a route directly, for flows whose matter is not the way there. */
  async open(route: RouteName, params?: object) {
    await this.page.evaluate((detail) => dispatchEvent(new CustomEvent('open-route', { detail })), { route, params });
    await this.idle();
  }

  /** The route on top: `await expect.poll(app.route).toMatchObject({ name, params })`. */
  route = () => this.page.evaluate<{ key: string; name: RouteName; params?: object }>('currentRoute()');

  expectRoute = (name: RouteName) => expect.poll(this.route).toMatchObject({ name });

  /** Waits until the loading overlay has gone, and for the loads that show none, such as a list's. */
  async idle() {
    await expect(this.text('Please wait while we perform your request!')).toHaveCount(0);
    await this.answered();
  }

  /** Waits until every request has its answer, but for those that the test holds back. */
  private async answered() {
    const underWay = () => this.page.evaluate<number>('window.requestsUnderWay ?? 0');
    const unanswered = async () => (await underWay()) - this.backend.heldBack;
    await expect.poll(unanswered, { message: 'unanswered requests', intervals: [25] }).toBeLessThanOrEqual(0);
  }

  // Covered screens stay in the page, so these find only what is shown.
  text = (text: string | RegExp) => this.page.getByText(text, { exact: true }).filter({ visible: true });
  button = (name: string | RegExp) => this.page.getByRole('button', { name, exact: true });
  field = (name: string | RegExp) => this.page.getByRole('textbox', { name, exact: true });
  heading = (name: string) => this.page.getByRole('heading', { name, exact: true });
  link = (name: string) => this.page.getByRole('link', { name, exact: true });
  checkbox = (name: string) => this.page.getByRole('checkbox', { name, exact: true });
  toggle = (name: string) => this.page.getByRole('switch', { name, exact: true });
  radio = (name: string) => this.page.getByRole('radio', { name, exact: true });
  group = (name: string | RegExp) => this.page.getByRole('group', { name, exact: true });
  sheet = (name?: string) => this.page.getByRole('dialog', { name });
  sheetButton = (name: string) => this.sheet().getByRole('button', { name, exact: true });

  get banner() {
    return this.page.getByTestId('banner');
  }

  get alert() {
    return this.page.getByRole('alertdialog');
  }

  /** Expects the banner to say this, and closes it, as it covers the header. */
  async readBanner(text: string | RegExp) {
    await expect(this.banner).toContainText(text);
    await this.banner.click();
  }

  /** Expects the alert to say this, and answers it. */
  async answer(text: string | RegExp, button: string) {
    await expect(this.alert).toContainText(text);
    await this.alert.getByRole('button', { name: button, exact: true }).click();
  }

  /** Fills the fields, by their names. */
  async fill(texts: Record<string, string>) {
    await this.answered();
    for (const [name, text] of Object.entries(texts)) await this.field(name).fill(text);
  }

  /** Opens a choice field (a text is the start of its name), taps the entries and closes its sheet. */
  async choose(field: string | Locator, ...entries: string[]) {
    // A field whose list has not come yet does not open.
    await this.answered();
    await (typeof field === 'string' ? this.button(new RegExp(`^${field}`)) : field).click();
    // Not by role, which a sheet loses as soon as it starts to slide out.
    const sheet = this.page.locator('[role=dialog]', { has: this.page.getByLabel('Done', { exact: true }) });
    for (const entry of entries) await sheet.getByText(entry, { exact: true }).click();
    await sheet.getByRole('button', { name: 'Done' }).click();
    await expect(sheet).toHaveCount(0);
  }

  pressBackKey = async () => {
    // A sheet that is sliding out still takes the key.
    await expect(this.page.locator('[role=dialog][inert]')).toHaveCount(0);
    await this.page.keyboard.press('Escape');
  };

  /** Puts the app in the background for a moment. The test browser itself keeps every page visible. */
  leaveAndReturn = () =>
    this.page.evaluate(() => {
      for (const value of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });

  async pullToRefresh() {
    // Unlike a tap, a key does not wait for the loading overlay to go.
    await this.answered();
    await this.button('Refresh').press('Enter');
  }

  /** Scrolls until the text is in sight, past the pages that load on the way. */
  async scrollTo(text: string | RegExp) {
    const { width, height } = this.page.viewportSize()!;
    await this.page.mouse.move(width / 2, height * 0.7);
    await expect(async () => {
      await this.page.mouse.wheel(0, height / 3);
      await expect(this.text(text).first()).toBeInViewport({ timeout: 150 });
    }).toPass({ intervals: [0], timeout: 20_000 });
  }

  stored = (key: string) => this.page.evaluate((name) => localStorage.getItem(name), key);
}
