// Measures the app side by side with an empty one, in turn, in one browser: npm run bench -- [rounds]
import { execSync } from 'node:child_process';
import { chromium } from '@playwright/test';
import { clientsOf } from '../backend/clients/records';
import { makeClients } from '../backend/clients/seed';
import { startBackend } from '../backend/server';
import findBrowser from '../tests/support/findBrowser';
import { median, type Subject, timeOfALetter, timeToHome } from './measures';

const ROUNDS = Number(process.argv[2] ?? 7);

const MEASURES = [
  { name: 'Time to Home', aim: 1.5, measure: timeToHome },
  { name: 'A letter in 10,000 clients', aim: 1.2, measure: timeOfALetter },
];

/** Builds the app in a folder, and serves it with a back end of its own and a signed-in user. */
async function prepare(folder: string, facts: Omit<Subject, 'url'>) {
  execSync(`npx expo export ${folder} -p web`, { stdio: ['ignore', 'ignore', 'inherit'] });
  const { backend, stop } = await startBackend(0, `${folder}/dist`);
  const account = backend.account('practitioner');
  clientsOf(account).clients = makeClients(10_000);
  const stored = { USER: JSON.stringify(account.user), TOKEN: backend.startSession(account, 'Bench').token };
  return { ...facts, url: backend.url, stored, stop };
}

async function main() {
  const floor = await prepare('bench/floor', {
    home: 'Open clients',
    splash: 0,
    clients: { query: '', tap: 'Open clients' },
  });
  const app = await prepare('.', {
    home: 'CONSENT FORMS',
    splash: 2000,
    clients: { query: '?kit=clients', tap: 'All clients' },
  });
  await findBrowser();
  const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH });

  for (const { name, aim, measure } of MEASURES) {
    const times = new Map([floor, app].map((subject) => [subject, [] as number[]]));
    for (let round = 0; round < ROUNDS; round++) {
      for (const subject of round % 2 ? [app, floor] : [floor, app]) {
        const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
        await page.addInitScript(`Object.assign(localStorage, ${JSON.stringify(subject.stored)})`);
        times.get(subject)!.push(await measure(page, subject));
        await page.close();
      }
    }
    const [least, ours] = [...times.values()].map(median);
    console.log(
      `${name}: ${ours.toFixed(1)} ms, floor ${least.toFixed(1)} ms: ${(ours / least).toFixed(2)} times (aim: ${aim})`,
    );
  }

  await browser.close();
  [floor, app].forEach(({ stop }) => stop());
}

void main();
