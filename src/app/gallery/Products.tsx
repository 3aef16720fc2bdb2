import { useState } from 'react';
import { LineItems, type PrescriptionLineItem, ProductListDropdown } from '@/components/prescriptions';
import { FormInput, groupOf, useField, useForm } from '@/components/ui';
import { Example } from './Example';

const ITEMS = [
  { id: 1, title: 'Relaxa Toxin 100U', price: '129.00' },
  { id: 2, title: 'Lidocaine Cream 30g', price: 12.5 },
  { id: 3, title: 'Bacteriostatic Saline 30ml', price: '6.20', back_order_ship_date: '2 April' },
].map((item) => ({ ...item, vendor_name: 'Meridian Pharmacy' }));

export function Products() {
  const [isOpen, setOpen] = useState(false);
  const form = useForm({ lines: [] as PrescriptionLineItem[], directions: {} as Record<string, string> });
  const [lines, setLines] = useField(form, 'lines');
  const directions = groupOf(form, 'directions');

  return (
    <Example title="Products of a prescription: first one, then several">
      <LineItems
        lines={lines}
        onChange={setLines}
        onAdd={() => setOpen(true)}
        renderBelow={({ id }) => <FormInput multiline form={directions} name={String(id)} label="Directions" />}
      />
      <ProductListDropdown
        title="Select Product"
        visible={isOpen}
        items={ITEMS}
        selectedItem={lines}
        multiple={lines.length > 0}
        onChange={setLines}
        onDoneSelect={setLines}
        onDismiss={() => setOpen(false)}
      />
    </Example>
  );
}
