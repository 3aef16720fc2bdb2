// What is mailed to or about a client, and the page on which a client completes the medical form.
import { randomUUID } from 'node:crypto';
import { text } from 'node:stream/consumers';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { answersOf, freshQuestionsOf } from '@/store/clients/questionnaire';
import type { ClientEmailRequest, MedicalAnswer, MedicalQuestionItem } from '@/store/clients/types';
import { app, type Area, byId, endpoint, id, ok, refuse, shared } from '../area';
import { pdfOf } from '../pdf';
import { memberWithId } from '../prescribers/network';
import { escape, htmlPage } from '../site';
import { type Client, clientsOf, findClient, NO_SUCH_CLIENT } from './records';

const NO_ADDRESS = refuse('This client has no email address.');

/**
 * Forms waiting for an answer, by the token in their link. An entry holds the client object
 * itself, so the page needs neither an account nor a client id to store the answers.
 */
const mailedFormsOf = shared(() => new Map<string, { client: Client; qas: MedicalQuestionItem[] }>());

/**
 * The input names carry the question's id, and the post handler below reads them back by the same
 * names, so both must change together. The question is escaped because it is free text placed
 * inside HTML.
 */
const fieldsetOf = ({ id, question }: MedicalAnswer) =>
  `<fieldset><legend>${escape(question)}</legend>
     <label><input type="radio" name="answer${id}" value="1" required> Yes</label>
     <label><input type="radio" name="answer${id}" value="0"> No</label>
     <p><label>Notes <input name="comment${id}"></label></fieldset>`;

export const messages: Area = {
  endpoints: [
    endpoint<ClientEmailRequest>({
      path: API_URL.SEND_CLIENT_PROMOTIONAL_EMAIL,
      body: z.strictObject({
        clients: z.array(id).min(1),
        subject: z.string().min(1),
        message: z.string().min(1),
        'request-from': app,
      }),
      answer({ account, body, backend }) {
        // An unknown id or an empty address yields an empty array, which flatMap drops. Seeded
        // clients 1 and 5 give one address, as client 5 has none.
        const addresses = body.clients.flatMap((clientId) => findClient(account, clientId)?.cl_dt_email || []);
        if (!addresses.length) return NO_ADDRESS;
        // Each address gets its own mail, so recipients do not see one another.
        for (const to of addresses) backend.mails.push({ to, subject: body.subject, text: body.message });
        return ok({}, 'Email sent successfully.');
      },
    }),

    endpoint({
      path: API_URL.CLIENT_FORWARD_MEDICAL,
      body: byId,
      answer({ account, body, backend }) {
        const client = findClient(account, body.elementId);
        if (!client) return NO_SUCH_CLIENT;
        if (!client.cl_dt_email) return NO_ADDRESS;
        const token = randomUUID();
        // The questions are taken when the mail is sent. Saving the questionnaire later replaces
        // the account's array and leaves this form as it was.
        mailedFormsOf(backend).set(token, { client, qas: freshQuestionsOf(clientsOf(account).questions) });
        // The path is appended directly, so backend.url has to end with a slash.
        backend.mails.push({
          to: client.cl_dt_email,
          subject: 'Your medical form',
          text: `Please complete your medical form: ${backend.url}medical-form/${token}`,
        });
        return ok({}, 'Medical form sent to the client.');
      },
    }),

    endpoint({
      path: API_URL.CLIENT_SEND_MEDICAL_TO_PRESCRIBER,
      body: z.strictObject({ elementId: id, prescriber_id: id }),
      answer({ account, body, backend }) {
        const client = findClient(account, body.elementId);
        const prescriber = memberWithId(backend, body.prescriber_id);
        if (!client) return NO_SUCH_CLIENT;
        if (!prescriber) return refuse('Prescriber not found.');
        const subject = `Medical form of ${client.cl_dt_name}`;
        // The PDF is made from the subject line alone; the mail's text is the link that keepFile
        // returns.
        const link = backend.keepFile('medical-form.pdf', { type: 'application/pdf', content: pdfOf([subject]) });
        backend.mails.push({ to: prescriber.user.usr_email, subject, text: link });
        return ok({}, 'Medical form sent to the prescriber.');
      },
    }),
  ],

  pages(site, backend) {
    site.get('/medical-form/:token', (request, response) => {
      const form = mailedFormsOf(backend).get(request.params.token);
      if (!form) return void response.sendStatus(404);
      const questions = form.qas.flatMap(answersOf).map(fieldsetOf).join('');
      // The form has no action, so the browser posts to the address it was loaded from, and the
      // token comes along.
      response.send(htmlPage('Medical form', `<form method="post">${questions}<p><button>Submit</button></form>`));
    });

    site.post('/medical-form/:token', async (request, response) => {
      const form = mailedFormsOf(backend).get(request.params.token);
      if (!form) return void response.sendStatus(404);
      // The body is read here as a raw stream and then parsed as form fields, so nothing may
      // consume the request earlier.
      const sent = new URLSearchParams(await text(request));
      // The answers are written into the items that answersOf returns. They reach the client only
      // if those are the objects inside form.qas, not copies.
      for (const item of form.qas.flatMap(answersOf)) {
        // A question without a choice gets -1, a value that the schema for saving the medical form
        // also accepts. A chosen answer stays the string '0' or '1'.
        item.answer = sent.get(`answer${item.id}`) ?? -1;
        item.comment = sent.get(`comment${item.id}`) ?? '';
      }
      // Until this point the client keeps the answers of the previous form.
      form.client.qas = form.qas;
      response.send(htmlPage('Thank you', '<p>Your medical form has been sent.'));
    });
  },
};
