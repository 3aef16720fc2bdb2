import { newLineOf } from '@/components/prescriptions';
import { withoutRequested } from './requestedFor';

test('of a request, its patient takes notes, directions and answers along; what was typed stays', () => {
  const request = {
    id: 9,
    prescription_notes: 'No reaction',
    products_data: [{ id: 7, direction: '2 ml' }],
    questions: [{ prpa_question: 'Seen?', prpa_answer: 'In May' }],
  };
  const questions = (...answers: string[]) => answers.map((answer) => ({ question: 'Seen?', answer }));
  const lines = (...directions: string[]) =>
    directions.map((direction) => ({ ...newLineOf({ id: 7, title: 'Gel' }), direction }));

  const told = { notes: 'No reaction', selectedProductsList: lines('2 ml', '1 ml') };
  expect(withoutRequested({ request, ...told, pharmacyQuestions: questions('In May', 'Today') })).toEqual({
    notes: '',
    selectedProductsList: lines('', '1 ml'),
    pharmacyQuestions: questions('', 'Today'),
  });
  const typed = { notes: 'Asthma', selectedProductsList: lines('1 ml') };
  expect(withoutRequested({ request, ...typed })).toEqual(typed);
});
