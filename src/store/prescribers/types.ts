// A person of the network has a record id (profiles, reviews, prescriptions) and a user id (chat); a link between two
// people has an id of its own. Any field that is not an id may be missing.
import type { Flag, Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';

type Text = string | null;
type Amount = number | string | null;

/** How the signed-in user stands with a prescriber. The server decides each flag. */
export type Standing = {
  /** For display; empty or "N/A" when there is no link. */
  status_string?: Text;
  request_status?: Text;
  user_allow_review?: Flag;
  /** The prescriber prescribes for the user's occupation. */
  allow_create_prescription?: Flag;
};

export type PrescriberSearchRequest = {
  page: number;
  /** 0 and 0 stand for no place. */
  latitude: number;
  longitude: number;
  'search-keyword': string;
  sortBy: 'prescriber_distance';
  sortOrder: 'ASC';
};

export type PrescriberListItem = Standing & {
  /** The record id. */
  prr_id: Id;
  prr_usr_id: Id;
  full_name?: Text;
  profile_image?: Text;
  prr_prescription_fee?: Amount;
  occupation?: Text;
  entity_rating_count?: Amount;
  average_reviews?: Amount;
  prr_city?: Text;
  holiday_readable_date?: Text;
};

export type PrescriberReviewRecord = {
  rvw_id: Id;
  rvw_rating?: Amount;
  rvw_review?: Text;
  review_date?: Text;
  /** The author. */
  request_prescriber?: { full_name?: Text; profile_image?: Text; prr_usr_id?: Id } | null;
};

export type PrescriberReviewRequest = { prescriber: Id; 'entity-rating': number; 'entity-review': string };

export type PrescriberProfileRecord = Standing & {
  /** The record id. */
  id: Id;
  user_id: Id;
  is_prescriber?: Flag;
  title_text?: Text;
  full_name?: Text;
  profile_image?: Text;
  prescription_fee?: Amount;
  occupation_string?: Text;
  /** As in the two occupation lists. */
  occupation?: Id | null;
  average_review?: Amount;
  bio?: Text;
  business_name?: Text;
  registration_no?: Text;
  operating_address?: Text;
  country_code?: Text;
  formatted_phone_no?: Text;
  pin_search_url?: Text;
  pin_search_text?: Text;
  holiday_readable_date?: Text;
  /** The holiday message. */
  ph_message?: Text;
  allow_chat?: Flag;
  latest_reviews?: PrescriberReviewRecord[] | null;
  pin_expire_date?: Text;
  /** Own record: anything but "na" keeps the account from creating prescriptions. */
  blocked?: Text;
};

export type PrescriberProfileAnswer = { element?: PrescriberProfileRecord | null };

export type PrescriberContactRequest = {
  name: string;
  email: string;
  phone: string;
  message: string;
  prescriber: Id;
  phone_no_country: string;
  user_country_code: string;
  is_prescriber: 1;
};

export type ConnectionStatus = 'pending' | 'accepted' | 'rejected';

export type ConnectListRequest = {
  status: ConnectionStatus;
  page?: number;
  /** -1 asks for all rows. */
  limit?: number;
  search?: string;
  alpha_search?: string;
  /** Only the prescribers of this pharmacy; 0 for all. */
  vendorId?: Id;
  'request-from'?: 'create-prescription' | 'chat';
  selectedBehalfId?: Id;
  'single-practitioner-needed'?: Id;
  'chat-search'?: '1';
  search2?: string;
};

/** The link between a practitioner (the requester) and a prescriber. Name, picture and e-mail are the other party's. */
export type ConnectRequestRecord = {
  /** The link's own id. */
  id: Id;
  status: ConnectionStatus;
  name: string;
  profile_image?: Text;
  email?: Text;
  registration_no?: Text;
  /** The other party's record id. */
  connect_other_prescriber_id: Id;
  /** Record ids. */
  prescriber_id: Id;
  requester_id: Id;
  prescriber_user_id: Id;
  request_user_id: Id;
  prescriber_image?: Text;
  requester_image?: Text;
  holiday_readable_date?: Text;
  allow_create_prescription?: Flag;
  allow_reminder?: Flag;
  /** Clear while the practitioner owes fees. */
  allow_new_prescription?: Flag;
  invalid_non_prescriber_message?: Text;
  // For the chat list.
  last_message?: Text;
  /** In UTC. */
  message_sent_date?: Text;
  unread_count?: Amount;
  prr_id?: Id;
};

/** The signed-in prescriber, as the prescription forms get it beside their lists. */
export type CurrentPrescriberProfile = {
  id: Id;
  full_name?: Text;
  email?: Text;
  registration_no?: Text;
  full_address?: Text;
  prescription_fee?: Amount;
  occupation_string?: Text;
};

export type ConnectListAnswer = ListOf<ConnectRequestRecord> & {
  enableSplitPrescription?: Flag;
  currentPrescriberProfile?: CurrentPrescriberProfile;
};

export type PharmacyListRequest = {
  page: number;
  search?: string;
  // The prescription forms ask for all pharmacies at once.
  'request-from'?: 'create-prescription';
  limit?: -1;
  'behalf-of-prescriber'?: Id;
  vendorId?: Id;
};

/** The user's request for an account with one pharmacy. */
export type PharmacyLinkRecord = {
  vnd_id: Id;
  vnd_name: string;
  image_url?: Text;
  /** "accepted", "rejected", another state while it waits, or empty when no request has been made. */
  vendor_request_status?: Text;
  display_status?: Text;
  vendor_request_date?: Text;
  allow_reminder?: Flag;
  rejection_note?: Text;
  formatted_phone_no?: Text;
  vnd_email?: Text;
};

export type PharmacyListAnswer = ListOf<PharmacyLinkRecord> & {
  currentPrescriberProfile?: CurrentPrescriberProfile;
  nonPrescriberDetailsNotAdded?: Flag;
};

export type PharmacyStatusAnswer = { newStatus?: string; newStatusReadable?: string };

/** The badge counts. One that is missing reads as 0. */
export type PrescriptionDashboardData = {
  totalPrescriptionBadgeCount?: number;
  connectRequestsCount?: number;
  prescriptionRequestsCount?: number;
  prescriptionNotificationCount?: number;
  pendingPrescriptionPaymentsCount?: number;
};

export type OccupationsAnswer = { prescriberOccupations?: Id[]; nonPrescriberOccupations?: Id[] };
