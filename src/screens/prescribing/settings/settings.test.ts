/*
 * Tests how settings are filled, sent and checked, without rendering a screen. A stored record is
 * turned into form values, which are then either built into a body and compared part by part with
 * what goes into FormData, or changed slightly and run through the checks. The banner is replaced
 * by a collector, so the messages can be compared as well. Prescriber and practitioner start from
 * the same record, which brings out where their rules differ.
 */
import { createForm } from '@/components/ui/form/form';
import { DropDownHolder } from '@/services/banner';
import { toFormData } from '@/store/multipart';
import type { PrescriberSettingsRecord } from '@/store/prescribing/types';
import { blankValues, PROFILE_RULES, type Values, valuesOfPlace } from '../profile/values';
import { passesSettings, practitionerChecks, prescriberChecks } from './settingsChecks';
import { practitionerBodyOf, prescriberBodyOf, settingsValuesOf } from './settingsValues';

/**
 * Valid for both screens as it stands, so each case below needs to name just what it breaks. The
 * PIN expiry lies far ahead to keep it from lapsing, while the insurance expiry is long past and
 * still accepted. Dates are stored year first here and expected day first on the wire:
 * '2099-03-05' becomes '05-03-2099'. Fields left out, such as the address, show how missing values
 * are sent.
 */
const RECORD: PrescriberSettingsRecord = {
  prr_dt_title: 'sir',
  prr_display_name: 'Dr Osei',
  prr_occupation: 4,
  prr_house_no: '3',
  prr_street_name: 'Market Street',
  prr_zipcode: 'W1',
  prr_city: '',
  prr_registration_no: 'R1',
  prr_pin_expire: '2099-03-05',
  prr_prescription_fee: 0,
  prr_show_on_directory: '1',
  prr_prescribe_for_type: '2',
  ph_from_date: '',
  ph_to_date: '',
  ph_message: '',
  verification_code: '4821',
  prescribe_for_roles: ['other', 1],
  prr_training_provider: 'Academy',
  prr_insurance_company: 'Mutual',
  prr_insurance_expire: '2020-01-02',
  insurance_document_url: 'https://example.com/1',
  identity_document_url: 'https://example.com/2',
  training_certificate_url: 'https://example.com/3',
  documentsList: [{ id: 1, file: 'https://example.com/4', fileName: 'diploma.pdf' }],
};

/**
 * Later spreads win: blanks, then the record, then the change under test. The record has
 * occupation 4 and the list has '4', so the match across types is covered too.
 */
const loaded = (change: Partial<Values> = {}): Values => ({
  ...blankValues(),
  ...settingsValuesOf(RECORD, [{ id: '4', title: 'Doctor' }]),
  ...change,
});

async function wireOf(body: object) {
  // The spy still calls the real append, so the parts are recorded as they are added.
  const append = jest.spyOn(FormData.prototype, 'append');
  await toFormData(body);
  // join writes null as nothing, so 'address=null' in an expectation means that the text 'null'
  // was sent, while 'profile=' stands for an empty value. The calls are read before mockRestore,
  // which clears them.
  const parts = append.mock.calls.map((part) => part.join('='));
  append.mockRestore();
  return parts;
}

// Covers the user being faster than the server: `set` stands for what the user did, `fill` for the
// record that arrives afterwards.
test('a place that is picked before the record comes takes on nothing of the stored address', () => {
  const form = createForm(blankValues());
  const place = { full: '9 Kirkgate, Leeds', line: '9 Kirkgate', houseNo: '9', street: 'Kirkgate', district: '' };
  const rest = { city: 'Leeds', state: '', postcode: 'LS1 6BY', latitude: 53.8, longitude: -1.5 };
  form.set(valuesOfPlace({ ...place, ...rest }));
  form.set({ mobileNo: '07700900123' });
  const { mobileCountry } = form.read();
  // The picked place has no state, and the record says Kent. Filling that one gap would mix two
  // addresses, so state and county have to stay empty. The bio, which nobody touched, is taken
  // from the record.
  const stored = settingsValuesOf({ prr_address: '4 Market Street', prr_state: 'Kent', prr_bio: 'Nurse' }, []);
  // The user typed a number but left the country alone. The country has to stay as well, or a
  // number typed for one country would end up with the calling code of another.
  const irish = { mobileNo: '871234567', mobileCountry: { callingCode: '+353', countryCode: 'IE' } };
  form.fill({ ...stored, ...irish, county: 'Kent' }, PROFILE_RULES);
  expect(form.read()).toMatchObject({
    ...{ address: '', street_name: 'Kirkgate', state: '', county: '', prescriberAboutBio: 'Nurse' },
    ...{ mobileNo: '07700900123', mobileCountry },
  });
});

test('an untouched form sends the record back, in the order that the server expects', async () => {
  // What the practitioner's body lacks. The first entry stands apart from the others on the wire,
  // before display_name, which is why it is placed by index and the rest by slice(1).
  const onlyPrescribers = [
    ...['auto_connect_prescriber=0', 'prescribe_for_type=2', 'holiday_start_date=null', 'holiday_end_date=null'],
    ...['holiday_message=null', 'prr_patient_medical_form_with_prescription_mandatory=0'],
  ];
  const parts = [
    ...['verificationCode=4821', 'registrationNo=R1', 'prescriptionFees=0', 'address=null', 'address2=null', 'city='],
    ...['state=null', 'postcode=W1', 'street_name=Market Street', 'house_no=3', 'latitude=null', 'longitude=null'],
    ...['total-documents-count=0', 'existing_documents[]=diploma.pdf', 'profile=', 'showOnDirectory=1', 'bio=null'],
    ...['occupation=4', 'title=sir', onlyPrescribers[0], 'display_name=Dr Osei', ...onlyPrescribers.slice(1)],
    ...['pin_expire_date=05-03-2099', 'prescribing_for_roles[other]=1', 'prescribing_for_roles[1]=1'],
    ...['training_provider=Academy', 'trainer_name=null', 'trainer_phone_no=null', 'trainer_phone_no_country='],
    ...['trainer_country_code=', 'insurance_company=Mutual', 'insurance_expire_date=02-01-2020'],
  ];
  expect(await wireOf(prescriberBodyOf(loaded()))).toEqual(parts);
  // filter keeps the order, so the practitioner's body has to match the prescriber's in sequence,
  // less those parts.
  expect(await wireOf(practitionerBodyOf(loaded()))).toEqual(parts.filter((it) => !onlyPrescribers.includes(it)));
});

/**
 * 'both' is the practitioner who also prescribes: that adds the fee and the prescription PIN to
 * the practitioner's checks.
 */
const CHECKS = {
  prescriber: prescriberChecks,
  practitioner: practitionerChecks(false),
  both: practitionerChecks(true),
};
const FEE = 'Please enter prescription fees!';
const NO_AMOUNT = 'Please enter a valid amount.';
const PAST = 'Please enter valid PIN expiry, it can not be past date.';
/**
 * A holiday with a start and nothing else; the cases use it to ask for the end day first and then
 * for the message.
 */
const HOLIDAY = { prescriberHolidayStartDate: '2030-01-01' };

// Each row gives the screen, the change to the valid record and the messages expected; an empty
// list means that the form passes. Rows that break several rules at once fix which message comes
// first. Two rows expect two messages, so one failure does not silence every other check. For
// amounts, '25.999' is refused but '25.5000' passes, as its extra decimals are zeros.
test.each<[keyof typeof CHECKS, Partial<Values>, string[]]>([
  ['prescriber', { trainingProvider: null, idDocument: {}, house_no: ' ' }, []],
  ['prescriber', { displayName: null, house_no: '', prescriptionFees: '' }, ['Please enter display name.']],
  ['prescriber', { house_no: '', street_name: '' }, ['Please enter house no.']],
  ['prescriber', { street_name: '', postcode: '' }, ['Please enter street name.']],
  ['prescriber', { postcode: '', occupation: null }, ['Please enter postcode.']],
  ['prescriber', { occupation: null, codeOnRecord: '' }, ['Please select your occupation.']],
  ['prescriber', { prescriptionFees: ' ', registrationNo: '', codeOnRecord: '', ...HOLIDAY }, [FEE]],
  ['prescriber', { prescriptionFees: '-5' }, [NO_AMOUNT]],
  ['prescriber', { prescriptionFees: '25.999' }, [NO_AMOUNT]],
  ['prescriber', { prescriptionFees: '25.5000' }, []],
  ['prescriber', { registrationNo: null, pinExpiry: '01-01-2020' }, ['Please enter registration number!', PAST]],
  ['prescriber', { codeOnRecord: '', pinExpiry: null }, ['Prescription PIN is required!']],
  ['prescriber', { newCode: '7' }, ['Verification code should be exactly 4 digits long.']],
  ['prescriber', { codeOnRecord: '', newCode: '0712' }, []],
  ['prescriber', { occupation: 'other', pinExpiry: null }, ['Please enter PIN expiry.']],
  ['prescriber', HOLIDAY, ['Please enter holiday end date!']],
  ['prescriber', { ...HOLIDAY, prescriberHolidayEndDate: '2030-01-01' }, ['Please enter holiday message!']],
  ['practitioner', { prescriptionFees: null, codeOnRecord: '', registrationNo: '', displayName: '', ...HOLIDAY }, []],
  ['practitioner', { pinExpiry: null }, ['Please enter PIN expiry.']],
  ['practitioner', { occupation: 'beautician', pinExpiry: null }, []],
  ['practitioner', { occupation: 'beautician', pinExpiry: '01-01-2020' }, []],
  ['practitioner', { pinExpiry: '01-01-2020' }, [PAST]],
  ['practitioner', { trainingProvider: '', insuranceCompany: '' }, ['Please enter training provider.']],
  ['practitioner', { insuranceExpiry: null, insuranceDocument: {} }, ['Please enter insurance expiration date.']],
  ['practitioner', { insuranceDocument: {}, idDocument: {} }, ['Please select insurance document.']],
  ['both', { prescriptionFees: '', codeOnRecord: '', trainingCerti: {} }, [FEE, 'Please select training certificate.']],
  ['both', { codeOnRecord: '' }, ['Prescription PIN is required!']],
])('the %s with %j', (who, change, messages) => {
  const shown: string[] = [];
  DropDownHolder.setDropDown((_type, _title, message) => shown.push(message));
  expect(passesSettings(createForm(loaded(change)), CHECKS[who])).toBe(messages.length === 0);
  // Compares order and number as well, so a message shown twice would fail.
  expect(shown).toEqual(messages);
});
