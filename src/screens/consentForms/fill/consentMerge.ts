// What becomes of an open form when its record has changed meanwhile: its client may have completed it, or a form that
// opened above this one was saved.
import { clientValuesOf } from '@/components/clients/clientValues';
import { duePennies } from '@/components/treatments/amounts';
import { type MergeRules, PICTURE_ROWS } from '@/components/ui';
import { type Amount, type Id, pennies, sameId, sameStored, twoDecimals } from '@/constants';
import type { FormStep } from '@/store/consentForms/types';
import type { ConsentValues } from './consentValues';
import { numbered } from './questionnaire';

type Name = keyof ConsentValues;
type Sides = { held: ConsentValues; stored: ConsentValues };
type PriceOf = (treatmentId: Id) => Amount | null | undefined;

/** What the second request of a save takes, by the step that sends it. */
const PICTURES: Partial<Record<FormStep, Name[]>> = {
  step3: ['clientIdPictures', 'batchPictures'],
  step4: ['clientSignature', 'practitionerSignature'],
  step6: ['beforePictures', 'afterPictures'],
  step7: ['mapSource', 'canvasText', 'isMapUpdated'],
};

const partOf = (values: ConsentValues, isIn: (name: Name) => boolean): Partial<ConsentValues> =>
  Object.fromEntries(Object.entries(values).filter(([name]) => isIn(name as Name)));

export const picturesOf = (values: ConsentValues, step: FormStep) =>
  partOf(values, (name) => !!PICTURES[step]?.includes(name));

/** What the first request takes. That of an edited page has the signatures too. */
export const recordOf = (values: ConsentValues, hasSignatures: boolean) => ({
  ...partOf(values, (name) => !Object.values(PICTURES).flat().includes(name)),
  ...(hasSignatures && picturesOf(values, 'step4')),
});

const { clientId: _, ...clientDetails } = clientValuesOf();
const MAP_FILES: Name[] = ['fmOrgImage', 'fmOrgImageEdit', 'fmOrgImageEditSaved', 'awaitedMap'];

const hasSame = (ids: Id[], others: Id[]) =>
  ids.length === others.length && ids.every((id) => others.some((other) => sameId(other, id)));

/** Where one side has unticked a form, and the other has answered it, its questions go with it. */
function questionsOf({ formIds, wordings, qas }: ConsentValues, { held, stored }: Sides) {
  const side = [stored, held].find((values) => hasSame(values.formIds, formIds));
  return {
    wordings: wordings.filter(({ id }) => formIds.some((formId) => sameId(formId, id))),
    qas: numbered(side ? qas.filter(({ id }) => side.qas.some((answer) => answer.id === id)) : qas),
  };
}

function amountsOf(merged: ConsentValues, { held, stored }: Sides, priceOf: PriceOf) {
  const { treatmentIds, storedTreatments } = merged;
  const isOf = (side: ConsentValues) => hasSame(side.treatmentIds, treatmentIds);
  const agreedPriceOf = (id: Id) => storedTreatments.find((treatment) => sameId(treatment.id, id))?.price;
  const sum = treatmentIds.reduce<number>((total, id) => total + pennies(agreedPriceOf(id) || priceOf(id)), 0);
  // A treatment that was added here stays with its price.
  const price = isOf(stored) ? merged.price : isOf(held) ? held.price : twoDecimals(sum);
  const due = duePennies({ ...merged, price });
  // A stored amount stays as it is while nothing changes it.
  const side = [stored, held].find((values) => duePennies(values) === due);
  return { price, amountDue: side?.amountDue ?? twoDecimals(due) };
}

/** The pictures of a map stay in the form until the record brings another one. */
function mapFilesOf({ mapSource }: ConsentValues, { held, stored }: Sides): Partial<ConsentValues> {
  const side = sameStored(mapSource, held.mapSource) ? held : stored;
  return Object.fromEntries(MAP_FILES.map((name) => [name, side[name]]));
}

/** A signature that was drawn here stays until the record has a newer one: its client may have left. */
function signatureOf(name: 'clientSignature' | 'practitionerSignature', merged: ConsentValues, { held }: Sides) {
  const { stored } = merged[name];
  return stored && !sameStored(stored, held[name].stored) ? merged[name] : held[name];
}

/** A name that the user has confirmed for the same client is not asked about again. */
function namedClientOf({ clientId, clientName, clientDob }: ConsentValues, { held, stored }: Sides) {
  if (!sameId(clientId, stored.clientId)) return held.namedClient;
  const isAsNamed = ({ namedClient }: ConsentValues) =>
    namedClient?.clientName === clientName && namedClient.clientDob === clientDob;
  return ([stored, held].find(isAsNamed) ?? stored).namedClient;
}

/** Where the client and the practitioner have changed the same, the client's stands. `priceOf` tells what a treatment costs today. */
export const consentRules = (priceOf: PriceOf): MergeRules<ConsentValues> => ({
  prefers: 'stored',
  notes: ['notes'],
  together: [
    [
      'clientAddress',
      'clientHouseNo',
      'clientStreet',
      'clientCity',
      'clientPostcode',
      'clientLatitude',
      'clientLongitude',
    ],
    ['clientMobile', 'clientCountry'],
    ['discount', 'discountType', 'discountCode'],
    ['mapSource', 'canvasText', 'isMapUpdated'],
  ],
  owned: { clientId: Object.keys(clientDetails) as Name[], clinicId: ['treatmentIds'] },
  amounts: ['price', 'deposit', 'discount'],
  uploads: ['clientSignature', 'practitionerSignature', 'clientIdPictures', 'mapSource'],
  rows: {
    wordings: { idOf: ({ id }) => id },
    qas: { idOf: ({ id }) => id, prefers: 'stored', notes: ['comment'] },
    batchPictures: PICTURE_ROWS,
    beforePictures: PICTURE_ROWS,
    afterPictures: PICTURE_ROWS,
  },
  derived: {
    names: ['amountDue', 'namedClient', ...MAP_FILES],
    of: (merged, sides) => ({
      ...questionsOf(merged, sides),
      ...amountsOf(merged, sides, priceOf),
      ...mapFilesOf(merged, sides),
      clientSignature: signatureOf('clientSignature', merged, sides),
      practitionerSignature: signatureOf('practitionerSignature', merged, sides),
      namedClient: namedClientOf(merged, sides),
    }),
  },
});
