// The local back end, and beside it the app with fast refresh.
import { spawn } from 'node:child_process';
import { startBackend } from '../backend/server';
import { describeAccounts } from '../backend/seed';

async function main() {
  const { backend } = await startBackend(Number(process.env.PORT ?? 3000));
  console.log(describeAccounts());
  const env = { EXPO_PUBLIC_SITE_URL: backend.url, ...process.env };
  spawn('npx expo start --web', { env, shell: true, stdio: 'inherit' }).on('exit', (code) => process.exit(code ?? 0));
}

void main();
