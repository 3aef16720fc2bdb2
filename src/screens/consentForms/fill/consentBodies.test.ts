/*
 * Pins the request bodies that the kinds of saving build from form values. The first table checks
 * the save request, cut down to the fields in which the kinds differ, for first attempts and for
 * retries that already have an `elementId`. The second group checks the whole upload of a page, a
 * duplicate and a wizard's step, from one set of stored and new pictures.
 */
import { saveBodyOf, type Saving, uploadBodyOf } from './consentBodies';
import { type ConsentValues, newValuesOf } from './consentValues';

const FULL: Saving = { kind: 'full', user: null };
const EDIT: Saving = { kind: 'edit' };
const COPY: Saving = { kind: 'edit', original: 4 };
const STEP: Saving = { kind: 'steps', isNew: true, formstep: 'step4' };

const valuesWith = (change: Partial<ConsentValues>) => ({ ...newValuesOf(), ...change });
const DIFFERING =
  'elementId add_form clinic_id payment_type formstep city apply_loan prescriber_id duplicate_element duplicate_element_id client_sign'.split(
    ' ',
  );
const PAGE = { city: '', prescriber_id: 0 };
const EDITED = { ...PAGE, add_form: 0, clinic_id: 0, client_sign: '' };

test.each<[string, Saving, number, object]>([
  ['a new page', FULL, 0, { ...PAGE, add_form: 1, clinic_id: null, payment_type: '1', apply_loan: 0 }],
  ['its retry', FULL, 9, { ...PAGE, elementId: 9, add_form: 1, clinic_id: null, payment_type: '1', apply_loan: 0 }],
  ['an edit', EDIT, 4, { ...EDITED, elementId: 4, duplicate_element_id: 0 }],
  ['a duplicate', COPY, 0, { ...EDITED, elementId: 4, duplicate_element: true, duplicate_element_id: 4 }],
  ['its retry', COPY, 9, { ...EDITED, elementId: 9, duplicate_element_id: 0 }],
  ['a first step', STEP, 0, { elementId: 0, add_form: 1, clinic_id: null, formstep: 'step4' }],
  ['a reopened step', { ...STEP, isNew: false }, 4, { elementId: 4, add_form: 0, clinic_id: null, formstep: 'step4' }],
])('the save of %s', (_, saving, elementId, expected) => {
  // Only the names in `DIFFERING` are compared, but strictly: a key that the expected object lacks
  // must be missing from the body too, as `duplicate_element` is once the copy has its own id 9.
  const body = Object.entries(saveBodyOf(saving, valuesWith({ elementId })));
  expect(Object.fromEntries(body.filter(([name]) => DIFFERING.includes(name)))).toStrictEqual(expected);
});

describe('an upload', () => {
  // The map holds a picture here, yet the expected body leaves both map images empty: a picture
  // that is merely held is not uploaded.
  const values = valuesWith({
    elementId: 9,
    beforePictures: [{ uri: 'https://kept' }, { uri: 'file://new', base64: 'NEW' }],
    clientSignature: { drawn: 'DRAWN', stored: 'https://old' },
    practitionerSignature: { stored: 'https://signed' },
    fmOrgImage: { uri: 'file://face', base64: 'UNSAVED' },
    canvasText: 'A note',
    isMapUpdated: true,
  });
  // The drawn signature wins over the stored address and counts as new. One that is only stored
  // goes back as its address, with the flag 0.
  const signatures = {
    client_signature_file: 'DRAWN',
    user_signature_file: 'https://signed',
    new_client_signature: 1,
    new_user_signature: 0,
  };
  const all = {
    ...signatures,
    elementId: 9,
    batch_no_files: [],
    before_image_file_new: ['https://kept', 'NEW'],
    after_image_file_new: [],
    mapdata: { image: '', canvas_image: '', canvas_text: 'A note' },
    facial_map_update: 1,
  };

  test.each<[string, Saving, object]>([
    ['a new page', FULL, { ...all, add_form: 1, client_id_file: null }],
    [
      'a duplicate',
      COPY,
      { ...all, add_form: 0, client_id_file: '', duplicate_element: true, duplicate_element_id: 4 },
    ],
    ['a step', STEP, { ...signatures, elementId: 9, add_form: 1, formstep: 'step4' }],
  ])('of %s', (_, saving, body) => expect(uploadBodyOf(saving, values)).toStrictEqual(body));
});
