import { newLineOf } from '@/components/prescriptions';
import { productsLeftOut } from './departures';
import { newPrescription, type Prescription, valuesOfRequest } from '../write/prescriptionValues';

const PARAMS = { productPrescriptionId: 9 };
const CREAM = { id: 7, title: 'Cream' };
const REQUEST = {
  id: 9,
  client_id: '4',
  client_name: ' Ann  McDonald',
  products_data: [
    { id: '7', name: 'Cream', quantity: 1 },
    { id: 8, name: 'Gel', quantity: '3' },
  ],
};
const answering = (more: Partial<Prescription>) => ({
  ...newPrescription(PARAMS),
  ...valuesOfRequest(REQUEST, PARAMS),
  ...more,
});

test.each<[string, (typeof CREAM)[], RegExp]>([
  ['before the products have come', [], /^$/],
  ['when one is not listed', [CREAM], /:\n3 × Gel$/],
  ["when another pharmacy's stands in for it", [CREAM, { id: 21, title: 'Gel' }], /^$/],
])('what is left out %s', (_, products, text) => {
  const hasPreSelectedLines = products.length > 0;
  const selectedProductsList = products.map(newLineOf);
  expect(productsLeftOut(answering({ hasPreSelectedLines, selectedProductsList }))).toMatch(text);
});
