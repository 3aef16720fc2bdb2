/*
 * Shows, for each seller in a checkout, its address, the shipping option in force and the notes
 * that go with that option. Nothing picked is stored here: `choices` comes in from the caller, and
 * a new pick goes out through `onPick`. The date and the notes are worked out again from the
 * chosen option at each render.
 */
import { DropDownSelect } from '@/components/ui';
import { isOn } from '@/constants';
import { useToday } from '@/services/today';
import { useCurrency, useMoney } from '@/store';
import type { CheckoutVendorRecord, ShippingOptionRecord } from '@/store/checkout/checkoutTypes';
import { Block, BlockHeading, BlockText } from './Block';
import { getExpectedDate, isChristmasRush, type PickedOptions, type ShippingChoices } from './delivery';
import { FoldedNote } from './FoldedNote';
import { ShopMessages } from './ShopMessages';

const NEXT_DAY_NOTE =
  'IMPORTANT DELIVERY INFORMATION: If your order is placed before 3pm (Mon - Thurs) your order will be delivered the next day. If you order Friday and select option Next Day, your order will not be dispatched until the next working day*';

/**
 * Joined into one text, so that `FoldedNote` folds and opens the three paragraphs together.
 */
const CHRISTMAS_NOTE = [
  "There may be a delay in your 'next day order' due to Chrismas couriers being overwhelmed, please bear this in mind when ordering.",
  "Fridge items (such as toxins and certain POMs) ordered on Christmas eve will not be dispatched until 29th Dec and any orders on New Year's Eve will not be dispatched until 4th jan, for next day delivery.",
  'This is due to bank holidays as its not recommended that fridge items are to be left unrefrigerated for so many days',
].join('\n');

type Props = {
  vendors: CheckoutVendorRecord[];
  /**
   * Goes by place and not by id: `choices[0]` belongs to `vendors[0]`, so both must keep the same
   * order.
   */
  choices: ShippingChoices;
  /**
   * Gets only the seller that changed, as vendor id to option id. Picking option 7 for vendor 3
   * gives `{ 3: 7 }`; the other sellers are not in it.
   */
  onPick: (picked: PickedOptions) => void;
};

/** The top of a checkout: its heading, the shop's messages, and a block for each seller. */
export function DeliveryOptions({ vendors, choices, onPick }: Props) {
  const showChrismasShippingWarning = isChristmasRush(useToday());

  return (
    <>
      <BlockHeading>DELIVERY OPTIONS</BlockHeading>
      <ShopMessages />
      {vendors.map((vendor, place) => (
        <SellerDelivery
          key={vendor.vnd_id}
          vendor={vendor}
          chosen={choices[place]}
          warnsOfChristmas={showChrismasShippingWarning}
          onChoose={(option) => onPick({ [vendor.vnd_id]: option.id })}
        />
      ))}
    </>
  );
}

type SellerProps = {
  vendor: CheckoutVendorRecord;
  /**
   * With null, the dropdown, the date and all notes are left out, and only the seller's address
   * can show.
   */
  chosen: ShippingOptionRecord | null;
  warnsOfChristmas: boolean;
  onChoose: (option: ShippingOptionRecord) => void;
};

function SellerDelivery({ vendor, chosen, warnsOfChristmas, onChoose }: SellerProps) {
  const today = useToday();
  const currency = useCurrency();
  const money = useMoney();
  // Comes after the hooks, since React needs them to run in the same order at each render.
  if (!vendor.checkout_info && !chosen) return null;
  // Its notes can contradict the date above them.
  const isNextDay = Number(chosen?.shippingDays) === 1;

  // Both 1 and '1' count as next day, and without a chosen option the number is NaN, which does
  // not. A next day option shows the delivery and Christmas notes in full; with another they are
  // folded to one line.
  return (
    <Block>
      {!!vendor.checkout_info && (
        <>
          <BlockHeading>SELLER NAME & ADDRESS:</BlockHeading>
          <BlockText>{vendor.checkout_info}</BlockText>
        </>
      )}
      {chosen && (
        <>
          <DropDownSelect
            title="Shipping Options"
            label="Shipping Options"
            dropdownType="shippingOptions"
            defaultCurrency={currency}
            items={vendor.shippingOptions ?? []}
            titleKey="name"
            selectedItem={chosen}
            selectedMaxLength={25}
            extraLabel={`(${money(chosen.amount)})`}
            noItemsMessage="You have not shipping options!"
            onDoneSelect={onChoose}
          />
          <BlockText bolder>{`Delivered any time on ${getExpectedDate(chosen, today)}`}</BlockText>
          <FoldedNote text={NEXT_DAY_NOTE} inFull={isNextDay} />
          {isOn(vendor.show_freeze_warning) && (
            <FoldedNote text={vendor.freeze_warning_info} inFull={isOn(chosen.isFreezeOption)} />
          )}
          {warnsOfChristmas && <FoldedNote text={CHRISTMAS_NOTE} inFull={isNextDay} />}
        </>
      )}
    </Block>
  );
}
