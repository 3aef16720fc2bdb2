import type { ReactNode } from 'react';
import {
  LineItems,
  type PrescriptionLineItem,
  ProductListDropdown,
  type ProductPickerItem,
} from '@/components/prescriptions';
import { type Form, FormField, partOf, useField, useSearchWait } from '@/components/ui';
import type { Cascade } from './cascade';
import { type PharmacyChoice, productsEndReached, productsSearched } from './choice';

type Props<Values extends PharmacyChoice> = {
  form: Form<Values>;
  cascade: Pick<Cascade<Values>, 'apply' | 'resume'>;
  /** The picker's heading. */
  title: string;
  /** Stands under the line of a product. */
  renderBelow?: (product: ProductPickerItem) => ReactNode;
  onPicked: (lines: PrescriptionLineItem[]) => void;
};

/** The products of the chosen pharmacy. While none is chosen, the picker offers those of all. */
export function Products<Values extends PharmacyChoice>({
  form: wholeForm,
  cascade,
  title,
  renderBelow,
  onPicked,
}: Props<Values>) {
  const form: Form<PharmacyChoice> = partOf(wholeForm);
  const [pharmacies] = useField(form, 'selectedPharmacy');
  const [products, setProducts] = useField(form, 'productList');
  const [lines, setLines] = useField(form, 'selectedProductsList');
  const [isPicking, setPicking] = useField(form, 'isPicking');
  const [isLoading] = useField(form, 'isLoadingProducts');
  const [hasFailed] = useField(form, 'hasFailed');
  const [multiple] = useField(form, 'multipleFlag');
  const searchSoon = useSearchWait((text) => cascade.apply(productsSearched, text));

  function search(text: string) {
    if (!text) setProducts([]);
    searchSoon(text);
  }

  function addProduct() {
    cascade.resume();
    setPicking(true);
  }

  return (
    <>
      {pharmacies.length > 0 && (
        <FormField form={form} name="selectedProductsList">
          <LineItems
            isLoading={isLoading}
            lines={lines}
            onChange={setLines}
            onAdd={addProduct}
            renderBelow={renderBelow}
          />
        </FormField>
      )}
      <ProductListDropdown
        title={title}
        visible={isPicking}
        multiple={multiple}
        items={products}
        selectedItem={lines}
        selectedPharmacy={pharmacies}
        showLoader={isLoading}
        onRetry={hasFailed && !products.length ? cascade.resume : undefined}
        onSearch={search}
        onEndReached={() => cascade.apply(productsEndReached, undefined)}
        onChange={setLines}
        onDoneSelect={onPicked}
        onDismiss={() => setPicking(false)}
      />
    </>
  );
}
