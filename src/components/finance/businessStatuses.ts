/** The title is also what is sent and stored. */
export const BUSINESS_STATUSES = [
  { id: 1, title: 'Sole trader' },
  { id: 2, title: 'Limited Company' },
  { id: 3, title: 'Partnership' },
];
