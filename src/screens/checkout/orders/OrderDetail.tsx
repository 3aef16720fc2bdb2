import { AmountRow, Block, BlockHeading, BlockPage, BlockText, isSome, OrderAddresses } from '@/components/checkout';
import { Screen } from '@/components/ui';
import { type Amount, joined, pennies, penniesOf, twoDecimals } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail } from '@/store';
import type { ShopOrderDetailRecord } from '@/store/checkout/orderTypes';
import { SoldBy } from './SoldBy';

export function OrderDetail() {
  const { elementId } = useParams(Routes.ORDER_DETAIL);
  const detail = useDetail({
    request: Actions.orderFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  const order = detail.record;

  return (
    <Screen scrolls load={detail.load} isFresh={detail.isFresh}>
      {order && (
        <BlockPage>
          <Block>
            <BlockHeading>{joined(' ', 'Order Id:', order.readable_order_id)}</BlockHeading>
            <BlockText>{`Order Date: ${order.readable_date_time ?? ''}`}</BlockText>
          </Block>
          {order.orderVendors?.map((seller, place) => (
            <SoldBy key={place} seller={seller} />
          ))}
          <OrderAddresses billing={order.billing_address_string} shipping={order.shipping_address_string} />
          {!!order.order_note && (
            <Block>
              <BlockHeading>Order Note</BlockHeading>
              <BlockText>{order.order_note}</BlockText>
            </Block>
          )}
          <Totals order={order} />
        </BlockPage>
      )}
    </Screen>
  );
}

function Totals({ order }: { order: ShopOrderDetailRecord }) {
  const others: [label: string, amount: Amount | null | undefined, gap?: string][] = [
    ['Total Shipping', order.ord_shipping_amount],
    ['VAT', order.ord_vat_amount],
    ['Discount', order.ord_discount_amount],
    ['Refunded Amount', order.ord_refunded_amount, ' '],
  ];
  // The server sends no sum of the products: they are what the other rows leave of the total. The total is less the
  // discount, whether that is stored above or below 0.
  const discount = Math.abs(pennies(order.ord_discount_amount));
  const rest = pennies(order.ord_shipping_amount) + pennies(order.ord_vat_amount) + pennies(order.ord_refunded_amount);
  const products = pennies(order.ord_total_amount) + discount - rest;

  return (
    <Block>
      <AmountRow label="Products" amount={penniesOf(order.ord_total_amount) === null ? null : twoDecimals(products)} />
      {others.map(
        ([label, amount, gap = '']) => isSome(amount) && <AmountRow key={label} label={label} amount={gap + amount} />,
      )}
      <AmountRow isTotal label="Total" amount={order.ord_total_amount} />
    </Block>
  );
}
