/*
 * Pins down what a course card says about the user's own review, and which text sections a course
 * gets.
 */
import { reviewStateOf, sectionsOf } from './course';

// A status of null stands for a course without an own review record. The last row shows that an id
// of null is not taken for 0.
test.each([
  [0, 'approved', { button: 'Submit Review' }],
  [7, 'approved', { button: 'View Review' }],
  [7, 'submitted', { text: 'Review under moderation' }],
  [7, 'rejected', {}],
  [7, null, { text: 'Approval Pending' }],
  [null, null, { text: 'Approval Pending' }],
])('review id %p with an own review that is %p', (training_user_review_id, status, state) => {
  const training_user_review = status ? { trn_rvw_id: 7, trn_rvw_status: status } : null;
  expect(reviewStateOf({ training_user_review_id, training_user_review })).toEqual(state);
});

test('only the description has a section while it is empty', () => {
  const sections = sectionsOf({ trn_id: 1, trn_desc: '', trn_location: '', trn_models: 'Provided' });
  expect(sections.map(({ title }) => title)).toEqual(['Description', 'Models']);
});
