// The clients of each account, and how the other areas find or add one.
import { type Id, sameId } from '@/constants/values';
import type { ClientGroupRecord, ClientRecord, MedicalQuestionItem } from '@/store/clients/types';
import { perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { hasRecords } from '../seed';
import { GROUPS, QUESTIONS, seedClients } from './seed';

export type Client = ClientRecord & {
  isDeleted?: boolean;
  /** Has not been back for three months. */
  isOverdue?: boolean;
  /** The answers of the last medical form. */
  qas?: MedicalQuestionItem[];
};

export const clientsOf = perAccount((account) => ({
  clients: hasRecords(account) ? seedClients() : [],
  groups: (hasRecords(account) ? structuredClone(GROUPS) : []) as ClientGroupRecord[],
  questions: structuredClone(QUESTIONS),
  /** Of groups and questions. */
  lastId: 100,
}));

export const NO_SUCH_CLIENT = refuse('Client not found.');

export const activeClients = (account: Account) => clientsOf(account).clients.filter((client) => !client.isDeleted);

export const findClient = (account: Account, clientId: Id | null | undefined) =>
  clientsOf(account).clients.find((client) => sameId(client.cl_dt_id, clientId));

export function addClient(account: Account, fields: Omit<Client, 'cl_dt_id'>) {
  const { clients } = clientsOf(account);
  const client: Client = { ...fields, cl_dt_id: Number(clients.at(-1)?.cl_dt_id ?? 0) + 1 };
  clients.push(client);
  return client;
}

/** For a form or booking that names a client: the one with this id, else with this name and e-mail, else a new one. */
export const findOrAddClient = (account: Account, clientId: Id | null | undefined, fields: Omit<Client, 'cl_dt_id'>) =>
  findClient(account, clientId) ??
  activeClients(account).find((it) => it.cl_dt_name === fields.cl_dt_name && it.cl_dt_email === fields.cl_dt_email) ??
  addClient(account, fields);

export const formattedPhoneOf = ({ cl_dt_mobile, cl_dt_phone_country }: ClientRecord) =>
  cl_dt_mobile ? `+${cl_dt_phone_country || '44'}${cl_dt_mobile.replace(/^0/, '')}` : '';

/** A client as the client list gives it. */
export const shortFormOf = (client: Client): ClientRecord => ({
  cl_dt_id: client.cl_dt_id,
  cl_dt_name: client.cl_dt_name,
  cl_dt_title: client.cl_dt_title,
  cl_dt_email: client.cl_dt_email,
  cl_dt_mobile: client.cl_dt_mobile,
  cl_dt_phone_country: client.cl_dt_phone_country,
  cl_dt_country_code: client.cl_dt_country_code,
  formatted_phone_no: formattedPhoneOf(client),
  cl_dt_address: client.cl_dt_address,
  cl_dt_house_no: client.cl_dt_house_no,
  cl_dt_street_name: client.cl_dt_street_name,
  cl_dt_city: client.cl_dt_city,
  cl_dt_postcode: client.cl_dt_postcode,
  cl_dt_latitude: client.cl_dt_latitude,
  cl_dt_longitude: client.cl_dt_longitude,
  readable_dob: client.readable_dob,
  client_id_img: client.client_id_img,
});

export const isInGroup = (client: Client, groupId: Id) =>
  !!client.client_select_groups?.some((it) => sameId(it.cl_sl_grp_grp_id, groupId));
