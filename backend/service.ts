// The web service: finds a request's endpoint, checks token and body, and lets the endpoint answer.
import { buffer } from 'node:stream/consumers';
import type { Request, RequestHandler } from 'express';
import { z } from 'zod';
import { refuse } from './area';
import { areas } from './areas';
import type { Backend } from './Backend';
import { fieldsOf } from './multipart';

/**
 * Gathered once, when the module loads. If two endpoints share a method and path, the one from the
 * earlier area answers.
 */
const endpoints = areas.flatMap((area) => area.endpoints);

/**
 * An endpoint with an id in its path is matched on what precedes the last slash: "items/5" finds
 * "items/" or "items". An endpoint without a method takes POST.
 */
function findEndpoint(method: string, path: string) {
  const parent = path.slice(0, path.lastIndexOf('/'));
  return endpoints.find(
    (it) =>
      (it.method ?? 'POST') === method && (it.hasPathId ? it.path.replace(/\/$/, '') === parent : it.path === path),
  );
}

async function readBody(request: Request): Promise<unknown> {
  if (request.method === 'GET') return { ...request.query };
  const content = await buffer(request);
  const type = request.get('Content-Type') ?? '';
  if (!type.startsWith('multipart/')) return content.length ? JSON.parse(content.toString()) : undefined;
  // The platform's `Response` parses the form. It needs the original header, which holds the
  // boundary between the parts.
  const form = await new Response(new Uint8Array(content), { headers: { 'Content-Type': type } }).formData();
  return fieldsOf(form as unknown as Iterable<[string, unknown]>);
}

export const webService =
  (backend: Backend): RequestHandler =>
  async (request, response) => {
    const path = request.path.slice(1);
    // Also records a fault in the back end, which the planned mishaps below do not.
    const complain = (status: number, mistake: string) => {
      backend.fault(`${request.method} ${path}: ${mistake}`);
      response.status(status).json(refuse(mistake));
    };

    const sent = await readBody(request).catch((error: Error) => error);
    // A request that the browser broke off gets no reply and counts as no fault.
    if (sent instanceof Error) return request.readableAborted ? undefined : complain(422, 'unreadable body');
    // Recorded before any check, so unknown paths and invalid bodies are listed too.
    backend.requests.push({ path, body: sent });

    const endpoint = findEndpoint(request.method, path);
    if (!endpoint) return complain(404, 'unknown path');
    const parsed = endpoint.body.safeParse(sent);
    if (!parsed.success) return complain(422, z.prettifyError(parsed.error));

    // A mishap strikes once, as it is removed on reading. An invalid body returns earlier and does
    // not use it up.
    const mishap = backend.mishaps.get(endpoint.path);
    backend.mishaps.delete(endpoint.path);
    if (mishap && 'status' in mishap) return void response.status(mishap.status).json(refuse('Server error'));
    if (mishap && 'refuse' in mishap) return void response.json(refuse(mishap.refuse, mishap.data));
    // `heldBack` counts the requests now waiting. The session is looked up afterwards, so one that
    // ends during the wait is noticed.
    if (mishap && 'until' in mishap) {
      backend.heldBack++;
      await mishap.until;
      backend.heldBack--;
    }

    const session = backend.sessions.find(({ token }) => token === request.get('Authorization'));
    // An open endpoint may run without a session, so its `session` and `account` can be undefined.
    const isAllowed = endpoint.isOpen || (session && (!session.isEnded || endpoint.takesEndedSession));
    if (!isAllowed) return void response.json({ ...refuse('Unauthorized'), unauthorized_token: true });

    const pathId = decodeURIComponent(path.slice(path.lastIndexOf('/') + 1));
    const answer = await endpoint.answer({
      body: parsed.data,
      backend,
      pathId,
      session: session!,
      account: session?.account as never,
    });
    // The endpoint has already answered, so its changes stand although the reply is lost: two
    // bytes are promised and one is sent.
    if (!mishap || !('isLost' in mishap)) return void response.json(answer);
    // A browser silently repeats a request whose connection closed before any reply, so this one breaks off later.
    response.writeHead(200, { 'Content-Length': 2 }).write('{', () => response.destroy());
  };
