import type { Visits } from '../Visit';

export const visits: Visits = {
  CalendarRecords: { shows: 'Off' },
  BookingOverlapToggle: { shows: 'Allow Bookings to Overlap?' },
};
