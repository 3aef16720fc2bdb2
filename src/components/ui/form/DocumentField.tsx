import { DocumentSlot, type SlotContent } from '../media/DocumentSlot';
import type { FieldOf } from './checks';
import { FormField } from './FormField';
import { type Form, useField } from './useForm';

type Props<Values extends object> = { form: Form<Values>; name: FieldOf<Values, SlotContent>; label: string };

/** A `DocumentSlot` whose content the form holds. */
export function DocumentField<Values extends object>({ form, name, label }: Props<Values>) {
  const [content, setContent] = useField(form, name);
  return (
    <FormField form={form} name={name}>
      <DocumentSlot label={label} value={content as SlotContent} onChange={(it) => setContent(it as typeof content)} />
    </FormField>
  );
}
