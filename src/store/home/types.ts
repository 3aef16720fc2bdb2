/*
 * Describes the data that the home store takes in: app versions, dashboard figures, notifications
 * and social links. `DashboardData` arrives as one bundle, and the reducer spreads its parts over
 * separate state fields.
 */
import type { Id } from '@/constants/values';

export type AppVersion = { code: string; name: string; storeurl: string };

export type AppGeneralData = {
  appData: { 'app-versions': Record<string, AppVersion | undefined> };
  googleApiKey: string;
  feedbackLink: string;
};

/**
 * Each field may be missing; the reducer then stores an empty string.
 */
export type AppVersionInfo = {
  version?: string;
  versionName?: string;
  appStoreUrl?: string;
  googleApiKey?: string;
  feedbackLink?: string;
};

export type Milestone = {
  current_count: number;
  next_milestone: number;
  current_count_string: string;
  next_milestone_string: string;
};

/**
 * A milestone may be left out, so check each before reading its counts.
 */
export type Milestones = Partial<Record<'treatment-sales' | 'filled-consent-forms' | 'shop-purchase', Milestone>>;

/**
 * The template makes six keys, from `current-day` to `previous-month`. A value may be text, so
 * convert it before any sum.
 */
export type TreatmentSales = Record<`${'current' | 'previous'}-${'day' | 'week' | 'month'}`, number | string>;

export type NotificationRecord = {
  notf_id: number;
  notf_message: string;
  notf_type: string;
  added_notification: string;
};

export type NotificationQuery = {
  type: 'shop-only' | 'shop-purchase' | 'filled-consent-forms-treatment-sales';
  limit: number;
  page?: number;
  /**
   * Either 1 or left out; there is no 0 for "all".
   */
  onlyUnread?: 1;
};

export type DashboardData = {
  milestones?: Milestones;
  'treatment-sales'?: TreatmentSales;
  cpd_points?: number;
  cpd_pdf_url?: string;
  notifications?: NotificationRecord[];
  'stripe-connect-link'?: string;
};

export type SocialLinkRecord = { social_handle: string; social_link: string };

/** The data of a push notification. `custom_type` names what happened. */
export type NotificationData = {
  custom_type?: string;
  consent_form_id?: Id;
  client_id?: Id;
  from_user_id?: Id;
  user_name?: string;
  to_user_data?: { image?: string } | string;
};
