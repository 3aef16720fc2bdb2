// The values of the finance request sheet, and its checks.
import type { ClientValues } from '@/components/clients/clientValues';
import type { Check } from '@/components/ui';
import { type Id, penniesOf, validate } from '@/constants';

/** A link can go to anyone, for any amount. A direct request names a client of the directory and treatments. */
export type RequestKind = 'link' | 'direct';

export const EMPTY_REQUEST = {
  isExisting: false,
  clientId: 0 as Id,
  namedClient: undefined as ClientValues | undefined,
  clientName: '',
  clientEmail: '',
  clinicId: null as Id | null,
  treatmentIds: [] as Id[],
  price: '',
};

type Values = typeof EMPTY_REQUEST;

export const amountCheck: Check<{ price: string }> = {
  field: 'price',
  when: ({ price }) => !penniesOf(price),
  message: 'Please enter amount',
};

export function requestChecks(kind: RequestKind, noClinicText = 'Please select clinic'): Check<Values>[] {
  const isDirect = kind === 'direct';
  return [
    { field: 'clientId', when: (it) => isDirect && !it.clientId, message: 'Please select client' },
    { field: 'clientName', when: (it) => !it.clientName, message: 'Please enter client name' },
    { field: 'clientEmail', when: (it) => !!validate('email', it.clientEmail), message: 'Please enter valid email' },
    { field: 'clinicId', when: (it) => !it.clinicId, message: noClinicText },
    { field: 'treatmentIds', when: (it) => isDirect && !it.treatmentIds.length, message: 'Please select treatments' },
    amountCheck,
  ];
}
