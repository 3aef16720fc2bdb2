/*
 * Serves the prescriber directory, single profiles, contact messages, invitations and the list of
 * occupations. List items and full profiles are both built from a member's settings, reviews and
 * standing, where the standing says how the member relates to the user who is looking. The same
 * member can therefore look different to two viewers. Contact messages and invitations are added
 * to the mails of the backend.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, isOn } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import type { UserRecord } from '@/store/accounts/types';
import type {
  OccupationsAnswer,
  PrescriberContactRequest,
  PrescriberListItem,
  PrescriberProfileAnswer,
  PrescriberProfileRecord,
  PrescriberSearchRequest,
  Standing,
} from '@/store/prescribers/types';
import { OCCUPATIONS, PRESCRIBER_OCCUPATIONS } from '../accounts/profile';
import { type Area, endpoint, id, matches, nothing, ok, pageOf, refuse } from '../area';
import type { Backend } from '../Backend';
import { htmlPage } from '../site';
import {
  addressOf,
  allMembers,
  connectionBetween,
  holidayOf,
  type Member,
  memberOf,
  memberWithId,
  nameOf,
  occupationOf,
  pictureOf,
  prescribes,
  prescribesFor,
} from './network';
import { averageOf, mayReview, reviewsOf } from './reviews';

/**
 * Shared with the connection handlers, so both areas refuse an unknown prescriber in the same
 * words.
 */
export const NO_SUCH_PRESCRIBER = refuse('Prescriber not found.');

/**
 * Turns 'pending' into 'Pending'; an empty text stays empty.
 */
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/**
 * How one member stands to the viewer. The order of the two matters: the member is the one who
 * would prescribe or be reviewed, and the viewer is the practitioner who asks.
 */
function standingOf(backend: Backend, viewer: UserRecord, member: Member): Standing {
  // An archived link is not found here, so it reads as 'N/A' and null, just like no link at all.
  const status = connectionBetween(backend, viewer, member.user)?.status;
  return {
    status_string: status ? capitalised(status) : 'N/A',
    request_status: status ?? null,
    user_allow_review: mayReview(backend, viewer, member),
    allow_create_prescription: prescribesFor(member, memberOf(viewer)),
  };
}

/**
 * The short form for search results. The count and the average come from the same array, so they
 * agree with each other.
 */
function listItemOf(backend: Backend, viewer: UserRecord, member: Member): PrescriberListItem {
  const reviews = reviewsOf(backend, member);
  return {
    ...standingOf(backend, viewer, member),
    prr_id: member.id,
    prr_usr_id: member.user.usr_id,
    full_name: nameOf(member),
    profile_image: pictureOf(member),
    prr_prescription_fee: member.settings.prr_prescription_fee,
    occupation: occupationOf(member),
    entity_rating_count: reviews.length,
    average_reviews: averageOf(reviews),
    prr_city: member.settings.prr_city,
    holiday_readable_date: holidayOf(member),
  };
}

function profileOf(backend: Backend, viewer: UserRecord, member: Member): PrescriberProfileRecord {
  const { user, settings } = member;
  const standing = standingOf(backend, viewer, member);
  // The reviews come newest first, which is why the first three can serve as the latest ones
  // below.
  const reviews = reviewsOf(backend, member);
  // A member who never registered has empty settings: the title becomes an empty text, and most
  // other fields stay undefined. Chat opens only with an accepted link, in whichever direction it
  // was asked for. The register address is joined without a slash, so `backend.url` has to end in
  // one.
  return {
    ...standing,
    id: member.id,
    user_id: user.usr_id,
    is_prescriber: prescribes(user),
    title_text: capitalised(settings.prr_dt_title ?? ''),
    full_name: nameOf(member),
    profile_image: pictureOf(member),
    prescription_fee: settings.prr_prescription_fee,
    occupation_string: occupationOf(member),
    occupation: settings.prr_occupation,
    average_review: averageOf(reviews),
    bio: settings.prr_bio,
    business_name: settings.prr_business_name,
    registration_no: settings.prr_registration_no,
    operating_address: addressOf(member),
    country_code: settings.prr_country_code,
    formatted_phone_no: settings.prr_phone_no && `+${settings.prr_phone_country} ${settings.prr_phone_no}`,
    pin_search_url: `${backend.url}pages/register`,
    pin_search_text: 'Search the professional register',
    holiday_readable_date: holidayOf(member),
    ph_message: settings.ph_message,
    allow_chat: standing.request_status === 'accepted',
    latest_reviews: reviews.slice(0, 3),
    pin_expire_date: settings.prr_pin_expire,
    blocked: 'na',
  };
}

export const profiles: Area = {
  // This is the page that `pin_search_url` in the profiles leads to, so the two paths must change
  // together.
  pages: (site) => site.get('/pages/register', (_, response) => void response.send(htmlPage('Professional register'))),

  endpoints: [
    endpoint<PrescriberSearchRequest, ListOf<PrescriberListItem>>({
      path: API_URL.PRESCRIBER_SEARCH,
      body: z.strictObject({
        page: z.number().min(1),
        latitude: z.number(),
        longitude: z.number(),
        'search-keyword': z.string(),
        sortBy: z.literal('prescriber_distance'),
        sortOrder: z.literal('ASC'),
      }),
      answer({ account, body, backend }) {
        // A straight line in degrees, good for ordering but not for showing as a distance. From
        // London at 51.5178, -0.1463 to Manchester at 53.4812, -2.2463 it gives about 2.87. A
        // latitude of 0 makes every distance 0, and as the sort is stable, the members then keep
        // their order.
        const distanceOf = ({ settings }: Member) =>
          body.latitude &&
          Math.hypot(Number(settings.prr_latitude) - body.latitude, Number(settings.prr_longitude) - body.longitude);
        // Only prescribers who chose to be in the directory are found. The filters build new
        // arrays, so sorting does not disturb the member list.
        const rows = allMembers(backend)
          .filter(({ user, settings }) => prescribes(user) && isOn(settings.prr_show_on_directory))
          .filter((member) => matches(nameOf(member), body['search-keyword']))
          .sort((a, b) => distanceOf(a) - distanceOf(b));
        // Every match becomes a list item before the page is cut.
        return ok(
          pageOf(
            rows.map((member) => listItemOf(backend, account.user, member)),
            body,
          ),
        );
      },
    }),

    endpoint<{ elementId?: Id }, PrescriberProfileAnswer>({
      path: API_URL.PRESCRIBER_DETAILS,
      body: z.strictObject({ elementId: id.optional() }),
      answer({ account: { user }, body, backend }) {
        // Without an id users get their own profile, which exists for everybody because memberOf
        // makes a record when there is none. Only an id that matches nobody is refused.
        const member = body.elementId === undefined ? memberOf(user) : memberWithId(backend, body.elementId);
        return member ? ok({ element: profileOf(backend, user, member) }) : NO_SUCH_PRESCRIBER;
      },
    }),

    endpoint<PrescriberContactRequest>({
      path: API_URL.PRESCRIBER_CONTACT,
      body: z.strictObject({
        name: z.string().min(1),
        email: z.string(),
        phone: z.string(),
        message: z.string().min(1),
        prescriber: id,
        phone_no_country: z.string().regex(/^\d+$/),
        user_country_code: z.string().regex(/^[a-z]{2}$/),
        is_prescriber: z.literal(1),
      }),
      answer({ body, backend }) {
        const prescriber = memberWithId(backend, body.prescriber);
        if (!prescriber) return NO_SUCH_PRESCRIBER;
        // The mail goes to the address of the user record, not to the one in the prescribing
        // settings.
        backend.mails.push({
          to: prescriber.user.usr_email,
          subject: `A message from ${body.name}`,
          text: body.message,
        });
        return ok({}, 'Your message has been sent.');
      },
    }),

    endpoint({
      path: API_URL.PRESCRIBER_INVITE,
      body: z.strictObject({ email: z.string().includes('@') }),
      answer({ account, body, backend }) {
        // Looks through both accounts and seeded users. Only the typed address is put in lower
        // case, so stored addresses have to be in lower case to be recognised.
        if (allMembers(backend).some(({ user }) => user.usr_email === body.email.toLowerCase()))
          return refuse('This prescriber has already joined.');
        backend.mails.push({
          to: body.email,
          subject: 'Join Nuvela',
          text: `${account.user.usr_name} invites you to prescribe through Nuvela.`,
        });
        return ok({}, 'Invitation sent successfully.');
      },
    }),

    endpoint<Empty, OccupationsAnswer>({
      path: API_URL.GET_PRESCRIBER_OCCUPATION,
      method: 'GET',
      body: nothing,
      // The second list is whatever the first leaves over. A new occupation therefore counts as
      // non-prescribing until its key is added to PRESCRIBER_OCCUPATIONS.
      answer: () =>
        ok({
          prescriberOccupations: PRESCRIBER_OCCUPATIONS,
          nonPrescriberOccupations: Object.keys(OCCUPATIONS).filter((key) => !PRESCRIBER_OCCUPATIONS.includes(key)),
        }),
    }),
  ],
};
