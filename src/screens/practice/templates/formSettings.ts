import { fieldsDataOf, isCount, toggleOf } from '@/store/practice/fieldsData';
import type { FormSetting, FormSettingsSavePayload } from '@/store/practice/templateTypes';

export type Fields = FormSettingsSavePayload;

const AMOUNTS = ['total_amount', 'discount', 'due_amount'];
export const MOVING_TOGETHER = [['clinic', 'treatments'], AMOUNTS];

/** Counts are held as text, for their fields. The other values go back as they came, unless they are switched. */
export const editableFieldsOf = (settings: FormSetting[]): Fields => ({
  ...fieldsDataOf(settings),
  ...Object.fromEntries(settings.map(({ name, value }) => [name, isCount(name) ? String(value ?? 0) : value])),
});

/** The settings that move with this one. Treatments belong to a clinic, and the amounts make one sum. */
function followersOf(name: string, isOn: boolean) {
  if (name === 'clinic' && !isOn) return ['treatments'];
  if (name === 'treatments' && isOn) return ['clinic'];
  return AMOUNTS.includes(name) ? AMOUNTS : [];
}

export function withSwitched(fields: Fields, name: string, isOn: boolean): Fields {
  if (isCount(name)) return { ...fields, [toggleOf(name)]: isOn, [name]: isOn ? '1' : '0' };
  return { ...fields, ...Object.fromEntries([name, ...followersOf(name, isOn)].map((moved) => [moved, isOn])) };
}

export const saveBodyOf = (fields: Fields): FormSettingsSavePayload => ({
  ...fields,
  before_image_file: fields.before_image_file_no_toggle,
  after_image_file: fields.after_image_file_no_toggle,
});
