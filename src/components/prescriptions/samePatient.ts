// The fields of a client who was picked, or who came with a request, can be corrected. So another patient may be typed
// over them, and only the user can tell. Until then, what belongs to the first one stays in the form.
import { type Form, partOf } from '@/components/ui';
import { showMessage } from '@/constants';
import { showAlert } from '@/services/alerts';
import { asKnown, CLIENT_FIELDS, type ClientField, newClient, type RequestClient } from './client';

const plainName = ({ clientFirstName, clientSurname }: Record<ClientField, string>) =>
  (clientFirstName + clientSurname).replace(/\s/g, '').toLowerCase();

export const isAsKnown = (client: RequestClient) =>
  !client.knownClient ||
  (plainName(client) === plainName(client.knownClient) &&
    [client.clientDob, ''].includes(client.knownClient.clientDob));

/** A new client with the name and whatever else was typed: all the rest is the known client's. */
export function otherPatient(client: RequestClient): RequestClient {
  const { knownClient, clientFirstName, clientSurname, clientCountry } = client;
  const typed = CLIENT_FIELDS.filter((name) => client[name] !== knownClient?.[name]).map((name) => [
    name,
    client[name],
  ]);
  return { ...newClient(), clientFirstName, clientSurname, clientCountry, ...Object.fromEntries(typed) };
}

/** Asked before a form is sent. `onOther` takes away what the form holds of the known client besides. */
export function onceSamePatient<Values extends RequestClient>(
  wholeForm: Form<Values>,
  goOn: () => void,
  onOther?: () => void,
) {
  const form: Form<RequestClient> = partOf(wholeForm);
  const { knownClient } = form.read();
  if (!knownClient || isAsKnown(form.read())) return goOn();

  const name = `${knownClient.clientFirstName} ${knownClient.clientSurname}`.trim();
  function correct() {
    form.set(asKnown(form.read()));
    goOn();
  }
  function replace() {
    form.set(otherPatient(form.read()));
    onOther?.();
    showMessage('warn', '', `What belonged to ${name} has been removed. Please check the form, and send it again.`);
  }
  showAlert('Warning', `The name or date of birth is not that of ${name}. Is this still the same patient?`, [
    { text: 'No', onPress: replace },
    { text: 'Yes', onPress: correct },
  ]);
}
