import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { BookingOverlapToggle } from './BookingOverlapToggle';
import { CalendarRecords } from './CalendarRecords';

export const calendarRoutes: RouteTable = {
  BookingOverlapToggle: { screen: () => BookingOverlapToggle, header: backHeader('Booking Settings') },
  CalendarRecords: { screen: () => CalendarRecords },
};
