// The fields of a known client can be corrected. So somebody else may be typed over them, and only the user can tell.
import { addressTexts } from '@/components/address/correction';
import { type Form, partOf } from '@/components/ui';
import { type Id, isOn, sameStored } from '@/constants';
import type { ClientRecord } from '@/store/clients/types';
import { askIfStill, tellOfRemoved } from './askIfMeantFor';
import { CLIENT_ADDRESS, type ClientValues, clientValuesOf, nameOf } from './clientValues';

export type ClientForm = Partial<ClientValues> & {
  clientId: Id;
  /** The client whom `clientId` names, as picked, handed in or stored. */
  namedClient?: ClientValues;
};

/** Blanks and capitals tell no two names apart. */
export const plainName = (name: string) => name.replace(/\s/g, '').toLowerCase();
const partsOf = ({ clientFirstName, clientSurname }: Partial<ClientValues>) =>
  nameOf({ clientFirstName, clientSurname });

/** Typed by hand, and then found in the directory: only two dates of birth tell two clients of one name apart. */
export const isNamedAlike = (typed: Partial<ClientValues>, client: Partial<ClientValues>) =>
  plainName(nameOf(typed)) === plainName(nameOf(client)) &&
  (!typed.clientDob || !client.clientDob || typed.clientDob === client.clientDob);

/** Some forms ask for the whole name, others for its parts: the one that differs was typed. */
function nameTypedOver(typed: ClientForm, namedClient: ClientValues) {
  if (typed.clientName !== undefined && plainName(typed.clientName) !== plainName(namedClient.clientName))
    return typed.clientName.trim();
  if (typed.clientSurname !== undefined && plainName(partsOf(typed)) !== plainName(partsOf(namedClient)))
    return partsOf(typed);
  return undefined;
}

const isAsNamed = (typed: ClientForm, namedClient: ClientValues) =>
  nameTypedOver(typed, namedClient) === undefined &&
  (typed.clientDob === undefined || ['', typed.clientDob].includes(namedClient.clientDob));

/** A new client with what was typed. Whatever is as before is the known client's. */
function typedOver({ read, fields, pathOf }: Form<ClientForm>, namedClient: ClientValues): ClientForm {
  const form = read();
  const empty = clientValuesOf();
  // Where the name was typed in its parts, the whole one is still the known client's.
  const isNameSame = nameTypedOver(form, namedClient) === undefined;
  const stays = ['clientFirstName', 'clientSurname', 'clientCountry', ...(isNameSame ? ['clientName'] : [])];
  const foreign = (Object.keys(empty) as (keyof ClientValues)[]).filter(
    (name) => name in form && !stays.includes(name) && form[name] === namedClient[name],
  );
  const change: ClientForm = {
    ...Object.fromEntries(foreign.map((name) => [name, empty[name]])),
    clientId: 0,
    namedClient: undefined,
  };
  // Where it has no field, the one text of the address follows its parts, and so still holds the known client's.
  const hasField = [...fields.controls].some(({ path }) => path === pathOf('clientAddress'));
  const textOf = (client: ClientForm) => addressTexts(CLIENT_ADDRESS, client).whole;
  if (!hasField && form.clientAddress === textOf(form)) change.clientAddress = textOf({ ...form, ...change });
  return change;
}

/**
 * Asked before a form is sent. Whoever is not the same client is sent as a new one. `beforeTurn` clears up what else the
 * form holds of the known one.
 */
export function onceSameClient<Values extends ClientForm>(
  wholeForm: Form<Values>,
  goOn: () => void,
  beforeTurn: (turn: () => void, client: ClientRecord) => void = (turn) => turn(),
) {
  const form: Form<ClientForm> = partOf(wholeForm);
  const typed = form.read();
  const { namedClient } = typed;
  if (!namedClient || !isOn(typed.clientId) || isAsNamed(typed, namedClient)) return goOn();

  const name = namedClient.clientName.trim();
  function correct() {
    const fields = Object.keys(namedClient!).filter((field) => field in typed);
    const corrected = Object.fromEntries(fields.map((field) => [field, typed[field as keyof ClientValues]]));
    form.set({ namedClient: { ...namedClient!, ...corrected } });
    goOn();
  }
  function turn() {
    form.set(typedOver(form, namedClient!));
    const { clientId, namedClient: named, clientName } = form.read();
    if (sameStored(form.read(), { ...typed, clientId, namedClient: named, clientName })) return goOn();
    tellOfRemoved(name);
  }
  askIfStill(name, {
    yes: correct,
    no: () => beforeTurn(turn, { cl_dt_id: 0, cl_dt_name: nameTypedOver(typed, namedClient) ?? name }),
  });
}
