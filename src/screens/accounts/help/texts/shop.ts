import type { FaqSection } from './types';

/** For those who sell in the shop. */
export const merchantFaq: FaqSection = {
  'General Questions': {
    'How can I sell in the shop?':
      'Write to us through Support in the settings, and tell us about your business and your products.',
    'Can I manage my products in this app?': 'No. The app is where practitioners buy; it has no screens for sellers.',
    'What do buyers see?':
      "Your name, and each product's pictures, description, price and reviews. Only verified buyers can order.",
  },
  Pharmacy: {
    'Who can order prescription items from us?':
      'Practitioners and prescribers who have applied for an account with your pharmacy and whom you have accepted. They see your decision, and your note if you reject them, in My Stockists.',
    'How is a prescription signed?': 'The prescriber signs each one with a personal verification code.',
    'When is it paid for?': "The buyer pays any prescriber's fee first, and then your items.",
  },
  Account: {
    'How do I change my seller details?':
      'Write to us through Support. The profile in this app changes only your own name, business name and contact details.',
    'How do I keep my account safe?':
      'Use Change Password in the settings, and check under Active Sessions which devices are signed in.',
  },
  'Payouts/Fees': {
    'How do buyers pay?': 'By card at checkout, with your delivery charge and VAT shown separately.',
    'Where do I see my fees and payouts as a seller?':
      'They are not shown in this app. Ask us through Support, quoting the order number if it is about one order.',
  },
};

/** For those who buy. */
export const shopFaq: FaqSection = {
  'General Questions': {
    'How do I order?':
      'Tap PHARMACY on the home screen, find a product and tap Add to Basket. In the basket, tick the sellers to buy from and tap CHECKOUT.',
    "Why does a product's page show no price?": 'It appears once your account is verified; tap Get Verified there.',
    'Where are my orders?': 'Under Orders in the settings, with their invoices.',
    'Where are the products that I saved?': "Under Favourites in the shop's Profile tab.",
  },
  Pharmacy: {
    'Why can I not add a product to my basket?':
      'Prescription-only items need a prescription, and an account that the pharmacy has approved. My Stockists shows where each application stands.',
    'How do I pay for a prescription?': 'Open the Prescription Basket. Pay the prescriber first, then the pharmacy.',
    'Where do I find the order?': 'Under Orders in the settings, on the Pharmacy Orders tab.',
  },
  'Payment/Delivery/Shipping': {
    'How do I pay?':
      "By card, on the payment provider's page that opens after you tap PAY. When you close it, the app tells you whether the payment went through.",
    'What does delivery cost, and when does it arrive?':
      'Each seller ships and charges separately. The checkout shows the options and their dates.',
    'Where do I enter a discount code?': 'In the basket, under the seller that it is for.',
    'How do I change my address?': 'Tap CHANGE at checkout, or open Billing / Shipping Addresses in the settings.',
  },
  'Cancellation/Returns/Refunds': {
    'Can I cancel an order?':
      "Not in the app. Contact the seller as soon as you can; a retail order shows the seller's details, and My Stockists those of a pharmacy.",
    'Can I return a product?': 'That depends on the product. Read the Refund Policy on its page before you buy.',
    'How do I know that I was refunded?': 'A retail order shows the Refunded Amount.',
    'What if I cannot settle it with the seller?':
      'Write to us through Support in the settings, with the order number.',
  },
};
