const RootRoutes = {
  MAIN: 'Main',
  NOT_AUTHENTICATED: 'NotAuthenticated',
  AUTHENTICATED: 'Authenticated',
} as const;

export const SignedOutRoutes = {
  LOGIN: 'Login',
  REGISTER: 'Register',
  FORGET_PASSWORD: 'ForgetPassword',
  VERIFY_FORGET_PASSWORD_CODE: 'VerifyForgetPasswordWithCode',
  VERIFY_EMAIL_CODE: 'VerifyEmailWithCode',
  FORGET_PASSWORD_WITH_CODE: 'ForgetPasswordWithCode',
} as const;

export const SignedInRoutes = {
  // home
  HOME: 'Home',
  PDF_VIEWER: 'PdfViewer',
  COMING_SOON: 'ComingSoon',

  // places
  GOOGLE_PLACES_AUTOCOMPLETE_SCREEN: 'GooglePlacesAutocompleteScreen',

  // accounts
  PROFILE_SETTING: 'ProfileSetting',
  FAQ: 'FAQ',
  EDIT_PROFILE: 'EditProfile',
  CHANGE_PASSWORD: 'ChangePassword',
  CONTACT_INQUIRY: 'ContactInquiry',
  DOCUMENTS_SUBMIT: 'DocumentsSubmit',
  EMAIL_SETTINGS: 'EmailSettings',
  USER_SESSIONS: 'UserSessions',

  // practice
  ADD_CONSENT_FORM_QUESTION: 'AddConsentFormQuestion',
  CONSENT_FORM_LIST: 'ConsentFormList',
  EDIT_CONSENT_FORM_QUESTIONS: 'editConsentFormQuestions',
  REARRANGE_CONSENT_FORM_QUESTIONS: 'RearrangeCFQuestions',
  CLINICS: 'Clinics',
  SAVE_TREATMENT: 'SaveTreatment',
  LIST_TREATMENTS: 'ListTreatments',
  SAVE_CLINICS: 'SaveClinic',
  AFTERCARE_TEMPLATE: 'AftercareTemplate',
  CUSTOMIZE_CONSENT_FORM: 'CustomizeConsentForm',

  // clients
  MEDICAL_QUESTIONS: 'MedicalQuestions',
  CLIENT_DIRECTORY_PASSWORD: 'ClientDirectoryPassword',
  MEDICAL_FORM: 'MedicalForm',
  DASHBOARD: 'Dashboard',
  CLIENT_SEARCH: 'ClientSearch',
  CLIENT_GROUP: 'ClientGroup',
  CLIENT_DIRECTORY: 'ClientDirectory',
  CREATE_CLIENT: 'CreateClient',
  DELETED_CLIENT_DIRECTORY: 'DeletedClientDirectory',
  CD_CONSENT_FORMS: 'CDConsentForms',
  CD_DASHBOARD: 'CDDashboard',

  // consentForms
  EDIT_CONSENT_FORM_FULL: 'EditConsentFormFull',
  ADD_CONSENT_FORM: 'AddConsentForm',
  CONSENT_FORM_HISTORY: 'ConsentFormHistory',
  CLIENT_CONSENT_FORM: 'ClientConsentForm',
  FORWARDED_CONSENT_FORMS: 'ForwardedConsentForms',
  ADD_CONSENT_FORM_FULL: 'AddConsentFormFull',
  PRESCRIBER_ATTACHED_CONSENT_FORMS: 'PrescriberAttachedConsentForms',
  CONSENT_FORMS: 'ConsentForms',
  FACIAL_MAPPING: 'FacialMapping',

  // calendar
  BOOKING_OVERLAP_TOGGLE: 'BookingOverlapToggle',
  CALENDAR_RECORDS: 'CalendarRecords',

  // payments
  STRIPE_CONNECT_SETUP: 'StripeConnectSetup',
  PRACTITIONER_DISCOUNT_CODE: 'PractitionerDiscountCode',
  NEW_CLIENT_SUBSCRIPTION: 'NewClientSubscription',
  CLIENT_SUBSCRIPTIONS: 'ClientSubscriptions',
  CLIENT_SUBSCRIPTION_PAYMENTS: 'ClientSubscriptionPayments',
  DEPOSIT: 'Deposit',
  CD_DEPOSIT: 'CDDeposit',
  PAYOUT: 'Payout',
  ADD_DEPOSIT: 'AddDeposit',

  // shop
  PRODUCT: 'Product',
  PRODUCT_LISTING: 'ProductListing',
  SHOP_PROFILE: 'ShopProfile',
  PRODUCT_DETAIL: 'ProductDetail',
  PRODUCT_WISHLIST: 'ProductWishlist',
  SUB_CATEGORY: 'SubCategory',
  SHOP_CATEGORY: 'ShopCategory',
  SHOP_SEARCH: 'ShopSearch',
  SHOP: 'Shop',

  // checkout
  ADDRESSES: 'Addresses',
  ADDRESS_LIST: 'AddressList',
  ORDER: 'Order',
  ORDER_DETAIL: 'OrderDetail',
  CART: 'Cart',
  NOTIFICATIONS: 'Notifications',
  CHECKOUT: 'Checkout',
  SAVED_ADDRESSES: 'SavedAddresses',
  SHOP_CART: 'ShopCart',

  // prescribers
  PENDING_PRESCRIBER_CONNECT_REQUESTS: 'PendingPrescriberConnectRequests',
  NON_PRESCRIBER_DIRECTORY: 'NonPrescriberDirectory',
  PENDING_NON_PRESCRIBER_CONNECT_REQUESTS: 'PendingNonPrescriberConnectRequests',
  SHOP_PRESCRIPTION: 'ShopPrescription',
  PRESCRIBER: 'Prescriber',
  PRESCRIBER_PHARMACIES: 'PrescriberPharmacies',
  NON_REGISTERED_PRESCRIBER: 'NonRegisteredPrescriber',
  PRESCRIBER_DETAIL: 'PrescriberDetail',
  PRESCRIBER_CONTACT: 'PrescriberContact',
  PRESCRIBER_REVIEW: 'PrescriberReview',
  NON_REGISTERED_PRESCRIBER_DASHBOARD: 'NonRegisteredPrescriberDashboard',
  PRESCRIBER_DASHBOARD: 'PrescriberDashboard',
  NON_PRESCRIBER_DASHBOARD: 'NonPrescriberDashboard',
  PRESCRIBER_DIRECTORY: 'PrescriberDirectory',
  REJECTED_PRESCRIBER_CONNECT_REQUESTS: 'RejectedPrescriberConnectRequests',
  PRESCRIBER_CONNECT_REQUESTS: 'PrescriberConnectRequests',

  // prescribing
  PRESCRIBER_REGISTRATION: 'PrescriberRegistration',
  PRESCRIBER_SETTINGS: 'PrescriberSettings',
  NON_PRESCRIBER_SETTINGS: 'NonPrescriberSettings',
  COMPLETE_PRESCRIBER_PROFILE: 'CompletePrescriberProfile',
  HOLIDAY_SETTING: 'HolidaySetting',

  // prescriptions
  CREATE_PRESCRIPTION_REQUEST: 'CreatePrescriptionRequest',
  PRESCRIPTION_REQUESTS: 'PrescriptionRequests',
  PRESCRIPTION_REQUESTS_ARCHIVED: 'PrescriptionRequestsArchived',
  PRODUCT_PRESCRIPTION_REQUESTS: 'ProductPrescriptionRequests',
  PRESCRIPTION_FEES: 'PrescriptionFees',
  REQUEST_PRESCRIPTION: 'RequestPrescription',
  PAID_PRESCRIPTION_FEES: 'PaidPrescriptionFees',
  MANAGE_VERIFICATION_CODE: 'ManageVerificationCode',
  UNFULFILLED_PRESCRIPTION_REQUESTS: 'UnfulfilledPrescriptionRequests',
  FULFILLED_PRESCRIPTION_REQUESTS: 'FulfilledPrescriptionRequests',

  // pharmacyOrders
  PRESCRIPTION_CART: 'PrescriptionCart',
  PRESCRIPTION_CHECKOUT: 'PrescriptionCheckout',
  PRESCRIPTION_ORDER: 'PrescriptionOrder',
  PRESCRIPTION_ORDER_DETAIL: 'PrescriptionOrderDetail',
  PROFILE_PRESCRIPTION_ORDER: 'ProfilePrescriptionOrders',

  // chat
  PRESCRIBER_CHAT_SINGLE: 'PrescriberChatSingle',
  PRESCRIBER_CHAT_LIST: 'PrescriberChatList',
  USER_GROUPS: 'UserGroups',
  SEND_USER_GROUP_EMAIL: 'SendUserGroupEmail',
  SEND_USER_GROUP_MESSAGE: 'SendUserGroupMessage',
  CREATE_USER_GROUP: 'CreateUserGroup',

  // merchant
  AFFILIATION_LINK: 'AffiliationLink',
  CARD_READER_APPLICATION: 'CardReaderApplication',
  AFFILIATION_ORDERS: 'AffiliationOrders',
  CARD_READER_COMPANIES: 'CardReaderCompanies',
  CARD_READER_COMPANY_DETAILS: 'CardReaderCompanyDetails',
  AFFILIATION_PRESCRIPTION_ORDERS: 'AffiliationPrescriptionOrders',
  YOTTA_DASHBOARD: 'YottaDashboard',
  YOTTA_DIRECT_PAYMENT_LIST: 'YottaDirectPaymentList',
  YOTTA_NEW_PAYMENT: 'YottaNewPayment',
  YOTTA_RESPONSE_SCREEN: 'YottaResponseScreen',
  CARD_READER_BRAND_SCREEN: 'CardReaderBranchScreen',

  // finance
  PAYL8R_FORM: 'Payl8rForm',
  FINANCE_ORDER: 'FinanceOrder',
  FINANCE_ORDER_DETAIL: 'FinanceOrderDetail',
  FINANCE_ORDER_DASHBOARD: 'FinanceOrderDashboard',
  PAYL8R_DASHBOARD: 'Payl8rDashboard',
  FINANCE: 'Finance',
  FINANCE_LENDER: 'FinanceLender',
  FINANCE_LENDER_DETAIL: 'FinanceLenderDetail',
  FINANCE_LENDER_CONTACT: 'FinanceLenderContact',
  PAYL8R_ACCOUNT_DETAILS: 'Payl8rAccountDetails',

  // marketplace
  TRAINING_CATEGORY: 'TrainingCategory',
  TRAINING: 'Training',
  TRAINING_INQUIRY: 'TrainingInquiry',
  INQUIRY_MESSAGE: 'InquiryMessage',
  TRAINING_DETAIL: 'TrainingDetail',
  TRAINING_CONTACT: 'TrainingContact',
  INSURANCE: 'Insurance',
  INSURANCE_DETAIL: 'InsuranceDetail',
  INSURANCE_CONTACT: 'InsuranceContact',
  SERVICE: 'Service',
  SHARP_SERVICE: 'SharpService',
  SHARP_SERVICE_DETAIL: 'SharpServiceDetail',
  SHARP_SERVICE_CONTACT: 'SharpServiceContact',
  SOCIAL_MEDIA_MARKETING: 'SocialMediaMarketing',
  SOCIAL_MEDIA_CONTACT: 'SocialMediaContact',
  CPD_SERVICE: 'CpdService',
  CPD_SERVICE_DETAIL: 'CpdServiceDetail',
  CPD_SERVICE_CONTACT: 'CpdServiceContact',
  REVIEW: 'Review',
} as const;

export const Routes = {
  ...RootRoutes,
  ...SignedOutRoutes,
  ...SignedInRoutes,
  // No stack registers this one, so opening it does nothing.
  EDIT_CONSENT_FORM: 'EditConsentForm',
} as const;
