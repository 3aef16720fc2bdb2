import { LineItems, type PrescriptionLineItem, ProductListDropdown } from '@/components/prescriptions';
import { type Form, FormField, FormInput, partOf, useField, useRows, useSearchWait } from '@/components/ui';
import type { Cascade } from './cascade';
import { type Choice, productsEndReached, productsSearched } from './choice';

type Props<Values extends Choice> = {
  form: Form<Values>;
  cascade: Pick<Cascade<Values>, 'apply' | 'resume'>;
  /** The picker's heading. */
  title: string;
  hasDirections?: boolean;
  onPicked: (lines: PrescriptionLineItem[]) => void;
};

/** The products of the chosen pharmacy. While none is chosen, the picker offers those of all. */
export function Products<Values extends Choice>({
  form: wholeForm,
  cascade,
  title,
  hasDirections,
  onPicked,
}: Props<Values>) {
  const form: Form<Choice> = partOf(wholeForm);
  const [pharmacies] = useField(form, 'selectedPharmacy');
  const [products, setProducts] = useField(form, 'productList');
  const [lines, setLines] = useField(form, 'selectedProductsList');
  const { rows } = useRows(form, 'selectedProductsList');
  const [isPicking, setPicking] = useField(form, 'isPicking');
  const [isLoading] = useField(form, 'isLoadingProducts');
  const [hasFailed] = useField(form, 'hasFailed');
  const [multiple] = useField(form, 'multipleFlag');
  const searchSoon = useSearchWait((text) => cascade.apply(productsSearched, text));

  function search(text: string) {
    if (!text) setProducts([]);
    searchSoon(text);
  }

  function change(next: PrescriptionLineItem[]) {
    // The lines below a removed one move up, and must not inherit a message.
    if (next.length < lines.length) form.fields.clearUnder('selectedProductsList.');
    setLines(next);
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
            onChange={change}
            onAdd={addProduct}
            renderBelow={(index) =>
              hasDirections &&
              rows[index] && <FormInput multiline form={rows[index]} name="direction" label="Directions" />
            }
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
