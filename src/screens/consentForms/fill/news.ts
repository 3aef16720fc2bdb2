// What another has changed in a stored form while it is open here: its client, or the same form opened above it.
import { clientValuesOf } from '@/components/clients/clientValues';
import { isSigned } from '@/components/ui';
import { sameStored } from '@/constants';
import { mapValuesOf } from '../facialMap/mapValues';
import { type ConsentValues, withOwnSignatures } from './consentValues';

type Name = keyof ConsentValues;

/** Fields that agree with each other, and so change together. */
const GROUPS: Name[][] = [
  ['formIds', 'wordings', 'qas'],
  ['isExisting', ...(Object.keys(clientValuesOf()) as Name[])],
  ['clinicId', 'treatmentIds', 'price', 'deposit', 'discount', 'amountDue', 'discountType', 'discountCode'],
  Object.keys(mapValuesOf()) as Name[],
];

const PICTURES = ['batchPictures', 'beforePictures', 'afterPictures'] as const;

type Known = {
  loaded: ConsentValues;
  held: ConsentValues;
  /** What this form itself has saved since the record was loaded. */
  sent?: ConsentValues;
};

/** The server may keep what it was sent in other words, so only the client's part is looked at closely. */
function comesFrom(sent: ConsentValues, stored: ConsentValues, name: Name) {
  if (name === 'qas') return sameStored(stored.qas, sent.qas);
  return name !== 'clientSignature' || isSigned(sent.clientSignature);
}

/**
 * The changes since the record was `loaded`, to be set over the `held` values. They win over what was entered here, as
 * a client's answers cannot be given again; new pictures and signatures are kept beside them.
 */
export function newsOf(stored: ConsentValues, { loaded, held, sent }: Known) {
  const isNews = (name: Name) => !sameStored(stored[name], loaded[name]) && !(sent && comesFrom(sent, stored, name));
  const changed = (Object.keys(stored) as Name[]).filter(isNews);
  const names = changed.flatMap((name) => GROUPS.find((group) => group.includes(name)) ?? name);
  const merged = withOwnSignatures(stored, held);
  for (const name of PICTURES) merged[name] = [...stored[name], ...held[name].filter(({ base64 }) => base64)];
  return Object.fromEntries(names.map((name) => [name, merged[name]])) as Partial<ConsentValues>;
}
