// The two apps that are compared, and the way through each.
import type { Locator } from '@playwright/test';
import { customisationOf } from '../backend/practice/customisation';
import { templatesOf } from '../backend/practice/templates';
import { signAs } from '../tests/consentForms/steps';
import type { App } from '../tests/support/App';

export type Subject = {
  folder: string;
  /** A text that shows as soon as `Home` can be used. */
  home: string;
  /** How long the app waits on purpose before `Home`, in ms. */
  splash: number;
  openClients(app: App): Promise<void>;
  openForm(app: App): Promise<void>;
  openPicker(app: App): Promise<void>;
  /** What shows once the form holds so many. */
  signOfPhotographs(app: App, count: number): Locator;
  /** Enters what the form asks for before it saves. */
  completeForm?(app: App): Promise<void>;
};

async function openAndTap({ page, backend, text }: App, entry: string, query = '') {
  await page.goto(backend.url + query);
  await text(entry).last().click();
}

export const floor: Subject = {
  folder: 'bench/floor',
  home: 'Open clients',
  splash: 0,
  openClients: (app) => openAndTap(app, 'Open clients'),
  openForm: (app) => openAndTap(app, 'Open form'),
  openPicker: (app) => app.button('Add photograph').click(),
  signOfPhotographs: (app, count) => app.text(`${count} photographs`),
};

export const ours: Subject = {
  folder: '.',
  home: 'CONSENT FORMS',
  splash: 2000,
  openClients: (app) => openAndTap(app, 'All clients', '?kit=clients'),
  async openForm(app) {
    const [template] = templatesOf(app.account).templates;
    const questions = Array.from({ length: 40 }, (_, index) => `Have you ever had condition ${index + 1}?`);
    template.consent_form_data = { questions };
    customisationOf(app.account).before_image_file_no = 10;

    await app.page.goto(app.backend.url);
    await app.text(ours.home).waitFor();
    await app.open('AddConsentFormFull');
    await app.choose('Select Form', template.con_frm_name);
    await app.text(questions[39]).waitFor();
  },
  async openPicker(app) {
    await app.page
      .getByLabel(/^Before/)
      .getByLabel('Add picture')
      .click();
    await app.text('Choose from Library').click();
  },
  signOfPhotographs: (app, count) => app.page.getByLabel(`View picture ${count}`),
  async completeForm(app) {
    await app.fill({ Name: 'Ada Adler', Email: 'ada@example.com' });
    await signAs(app, 'Client');
    await signAs(app, 'Practitioner');
  },
};
