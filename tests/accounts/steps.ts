/*
 * Helpers that account tests share for filling in and sending forms. Signing in goes through the
 * general submit step with a seeded practitioner as the default, and a separate check tells that
 * the home screen has come.
 */
import type { Backend } from '../../backend/Backend';
import { PASSWORD } from '../../backend/seed';
import type { App } from '../support/App';
import { expect } from '../support/test';

export const EMAIL = 'practitioner@example.com';
export const WEAK_PASSWORD = 'Please enter valid password, it should have minimum eight characters';

/** Fills the fields, by their names, and presses the button. */
export async function submit(app: App, button: string, fields: Record<string, string> = {}) {
  // The fields come first, as the press sends what they hold at that moment.
  await app.fill(fields);
  await app.button(button).click();
}

/**
 * The capitals matter: the parameter names become the keys by which the fields are found.
 */
export const signIn = (app: App, Email = EMAIL, Password = PASSWORD) => submit(app, 'SIGN IN', { Email, Password });

export const expectHome = (app: App) => expect(app.text('CONSENT FORMS')).toBeVisible();

/**
 * Takes the first six digits in a row from the newest mail, and throws when no mail has come yet
 * or it holds no such digits.
 */
export const lastMailedCode = (backend: Backend) => backend.mails.at(-1)!.text.match(/\d{6}/)![0];
