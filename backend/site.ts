// The web site: uploaded files, pictures, pages, documents and the mail box.
import type { Area } from './area';
import { pdfOf } from './pdf';

/**
 * Writes each sign as its character code, so & becomes &#38;. It is one pass, so the & of a new
 * code is not escaped again. Single quotes stay as they are, so an attribute filled with this has
 * to stand in double quotes.
 */
export const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Escaping comes first; the other way round it would spoil the link tags. A full stop, comma or
 * closing bracket right after an address stays outside the link.
 */
const withLinks = (text: string) => escape(text).replace(/https?:\/\/\S*[^\s.,)]/g, '<a href="$&">$&</a>');

/** A plain page. `body` is HTML. */
export const htmlPage = (title: string, body = '') =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${escape(title)}</title>
   <body style="font-family: sans-serif; margin: 2em"><h1>${escape(title)}</h1>${body}`;

const PAGES = {
  '/pages/terms-and-conditions': 'Terms and conditions',
  '/pages/privacy-terms': 'Privacy',
  '/faq-categories/finance': 'Questions about finance',
  '/pages/refund-policy': 'Refund policy',
};

const DOCUMENTS = {
  '/resources/support-guide/support-guide.pdf': ['Support guide', 'Setting up your practice', 'Getting help'],
  '/payl8r-contract-terms-and-conditions.pdf': ['Pay-later terms and conditions'],
  '/cpd.pdf': ['About CPD points'],
};

export const site: Area = {
  endpoints: [],
  pages(site, backend) {
    for (const [path, title] of Object.entries(PAGES))
      site.get(path, (_, response) => void response.send(htmlPage(title)));
    for (const [path, pages] of Object.entries(DOCUMENTS))
      site.get(path, (_, response) => void response.type('pdf').send(pdfOf(pages)));

    // The root is relative to the folder the server is started in, so that has to be the project's
    // own.
    site.get('/pictures/user.png', (_, response) => response.sendFile('user.png', { root: 'src/assets/images' }));

    // The file is found by its id alone; the name in the address plays no part in the search.
    site.get('/files/:id/:name', (request, response) => {
      const file = backend.files.get(request.params.id);
      if (file) response.type(file.type).send(file.content);
      else response.sendStatus(404);
    });

    site.get('/mail', (_, response) => {
      // `map` makes a new array, so reversing it puts the last mail on top without touching the
      // backend's own list.
      const mails = backend.mails.map(
        ({ to, subject, text }) => `<h3>${escape(subject)}</h3><p>To ${escape(to)}<p>${withLinks(text)}`,
      );
      response.send(htmlPage('Mail box', mails.reverse().join('<hr>') || 'No mail yet.'));
    });
  },
};
