/*
 * Introduces a card machine offer and leads on to the application form. Pressing the button first
 * fetches the user's application into the store; only the callback of that request decides between
 * opening the form and saying that an application is already on its way.
 */
import { CountryGate } from '@/components/accounts/CountryGate';
import { Emblem, FormPage, NoteBox, Screen } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, store } from '@/store';
import { isSubmitted } from '@/store/merchant/application';

const ABOUT = [
  'Nuvela have teamed up with Emerchantpay offering everyone the ability to have an affordable card machine terminal for their business.',
  'With Emerchantpay card transactions for UK personal cards are at a low 1% per transaction. That is better than Izettle 1.75%, sum up 1.69% and square 1.75%.',
  'If you want or need a new terminal to take card payments, apply below and Emerchantpay will be in-touch!',
];

/**
 * Reads the store directly, because it runs as a callback outside any component and needs the
 * state as it is at that moment. Called before the fetch, it would judge by whatever application
 * was loaded earlier.
 */
function openUnlessSubmitted() {
  if (isSubmitted(store.getState().cardReaderApplicationReducer.applicationForm)) {
    showAlert('Info', 'Your application has been sent off to EMerchantPay, you will hear back shortly!');
  } else {
    // No company id is passed, so the form takes 0 as its company.
    openRoute(Routes.CARD_READER_APPLICATION);
  }
}

const apply = () => dispatch(Actions.getCardReaderApplicationWatcher({ 'request-from': 'app' }, openUnlessSubmitted));

/** The page of one partner company. */
export const CardReaderBranchScreen = () => (
  <CountryGate feature="insurance">
    <Screen scrolls>
      <FormPage top={<Emblem picture="point-of-sale" />} action="Card Machine Application" onSubmit={apply}>
        <NoteBox>{ABOUT.join('\n\n')}</NoteBox>
      </FormPage>
    </Screen>
  </CountryGate>
);
