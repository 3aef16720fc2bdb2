/** The dots come from 35 characters on, though nothing is cut below 100. */
export const previewOf = (description?: string | null) =>
  description && description.length >= 35 ? `${description.slice(0, 100)}...` : (description ?? '');
