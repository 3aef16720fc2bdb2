import type { PickedFile } from './PickedFile';

type Part = { headers: Record<string, string>; fieldName: string; uri?: string; name?: string };

// React Native's own form, which the types take for a browser's.
const NativeForm = FormData as unknown as new () => FormData & { getParts(): Part[] };

/** React Native would call a file "Proof%20of%20ID.pdf". As in a browser, only what could end the name is escaped. */
function withPlainName(part: Part) {
  if (!part.uri || !part.name) return part;
  const name = part.name.replace(/["\r\n]/g, encodeURIComponent);
  const disposition = `form-data; name="${part.fieldName}"; filename="${name}"`;
  return { ...part, headers: { ...part.headers, 'content-disposition': disposition } };
}

class PlainlyNamedForm extends NativeForm {
  getParts() {
    return super.getParts().map(withPlainName);
  }
}

export const newForm = (): FormData => new PlainlyNamedForm();

/** React Native reads the file from its address while it sends the form. */
export function appendFile(form: FormData, field: string, { uri, name, type }: PickedFile) {
  form.append(field, { uri, name, type } as unknown as Blob);
  return Promise.resolve();
}
