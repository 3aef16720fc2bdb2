/*
 * Describes the records and requests of the marketplace: insurers, sharps and CPD services,
 * training courses, reviews and enquiries. The field names are those of the server, with a prefix
 * for each kind of record. In the records little beyond the id is certain, so a reader must allow
 * for fields that are missing or null. The requests, in turn, are strict about what a form has to
 * supply.
 */
import type { Amount } from '@/constants/money';
import type { Flag, Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';

type Text = string | null;
/**
 * May come as text, so convert it before comparing: as strings, "10" sorts before "9".
 */
type Count = number | string | null;

export type InsuranceProviderRecord = {
  insr_id: Id;
  insr_name?: Text;
  logo_url?: Text;
  insr_desc?: Text;
  /** The insurer's own page, which takes the place of our form. The prefix is the server's. */
  ins_contact_link?: Text;
};

export type SharpServiceRecord = { sc_id: Id; sc_name?: Text; logo_url?: Text; sc_description?: Text };

export type CpdServiceRecord = {
  cs_id: Id;
  cs_name?: Text;
  cs_price?: Amount | null;
  cs_description?: Text;
  logo_url?: Text;
};

/**
 * The part that the provider enquiries share. Each adds the id of its target under a different
 * key: `insurance`, `sc_id`, `cs_id` or `training`.
 */
type Contact = { name: string; email: string; phone: string; phone_no_country: string; user_country_code: string };

/** Yes, no, unanswered. */
export type YesOrNo = 1 | 0 | -1;

export type InsuranceQuoteRequest = Contact & {
  title: string;
  profession: string;
  insurance: Id;
  /**
   * Unanswered is -1, which JavaScript counts as true, so compare with 1 instead of testing the
   * value itself.
   */
  operate_clinic: YesOrNo;
  completed_training: YesOrNo;
  interested_policies: string[];
  callback_days: string[];
  callback_time?: string;
};

export type SharpServiceQuoteRequest = Contact & { postcode: string; message: string; sc_id: Id };
export type CpdEnquiry = Contact & { message: string; cs_id: Id; selectedPackage: string };
export type TrainingEnquiry = Contact & { message: string; training: Id };

/**
 * Stands apart from `Contact`: the name is `full_name`, and the phone goes without a country.
 */
export type SocialMediaEnquiry = {
  full_name: string;
  email: string;
  phone: string;
  social_media_handle: string;
  additional_info: string;
};

export type TrainingCategoryRecord = { trn_cat_mst_id: Id; trn_cat_mst_name?: Text; image_url?: Text };

export type TrainingReviewRecord = {
  trn_rvw_id: Id;
  trn_rvw_usr_id?: Id | null;
  trn_rvw_status?: Text;
  trn_rvw_entity_rating?: Count;
  trn_rvw_entity_review?: Text;
  user?: { usr_name?: Text; usr_profile_img?: Text } | null;
};

export type TrainingOption = { trn_opt_name?: Text; trn_opt_price?: Amount | null };

/** Only the detail has these. */
export type CourseText =
  | 'trn_desc'
  | 'trn_cource_overview'
  | 'trn_areas_covered'
  | 'trn_models'
  | 'trn_cpd_accreditation'
  | 'trn_objectives'
  | 'trn_key_features'
  | 'trn_criteria'
  | 'trn_schedule';

/**
 * A course from a list has the same type as one from the detail, so a missing text may just mean
 * that the detail has not been loaded.
 */
export type TrainingCourseRecord = Partial<Record<CourseText, Text>> & {
  trn_id: Id;
  trn_name?: Text;
  trn_location?: Text;
  logo_url?: Text;
  trn_owner_id?: Id | null;
  /** Here the name is `user_name`; in an enquiry it is `usr_name`. */
  training_owner?: { user_name?: Text } | null;
  average_entity_rating?: Count;
  entity_rating_count?: Count;
  /** The number 0, and nothing else, lets the user write a review. */
  training_user_review_id?: Id | null;
  training_user_review?: TrainingReviewRecord | null;
  training_options?: TrainingOption[] | null;
};

/**
 * The flag belongs to the whole answer and not to a row, so it is lost where only `elements` is
 * kept.
 */
export type TrainingList<Row> = ListOf<Row> & { hasUnreadMessages?: Flag };
/**
 * The order has a single permitted value, yet the caller must send it. The course request has
 * none, because its operation adds the order.
 */
export type CategoryListRequest = { page: number; sortBy: 'trn_cat_mst_name'; sortOrder: 'ASC'; search: string };
export type CourseListRequest = { page: number; category: Id; search: string };

/**
 * The training itself must be rated and described; the provider's rating and text may be left out.
 */
export type ReviewSubmission = {
  training: Id;
  'entity-rating': number;
  'entity-review': string;
  'provider-rating'?: number;
  'provider-review'?: string;
};

export type InquiryMessageRecord = { msg_id: Id; msg_from_id?: Id | null; msg_content?: Text };

export type TrainingInquiryRecord = {
  trn_rqt_id: Id;
  training?: {
    trn_name?: Text;
    training_owner?: { usr_name?: Text } | null;
    trn_status?: Text;
    logo_url?: Text;
  } | null;
  readable_date?: Text;
  /** The user for whom `trn_rqt_unread` counts. */
  trn_rqt_unread_by?: Id | null;
  /**
   * Read it together with `trn_rqt_unread_by`: for anyone else the count says nothing.
   */
  trn_rqt_unread?: Count;
  /** Only in the thread; oldest first. */
  messages?: InquiryMessageRecord[] | null;
};

/**
 * The sender may be left out here, since the operations fill in "app" before sending.
 */
export type InquiryRequest = { elementId: Id; 'request-from'?: string };
