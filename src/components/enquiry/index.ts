export { contactKeys, countryKeys, type Enquiry, prefilledEnquiry } from './enquiry';
export { ContactFields, EnquiryForm, MessageField } from './EnquiryForm';
export { MessageEnquiry } from './MessageEnquiry';
