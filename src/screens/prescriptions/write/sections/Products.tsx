/*
 * Lets the prescriber pick products once a pharmacy is chosen. The line items and the dropdown
 * both edit selectedProductsList, so a change in one shows in the other. Search text and the
 * finished pick go to the cascade as events, while opening and dismissing the dropdown only touch
 * the isPicking flag.
 */
import { LineItems, ProductListDropdown } from '@/components/prescriptions';
import { FormField, useField, useSearchWait } from '@/components/ui';
import { productsPicked, productsSearched } from '../cascade';
import type { Cascade } from '../cascadeRunner';
import type { SectionProps } from '../prescriptionValues';

export function Products({ form, cascade }: SectionProps & { cascade: Cascade }) {
  const [pharmacies] = useField(form, 'selectedPharmacy');
  const [products] = useField(form, 'productList');
  const [lines, setLines] = useField(form, 'selectedProductsList');
  const [isPicking, setPicking] = useField(form, 'isPicking');
  const [isLoading] = useField(form, 'isLoadingProducts');
  const [multiple] = useField(form, 'multipleFlag');
  const search = useSearchWait((text) => cascade.apply(productsSearched, text));

  function addProduct() {
    cascade.resume();
    setPicking(true);
  }

  // The line items wait for a pharmacy, but the dropdown stays mounted and is shown or hidden
  // through isPicking alone.
  return (
    <>
      {pharmacies.length > 0 && (
        <FormField form={form} name="selectedProductsList">
          <LineItems hasDirections lines={lines} onChange={setLines} onAdd={addProduct} />
        </FormField>
      )}
      <ProductListDropdown
        title="Select Product"
        visible={isPicking}
        multiple={multiple}
        items={products}
        selectedItem={lines}
        selectedPharmacy={pharmacies}
        showLoader={isLoading}
        onSearch={search}
        onChange={setLines}
        onDoneSelect={(picked) => cascade.apply(productsPicked, picked)}
        onDismiss={() => setPicking(false)}
      />
    </>
  );
}
