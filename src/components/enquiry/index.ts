export { contactKeys, countryKeys, type Enquiry, filled, prefilledEnquiry, wellFormed } from './enquiry';
export { ContactFields, EnquiryForm, MessageField } from './EnquiryForm';
export { MessageEnquiry } from './MessageEnquiry';
