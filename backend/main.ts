/*
 * Starts the backend on `PORT`, or 3000, then prints its addresses and accounts.
 */
import { describeAccounts } from './seed';
import { startBackend } from './server';

void startBackend(Number(process.env.PORT ?? 3000)).then(({ backend }) => {
  console.log(`\nNuvela Consent runs at ${backend.url}\nMail that it sends can be read at ${backend.url}mail\n`);
  console.log(describeAccounts());
});
