import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

export const calendarRoutes: RouteTable = {
  BookingOverlapToggle: { header: backHeader('Booking Settings') },
  CalendarRecords: {},
};
