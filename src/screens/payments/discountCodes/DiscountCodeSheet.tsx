import { type Form, FormButton, FormInput, FormMessage, PickOne, Sheet, useField } from '@/components/ui';
import { Actions, pickListOf, useSave } from '@/store';
import { codeChecks, codeRequestOf, type CodeValues, DISCOUNT_TYPES } from './discountCodeForm';

type Props = { form: Form<CodeValues>; visible: boolean; onClose: () => void; onSaved: (saved: CodeValues) => void };

export function DiscountCodeSheet({ form, visible, onClose, onSaved }: Props) {
  const [codeId] = useField(form, 'codeId');
  const saveCode = useSave(Actions.discountCodeSaveWatcher);

  function save() {
    if (!form.passes(codeChecks, { clears: 'soon' })) return;
    const values = form.read();
    const finish = () => {
      onClose();
      onSaved(values);
    };
    saveCode(codeRequestOf(values), finish, onClose);
  }

  return (
    <Sheet scrolls showsLoader title="Discount Code" visible={visible} onClose={onClose}>
      <FormMessage form={form} />
      <FormInput
        form={form}
        name="codeName"
        label="Discount Code Name"
        autoCapitalize="none"
        autoCorrect={false}
        next="codeUnit"
      />
      <FormInput form={form} name="codeUnit" isAmount label="Amount/Percentage" />
      <PickOne form={form} name="codeType" list={pickListOf(DISCOUNT_TYPES)} label="Discount Type" />
      <FormButton click={save}>{codeId ? 'UPDATE' : 'ADD'}</FormButton>
    </Sheet>
  );
}
