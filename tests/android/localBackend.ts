// The local back end for Jest: a child process, and an axios adapter that reaches it. Import it before the app's code.
import axios, { AxiosError, CanceledError } from 'axios';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';

let port = '';

export const traffic = {
  /** How many requests have not been answered yet. */
  open: 0,
  /** What the back end complained of. A test may add its own. */
  faults: [] as string[],
};

/** Starts it on a free port, and gives the function that stops it. */
export async function startLocalBackend() {
  const child = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], { env: { ...process.env, PORT: '0' } });
  child.stderr.on('data', (fault) => traffic.faults.push(String(fault)));
  const [greeting] = await Promise.race([once(child.stdout, 'data'), once(child, 'close')]);
  port = /localhost:(\d+)/.exec(String(greeting))?.[1] ?? '';
  if (!port) throw new Error(`The back end did not start:\n${traffic.faults.join('')}`);
  return () => void child.kill();
}

axios.defaults.adapter = async (config) => {
  traffic.open += 1;
  try {
    const path = axios.getUri(config).replace(/^\w+:\/\/[^/]+/, '');
    const headers = config.headers.toJSON(true) as Record<string, string>;
    const sending = request({ host: '127.0.0.1', port, path, method: config.method, headers, agent: false });
    const [reply] = (await once(sending.end(config.data), 'response')) as [IncomingMessage];
    const response = { data: await text(reply), status: reply.statusCode!, statusText: '', headers: {}, config };
    if (config.signal?.aborted) throw new CanceledError();
    if (config.validateStatus?.(response.status) === false) throw new AxiosError('Failed', '', config, {}, response);
    return response;
  } finally {
    traffic.open -= 1;
  }
};
