/*
 * Serves a prescription's documents as PDF files, built from the stored record at each visit. The
 * token in the address finds the prescription and the last part picks the document.
 */
import type { Area } from '../area';
import { pdfOfLines } from '../pdf';
import { prescriptionsOf } from './records';
import { partyName, productLinesOf, readableIdOf } from './views';

export const documents: Area = {
  endpoints: [],
  pages(site, backend) {
    site.get('/prescriptions/:token/:name', ({ params }, response) => {
      const it = prescriptionsOf(backend).all.find(({ token }) => token === params.token);
      if (!it) return void response.sendStatus(404);
      const patient = [`Patient: ${it.client.client_name}`, `Date of birth: ${it.client.client_dob}`];
      // Only this exact name gives the medical form; any other falls through to the prescription
      // itself.
      if (params.name === 'medical-form.pdf')
        return void response.type('pdf').send(pdfOfLines('Medical form', patient));
      // A product line reads like "2 x Name: direction", after an empty line that sets the
      // products apart.
      response
        .type('pdf')
        .send(
          pdfOfLines(`Prescription ${readableIdOf(it)}`, [
            ...patient,
            `Prescriber: ${partyName(backend, it.prescriberId)}`,
            '',
            ...productLinesOf(it, backend).map(
              ({ name, quantity, direction }) => `${quantity} x ${name}: ${direction}`,
            ),
          ]),
        );
    });
  },
};
