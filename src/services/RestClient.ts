import axios, { AxiosError, type AxiosProgressEvent, type AxiosResponse, isAxiosError, isCancel } from 'axios';
import { returnToLogin } from '@/navigation/openRoute';
import { showMessage } from './banner';
import {
  type Failure,
  isEnvelope,
  isInDoubt,
  type ResponseEnvelope,
  textIn,
  unanswered,
  wasAbandoned,
} from './envelope';
import { uploaded } from './hold';
import { endingOf } from './requestEnding';
import { showNoAnswerAlert, showProblemAlert, showReplyMessage } from './replyMessages';
import { API, endSession } from './session';

export type Request = {
  method: 'get' | 'post';
  url: string;
  data?: unknown;
  params?: unknown;
  headers?: Record<string, string>;
  /** Not tied to the shared cancellation source. */
  survivesFocus?: boolean;
  /** A failure or refusal shows nothing. A session that has ended still signs out. */
  failsSilently?: boolean;
  /** It survives the focus, and its failure always shows. */
  isChange?: boolean;
  /** Where the user finds what a change has made, such as "the calendar"; false when it makes nothing. */
  foundIn?: string | false;
  /** What to do after a lost answer, in place of a look there. */
  advice?: string;
};

/** In bytes. How far a smaller upload is need not be told. */
const LONG_UPLOAD = 500_000;

const http = axios.create({
  withCredentials: false,
  headers: {
    Accept: 'application/json',
    'Access-Control-Allow-Origin': '*',
    AccessControlAllowMethods: 'GET, POST, PUT, DELETE, OPTIONS',
    'Cache-Control': 'no-cache',
  },
});

let currentRequestCount = 0;
/** The requests that started since the last failure alert. One alert is enough for them all. */
let burst = { errorShown: false };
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

async function forceSignOut() {
  // `Login` fills in what is remembered as soon as it opens.
  await endSession({ locksOut: true });
  returnToLogin();
  showMessage('error', 'ERROR', 'Something unexpected happen, please login again to use the app!');
}

function announceReply({ status, data: body }: AxiosResponse<ResponseEnvelope>, failsSilently?: boolean) {
  if (!body.unauthorized_token) return failsSilently && !body.success ? undefined : showReplyMessage(status, body);
  cancelSourceRequests();
  void forceSignOut();
}

function announceFailure(failure: Failure, { isChange, foundIn, advice, failsSilently }: Partial<Request>) {
  const { status } = failure;
  if (failsSilently && status !== 400) return;
  burst.errorShown = true;
  burst = { errorShown: false };
  if (status === 400) void forceSignOut();
  else if (isChange && isInDoubt(failure) && foundIn !== false) showNoAnswerAlert(foundIn, advice);
  else showProblemAlert(status ?? 0);
}

/** The library's error holds the request's body and token, so only these facts are passed on. */
function failureOf(error: unknown): Failure {
  if (isCancel(error)) return unanswered('cancelled');
  const reply = isAxiosError(error) ? error.response : undefined;
  return reply ? { kind: 'broken', status: reply.status, data: reply.data } : unanswered('broken');
}

/** Gives the envelope of every reply in the 200 range, also of a refusal. Rejects with a `Failure`. */
async function request(call: Request): Promise<ResponseEnvelope> {
  const { survivesFocus, isChange, failsSilently, foundIn: _, advice: __, headers, ...config } = call;
  const token = API.getUserToken();
  // What becomes of an ended session's requests must not disturb, or sign out, the next one.
  const isOfThisSession = () => API.getUserToken() === token;
  const ownBurst = burst;
  const ending = endingOf(survivesFocus || isChange ? undefined : currentCancelSource().signal);
  // Only a change that has a body tells of its progress.
  let hasLeft = !isChange || !config.data;
  const onUploadProgress = ({ loaded, total = 0 }: AxiosProgressEvent) => {
    hasLeft ||= loaded > 0;
    ending.restart();
    if (total > LONG_UPLOAD) uploaded.set(loaded / total);
  };
  currentRequestCount += 1;
  try {
    const reply = await http.request<ResponseEnvelope>({
      ...config,
      signal: ending.signal,
      onUploadProgress: isChange ? onUploadProgress : undefined,
      onDownloadProgress: ending.restart,
      headers: {
        // With this type axios would turn a form, files included, into JSON text.
        ...(config.data instanceof FormData ? {} : { 'Content-Type': 'application/json;charset=utf-8;' }),
        ...headers,
        ...(token ? { Authorization: token } : {}),
      },
    });
    if (!isEnvelope(reply.data)) throw new AxiosError('No envelope', undefined, undefined, undefined, reply);
    if (isOfThisSession()) announceReply(reply, failsSilently);
    return { ...reply.data, message: textIn(reply.data.message) };
  } catch (error) {
    const failure = ending.isSilent ? unanswered('broken') : failureOf(error);
    // On a Wi-Fi that leads nowhere, the device still says that it is connected.
    if (!hasLeft && failure.kind === 'broken' && !failure.status) failure.kind = 'offline';
    const isNews = isChange || !ownBurst.errorShown;
    if (!wasAbandoned(failure) && isNews && isOfThisSession()) announceFailure(failure, call);
    throw failure;
  } finally {
    ending.stop();
    if (isChange) uploaded.set(undefined);
    currentRequestCount -= 1;
  }
}

export const RestClient = { request };
