import { allMembers } from '../../backend/prescribers/network';
import type { App } from '../support/App';
import { expect } from '../support/test';

export const TOUR_SEEN = { VIEWED_TOURS: '["PrescriberDirectory"]' };

export const member = (app: App, name: string) => allMembers(app.backend).find(({ user }) => user.usr_name === name)!;

export const card = (app: App, name: string) => app.page.getByRole('listitem', { name, exact: true });

export async function chooseFor(app: App, name: string, option: string) {
  await app.button(`Options for ${name}`).first().click();
  await app.sheet('Options').getByRole('button', { name: option, exact: true }).click();
  await expect(app.sheet('Options')).toBeHidden();
}

export async function search(app: App, label: string, text: string) {
  await app.field(label).fill(text);
  await app.page.clock.fastForward(1000);
}

/** Expects this route on top, with these parameters, and goes back. */
export async function expectOpened(app: App, name: string, params: object) {
  await expect.poll(app.route).toMatchObject({ name, params });
  await app.button('Back').click();
  await app.idle();
}
