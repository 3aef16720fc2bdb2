import { questionnaireOf, storedValuesOf } from './consentValues';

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
    after_dated: [{ date: '1 May' }],
    facialMap: null,
  };
  expect(storedValuesOf(record, 5)).toMatchObject({
    qas: [{ answer: 0, comment: '' }, { answer: -1 }],
    clinicId: null,
    price: '0',
    deposit: '',
    afterPictures: [{ uri: 'a', addedOn: '1 May' }, { uri: 'b' }],
    awaitedMap: undefined,
  });
});

test('chosen forms start unanswered, and a stored one keeps its wording', () => {
  const template = (con_frm_id: number) => ({
    con_frm_id,
    con_frm_name: 'Peel',
    con_frm_content: 'current',
    con_frm_status: 'active',
    consent_form_data: { questions: [`Question ${con_frm_id}`] },
  });
  const stored = [
    { id: '2', name: 'Peel', content: 'stored' },
    { id: 3, name: 'Threads', content: 'withdrawn' },
  ];
  expect(questionnaireOf([template(1), template(2)], stored)).toMatchObject({
    wordings: [{ content: 'current' }, { content: 'stored' }, { content: 'withdrawn' }],
    qas: [{ question: 'Question 1', answer: -1, comment: '' }, { question: 'Question 2' }],
  });
});
