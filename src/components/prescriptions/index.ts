export { DetailsSheet, type DetailsLayout, type DetailsRow, useRequestDetails } from './DetailsSheet';
export { LineItems } from './LineItems';
export { ProductListDropdown } from './ProductListDropdown';
export { newLineOf, pickerItemOf, type PrescriptionLineItem, type ProductPickerItem } from './products';
export { UploadedForms } from './UploadedForms';
