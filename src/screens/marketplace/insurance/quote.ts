import { contactKeys, type Enquiry, prefilledEnquiry } from '@/components/enquiry';
import { type Check, filled, matching } from '@/components/ui';
import { type Id, sameId, Constants } from '@/constants';
import type { InsuranceQuoteRequest, YesOrNo } from '@/store/marketplace/types';

export type Quote = Enquiry & {
  title: string;
  profession: string;
  ownClinic: YesOrNo;
  trained: YesOrNo;
  /** Both in the order ticked. */
  policies: string[];
  days: string[];
  callTimeId: Id | null;
};

export const POLICIES = [
  'Medical Malpractice Insurance',
  'Clinic and Surgery Insurance',
  'Cyber Liability Insurance',
  'Directors and Officers Insurance',
];

export const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'];

export const emptyQuote = (): Quote => ({
  ...prefilledEnquiry(),
  title: '',
  profession: '',
  ownClinic: -1,
  trained: -1,
  policies: [],
  days: [],
  callTimeId: null,
});

export const quoteChecks: Check<Quote>[] = [
  filled('title', 'Please enter title.'),
  matching('title', 'validName', 'Please enter valid title!'),
  filled('name', 'Please enter your name.'),
  matching('name', 'validName', 'Please enter valid name!'),
  filled('email', 'Please enter email address.'),
  matching('email', 'customEmail', 'Please enter valid email address.'),
  matching('phone', 'validPhoneNo', 'Please enter valid phone no!'),
  filled('profession', 'Please enter the profession.'),
  matching('profession', 'validBasicText', 'Please enter valid profession!'),
];

export const quoteRequestOf = (quote: Quote, insurance: Id): InsuranceQuoteRequest => ({
  title: quote.title,
  ...contactKeys(quote),
  profession: quote.profession,
  insurance,
  operate_clinic: quote.ownClinic,
  completed_training: quote.trained,
  interested_policies: quote.policies,
  callback_days: quote.days,
  callback_time: Constants.CALL_METHODS.find(({ id }) => sameId(id, quote.callTimeId))?.title,
});
