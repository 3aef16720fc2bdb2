import { isOn } from '@/constants/values';
import type { FormSetting } from './templateTypes';

const COUNTS = ['before_image_file_no', 'after_image_file_no'];

/** Whether the setting is a number of photographs, and no switch. */
export const isCount = (name: string) => COUNTS.includes(name);

/** The name of the switch that goes with a count. */
export const toggleOf = (count: string) => `${count}_toggle`;

export type FieldsData = Record<string, boolean | number>;

/** Which fields a form shows, by the settings' names. A name that is missing counts as off. */
export function fieldsDataOf(settings: FormSetting[]) {
  const fieldsData: FieldsData = {};
  for (const { name, value } of settings) {
    fieldsData[name] = isCount(name) ? Number(value) || 0 : isOn(value);
    if (isCount(name)) fieldsData[toggleOf(name)] = Number(value) > 0;
  }
  return fieldsData;
}
