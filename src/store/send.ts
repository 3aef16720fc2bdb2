import { BASE_URL } from '@/constants/config';
import { appendFile } from '@/platform/formData';
import type { PickedFile } from '@/platform/PickedFile';
import { RestClient } from '@/services/RestClient';
import type { Operation } from './operation';

/** Objects are files. Fields without a value are left out. */
async function toFormData(fields: object) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields) as [string, string | number | PickedFile | null | undefined][]) {
    if (value == null) continue;
    if (typeof value === 'object') await appendFile(form, name, value);
    else form.append(name, String(value));
  }
  return form;
}

function addressOf({ path, pathId }: Operation, payload: unknown) {
  if (!pathId) return BASE_URL + path;
  return `${BASE_URL}${path.replace(/\/$/, '')}/${encodeURIComponent(pathId(payload))}`;
}

/** Sends an operation's request. */
export async function send(operation: Operation, payload: unknown) {
  const { sendAs, survivesFocus } = operation;
  const url = addressOf(operation, payload);
  const body = operation.body ? operation.body(payload) : (payload ?? {});
  if (sendAs === 'query') return RestClient.request({ method: 'get', url, params: body, survivesFocus });
  const data = sendAs === 'multipart' && body ? await toFormData(body) : body;
  return RestClient.request({ method: 'post', url, data, survivesFocus });
}
