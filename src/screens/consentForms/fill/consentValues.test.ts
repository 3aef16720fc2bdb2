import { duplicateOf, newValuesOf, storedValuesOf } from './consentValues';

test('a record may send numbers as text, and leave fields out', () => {
  const record = {
    elementId: 5,
    pdf: '',
    form_types: [],
    qas: [
      { question: 'Allergies?', answer: '0', comment: null },
      { question: 'Pregnant?', answer: null },
    ],
    clinic_id: '0',
    total_amount: 0,
    after_images: ['a'],
    after_image: '',
    after_image_2: 'b',
    after_image_3: 'c',
    after_dated: [{ date: '1 May' }],
    facialMap: null,
  };
  expect(storedValuesOf(record, 5)).toMatchObject({
    qas: [{ answer: 0, comment: '' }, { answer: -1 }],
    clinicId: null,
    price: '0',
    deposit: '',
    afterPictures: [{ uri: 'a', addedOn: '1 May' }, { uri: 'b' }, { uri: 'c' }],
    awaitedMap: undefined,
  });
});

test('a duplicate leaves to the first visit what was paid online, and its discount code', () => {
  const values = { ...newValuesOf(), price: '100', deposit: '20', discount: '10', amountDue: '70.00' };
  expect(duplicateOf(values)).toMatchObject({ deposit: '20', discount: '10', amountDue: '70.00' });
  expect(duplicateOf({ ...values, isDepositOnline: true, discountCode: 'SPRING', discountType: '£' })).toMatchObject({
    ...{ deposit: '', isDepositOnline: false, discount: '', discountCode: '', discountType: '%', amountDue: '100.00' },
  });
});
