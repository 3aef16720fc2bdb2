export type ClinicRecord = {
  cln_id: number;
  cln_name: string;
  cln_email: string;
  cln_contact_no: string;
  /** The calling code, without "+". */
  cln_phone_country: string;
  cln_country_code?: string | null;
  cln_building_no: string;
  cln_street: string;
  cln_address: string;
  cln_city: string;
  cln_zipcode: string;
  image_url: string;
};

export type ClinicListRequest = {
  page?: number;
  limit?: -1;
  sortBy?: 'cln_name';
  sortOrder?: 'ASC';
  'request-from'?: string;
  'has-no-clinic-treatments'?: true;
  'send-direct-deposit-expire-options'?: true;
};
