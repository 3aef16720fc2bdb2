// The four ways of filling a consent form, and where their rules differ. Their bodies are in `consentBodies.ts`,
// their checks in `consentChecks.ts`.
import { shortAmount, twoDecimals } from '@/constants';

type Rules = {
  /** The clinics load with the screen, and an only one is chosen. Else they load when their field is opened. */
  startsWithClinics: boolean;
  /** A practice without clinics or treatments is offered to create one. */
  offersSetUp: boolean;
  /** The server may forbid the filling. */
  isRestricted: boolean;
  /** "Existing Client" starts ticked for every account, not only for those of the partner system. */
  startsExisting: boolean;
  /** Deposit and discount get two decimals when their field is left. */
  tidiesAmounts: boolean;
  priceText: (pennies: number) => string;
};

export const KINDS = {
  /** `AddConsentFormFull` */
  full: {
    startsWithClinics: true,
    offersSetUp: true,
    isRestricted: true,
    startsExisting: false,
    tidiesAmounts: true,
    priceText: twoDecimals,
  },
  /** `EditConsentFormFull` */
  edit: {
    startsWithClinics: false,
    offersSetUp: true,
    isRestricted: false,
    startsExisting: true,
    tidiesAmounts: false,
    priceText: twoDecimals,
  },
  /** `AddConsentForm` */
  steps: {
    startsWithClinics: false,
    offersSetUp: false,
    isRestricted: true,
    startsExisting: true,
    tidiesAmounts: true,
    priceText: twoDecimals,
  },
  /** `ClientConsentForm` */
  send: {
    startsWithClinics: true,
    offersSetUp: true,
    isRestricted: true,
    startsExisting: false,
    tidiesAmounts: false,
    priceText: shortAmount,
  },
} satisfies Record<string, Rules>;

export type Kind = keyof typeof KINDS;
