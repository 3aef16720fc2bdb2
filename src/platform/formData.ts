import type { PickedFile } from './PickedFile';

/** React Native reads the file from its address while it sends the form. */
export function appendFile(form: FormData, field: string, { uri, name, type }: PickedFile) {
  form.append(field, { uri, name, type } as unknown as Blob);
  return Promise.resolve();
}
