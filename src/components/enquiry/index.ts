export { countryKeys, type Enquiry, filled, prefilledEnquiry, wellFormed } from './enquiry';
export { ContactFields, EnquiryForm, MessageField } from './EnquiryForm';
