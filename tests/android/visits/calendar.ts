/*
 * Opens the calendar with its records, and walks through what can be reached from it: viewing and
 * editing a booking, clinic hours, a personal entry and the two ways to send a calendar link. The
 * steps form one chain, in which a sheet must be closed before the next can be opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { Phone, Visits } from '../Visit';

/** The Tuesday of the seeded week. */
const BUSY_DAY = /, Harley Street, /;

async function throughEveryView({ tap, sees }: Phone) {
  await tap(BUSY_DAY);
  await tap('View Ava Clarke');
  await sees('Consent Forms:');
  await tap('Back');

  await tap('Edit Ava Clarke');
  await sees('- Anti-Wrinkle, One Area');
  await tap(/^Enter Start Time/);
  // The hour is changed by an accessibility action, not by a press, so it can't go through tap.
  fireEvent(screen.getByLabelText('Hour'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await tap('Confirm');
  // The pattern asks for 16:30 at the end of the label, so this tap also checks the end time.
  await tap(/^Enter End Time.* 16:30$/);
  await sees('Pick close time');
  await tap('Confirm');
  await tap('Sign again');
  await sees('Reset');
  await tap('Back');

  await tap('Edit Harley Street');
  await sees('Edit Clinic Opening Times');
  await tap('Back');

  await tap('Add');
  await tap('Personal');
  await tap('All Day Event');
  await tap(/^Enter Date/);
  await sees('Pick date');
  await tap('Confirm');
  await tap('Back');
  await tap('Close');

  await tap('Calendar link');
  await tap('Email link');
  await tap('Enter email address');
  // Sent with no address typed in, to bring up the message.
  await tap('Send');
  await sees('Please enter correct email!');
  await tap('Close');

  await tap('Calendar link');
  await tap('Text link');
  await tap('Select clients');
  await tap(/^Select Client/);
  await sees('Ava Clarke');
}

export const visits: Visits = {
  CalendarRecords: { shows: 'Off', walk: throughEveryView },
  BookingOverlapToggle: { shows: 'Allow Bookings to Overlap?' },
};
