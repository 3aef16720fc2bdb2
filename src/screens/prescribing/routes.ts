import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

export const prescribingRoutes: RouteTable = {
  PrescriberRegistration: { header: backHeader('Registration') },
  PrescriberSettings: { header: backHeader('Prescriber Settings') },
  NonPrescriberSettings: { header: backHeader('My Rx Account') },
  CompletePrescriberProfile: { header: backHeader('Registration') },
  HolidaySetting: { header: backHeader('Holiday Setting') },
};
