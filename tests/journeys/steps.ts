import type { App } from '../support/App';
import { expect } from '../support/test';

/** Names that no seeded record has, so that whatever holds one came from this day. */
export const PRACTITIONER = 'Noah Finch';
export const CLIENT = 'Wilhelmina Quarrie';
export const CLINIC = 'Quayside Rooms';
export const TREATMENT = 'Brow Lift';
export const TEMPLATE = 'Brow Lift Consent';

export async function press(app: App, ...buttons: (string | RegExp)[]) {
  for (const name of buttons) await app.button(name).click();
}

/** Presses the back key, screen by screen. */
export async function goHome(app: App) {
  for (let left = await app.route(); left.name !== 'Home'; left = await app.route()) {
    // Also one that is still sliding out, which takes the key.
    await expect(app.page.locator('[role=dialog]')).toHaveCount(0);
    await app.pressBackKey();
    await expect.poll(app.route).not.toMatchObject({ key: left.key });
  }
}

/** Pulls the screen once it has loaded. */
export async function refresh(app: App) {
  await app.idle();
  await app.pullToRefresh();
}
