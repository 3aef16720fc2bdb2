import { editableFieldsOf, saveBodyOf, withSwitched } from './formSettings';

test.each([
  ['clinic', false, { clinic: false, treatments: false }],
  ['clinic', true, { clinic: true }],
  ['treatments', true, { treatments: true, clinic: true }],
  ['treatments', false, { treatments: false }],
  ['discount', false, { total_amount: false, discount: false, due_amount: false }],
  ['due_amount', true, { total_amount: true, discount: true, due_amount: true }],
  ['deposit_amount', false, { deposit_amount: false }],
  ['after_image_file_no', true, { after_image_file_no: '1', after_image_file_no_toggle: true }],
  ['after_image_file_no', false, { after_image_file_no: '0', after_image_file_no_toggle: false }],
])('switching %s to %s', (name, isOn, changed) => {
  expect(withSwitched({}, name, isOn)).toEqual(changed);
});

test('what was loaded is saved as it came, the counts as text with their switches', () => {
  const values = { dob: 1, city: false, unheard_of: 0, before_image_file_no: 3, after_image_file_no: 0 };
  const settings = Object.entries(values).map(([name, value]) => ({ name, label: name, value }));
  expect(saveBodyOf(editableFieldsOf(settings))).toEqual({
    ...values,
    before_image_file_no: '3',
    before_image_file_no_toggle: true,
    before_image_file: true,
    after_image_file_no: '0',
    after_image_file_no_toggle: false,
    after_image_file: false,
  });
});
