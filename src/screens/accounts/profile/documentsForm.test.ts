/*
 * Checks which mixes of registration number, qualification and identity count as complete, and how
 * a user record is merged into an empty form. The rows spread a partial form over `NO_DOCUMENTS`,
 * so a field that a row leaves out is empty.
 */
import { runChecks } from '@/components/ui';
import type { UserRecord } from '@/store/accounts/types';
import { documentsChecks, NO_DOCUMENTS, withStored } from './documentsForm';

const picked = { picked: { uri: 'file:///id.pdf', name: 'id.pdf', type: 'application/pdf' } };
const stored = { url: 'https://example.com/id.pdf', name: 'id.pdf' };

test.each([
  [{ registrationNo: '123', identity: picked }, true],
  [{ qualification: picked, identity: stored }, true],
  [{ qualification: stored, identity: stored }, true],
  [{ registrationNo: '123', qualification: picked }, false],
  [{ registrationNo: ' ', identity: picked }, false],
  [{ registrationNo: '123', identity: { name: 'id.pdf', status: 'pending' } }, false],
])('%j is complete: %s', (form, isComplete) => {
  // The negation reads a falsy `first` as complete, so one failing check is enough for false.
  expect(!runChecks(documentsChecks, { ...NO_DOCUMENTS, ...form }).first).toBe(isComplete);
});

test.each([
  [{ usr_reg_no: null, usr_reg_no_status: null }],
  [{ documentsList: [{ usr_doc_doc: '', document_url: 'https://example.com/', usr_doc_status: 'pending' }] }],
])('the record %j holds no documents', (user) => {
  // An empty `usr_doc_doc` means no document, even beside a URL and a status.
  expect(withStored(NO_DOCUMENTS, user as unknown as UserRecord)).toEqual(NO_DOCUMENTS);
});

test('a registration number that comes as a number is text in the form', () => {
  expect(withStored(NO_DOCUMENTS, { usr_reg_no: 7012345 } as UserRecord).registrationNo).toBe('7012345');
});
