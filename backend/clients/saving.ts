// The record card and the medical form are saved at one path.
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { ElementOf } from '@/services/envelope';
import type {
  ClientFile,
  ClientRecord,
  ClientSaveBasics,
  ClientSavePayload,
  MedicalFormRecord,
} from '@/store/clients/types';
import { app, type Area, endpoint, id, ok } from '../area';
import type { Backend } from '../Backend';
import { addClient, type Client, findClient, NO_SUCH_CLIENT, shortFormOf } from './records';

const text = z.string();
/**
 * Day, month and year as digits, or empty for no date. Only the layout is checked.
 */
const date = text.regex(/^(\d\d-\d\d-\d{4})?$/);
/**
 * Digits without a plus sign, which formattedPhoneOf puts in front.
 */
const callingCode = text.regex(/^\d+$/);
const country = text.regex(/^[a-z]{2}$/);
/**
 * Null stands for no new picture, and tabFieldsOf then keeps the stored one.
 */
const picture = z.base64().min(1).nullable();
/**
 * A list mixes new pictures in base64 with links to ones already stored, at most five together.
 */
const pictures = z.array(z.union([z.base64().min(1), text.startsWith('http')])).max(5);
/**
 * Strings are accepted beside numbers because a form completed on the mailed page stores its
 * answers as '0' or '1', and they come back here when the form is saved again.
 */
const answer = z.strictObject({ id, question: text, answer: z.literal([-1, 0, 1, '0', '1']), comment: text });

/**
 * Fields that both tabs send. The first and last name are checked, but only the joined name is
 * stored.
 */
const basics = z.strictObject({
  elementId: id,
  'request-from': app,
  client_title: z.enum(['mrs', 'miss', 'ms', 'mr', 'mx']),
  fname: text.min(1),
  lname: text.min(1),
  name: text.min(3),
  dob: date,
  address: text,
  house_no: text,
  street_name: text,
  city: text,
  post_code: text,
  email: text.min(1),
  mobile: text,
  phone_no_country: callingCode,
  country_code: country,
  gp_name: text,
  gp_email: text,
  gp_address: text,
  gp_mobile: text,
  gp_phone_no_country: callingCode,
  gp_country_code: country,
});

/**
 * The literal request-from-tab tells the two schemas apart, both for the discriminated union and
 * for the branch in tabFieldsOf.
 */
const card = basics.extend({
  'request-from-tab': z.literal('client_info'),
  profile: picture,
  latitude: z.union([z.number(), text]),
  longitude: z.union([z.number(), text]),
  area_code: text,
  landline_number: text,
  'client-id-image': picture,
  'normal-files': pictures,
  client_group: z.array(id),
  notes: text,
  kin_name: text,
  kin_address: text,
  kin_email: text,
  kin_mobile: text,
  kin_phone_no_country: callingCode,
  kin_country_code: country,
});

/**
 * Extending with client_title again replaces the fixed list of titles from basics.
 */
const medicalForm = basics.extend({
  // Stored ones go back as they are, also those that the app does not offer.
  client_title: text.min(1),
  'request-from-tab': z.literal('medical_form'),
  latitude: z.literal('').optional(),
  longitude: z.literal('').optional(),
  medical_date: date,
  medical_home_telephone: text,
  medical_Office_Telephone: text,
  qas: z.array(
    answer.extend({ hasSubQuestions: z.literal([true, false, 'true', 'false']), subQuestions: z.array(answer) }),
  ),
  'medical-images': pictures,
  'client-signature': picture,
  'prescriber-signature': picture,
  'practitioner-signature': picture,
});

/**
 * Renames the request's fields to those of the record; the gp_ fields become the cl_dt_prc_ ones.
 * An empty string is written like any other value, so clearing an input clears the stored field.
 * The id is not among the results, so assigning them cannot change it.
 */
const basicFieldsOf = (body: ClientSaveBasics): Partial<Client> => ({
  cl_dt_title: body.client_title,
  cl_dt_name: body.name,
  readable_dob: body.dob,
  cl_dt_address: body.address,
  cl_dt_house_no: body.house_no,
  cl_dt_street_name: body.street_name,
  cl_dt_city: body.city,
  cl_dt_postcode: body.post_code,
  cl_dt_email: body.email,
  cl_dt_mobile: body.mobile,
  cl_dt_phone_country: body.phone_no_country,
  cl_dt_country_code: body.country_code,
  cl_dt_prc_name: body.gp_name,
  cl_dt_prc_email: body.gp_email,
  cl_dt_prc_address: body.gp_address,
  cl_dt_prc_mobile: body.gp_mobile,
  cl_dt_prc_phone_country: body.gp_phone_no_country,
  cl_dt_prc_country_code: body.gp_country_code,
});

/**
 * Builds the fields that belong to one tab, leaving those of the other tab out so that saving the
 * card does not disturb the medical form, nor the reverse. It reads old for whatever the request
 * leaves unchanged.
 */
function tabFieldsOf(body: ClientSavePayload | MedicalFormRecord, old: Client, backend: Backend): Partial<Client> {
  // Null falls through to the stored picture at the places where this is followed by ??.
  const kept = (base64: string | null) => (base64 ? backend.keepPicture(base64) : null);
  // Replaces the files of one type and leaves the rest. With two normal and three medical files,
  // sending one medical link leaves three files: both normal ones and the linked one. A link is
  // kept as it is, and anything else is stored as a new picture.
  const filesWith = (cl_fl_file_type: ClientFile['cl_fl_file_type'], sent: string[]) => [
    ...(old.client_file ?? []).filter((file) => file.cl_fl_file_type !== cl_fl_file_type),
    ...sent.map((it) => ({ cl_fl_file_type, client_file_img: it.startsWith('http') ? it : backend.keepPicture(it) })),
  ];

  if (body['request-from-tab'] === 'medical_form')
    return {
      cl_dt_latitude: body.latitude ?? old.cl_dt_latitude,
      cl_dt_longitude: body.longitude ?? old.cl_dt_longitude,
      readable_medical_date: body.medical_date,
      cl_dt_medical_home_phone: body.medical_home_telephone,
      cl_dt_medical_office_phone: body.medical_Office_Telephone,
      qas: body.qas,
      client_file: filesWith('medical', body['medical-images']),
      medical_signature: kept(body['client-signature']) ?? old.medical_signature,
      practitioner_signature: kept(body['practitioner-signature']) ?? old.practitioner_signature,
      prescriber_signature: kept(body['prescriber-signature']) ?? old.prescriber_signature,
    };
  // The groups sent replace the earlier membership entirely, so an empty list takes the client out
  // of every group. The coordinates are overwritten as well, whereas the medical form keeps the
  // old ones when they are absent.
  return {
    usr_profile_img: kept(body.profile) ?? old.usr_profile_img,
    client_id_img: kept(body['client-id-image']) ?? old.client_id_img,
    cl_dt_latitude: body.latitude,
    cl_dt_longitude: body.longitude,
    cl_dt_land_area: body.area_code,
    cl_dt_land_number: body.landline_number,
    client_file: filesWith('normal', body['normal-files']),
    client_select_groups: body.client_group.map((cl_sl_grp_grp_id) => ({ cl_sl_grp_grp_id })),
    cl_dt_notes: body.notes,
    cl_dt_kin_name: body.kin_name,
    cl_dt_kin_address: body.kin_address,
    cl_dt_kin_email: body.kin_email,
    cl_dt_kin_mobile: body.kin_mobile,
    cl_dt_kin_phone_country: body.kin_phone_no_country,
    cl_dt_kin_country_code: body.kin_country_code,
  };
}

export const saving: Area = {
  endpoints: [
    endpoint<ClientSavePayload | MedicalFormRecord, ElementOf<ClientRecord>>({
      path: API_URL.CREATE_CLIENT,
      body: z.discriminatedUnion('request-from-tab', [card, medicalForm]),
      answer({ account, body, backend }) {
        // An empty id means a new client, who is added at once with the next id and filled in
        // below. An id that matches nothing is refused rather than turned into a new client.
        const client = body.elementId ? findClient(account, body.elementId) : addClient(account, {});
        if (!client) return NO_SUCH_CLIENT;
        // Both arguments are worked out before anything is assigned, so tabFieldsOf still sees the
        // client's old pictures and files although it is given the same object.
        Object.assign(client, basicFieldsOf(body), tabFieldsOf(body, client, backend));
        const what = body['request-from-tab'] === 'client_info' ? 'Client' : 'Medical form';
        return ok({ element: shortFormOf(client) }, `${what} saved successfully.`);
      },
    }),
  ],
};
