/*
 * Manages an account's contact groups and sends emails or text messages to their members. Groups
 * store only user ids; names and addresses are looked up when they are needed. The endpoints work
 * on one state object per account, which holds the groups, the last id given out and the balance
 * that text messages are paid from. Emails go to the backend's mail list and cost nothing.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { UserGroupRecord } from '@/store/chat/types';
import { app, type Area, byId, endpoint, id, ok, pageOf, perAccount, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { memberWithUserId } from '../prescribers/network';

type Group = { id: number; name: string; userIds: number[] };

/**
 * Consecutive ids: run(522, 3) gives 522, 523 and 524.
 */
const run = (first: number, length: number) => Array.from({ length }, (_, index) => first + index);

/** The user ids of the seeded prescriber's practitioners, and of former ones, who are known only here. */
const CONNECTED = run(522, 12);
const FORMER = run(601, 33);
/**
 * With 11 first and 3 last names, which share no divisor, 33 consecutive ids get 33 different full
 * names. Changing either length can bring duplicates.
 */
const FIRST_NAMES = ['Alice', 'Beth', 'Chloe', 'Dina', 'Eva', 'Freya', 'Gita', 'Hana', 'Isla', 'Jo', 'Kate'];
const LAST_NAMES = ['Archer', 'Brooks', 'Carver'];

export const groupsOf = perAccount((account) => {
  const groups: Group[] = [
    { id: 1, name: 'Newsletter', userIds: [...CONNECTED, ...FORMER] },
    { id: 2, name: 'London clinics', userIds: CONNECTED.slice(0, 3) },
  ];
  // Only the seeded prescriber starts with groups. As lastId is 2 for everyone, the first group
  // that is created gets id 3.
  return { groups: account.name === 'prescriber' ? groups : [], lastId: 2, balance: 200 };
});

/**
 * Prefers the real member and otherwise derives a name from the id, so that the same id always
 * gives the same person: 601 takes first name 601 % 11 = 7 and last name 601 % 3 = 1.
 */
function personOf(backend: Backend, userId: number) {
  const user = memberWithUserId(backend, userId)?.user;
  if (user) return { name: user.usr_name, email: user.usr_email };
  const name = `${FIRST_NAMES[userId % FIRST_NAMES.length]} ${LAST_NAMES[userId % LAST_NAMES.length]}`;
  return { name, email: `${name.toLowerCase().replace(' ', '.')}@example.com` };
}

/**
 * Hands out the stored group itself, which the save endpoint then changes directly.
 */
const findGroup = (account: Account, groupId: Id) => groupsOf(account).groups.find((it) => sameId(it.id, groupId));
const recordOf = (group: Group): UserGroupRecord => ({
  ug_id: group.id,
  ug_name: group.name,
  users_count: group.userIds.length,
});

const NO_SUCH_GROUP = refuse('Group not found.');
const TEXT_LENGTH = 160;

const text = z.string().min(1);
/**
 * Query parameters arrive as text, so the page is converted before its range is checked.
 */
const page = z.coerce.number<string>().min(1);
/**
 * Converted to numbers because groups hold numeric ids, and the Set and includes below would treat
 * "522" and 522 as different.
 */
const userIds = z.array(id.transform(Number));
const messageBody = z.strictObject({ 'request-from': app, group: id, message: text });

export const groups: Area = {
  endpoints: [
    endpoint({
      path: API_URL.USER_GROUPS,
      method: 'GET',
      body: z.union([
        z.strictObject({ page, search: z.literal('') }),
        z.strictObject({ limit: z.literal('-1'), 'request-from': z.literal('send-message').optional() }),
      ]),
      // Without a page the limit of -1 asks for the full list. The balance is added only for a
      // request that names its origin, the one made for sending a message.
      answer({ account, body }) {
        const { groups, balance } = groupsOf(account);
        return ok({
          ...pageOf(groups.map(recordOf), 'page' in body ? body : { limit: -1 }),
          promotional_balance: 'request-from' in body ? balance : undefined,
        });
      },
    }),

    endpoint({
      path: API_URL.GET_GROUP_DETAILS,
      method: 'GET',
      hasPathId: true,
      body: z.strictObject({
        elementId: id,
        'dont-provide-users': z.literal('true'),
        'users-list': z.literal('true').optional(),
        page: page.optional(),
        limit: z.literal('20').transform(Number).optional(),
      }),
      // The group is found by the id in the path; the elementId in the body is checked for form
      // but not used.
      answer({ account, body, pathId, backend }) {
        const group = findGroup(account, pathId);
        if (!group) return NO_SUCH_GROUP;
        const members = group.userIds.map((userId) => ({
          ugu_usr_id: userId,
          user: { user_name: personOf(backend, userId).name },
        }));
        // Members are included only on request. Otherwise the spread adds nothing and the answer
        // holds just the name and count.
        return ok({ group: recordOf(group), ...(body['users-list'] && pageOf(members, body)) });
      },
    }),

    endpoint({
      path: API_URL.CREATE_GROUP,
      body: z.union([
        z.strictObject({
          'request-from': app,
          group_name: text,
          selected_users: userIds,
          elementId: id.optional(),
        }),
        z.strictObject({
          'request-from-type': z.literal('update-users'),
          selected_users: userIds,
          remove_users: userIds,
          elementId: id,
        }),
        z.strictObject({
          'request-from-type': z.literal('remove-users'),
          user_id: id.transform(Number),
          elementId: id,
        }),
      ]),
      answer({ account, body }) {
        const own = groupsOf(account);
        // Only the shape with a group name may omit the id, so the blank group made here is always
        // filled in a few lines below. It is found again through the lastId just raised.
        if (body.elementId === undefined) own.groups.unshift({ id: ++own.lastId, name: '', userIds: [] });
        const group = findGroup(account, body.elementId ?? own.lastId);
        if (!group) return NO_SUCH_GROUP;
        if ('group_name' in body) {
          // Saving by name replaces the whole member list, unlike the two shapes below, which
          // adjust it.
          Object.assign(group, { name: body.group_name, userIds: body.selected_users });
          return ok({}, 'Group saved successfully.');
        }
        // Brings both remaining shapes to one form: removing a single user is an update that adds
        // nobody.
        const [added, removed] = 'user_id' in body ? [[], [body.user_id]] : [body.selected_users, body.remove_users];
        // The Set drops ids already present, and removal comes last, so an id in both lists ends
        // up removed. Members 1 and 2, with 2 and 3 added and 1 removed, become 2 and 3.
        group.userIds = [...new Set([...group.userIds, ...added])].filter((userId) => !removed.includes(userId));
        return ok({}, 'Group updated successfully.');
      },
    }),

    endpoint({
      path: API_URL.DELETE_USER_GROUP,
      body: byId,
      answer({ account, body }) {
        const own = groupsOf(account);
        const group = findGroup(account, body.elementId);
        if (!group) return NO_SUCH_GROUP;
        // lastId stays as it is, so a deleted group's id is not given out again.
        own.groups = own.groups.filter((other) => other !== group);
        return ok({}, 'Group deleted successfully.');
      },
    }),

    endpoint({
      path: API_URL.SEND_USER_GROUP_EMAIL,
      body: messageBody.extend({ subject: text, 'attachment-file': z.instanceof(File).optional() }),
      async answer({ account, body, backend }) {
        const group = findGroup(account, body.group);
        if (!group) return NO_SUCH_GROUP;
        const file = body['attachment-file'];
        // The upload is kept once, before the loop, and its result is appended to the text that
        // all members get.
        const content = file ? `${body.message} ${await backend.keepUpload(file)}` : body.message;
        for (const userId of group.userIds)
          backend.mails.push({ to: personOf(backend, userId).email, subject: body.subject, text: content });
        return ok({}, 'Email sent successfully.');
      },
    }),

    endpoint({
      path: API_URL.SEND_USER_GROUP_MESSAGE,
      body: messageBody,
      answer({ account, body }) {
        const own = groupsOf(account);
        const group = findGroup(account, body.group);
        if (!group) return NO_SUCH_GROUP;
        // Each member costs one unit per started 160 characters: 200 characters to 45 members make
        // 2 × 45 = 90, which leaves 110 of the initial 200.
        const cost = group.userIds.length * Math.ceil(body.message.length / TEXT_LENGTH);
        // The whole cost is checked before anything is deducted, so a message is never paid for in
        // part and the balance cannot fall below zero. A cost equal to the balance is accepted.
        if (cost > own.balance) return refuse('Your balance is too low for this message.');
        own.balance -= cost;
        return ok({}, 'Message sent successfully.');
      },
    }),
  ],
};
