import { appendFile, newForm } from '@/platform/formData';
import type { PickedFile } from '@/platform/PickedFile';

type Part = [name: string, value: string | PickedFile];

const isRecord = (value: unknown): value is object => typeof value === 'object' && !!value && !('uri' in value);

/** Lists go as "key[]", records as "key[name]", lists of records as "key[0][name]". What has a `uri` is a file. */
function partsOf(name: string, value: unknown): Part[] {
  if (value === undefined) return [];
  if (Array.isArray(value)) return value.flatMap((item, at) => partsOf(`${name}[${isRecord(item) ? at : ''}]`, item));
  if (isRecord(value)) return Object.entries(value).flatMap(([key, item]) => partsOf(`${name}[${key}]`, item));
  return [[name, value && typeof value === 'object' ? (value as PickedFile) : String(value)]];
}

/** The parts go in the order of the keys. Null goes as the text "null", `undefined` is left out. */
export async function toFormData(fields: object) {
  const form = newForm();
  for (const [name, value] of Object.entries(fields).flatMap((field) => partsOf(...field))) {
    if (typeof value === 'string') form.append(name, value);
    else await appendFile(form, name, value);
  }
  return form;
}
