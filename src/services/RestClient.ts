import axios, { type AxiosResponse, isAxiosError, isCancel } from 'axios';
import { returnToLogin } from '@/navigation/openRoute';
import { showMessage } from './banner';
import { type Failure, type ResponseEnvelope, unanswered } from './envelope';
import { showProblemAlert, showReplyMessage } from './replyMessages';
import { API, endSession } from './session';

export type Request = {
  method: 'get' | 'post';
  url: string;
  data?: unknown;
  params?: unknown;
  headers?: Record<string, string>;
  /** Not tied to the shared cancellation source. */
  survivesFocus?: boolean;
};

const http = axios.create({
  timeout: 60_000,
  withCredentials: false,
  headers: {
    Accept: 'application/json',
    'Access-Control-Allow-Origin': '*',
    AccessControlAllowMethods: 'GET, POST, PUT, DELETE, OPTIONS',
    'Cache-Control': 'no-cache',
  },
});

let currentRequestCount = 0;
/** One failure alert is enough for all requests that are in flight together. */
let errorShown = false;
let cancelSource: AbortController | undefined;

export const regenerateCancelSource = () => (cancelSource = new AbortController());
export const currentCancelSource = () => cancelSource ?? regenerateCancelSource();

/** Makes the requests in flight fail at once. Each lowers the count itself as it fails. */
export function cancelSourceRequests() {
  if (currentRequestCount === 0) return;
  const source = currentCancelSource();
  regenerateCancelSource();
  source.abort('Request cancelled');
}

function forceSignOut() {
  void endSession();
  returnToLogin();
  showMessage('error', 'ERROR', 'Something unexpected happen, please login again to use the app!');
}

function announceReply({ status, data: body }: AxiosResponse<ResponseEnvelope>) {
  if (!body?.unauthorized_token) return showReplyMessage(status, body ?? {});
  cancelSourceRequests();
  forceSignOut();
}

function announceFailure(status: number) {
  if (errorShown) return;
  errorShown = true;
  if (status === 400) forceSignOut();
  else showProblemAlert(status);
}

/** The library's error holds the request's body and token, so only these facts are passed on. */
function failureOf(error: unknown): Failure {
  if (isCancel(error)) return unanswered('cancelled');
  const reply = isAxiosError(error) ? error.response : undefined;
  return reply ? { kind: 'broken', status: reply.status, data: reply.data } : unanswered('broken');
}

/** Gives the body of every reply in the 200 range, also of a refusal. Rejects with a `Failure`. */
async function request({ survivesFocus, headers, ...config }: Request): Promise<ResponseEnvelope> {
  const token = API.getUserToken();
  // What becomes of an ended session's requests must not disturb, or sign out, the next one.
  const isOfThisSession = () => API.getUserToken() === token;
  currentRequestCount += 1;
  try {
    const reply = await http.request<ResponseEnvelope>({
      ...config,
      signal: survivesFocus ? undefined : currentCancelSource().signal,
      headers: {
        // With this type axios would turn a form, files included, into JSON text.
        ...(config.data instanceof FormData ? {} : { 'Content-Type': 'application/json;charset=utf-8;' }),
        ...headers,
        ...(token ? { Authorization: token } : {}),
      },
    });
    if (isOfThisSession()) announceReply(reply);
    return reply.data;
  } catch (error) {
    const failure = failureOf(error);
    if (failure.kind === 'broken' && isOfThisSession()) announceFailure(failure.status ?? 0);
    throw failure;
  } finally {
    currentRequestCount -= 1;
    if (currentRequestCount === 0) errorShown = false;
  }
}

export const RestClient = { request };
