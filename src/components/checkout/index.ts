// What the shop's checkout and orders share with those of the pharmacies.
export { AddressBlocks, askForAddressIfMissing } from './AddressBlocks';
export { isSome, lineAmount } from './amounts';
export { Block, BlockHeading, BlockPage, BlockText, ButtonBar, RedNote } from './Block';
export { choicesOf, type PickedOptions, type ShippingChoices, shippingOf } from './delivery';
export { DeliveryOptions } from './DeliveryOptions';
export { BackOrderNote, OrderAddresses, OrderedShipping, orderedText } from './OrderParts';
export { OrderRow } from './OrderRow';
export { PaymentNotice } from './PaymentNotice';
export { RetailOrders, useRetailOrders } from './RetailOrders';
export { CardSheet, SavedCards } from './SavedCards';
export { ShopMessages } from './ShopMessages';
export { SupportNotice } from './SupportNotice';
export { agrees, TermsTick, useTerms } from './TermsTick';
export { TotalAmount } from './TotalAmount';
export { AmountRow } from './AmountRow';
export { type OnPlaced, usePlaceOrder } from './usePlaceOrder';
export { usePayment } from './usePayment';
export { useSavedCards } from './useSavedCards';
