import { withoutRequested } from './requestedFor';

test('of a request, its patient takes notes and answers along; what was typed stays', () => {
  const request = {
    id: 9,
    prescription_notes: 'No reaction',
    questions: [{ prpa_question: 'Seen?', prpa_answer: 'In May' }],
  };
  const pharmacyQuestions = ['In May', 'Today'].map((answer) => ({ question: 'Seen?', answer }));
  expect(withoutRequested({ request, notes: 'No reaction', pharmacyQuestions })).toEqual({
    notes: '',
    pharmacyQuestions: [
      { question: 'Seen?', answer: '' },
      { question: 'Seen?', answer: 'Today' },
    ],
  });
  expect(withoutRequested({ request, notes: 'Asthma' })).toEqual({ notes: 'Asthma' });
});
