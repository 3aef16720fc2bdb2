/*
 * Builds one HTTP request from an operation and its action and hands it to `RestClient`. Options
 * given as functions are first worked out from the payload.
 */
import { BASE_URL } from '@/constants/config';
import { RestClient } from '@/services/RestClient';
import type { RequestAction } from './creators';
import { toFormData } from './multipart';
import type { Operation } from './operation';

/**
 * With an id, "things/" and 7 give "things/7"; without `pathId` the path is appended unchanged.
 */
function addressOf({ path, pathId }: Operation, payload: unknown) {
  if (!pathId) return BASE_URL + path;
  return `${BASE_URL}${path.replace(/\/$/, '')}/${encodeURIComponent(pathId(payload))}`;
}

/** Sends an operation's request. */
export async function send(operation: Operation, action: RequestAction) {
  const { payload, isChange } = action;
  const { survivesFocus, advice } = operation;
  const failsSilently = operation.failsSilently || action.failsSilently;
  const foundIn = typeof operation.foundIn === 'function' ? operation.foundIn(payload) : operation.foundIn;
  const sendAs = typeof operation.sendAs === 'function' ? operation.sendAs(payload) : operation.sendAs;
  const url = addressOf(operation, payload);
  // Only a missing payload falls back to an empty object. What `operation.body` returns is taken
  // as it is, so it may be empty, and the form data step below checks for that.
  const body = operation.body ? operation.body(payload) : (payload ?? {});
  const manner = { survivesFocus, failsSilently, isChange, foundIn, advice };
  if (sendAs === 'query') return RestClient.request({ method: 'get', url, params: body, ...manner });
  const data = sendAs === 'multipart' && body ? await toFormData(body) : body;
  return RestClient.request({ method: 'post', url, data, ...manner });
}
