import { LineItems, ProductListDropdown } from '@/components/prescriptions';
import { DropDownSelect, type Form, FormField, useField, useSearchWait } from '@/components/ui';
import { PharmacySelect } from '../PharmacySelect';
import { endReached, pharmacyChosen, prescriberChosen, productsPicked, searchPaused, searchTyped } from './cascade';
import type { Cascade } from './cascadeRunner';
import type { RequestValues } from './requestValues';

/** The prescriber, the pharmacy and the products. */
export function ChoiceFields({ form, cascade }: { form: Form<RequestValues>; cascade: Cascade }) {
  const [choice] = useField(form, 'choice');
  const { apply, patch } = cascade;
  const searchSoon = useSearchWait(() => apply(searchPaused));
  const closeSheet = () => patch({ sheet: undefined });

  function search(text: string) {
    apply(searchTyped, text);
    searchSoon(text);
  }

  return (
    <>
      <FormField form={form} name="choice.prescriber">
        <DropDownSelect
          label="Select Prescriber"
          title="Select Prescriber"
          titleKey="name"
          truncateSelectedText={false}
          noItemsMessage="You have not connected with any prescribers!"
          items={choice.connections}
          selectedItem={choice.prescriber}
          forceOpenModal={choice.sheet === 'prescribers'}
          onDoneSelect={(prescriber) => apply(prescriberChosen, prescriber)}
          onClose={closeSheet}
        />
      </FormField>
      <PharmacySelect
        offered={choice.pharmacies ?? []}
        chosen={choice.chosen}
        onChoose={(pharmacy) => apply(pharmacyChosen, pharmacy)}
      />
      {choice.chosen.length > 0 && (
        <FormField form={form} name="choice.lines">
          <LineItems
            lines={choice.lines}
            onChange={(lines) => patch({ lines })}
            onAdd={() => patch({ sheet: 'products' })}
          />
        </FormField>
      )}
      <ProductListDropdown
        title="Select Products"
        visible={choice.sheet === 'products'}
        multiple={choice.picksMany}
        items={choice.products}
        selectedPharmacy={choice.chosen}
        selectedItem={choice.lines}
        showLoader={choice.isLoadingProducts}
        onSearch={search}
        onEndReached={() => apply(endReached)}
        onChange={(lines) => patch({ lines })}
        onDoneSelect={(lines) => apply(productsPicked, lines)}
        onDismiss={closeSheet}
      />
    </>
  );
}
