// The payment provider's page, for everything that is paid outside the app.
import { randomUUID } from 'node:crypto';
import { type Area, shared } from './area';
import type { Backend } from './Backend';
import { escape, htmlPage } from './site';

type Payment = {
  /** What is paid for: "Order 1042". */
  title: string;
  /** As the page shows it: "£120.00". */
  amount: string;
  /** Runs once at most. */
  onPaid: () => void;
  /** The page can still be paid afterwards, as with another card. */
  onDeclined?: () => void;
};

const paymentsOf = shared(() => new Map<string, Payment & { isPaid?: true }>());

/** The address of a new page on which the payment can be made or declined. */
export function paymentLink(backend: Backend, payment: Payment) {
  const id = randomUUID();
  paymentsOf(backend).set(id, { ...payment });
  return `${backend.url}pay/${id}`;
}

const CLOSE = '<p>You can close this page.';
const button = (id: string, choice: string, label: string) =>
  `<button formaction="/pay/${id}/${choice}" style="font-size: 1.2em; padding: 0.5em 1.5em">${label}</button>`;

export const paymentPage: Area = {
  endpoints: [],
  pages(site, backend) {
    site.get('/pay/:id', ({ params: { id } }, response) => {
      const payment = paymentsOf(backend).get(id);
      if (!payment) return void response.sendStatus(404);
      const buttons = `<form method="post">${button(id, 'pay', 'Pay')} ${button(id, 'decline', 'Decline')}</form>`;
      const choice = payment.isPaid ? '<p>This has been paid.' : buttons;
      response.send(htmlPage(payment.title, `<h2>${escape(payment.amount)}</h2>${choice}`));
    });

    site.post('/pay/:id/:choice', ({ params: { id, choice } }, response) => {
      const payment = paymentsOf(backend).get(id);
      if (!payment) return void response.sendStatus(404);
      if (!payment.isPaid && choice === 'pay') {
        payment.isPaid = true;
        payment.onPaid();
      }
      if (!payment.isPaid) payment.onDeclined?.();
      response.send(htmlPage(payment.isPaid ? 'Payment received' : 'Payment declined', CLOSE));
    });
  },
};
