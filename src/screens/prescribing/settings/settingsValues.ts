import { bit, isOn } from '@/constants';
import type { Choice } from '@/store';
import type { PrescriberSettingsRecord, PrescriberSettingsSavePayload } from '@/store/prescribing/types';
import { codeToSend, credentialPartsOf, textOf, type Values, valuesOfRecord } from '../profile/values';

export const settingsValuesOf = (record: PrescriberSettingsRecord, occupations: Choice[]) =>
  ({
    ...valuesOfRecord(record, occupations),
    address_full: '',
    newCode: '',
    profilePicture: '',
    documents: (record.documentsList ?? []).map(({ id, file, fileName }) => ({ id, fileName, url: file })),
    showOnDirectory: isOn(record.prr_show_on_directory),
    prescriberAboutBio: textOf(record.prr_bio),
    prescriberForRoles: record.prescribe_for_roles ?? [],
    autoConnectPrescriber: isOn(record.prr_auto_connect_prescriber),
    publicProfileUrl: textOf(record.public_profile_url),
    prescriptionMedicalFormMandatory: isOn(record.prr_patient_medical_form_with_prescription_mandatory),
    prescriberHolidayStartDate: textOf(record.ph_from_date),
    prescriberHolidayEndDate: textOf(record.ph_to_date),
    prescriberHolidayMessage: textOf(record.ph_message),
  }) satisfies Partial<Values>;

const newFilesOf = ({ documents }: Values) => documents.flatMap(({ picked }) => picked ?? []);

export const prescriberBodyOf = (values: Values): PrescriberSettingsSavePayload => ({
  verificationCode: codeToSend(values),
  registrationNo: values.registrationNo,
  prescriptionFees: values.prescriptionFees,
  address: values.address,
  address2: values.address2,
  city: values.city,
  state: values.state,
  postcode: values.postcode,
  street_name: values.street_name,
  house_no: values.house_no,
  latitude: values.latitude,
  longitude: values.longitude,
  'total-documents-count': newFilesOf(values).length,
  existing_documents: values.documents.filter(({ picked }) => !picked).map(({ fileName }) => fileName),
  profile: values.profilePicture,
  showOnDirectory: bit(values.showOnDirectory),
  removedIds: [],
  bio: values.prescriberAboutBio,
  occupation: values.occupation,
  title: String(values.namePrefix ?? ''),
  auto_connect_prescriber: bit(values.autoConnectPrescriber),
  display_name: values.displayName,
  prescribe_for_type: values.prescribe_for_type,
  holiday_start_date: values.prescriberHolidayStartDate || null,
  holiday_end_date: values.prescriberHolidayEndDate || null,
  holiday_message: values.prescriberHolidayMessage || null,
  prr_patient_medical_form_with_prescription_mandatory: bit(values.prescriptionMedicalFormMandatory),
  pin_expire_date: values.pinExpiry,
  ...Object.fromEntries(values.prescriberForRoles.map((role) => [`prescribing_for_roles[${role}]`, 1])),
  ...Object.fromEntries(
    newFilesOf(values).map((file, index) => [`document-file-${index}`, 'base64' in file ? file.base64 : file]),
  ),
  ...credentialPartsOf(values),
});

export const practitionerBodyOf = (values: Values): PrescriberSettingsSavePayload => ({
  ...prescriberBodyOf(values),
  auto_connect_prescriber: undefined,
  prescribe_for_type: undefined,
  holiday_start_date: undefined,
  holiday_end_date: undefined,
  holiday_message: undefined,
  prr_patient_medical_form_with_prescription_mandatory: undefined,
});
