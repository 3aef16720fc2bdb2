import type * as Native from './formData';

export const newForm: typeof Native.newForm = () => new FormData();

export const appendFile: typeof Native.appendFile = async (form, field, { uri, name, type }) => {
  const content = await (await fetch(uri)).blob();
  form.append(field, new Blob([content], { type }), name);
};
