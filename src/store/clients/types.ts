import type { Id } from '@/constants/values';

type Text = string | null;

/** A client as the client list gives it. */
export type ClientRecord = {
  cl_dt_id: Id;
  cl_dt_name?: Text;
  cl_dt_title?: Text;
  cl_dt_email?: Text;
  cl_dt_mobile?: Text;
  cl_dt_phone_country?: Text;
  cl_dt_country_code?: Text;
  cl_dt_address?: Text;
  cl_dt_postcode?: Text;
  readable_dob?: Text;
};

export type ClientListQuery = {
  limit: -1;
  'request-for'?: 'promotional-email' | 'promotional-message';
  'request-from'?: string;
};
