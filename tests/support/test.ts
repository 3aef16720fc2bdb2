import { test as base, expect } from '@playwright/test';
import type { Backend } from '../../backend/Backend';
import { startBackend } from '../../backend/server';
import { App } from './App';

type Fixtures = {
  server: Awaited<ReturnType<typeof startBackend>>;
  /** The test's own back end, with fresh data. */
  backend: Backend;
  app: App;
  /** The app on a second device, against the same back end. */
  otherApp: App;
};

export const test = base.extend<Fixtures>({
  // oxlint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs from this pattern.
  async server({}, provide) {
    const server = await startBackend(0);
    await provide(server);
    server.stop();
    expect(server.backend.faults).toEqual([]);
  },

  backend: ({ server }, provide) => provide(server.backend),

  async app({ page, backend }, provide) {
    const app = new App(page, backend);
    await provide(app);
    expect(app.errors).toEqual([]);
  },

  async otherApp({ browser, backend }, provide) {
    const device = await browser.newContext();
    const app = new App(await device.newPage(), backend);
    await provide(app);
    await device.close();
    expect(app.errors).toEqual([]);
  },
});

export const TABLET = { width: 820, height: 1180 };

export { expect };
