import type { Check } from '@/components/ui';
import type { Id } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import type { Choice } from '@/store';

export const IN_BANNER = { banner: 'Validate' };

/** `members` are those picked for a new group; a stored group's are on the server. */
export type GroupValues = { name: string; members: Choice[] };
export type TextValues = { groupId: Id | null; message: string };
export type EmailValues = TextValues & { subject: string; file?: PickedFile };

export const groupChecks = (memberCount: number): Check<GroupValues>[] => [
  { field: 'name', when: ({ name }) => !name, message: 'Please enter group name!' },
  { field: 'members', when: () => memberCount === 0, message: 'Please select practitioners for group!' },
];

export const emailChecks: Check<EmailValues>[] = [
  { field: 'groupId', when: ({ groupId }) => groupId === null, message: 'Please select a group to send email!' },
  { field: 'subject', when: ({ subject }) => !subject, message: 'Please enter subject for the email!' },
  { field: 'message', when: ({ message }) => !message, message: 'Please enter message to send email!' },
];

export const textChecks: Check<TextValues>[] = [
  { field: 'groupId', when: ({ groupId }) => groupId === null, message: 'Please select a group to send message!' },
  { field: 'message', when: ({ message }) => !message, message: 'Please enter message to send!' },
];
