/*
 * Holds the app's fixed values: storage keys, user types, sheet timings, choice lists and calendar
 * themes. `Constants` gathers them under one name, while the first three tables are exported by
 * themselves too, so both ways lead to the same objects.
 */
import { Color } from './Color';

/**
 * The values are the keys on the device. If one changes, what an installed app has stored under
 * the old key is no longer found.
 */
export const StorageKey = {
  USER: 'USER',
  TOKEN: 'TOKEN',
  EMAIL: 'EMAIL',
  PASSWORD: 'PASSWORD',
  ISREMEMBERME: 'ISREMEMBERME',
  FACIALIMAGES: 'FACIALIMAGES',
  VIEWED_TOURS: 'VIEWED_TOURS',
  APP_REVIEW_WARNING: 'APP_REVIEW_WARNING',
  APP_REVIEW_PROCESSED: 'APP_REVIEW_PROCESSED',
  VERIFY_ACCOUNT_POPUP: 'VERIFY_ACCOUNT_POPUP',
  APP_DATE: 'APP_DATE',
  PICKER_TRIP: 'PICKER_TRIP',
  OPEN_PAYMENT: 'OPEN_PAYMENT',
} as const;

/**
 * `USER` is 0 and so falsy: compare with `===`, since a plain truth test would take a user of this
 * type for none.
 */
export const USER_TYPE = {
  USER: 0,
  ADMIN: 1,
  TRAINING_INSTITUTE: 2,
  PRESCRIBER: 3,
  NON_PRESCRIBER: 4,
  VENDOR: 5,
  NON_REGISTERED_PRESCRIBER: 6,
} as const;

export const GENERAL_CONSTANTS = {
  /** How long a sheet slides, in ms. */
  DROPDOWN_TIMING: 400,
  /** The pause between a choice in a sheet and the screen's next step, in ms. */
  DROPDOWN_TIMEOUT: 150,
} as const;

/**
 * Must stand above `Constants`, which spreads it while the module loads. The home theme turns the
 * month's text white, because its background is the very colour that the text has here.
 */
const CalendarTheme = {
  monthTextColor: Color.PRIMARY_SHOP,
  textMonthFontWeight: 'bold',
  selectedDayBackgroundColor: Color.PRIMARY_SHOP,
  selectedDayTextColor: Color.WHITE,
  dayTextColor: Color.DARK_GREY,
  arrowColor: Color.PRIMARY_SHOP,
} as const;

export const Constants = {
  StorageKey,
  USER_TYPE,
  GENERAL_CONSTANTS,
  PAYMENT_METHODS: [
    { id: 1, title: 'Card' },
    { id: 2, title: 'Cash' },
    { id: 3, title: 'Transfer' },
    { id: 4, title: 'Other' },
    { id: 5, title: 'Finance' },
  ],
  CALL_METHODS: [
    { id: 1, title: 'ASAP' },
    { id: 2, title: 'Morning' },
    { id: 3, title: 'Afternoon' },
    { id: 4, title: 'Evening' },
  ],
  CalendarTheme,
  HomeCalendarTheme: {
    ...CalendarTheme,
    monthTextColor: Color.WHITE,
    calendarBackground: Color.PRIMARY_SHOP,
    textColor: Color.WHITE,
    textDayFontSize: 14,
    height: 400,
  },
  ImagePickerOption: { title: 'Select Picture', storageOptions: { skipBackup: true, path: 'images' } },
  APP_GOOGLE_PACKAGE_NAME: 'com.ostrel.nuvelaconsent',
  APP_APPLE_ID: process.env.EXPO_PUBLIC_APPLE_ID ?? '',
} as const;

export const currencySymbol = '£';
