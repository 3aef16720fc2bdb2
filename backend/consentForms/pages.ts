// A form's PDF, the page on which a client completes a form, and the pictures that the site holds.
import express from 'express';
import type { Area } from '../area';
import type { Backend } from '../Backend';
import { askFormDeposit } from '../payments/book';
import { pdfOfLines } from '../pdf';
import { escape, htmlPage } from '../site';
import {
  changeFilledForm,
  completeFilledForm,
  filledFormsOf,
  noteInHistory,
  shownDate,
  type StoredForm,
} from './records';
import { FACE, SIGNATURE } from './seed';

/**
 * Object keys are text, so the number -1 finds the entry '-1'.
 */
const ANSWERS = { '-1': 'Not answered', 0: 'No', 1: 'Yes' };

/**
 * A visitor brings only a token, so every account is searched. The account is returned as well,
 * because changing and completing a form need it. Without a match the result is undefined.
 */
function formByToken(backend: Backend, token: string) {
  for (const account of backend.accounts) {
    const form = filledFormsOf(account).forms.find((it) => it.token === token);
    if (form) return { account, form };
  }
}

function linesOf(form: StoredForm) {
  const { fields } = form;
  return [
    `Client: ${fields.client_name}`,
    `Email: ${fields.client_email}`,
    `Treatment date: ${shownDate(form)}`,
    `Clinic: ${fields.clinic_name}`,
    `Treatments: ${fields.treatments.map((it) => it.name).join(', ')}`,
    '',
    ...fields.qas.map(({ question, answer, comment }) => `${question} ${ANSWERS[answer]}. ${comment}`),
    '',
    ...fields.form_types.map(({ name, content }) => `${name}: ${content}`),
    '',
    `Price: £${fields.total_amount}`,
    `Discount: ${fields.discount_perc} ${fields.discount_type}`,
    `Deposit: £${fields.deposit_amount}`,
    `Due: £${fields.due_amount}`,
    `Notes: ${fields.notes}`,
  ];
}

/**
 * Each radio group is named by its question's position in qas, and the submitted answers are
 * matched by that same position. Names and order must therefore stay in step with the handler
 * below. Texts are escaped, since they are put into HTML.
 */
function questionnaireOf({ fields }: StoredForm) {
  const questions = fields.qas.map(
    ({ question }, index) => `<fieldset><legend>${escape(question)}</legend>
      <label><input type="radio" name="${index}" value="1"> Yes</label>
      <label><input type="radio" name="${index}" value="0"> No</label></fieldset>`,
  );
  const disclaimers = fields.form_types.map(({ content }) => `<p>${escape(content)}`);
  // The form has no action, so the browser posts to the address of the page itself, token
  // included.
  return `<form method="post">${questions.join('')}${disclaimers.join('')}<p><button>Sign and submit</button></form>`;
}

export const pages: Area = {
  endpoints: [],
  pages(site, backend) {
    // A relative root is resolved against the working directory, so the process has to start in
    // the folder that contains backend.
    const root = 'backend/consentForms/pictures';
    site.get(`/${FACE}`, (_, response) => response.sendFile('face.png', { root }));
    site.get(`/${SIGNATURE}`, (_, response) => response.sendFile('signature.png', { root }));

    site.get('/consent-forms/:token/pdf', (request, response) => {
      const found = formByToken(backend, request.params.token);
      if (found) response.type('pdf').send(pdfOfLines('Consent form', linesOf(found.form)));
      else response.sendStatus(404);
    });

    // One route both shows the form and receives it, which is why it takes all methods.
    site.all('/consent-forms/:token', express.urlencoded(), (request, response) => {
      const found = formByToken(backend, request.params.token);
      if (!found) return void response.sendStatus(404);
      const { account, form } = found;
      // Once filled, another submission changes nothing and just gets the thanks, so a reload
      // can't ask for the deposit a second time.
      if (request.method === 'POST' && form.status !== 'filled') {
        // The body may be undefined when nothing was parsed, and the empty object then leaves all
        // questions unanswered.
        const given = (request.body ?? {}) as Record<number, '0' | '1'>;
        // "1" becomes 1, "0" becomes 0, and a question left open becomes -1. This replaces earlier
        // answers too, while questions and comments stay.
        changeFilledForm(account, form, {
          qas: form.fields.qas.map((it, index) => ({ ...it, answer: ({ 0: 0, 1: 1 } as const)[given[index]] ?? -1 })),
          client_signature_image: SIGNATURE,
        });
        // Noted after the change, so it stands above the list of changed fields in the history.
        noteInHistory(form, ['Completed by the client']);
        completeFilledForm(account, form);
        askFormDeposit(account, form, backend);
      }
      // Read again after the submission above, which has just set the status to "filled", so the
      // client sees the thanks at once.
      const isFilled = form.status === 'filled';
      response.send(isFilled ? htmlPage('Thank you') : htmlPage('Your consent form', questionnaireOf(form)));
    });
  },
};
