import { accountsRoutes } from '@/screens/accounts/routes';
import { calendarRoutes } from '@/screens/calendar/routes';
import { chatRoutes } from '@/screens/chat/routes';
import { checkoutRoutes } from '@/screens/checkout/routes';
import { clientsRoutes } from '@/screens/clients/routes';
import { consentFormsRoutes } from '@/screens/consentForms/routes';
import { financeRoutes } from '@/screens/finance/routes';
import { homeRoutes } from '@/screens/home/routes';
import { marketplaceRoutes } from '@/screens/marketplace/routes';
import { merchantRoutes } from '@/screens/merchant/routes';
import { paymentsRoutes } from '@/screens/payments/routes';
import { pharmacyOrdersRoutes } from '@/screens/pharmacyOrders/routes';
import { placesRoutes } from '@/screens/places/routes';
import { practiceRoutes } from '@/screens/practice/routes';
import { prescribersRoutes } from '@/screens/prescribers/routes';
import { prescribingRoutes } from '@/screens/prescribing/routes';
import { prescriptionsRoutes } from '@/screens/prescriptions/routes';
import { shopRoutes } from '@/screens/shop/routes';
import type { RouteTable } from './types';

export const signedInRoutes: RouteTable = {
  ...homeRoutes,
  ...placesRoutes,
  ...accountsRoutes,
  ...practiceRoutes,
  ...clientsRoutes,
  ...consentFormsRoutes,
  ...calendarRoutes,
  ...paymentsRoutes,
  ...shopRoutes,
  ...checkoutRoutes,
  ...prescribersRoutes,
  ...prescribingRoutes,
  ...prescriptionsRoutes,
  ...pharmacyOrdersRoutes,
  ...chatRoutes,
  ...merchantRoutes,
  ...financeRoutes,
  ...marketplaceRoutes,
};
