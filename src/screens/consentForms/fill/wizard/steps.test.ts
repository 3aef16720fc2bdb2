/*
 * Tests which steps a customisation leaves, and what the reply to an upload changes in the form.
 */
import { stepsOf } from './steps';

/**
 * One field is enough to keep a step, so this has one for each of the four optional steps.
 */
const ALL = { batch_no_files: true, user_signature_file: true, clinic: true, before_image_file_no: 1 };

// The digits come from the ends of the formsteps. In the second row, notes keeps no step and a
// count of 0 is off, which leaves 1, 2 and 7.
test.each([
  [ALL, '1234567'],
  [{ notes: true, before_image_file_no: 0 }, '127'],
  [{ client_id_file: true, after_image_file_no: 2 }, '12367'],
  [{ client_signature_file: true, due_amount: true }, '12457'],
])('the customisation %j leaves the steps %s', (fieldsData, places) => {
  expect(
    stepsOf(fieldsData)
      .map(({ formstep }) => formstep.at(-1))
      .join(''),
  ).toBe(places);
});

// An empty list in the reply still empties its pictures, while an absent key leaves them alone.
test('an upload changes only its own step, and a reply without addresses drops no picture', () => {
  const [, , batch, signature, , photographs] = stepsOf(ALL);
  const reply = { before_images: ['a'], after_images: [], batch_no_images: [], client_id_image: '' };
  expect(photographs.afterUpload!(reply)).toEqual({ beforePictures: [{ uri: 'a' }], afterPictures: [] });
  expect(signature.afterUpload!(reply)).toEqual({});
  expect(batch.afterUpload!({})).toEqual({});
});
