import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import express, { type RequestHandler } from 'express';
import { areas } from './areas';
import { Backend } from './Backend';
import { serveEvents } from './events';
import { webService } from './service';

/** With fast refresh the app comes from another origin, and it sends unusual headers. */
const allowOtherOrigins: RequestHandler = (request, response, next) => {
  response.set('Access-Control-Allow-Origin', '*');
  if (request.method !== 'OPTIONS') return next();
  response.set('Access-Control-Allow-Headers', request.get('Access-Control-Request-Headers')).sendStatus(204);
};

/** Starts a back end with fresh data, which also serves the built app. Port 0 takes any free port. */
export async function startBackend(port: number, appFolder = 'dist') {
  const site = express();
  const http = createServer(site).listen(port, '127.0.0.1');
  await once(http, 'listening');

  const backend = new Backend(`http://localhost:${(http.address() as AddressInfo).port}/`);
  site.use(allowOtherOrigins);
  site.use('/api', webService(backend));
  areas.forEach((area) => area.pages?.(site, backend));
  site.use(express.static(appFolder));
  const io = serveEvents(http, backend);

  return {
    backend,
    io,
    stop() {
      void io.close();
      http.closeAllConnections();
    },
  };
}
