/*
 * Holds the answers on using the app in general, grouped by subject, as plain data without logic.
 * Each subject is a record from question to answer, which makes the FAQ screen join its pairs into
 * one flowing paragraph with the questions in bold. The order of the subjects and of the questions
 * within them is the order on screen. The answers guide the reader by quoting tiles, buttons and
 * menu entries word for word, so renaming one of those in the app means searching for its old name
 * here.
 */
import type { FaqSection } from './types';

/**
 * Write each answer as full sentences, since the next question follows on the same line after just
 * a space. A bulleted list does not suit this form: it would run on from the question, and its
 * large bullets would not be replaced as they are in lists of entries. A question can occur once
 * per subject, because it is the property name. Avoid titles or questions made up of digits alone,
 * as JavaScript puts such keys before the others whatever their place in the source. The answer on
 * valid passwords restates a rule in words and has to change together with that rule.
 */
export const generalFaq: FaqSection = {
  Registration: {
    'How do I create an account?':
      'Enter your name, email address and a password, accept the terms, tap JOIN and type in the code that we email to you.',
    'What makes a valid password?':
      'At least eight characters, with a capital letter, a small letter and one of @ $ ! % * & or a question mark. Digits are allowed; spaces and other signs are not.',
    'What if I forget it?': 'Tap Forgot Password? on the sign-in screen and we will email you a code.',
    'How do I change my details?':
      'Tap the gear on the home screen to open the settings, then tap your name at the top.',
  },
  'Shop/Pharmacy': {
    'Where is the shop?': 'Tap PHARMACY on the home screen.',
    'Why does a product say Get Verified?':
      'We verify buyers first. Tap the button, then send your ID with either your registration number or a qualification.',
    'How do I get an account with a pharmacy?':
      'Choose Register with Pharmacy in the settings, and follow the answers in My Stockists under PRESCRIPTION SERVICES.',
  },
  Deposit: {
    'What do I need to take deposits?': 'A Stripe account, which you connect under Stripe Set Up in the settings.',
    'How do I ask for one?':
      'Tap CONSENT FORMS, DEPOSITS and REQUEST CLIENT DEPOSIT; your client is sent a payment link. You can also tick Collect online deposit when you forward a consent form.',
    'What if the client has not paid?': 'Resend the link from the list of deposits before it expires.',
    'What do I receive?': 'Tap Paid Deposit and open an entry to see the fees and the amount that is yours.',
  },
  Calendar: {
    'How do I add a booking?':
      'Tap the week on the home screen, choose a day, tap + and choose Booking. Personal adds an event of your own, and Clinic adds opening times.',
    'Can clients book for themselves?':
      'Yes. Add your opening times and connect Stripe, then copy your calendar link or send it by email or text.',
    'How do I prevent double bookings?': 'Turn off overlapping bookings under Booking Settings.',
  },
  'Consent Form': {
    'How do I fill one in?': 'Tap CONSENT FORMS, then CREATE CONSENT FORM.',
    'Can a client do it at home?':
      'Yes. FORWARD CONSENT FORM emails it to them, and you find it again under Sent Consent Forms.',
    'Can I write my own?':
      'Add, edit and activate forms under Consent Form Templates in the settings. Customise Consent Form hides the fields that you do not use.',
    'How do I get a PDF?': "Open the client's Consent Forms and choose Download or Forward from a form's menu.",
  },
  'Client Directory': {
    'Where are my clients?':
      'Tap CONSENT FORMS. Each client has a record card, a medical form, consent forms and deposits.',
    'How do I add one?': 'Choose Create New Client from the menu.',
    'Can I undo a deletion?': 'Yes, restore the client from Deleted Clients.',
    'What does the clock mean?': 'That the client has not been back for three months or more.',
  },
  'Clinics and Treatments': {
    'Where do I start?': 'Add a clinic under My Clinics in the settings, then its treatments under My Treatments.',
    'What does a treatment hold?':
      'Its price, deposit and duration, where you offer it, and the consent forms and aftercare that go with it.',
    'Why is a treatment missing from a booking or a form?':
      'Only the treatments of the chosen clinic are offered, so check the clinic of that treatment.',
    'Where do I keep aftercare?':
      'Under After Care Templates, from where you can also send a document straight to a client.',
  },
  'Prescriber/Pharmacy': {
    'How do I find a prescriber?':
      'Once you have registered with a pharmacy, tap PRESCRIPTION SERVICES and Search Prescribers, and ask to connect. You can also invite your own prescriber by email from there.',
    'How do I ask for a prescription?':
      'Tap Create a Prescription, choose the prescriber, the pharmacy, the products and the client, and tap Send to Prescriber.',
    'What happens next?':
      'Follow it under Prescription Status. When it is approved, pay for it in the Prescription Basket.',
  },
  Prescribing: {
    'What do I need before I can prescribe?':
      'An approved registration with a prescribing occupation, your address, a four-digit verification code and a Ryft account, which you connect under Ryft Set Up in the settings.',
    'Where do requests arrive?':
      'Under Prescription Requests, where you approve them or reject them with a reason. Practitioners who want to connect are under Prescribing Directory.',
    'Where do I set my fee, my code and my holidays?':
      'Under Prescriber Settings. Prescription Fees shows what you have earned each month.',
  },
  Training: {
    'How do I find a course?': 'Tap SERVICES, then TRAINING COURSES, and choose a category.',
    'How do I book?':
      'Open Course Detail and tap Contact us to write to the provider. Replies are behind the mail icon at the top of the course list.',
    'Can I be listed as a provider?': 'Yes, choose Register as a Training Provider in the settings.',
  },
  Insurance: {
    'How do I get a quote?':
      'Tap SERVICES, then INSURANCE, choose a provider and tap CONTACT. You can say which cover you need and when you would like to be called.',
    'Does Nuvela insure me?': 'No. Your policy is with the provider, who also handles any claim.',
  },
  Errors: {
    'Why am I told that the internet is not available?':
      'The app needs a connection to load and to save. Stay on the screen, reconnect and try again.',
    'Why was I signed out?': 'Your session has ended, or was ended from another device. Sign in again.',
    'Why does a screen say Coming soon?':
      'That feature is not yet offered in your country or for your kind of account.',
    'What if something keeps going wrong?':
      'Update the app, and if that does not help, tell us what you did and what you saw through Support in the settings.',
  },
  GDPR: {
    'How is personal data used?':
      'Our Privacy Terms, linked from the registration screen and on our website, explain this.',
    "How can I protect my clients' records?":
      'Turn on Require password for client directory in the settings, and sign out any device that you no longer use under Active Sessions.',
    'What if a client asks to be erased?':
      'A deleted client can still be restored, so write to us through Support about erasing records for good.',
    'How do I close my account?':
      'Choose Delete Account in the settings and confirm with your password. Download the forms that you must keep first.',
  },
};
