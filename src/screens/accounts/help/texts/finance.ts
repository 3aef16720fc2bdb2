// The figures are those of the pay-later explainer and the registration form: change them together.
import type { FaqEntry, FaqSection } from './types';

/**
 * These answers address the practitioner, so "you" is the business that gets paid. The array order
 * is the order on screen, and each `que` must be unique here because it is the key of its list
 * item. Line breaks in an answer are kept: the one about what is needed to register has four `\n`,
 * so it shows as five bulleted lines. The limits of £50 and £2500 are repeated in the list for
 * clients below, so a change has to reach both. The two periods of 48 hours are separate promises,
 * one for approval and one for payment, and can change independently.
 */
const clinic: FaqEntry[] = [
  {
    que: 'What is Buy Now, Pay Later?',
    ans: 'It lets your clients spread the cost of a treatment with a loan from our finance partner, Payl8r. The client repays the lender, and you are paid for the treatment.',
  },
  {
    que: 'How do I register?',
    ans: 'Tap FINANCE on the home screen and choose Register, or open Payl8r Details in the settings. Fill in the form, sign it and tap SAVE.',
  },
  {
    que: 'What do I need in order to register?',
    ans: '● Your business name, address and status\n● Your business bank account\n● A training certificate\n● Your insurance document\n● Proof of ID',
  },
  {
    que: 'Does the account cost anything?',
    ans: 'Opening it is free. An admin fee is taken from each completed order; How It Works on the Payl8r Dashboard shows the rate.',
  },
  {
    que: 'How long does approval take?',
    ans: 'Registrations are processed within 48 hours. If you have waited longer, use the Contact us link in Payl8r Details.',
  },
  {
    que: 'Why are the finance tiles not opening?',
    ans: 'They unlock when your registration has been approved. Until then only Registration Details and How It Works open.',
  },
  {
    que: 'How do I offer finance to a client?',
    ans: 'Tap FINANCE, then Forward Link To Client. Enter or pick the client, choose the clinic and treatments, check the price and tap Send. The client receives the link by email.',
  },
  {
    que: 'Can I offer it with a booking or a consent form?',
    ans: 'There is nothing to switch on: once you are approved, pay later is allowed for your new bookings and consent forms.',
  },
  {
    que: 'Must the client be in my directory?',
    ans: 'No. Tick Existing Client to search your directory, or leave it unticked and type a name and an email address.',
  },
  { que: 'Which amounts can be financed?', ans: 'Purchases from £50 to £2500.' },
  {
    que: 'How do I follow an application?',
    ans: 'Finance Application Status on the Payl8r Dashboard lists them all. Finance Orders in the settings sorts them by stage.',
  },
  {
    que: 'What does "Accepted (pre-booking)" mean?',
    ans: "The client's finance has been approved, and the order is waiting for you to confirm it with the client's code.",
  },
  {
    que: 'How do I confirm an order?',
    ans: 'Ask the client for their four-digit code. Open Finance Verification Code, choose the order, tap Add 4 digit code here, enter the code and tap Confirm.',
  },
  {
    que: 'When am I paid?',
    ans: 'Within 48 hours of a completed order, less the admin fee. The money goes directly to your business.',
  },
  {
    que: 'Can I change the amount or the treatments?',
    ans: 'Yes, for an accepted order that was raised from this app and is not yet confirmed. Open it and tap Change Order Amount.',
  },
  {
    que: 'Can I cancel an order?',
    ans: 'Open the accepted order and tap Cancel Order. If the button is not there, write to us through Support in the settings. Refunded orders are listed under Refunds.',
  },
  {
    que: 'What if a client does not repay?',
    ans: 'The loan is between the client and the lender, who carries that risk.',
  },
  {
    que: 'How do I change my business or bank details?',
    ans: 'Open Registration Details on the Payl8r Dashboard, make the change and tap SAVE.',
  },
];

/**
 * Here "you" is the person who borrows, so an entry cannot be moved between the two lists without
 * rewording it. The lists are rendered separately, so the same question may stand in both. Some
 * answers depend on each other: the periods for repaying start with 30 days, and the answer about
 * interest gives 0% for just that period. The four-digit code ties in with the practitioner's
 * list, where entering it confirms the order; this is why clients are told to report changes
 * before they hand it over. As an example of the layout, '● 30 days, or\n● 3, 6, 9 or 12 months'
 * becomes two lines with small bullets.
 */
const client: FaqEntry[] = [
  {
    que: 'What does paying later mean?',
    ans: 'A lender pays your clinic for the treatment, and you repay the lender. It is a loan, so read its terms before you agree.',
  },
  {
    que: 'Who lends the money?',
    ans: 'Our finance partner Payl8r arranges the loan, and your agreement names the lender. Neither Nuvela nor your clinic lends money.',
  },
  {
    que: 'Does every clinic offer it?',
    ans: 'No, only clinics that have registered and been approved. Ask your practitioner.',
  },
  {
    que: 'How do I apply?',
    ans: 'Your practitioner sends you an email with a link. Follow it and complete the application.',
  },
  { que: 'Do I need this app?', ans: 'No. The app is for practitioners; you apply through the link in your email.' },
  {
    que: 'What if the email has not arrived?',
    ans: 'Look in your junk folder, then ask your practitioner to check your address and send a new link.',
  },
  { que: 'How much can I borrow?', ans: 'Finance is available on purchases from £50 to £2500, subject to status.' },
  { que: 'How long do I have to repay?', ans: '● 30 days, or\n● 3, 6, 9 or 12 months' },
  {
    que: 'Will I pay interest?',
    ans: 'Paying back in 30 days is at 0%. Over a longer time the interest depends on your status; check the rate and the total in your offer.',
  },
  { que: 'Will I need to pay a deposit?', ans: 'The lender may ask for one. Check your offer before you accept it.' },
  {
    que: 'Am I sure to be accepted?',
    ans: 'No. The lender decides on each application, and neither your clinic nor Nuvela can change that decision.',
  },
  {
    que: 'Does applying affect my credit record?',
    ans: 'It may. Read what the lender says about its checks before you send the application.',
  },
  {
    que: 'What if I am declined?',
    ans: 'Ask the lender if you would like to know why. You can still agree another way of paying with your clinic.',
  },
  {
    que: 'What is the four-digit code for?',
    ans: 'Your practitioner needs it to confirm your approved order and be paid. Give it only to your practitioner, and only when you want to go ahead.',
  },
  { que: 'What if I have lost my code?', ans: 'Ask the lender. Your practitioner cannot look it up in the app.' },
  {
    que: 'Can one application cover several treatments?',
    ans: 'Yes. Your practitioner can put several treatments at the same clinic into one link.',
  },
  {
    que: 'What if my treatment or its price changes?',
    ans: 'Tell your practitioner before you hand over your code, so that the order can still be changed.',
  },
  {
    que: 'Can I change my mind?',
    ans: 'Before the order is confirmed, ask your practitioner to cancel it. After that, your agreement sets out your rights; speak to both the clinic and the lender.',
  },
  {
    que: 'What can my clinic see about my application?',
    ans: '● Your name, contact details and addresses\n● Your type of income\n● The amount of the loan and of the deposit\n● The status of the order',
  },
  {
    que: 'Who do I ask about repayments?',
    ans: 'The lender, using the details in your agreement. Get in touch early if you think you may miss a payment.',
  },
];

/**
 * The keys are the subject titles under the Finance heading, with Clinic shown before Client. Both
 * values are arrays, so both are drawn as lists with the question above its answer; a record of
 * questions and answers would also satisfy the type, but would be shown as a running paragraph.
 * The type accepts any string as a key, so the compiler does not notice a misspelt title.
 */
export const financeFaq: FaqSection = { Clinic: clinic, Client: client };
