import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import type { App } from '../tests/support/App';
import type { Subject } from './subjects';

export function median(values: number[]) {
  const sorted = values.toSorted((a, b) => a - b);
  return (sorted[(sorted.length - 1) >> 1] + sorted[sorted.length >> 1]) / 2;
}

// Code that runs in the page is given as text, because the TypeScript runner adds helpers of its own to functions.

/** From opening the app to the painted `Home`, less the splash. */
export async function timeToHome({ page, backend }: App, { home, splash }: Subject) {
  await page.addInitScript(`window.homeShown = new Promise((done) => {
    const look = () => {
      const text = document.body?.textContent ?? '';
      if (text.includes(${JSON.stringify(home)})) setTimeout(() => done(performance.now()));
      else requestAnimationFrame(look);
    };
    look();
  })`);
  await page.goto(backend.url, { waitUntil: 'commit' });
  return (await page.evaluate<number>('homeShown')) - splash;
}

/**
 * From the `input` event to the painted result, while a name is typed into the field and deleted again.
 * The browser lays the letter out before that event, so this figure does not show a slow layout.
 */
async function timeOfALetter({ page, field }: App, name: string) {
  await field(name).click();
  await page.waitForTimeout(500);
  await page.evaluate(`window.keyTimes = []; document.addEventListener('input', () => {
    const pressed = performance.now();
    requestAnimationFrame(() => setTimeout(() => keyTimes.push(performance.now() - pressed)));
  }, true)`);
  for (const key of [...'ava k', ...Array<string>(5).fill('Backspace')]) {
    await page.keyboard.press(key);
    await page.waitForTimeout(150);
  }
  return median(await page.evaluate<number[]>('keyTimes'));
}

export async function letterInClients(app: App, subject: Subject) {
  await subject.openClients(app);
  await app.text('Olivia Bennett').waitFor();
  return timeOfALetter(app, 'Search');
}

const PHOTOGRAPH = 'bench/floor/dist/photograph.jpg';

/** A JPEG of about 1.5 MB. It is noise, so that it stays that large when the app encodes it again. */
async function makePhotograph(page: Page) {
  const base64 = await page.evaluate<string>(`{
    const canvas = Object.assign(document.createElement('canvas'), { width: 1840, height: 1380 });
    const pixels = new ImageData(canvas.width, canvas.height);
    pixels.data.forEach((_, at) => (pixels.data[at] = at % 4 === 3 ? 255 : Math.random() * 256));
    canvas.getContext('2d').putImageData(pixels, 0, 0);
    canvas.toDataURL('image/jpeg', 0.75).split(',')[1];
  }`);
  writeFileSync(PHOTOGRAPH, base64, 'base64');
}

async function openFormWithPhotographs(app: App, subject: Subject) {
  if (!existsSync(PHOTOGRAPH)) await makePhotograph(app.page);
  await subject.openForm(app);
  for (let count = 1; count <= 10; count++) {
    const [picker] = await Promise.all([app.page.waitForEvent('filechooser'), subject.openPicker(app)]);
    // By its path: handed over as bytes, it would leave copies in the page's memory.
    await picker.setFiles(PHOTOGRAPH);
    await subject.signOfPhotographs(app, count).waitFor();
  }
}

export async function letterInForm(app: App, subject: Subject) {
  await openFormWithPhotographs(app, subject);
  return timeOfALetter(app, 'Name');
}

function megabytesOf(processId: number, figure: 'VmRSS' | 'VmHWM') {
  const status = readFileSync(`/proc/${processId}/status`, 'utf8');
  return Number(status.match(`${figure}:\\s+(\\d+)`)![1]) / 1024;
}

/** How far the page's process grows above its size at rest while the form is saved. Only Linux tells. */
export async function memoryOfASave(app: App, subject: Subject) {
  await openFormWithPhotographs(app, subject);
  await subject.completeForm?.(app);
  await app.page.requestGC();
  // Freed memory goes back to the system a little later.
  await app.page.waitForTimeout(1000);

  const system = await app.page.context().browser()!.newBrowserCDPSession();
  const { processInfo } = await system.send('SystemInfo.getProcessInfo');
  await system.detach();
  const ids = processInfo.filter(({ type }) => type === 'renderer').map(({ id }) => id);
  // This sets a process's peak back to its present size.
  for (const id of ids) writeFileSync(`/proc/${id}/clear_refs`, '5');
  const atRest = ids.map((id) => megabytesOf(id, 'VmRSS'));

  const [reply] = await Promise.all([app.page.waitForResponse('**/save-resources'), app.button('Save').click()]);
  if (!(await reply.json()).success) throw new Error('The photographs were not saved');
  return Math.max(...ids.map((id, index) => megabytesOf(id, 'VmHWM') - atRest[index]));
}
