import type { App } from '../support/App';
import { expect } from '../support/test';

/** Saves, and goes back when the server has done the work but its answer is still on the way. */
export async function saveAndLeave(app: App, button: string, path: string) {
  let isSaved = false;
  await app.page.route(`**/${path}`, async (route) => {
    await route.fetch();
    isSaved = true;
  });
  await app.button(button).click();
  await expect.poll(() => isSaved).toBe(true);
  await app.button('Back').click();
}
