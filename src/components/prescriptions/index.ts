export { DetailsSheet, type DetailsLayout, type DetailsRow, useRequestDetails } from './DetailsSheet';
export { LineItems } from './LineItems';
export { ProductListDropdown } from './ProductListDropdown';
export { newLineOf, pickerItemOf, type PrescriptionLineItem, type ProductPickerItem } from './products';
export { UploadedForms } from './UploadedForms';

// The forms' patient
export { addressChecks, clientPartsOf, personChecks } from './client';
export { ClientFields, NotesField } from './ClientFields';
export {
  newPatients,
  type Patient,
  patientOfRequest,
  type Patients,
  requestedIn,
  type Upload,
  withRequest,
} from './patient';
export { onceSamePatient, turnTo } from './turnTo';

// A practitioner's request
export { ConsentEvidence } from './request/ConsentEvidence';
export { forwardsUnsigned, MEDICAL_FORM, SIGNATURE_MISSING } from './request/evidence';
export { ProductRequestSheet } from './request/ProductRequestSheet';
export { askToSend, evidencePartsOf, lineChecks, productDataOf, thankThen } from './request/sending';
export { useProductRequest } from './request/useProductRequest';
