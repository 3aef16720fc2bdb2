/*
 * Ties the name of each prescribing route to the screen it opens and to a header with a title.
 */
import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { HolidaySetting } from './HolidaySetting';
import { CompletePrescriberProfile } from './registration/CompletePrescriberProfile';
import { PrescriberRegistration } from './registration/PrescriberRegistration';
import { NonPrescriberSettings } from './settings/NonPrescriberSettings';
import { PrescriberSettings } from './settings/PrescriberSettings';

/**
 * Each `screen` is a function that returns the component, so the component is looked up when the
 * route is needed and not while this table is built. Two routes share the title 'Registration'.
 */
export const prescribingRoutes: RouteTable = {
  PrescriberRegistration: { screen: () => PrescriberRegistration, header: backHeader('Registration') },
  PrescriberSettings: { screen: () => PrescriberSettings, header: backHeader('Prescriber Settings') },
  NonPrescriberSettings: { screen: () => NonPrescriberSettings, header: backHeader('My Rx Account') },
  CompletePrescriberProfile: { screen: () => CompletePrescriberProfile, header: backHeader('Registration') },
  HolidaySetting: { screen: () => HolidaySetting, header: backHeader('Holiday Setting') },
};
