import {
  AmountRow,
  Block,
  BlockHeading,
  BlockPage,
  BlockText,
  isSome,
  OrderAddresses,
  OrderedShipping,
} from '@/components/checkout';
import { Screen } from '@/components/ui';
import { Color, joined } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail } from '@/store';
import type { PrescriptionOrderDetailRecord } from '@/store/pharmacyOrders/types';
import { OrderedItems } from './OrderedItems';

export function PrescriptionOrderDetail() {
  const { elementId } = useParams(Routes.PRESCRIPTION_ORDER_DETAIL);
  const detail = useDetail({
    request: Actions.prescriptionOrderFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  const order = detail.record;
  const time = order?.order_vendors?.length ? order.readable_date_time : undefined;

  return (
    <Screen scrolls load={detail.load} isFresh={detail.isFresh}>
      <BlockPage>
        <Block>
          <BlockHeading>{`ORDER ID: ${order?.readable_order_id ?? ''}`}</BlockHeading>
          {!!order?.readable_date && <BlockText>{`Order Date: ${time ?? order.readable_date}`}</BlockText>}
        </Block>
        {order && <Contents order={order} />}
      </BlockPage>
    </Screen>
  );
}

function Contents({ order }: { order: PrescriptionOrderDetailRecord }) {
  const { prs_ord_vat_amount: vat, prs_ord_shipping_amount: shipping, prescriptionFees: fees } = order;
  const deliveries = order.order_vendors?.filter((pharmacy) => pharmacy.pov_shipping_option_name);

  return (
    <>
      {order.prescriptionItems?.map((entry, place) => (
        <OrderedItems key={place} {...entry} />
      ))}
      <OrderAddresses billing={order.billing_address_string} shipping={order.shipping_address_string} />
      {deliveries?.map((pharmacy, place) => (
        <Block key={place}>
          <BlockHeading color={Color.PRIMARY}>{pharmacy.pov_vnd_name}</BlockHeading>
          <OrderedShipping
            name={pharmacy.pov_shipping_option_name}
            amount={pharmacy.pov_shipping_amount}
            day={pharmacy.expected_shipping_day}
          />
        </Block>
      ))}
      <Block>
        {!!vat && isSome(vat) && <AmountRow label="VAT" amount={vat} />}
        {!!shipping && isSome(shipping) && <AmountRow label="Total Shipping" amount={shipping} />}
        <AmountRow isTotal label="Total" amount={order.prs_ord_total_amount} />
      </Block>
      {!!fees?.length && (
        <Block>
          <BlockHeading>Prescription Fees</BlockHeading>
          {fees.map((fee, place) => (
            <AmountRow key={place} label={joined(' ', 'Prescriptions', fee.prescription_ids)} amount={fee.amount} />
          ))}
        </Block>
      )}
    </>
  );
}
