/*
 * Handles the conversations between a user and the training provider about a course. Each account
 * holds its own enquiries, newest first, and every answer is built from them by one converter, so
 * list and thread look the same. Reading a thread and writing into it share one handler, which
 * differs only by whether a message is sent.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { TrainingEnquiry, TrainingInquiryRecord } from '@/store/marketplace/types';
import { app, type Area, byId, endpoint, id, ok, pageOf, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { contact, paged } from './bodies';
import { logoAt } from './logos';
import { type Enquiry, findCourse, PROVIDER, trainingOf } from './records';

/**
 * The `!` holds only while each stored `courseId` names a known course; new enquiries take theirs
 * from a course already found. With 2 unread, the record names the user and 2; with 0, it names
 * the provider and 1.
 */
function recordOf(enquiry: Enquiry, account: Account, backend: Backend): TrainingInquiryRecord {
  const { name, status } = findCourse(enquiry.courseId)!;
  return {
    trn_rqt_id: enquiry.id,
    training: {
      trn_name: name,
      trn_status: status,
      logo_url: logoAt(backend, name),
      training_owner: { usr_name: PROVIDER.name },
    },
    readable_date: enquiry.date,
    // What the user has no more to read, the provider has.
    trn_rqt_unread_by: enquiry.unread ? account.user.usr_id : PROVIDER.id,
    trn_rqt_unread: enquiry.unread || 1,
    messages: enquiry.messages,
  };
}

/**
 * Numbering by length works as long as messages are only ever appended.
 */
function write(enquiry: Enquiry, { user }: Account, msg_content: string) {
  enquiry.messages.push({ msg_id: enquiry.messages.length + 1, msg_from_id: user.usr_id, msg_content });
}

/** Opening a thread, or writing into it, marks it as read. */
function answerWithThread({
  account,
  backend,
  body,
}: {
  account: Account;
  backend: Backend;
  body: { elementId: Id; message?: string };
}) {
  const enquiry = trainingOf(account).enquiries.find((held) => sameId(held.id, body.elementId));
  if (!enquiry) return refuse('Enquiry not found.');
  // The record is built last, so that the answer already holds the new message and the cleared
  // count.
  if (body.message) write(enquiry, account, body.message);
  enquiry.unread = 0;
  return ok({ element: recordOf(enquiry, account, backend) });
}

const ofThread = byId.extend({ 'request-from': app });

export const enquiries: Area = {
  endpoints: [
    endpoint<TrainingEnquiry>({
      path: API_URL.TRAINING_CONTACT,
      body: contact.extend({ message: z.string(), training: id }),
      answer({ account, body }) {
        const course = findCourse(body.training);
        if (!course) return refuse('Training not found.');
        const held = trainingOf(account).enquiries;
        const date = dayjs().format('DD MMM YYYY');
        // The length is read before the insertion, so three held enquiries give id 4. Being put in
        // front, the new one is `held[0]`, into which the next line writes the first message.
        held.unshift({ id: held.length + 1, courseId: course.id, date, unread: 0, messages: [] });
        write(held[0], account, body.message);
        return ok({}, 'Your enquiry has been sent.');
      },
    }),

    endpoint({
      path: API_URL.TRAINING_INQUIRY_LIST,
      body: paged,
      // Listing leaves the unread counts alone; only opening a thread clears them.
      answer: ({ account, backend, body }) =>
        ok(
          pageOf(
            trainingOf(account).enquiries.map((enquiry) => recordOf(enquiry, account, backend)),
            body,
          ),
        ),
    }),

    endpoint({ path: API_URL.TRAINING_INQUIRY_DETAILS, body: ofThread, answer: answerWithThread }),

    endpoint({
      path: API_URL.TRAINING_INQUIRY_SEND_MESSAGE,
      body: ofThread.extend({ message: z.string().min(1) }),
      answer: answerWithThread,
    }),
  ],
};
