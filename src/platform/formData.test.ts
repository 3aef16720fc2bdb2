// As in the app. Jest leaves Node.js's own in its place.
globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
const { appendFile, newForm } = jest.requireActual<typeof import('./formData')>('./formData');

test('a file arrives under its own name, which cannot end early', async () => {
  const form = newForm() as FormData & { getParts(): object[] };
  form.append('note', 'a b');
  await appendFile(form, 'files[]', { uri: 'file:///a', name: 'Zoë’s "proof" of ID.pdf', type: 'application/pdf' });
  expect(form.getParts()).toMatchObject([
    { string: 'a b', headers: { 'content-disposition': 'form-data; name="note"' } },
    {
      uri: 'file:///a',
      headers: {
        'content-disposition': 'form-data; name="files[]"; filename="Zoë’s %22proof%22 of ID.pdf"',
        'content-type': 'application/pdf',
      },
    },
  ]);
});
