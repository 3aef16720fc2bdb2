import { execSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

function installedBrowser() {
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return [...onPath, ...USUAL_PLACES].find((path) => existsSync(path));
}

/** The Chromium that comes in an npm package. It runs on Linux, where the usual system libraries are present. */
async function packagedBrowser() {
  if (process.platform !== 'linux') return;
  const { default: chromium } = await import('@sparticuz/chromium');
  const path = await chromium.executablePath();
  process.env.FONTCONFIG_PATH ??= join(tmpdir(), 'fonts');
  return spawnSync(path, ['--version']).status === 0 ? path : undefined;
}

function debianBrowser() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  execSync('apt-get update && apt-get install -y chromium', { stdio: 'inherit' });
  return installedBrowser();
}

/** Finds Chrome or Chromium, or gets one, and names it in `CHROME_PATH`. */
export default async function findBrowser() {
  const path = process.env.CHROME_PATH || (installedBrowser() ?? (await packagedBrowser()) ?? debianBrowser());
  if (!path) throw new Error('No browser found. Install Chrome or Chromium, or name one in CHROME_PATH.');
  process.env.CHROME_PATH = path;
}
