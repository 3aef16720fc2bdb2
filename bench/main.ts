// Measures the app side by side with an empty one, in turn, in one browser.
// npm run bench -- [rounds] [a word of the measures to take]
import { execSync } from 'node:child_process';
import { type Browser, chromium } from '@playwright/test';
import { clientsOf } from '../backend/clients/records';
import { makeClients } from '../backend/clients/seed';
import { startBackend } from '../backend/server';
import { App } from '../tests/support/App';
import findBrowser from '../tests/support/findBrowser';
import { letterInClients, letterInForm, median, memoryOfASave, timeToHome } from './measures';
import { floor, ours, type Subject } from './subjects';

const [rounds = 7, word = ''] = process.argv.slice(2);

type Measure = { name: string; unit: string; aim: number; clients?: number; take: typeof timeToHome };

const MEASURES: Measure[] = [
  { name: 'Time to Home', unit: 'ms', aim: 1.5, take: timeToHome },
  { name: 'A letter in 10,000 clients', unit: 'ms', aim: 1, clients: 10_000, take: letterInClients },
  { name: 'A letter in a form with 40 questions and ten photographs', unit: 'ms', aim: 1.3, take: letterInForm },
  ...(process.platform === 'linux'
    ? [{ name: 'Peak memory while ten photographs are saved', unit: 'MB', aim: 1.1, take: memoryOfASave }]
    : []),
];

/** Takes a measure in a new window, with a back end of its own and a signed-in user. */
async function takeOnce(browser: Browser, { clients, take }: Measure, subject: Subject) {
  const { backend, stop } = await startBackend(0, `${subject.folder}/dist`);
  const app = new App(await browser.newPage({ viewport: { width: 390, height: 844 } }), backend);
  app.account = backend.account('practitioner');
  if (clients) clientsOf(app.account).clients = makeClients(clients);
  const stored = {
    USER: JSON.stringify(app.account.user),
    TOKEN: backend.startSession(app.account, 'Bench').token,
    VIEWED_TOURS: '["ConsentForms"]',
  };
  await app.page.addInitScript(`Object.assign(localStorage, ${JSON.stringify(stored)})`);

  const figure = await take(app, subject);
  await app.page.close();
  stop();
  if (backend.faults.length) throw new Error(backend.faults.join('\n'));
  return figure;
}

async function main() {
  for (const { folder } of [floor, ours])
    execSync(`npx expo export ${folder} -p web`, { stdio: ['ignore', 'ignore', 'inherit'] });
  await findBrowser();
  const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH });

  for (const measure of MEASURES.filter(({ name }) => name.includes(word))) {
    const figures = new Map([floor, ours].map((subject) => [subject, [] as number[]]));
    for (let round = 0; round < Number(rounds); round++) {
      for (const subject of round % 2 ? [ours, floor] : [floor, ours])
        figures.get(subject)!.push(await takeOnce(browser, measure, subject));
    }
    const { name, unit, aim } = measure;
    const [least, own] = [...figures.values()].map(median);
    const times = (own / least).toFixed(2);
    console.log(`${name}: ${own.toFixed(1)} ${unit}, floor ${least.toFixed(1)} ${unit}: ${times} times (aim: ${aim})`);
  }

  await browser.close();
}

void main();
