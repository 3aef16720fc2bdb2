export { DetailsSheet, type DetailsLayout, type DetailsRow, useRequestDetails } from './DetailsSheet';
export { LineItems } from './LineItems';
export { ProductListDropdown } from './ProductListDropdown';
export { newLineOf, pickerItemOf, type PrescriptionLineItem } from './products';
export { UploadedForms } from './UploadedForms';

// The forms' client
export { addressChecks, clientOfRequest, clientPartsOf, newClient, personChecks, type RequestClient } from './client';
export { ClientFields, NotesField } from './ClientFields';
export { isAsKnown, onceSamePatient } from './samePatient';

// A practitioner's request
export { ConsentEvidence } from './request/ConsentEvidence';
export { type Evidence, forwardsUnsigned, MEDICAL_FORM, NO_EVIDENCE, SIGNATURE_MISSING } from './request/evidence';
export { ProductRequestSheet } from './request/ProductRequestSheet';
export { askToSend, evidencePartsOf, lineChecks, productDataOf, thankThen } from './request/sending';
export { useEvidence } from './request/useEvidence';
export { useProductRequest } from './request/useProductRequest';
