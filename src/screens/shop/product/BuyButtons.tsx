import { FormButton } from '@/components/ui';
import { Color, isOn } from '@/constants';
import { openRoute, reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave, useUser } from '@/store';
import type { ShopProductRecord } from '@/store/shop/types';
import { openVerification, useProductActions } from '../useProductActions';
import { type BasketAction, basketButtonsOf } from './basketButtons';

type Props = {
  product?: ShopProductRecord;
  quantity: number;
  onStatusChanged: () => void;
  onAskPrescriber: () => void;
};

const IDLE = { backgroundColor: Color.DISABLE_COLOR, borderColor: Color.DISABLE_COLOR, textColor: Color.GREY };

export function BuyButtons({ product, quantity, onStatusChanged, onAskPrescriber }: Props) {
  const mayBuy = isOn(useUser()?.allow_add_to_cart);
  const { addToBasket } = useProductActions();
  const askForApproval = useSave(Actions.prescriberPharmaciesRequestResubmitWatcher);

  function run(action: BasketAction) {
    if (action === 'verify') return openVerification();
    if (!product) return;
    const { prd_id, prd_vnd_id = 0, vendor } = product;
    switch (action) {
      case 'add':
        return addToBasket(prd_id, quantity, () => openRoute(Routes.CART));
      case 'register':
        return openRoute(Routes.PRESCRIBER_REGISTRATION);
      case 'askPharmacy':
        return askYesOrNo('Warning', `Are you sure you want send request to the ${vendor?.vnd_name ?? ''} ?`, () =>
          askForApproval({ vendorId: prd_vnd_id }, onStatusChanged),
        );
      case 'prescribe':
        return reopenRoute(Routes.CREATE_PRESCRIPTION_REQUEST, {
          productId: prd_id,
          pharmacyId: prd_vnd_id,
        });
      case 'askPrescriber':
        return onAskPrescriber();
    }
  }

  return basketButtonsOf(product, mayBuy).map(({ label, action }, index) => (
    <FormButton key={label} outlined={index > 0} click={() => action && run(action)} {...(!action && IDLE)}>
      {label}
    </FormButton>
  ));
}
