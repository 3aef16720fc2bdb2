import { useState } from 'react';
import { type Check, ofGroup, partOf, SHEET_GONE, useForm } from '@/components/ui';
import { type Id, sameId } from '@/constants';
import { useOnReturn } from '@/navigation/hooks';
import { openRoute, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { listOf } from '@/services/envelope';
import { Actions, dispatch, unseen, useSave } from '@/store';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import type { ShopProductRecord } from '@/store/shop/types';
import { addressChecks, clientPartsOf, personChecks } from '../client';
import { newPatients, type Patients } from '../patient';
import { newLineOf, pickerItemOf, type PrescriptionLineItem, type ProductPickerItem } from '../products';
import { onceSamePatient } from '../turnTo';
import { forwardsUnsigned, SIGNATURE_MISSING } from './evidence';
import { askToSend, evidencePartsOf, lineChecks, productDataOf, thankThen } from './sending';

type Values = Patients & {
  lines: PrescriptionLineItem[];
  /** The product whose page the lines were chosen on. */
  linesFor: Id | null;
};

const NO_LINES = { lines: [], linesFor: null };

/** These show under their fields alone, without the banner. */
const quietChecks: Check<Values>[] = [
  ...ofGroup('patient', addressChecks),
  ...lineChecks<Values>('lines', (it) => it.lines),
  ...ofGroup('patient', [{ field: 'signature', when: forwardsUnsigned, message: SIGNATURE_MISSING }]),
];

/** Rows that were loaded for a pharmacy count only while a product of that pharmacy shows. */
function useRowsOf<Row>(vendorId: Id) {
  const [held, setHeld] = useState<{ vendorId: Id; rows: Row[] }>();
  return [
    held && sameId(held.vendorId, vendorId) ? held.rows : [],
    (rows: Row[]) => setHeld({ vendorId, rows }),
  ] as const;
}

/** The request for the product that a page shows. The page may go on to another product, of another pharmacy. */
export function useProductRequest(product: ShopProductRecord | undefined) {
  const productId = product?.prd_id;
  const vendorId = product?.prd_vnd_id ?? product?.vendor?.vnd_id ?? 0;
  const form = useForm<Values>({ ...newPatients(), ...NO_LINES });
  const save = useSave(Actions.productPrescriptionRequestWatcher);
  const [prescribers, keepPrescribers] = useRowsOf<ConnectRequestRecord>(vendorId);
  const [products, keepProducts] = useRowsOf<ProductPickerItem>(vendorId);
  const [prescriber, setPrescriber] = useState<ConnectRequestRecord>();
  const [productsStatus, setProductsStatus] = useState<'settled' | 'loading' | 'failed'>('settled');
  const [isOpen, setOpen] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const close = () => setOpen(false);

  // Emptied here, and not on closing, so that the sheet does not change while it slides out.
  function show() {
    setPrescriber(undefined);
    form.set(newPatients());
    form.clearErrors();
    setOpen(true);
  }

  const prescribersOf = (then?: () => void) =>
    Actions.prescriberConnectListWatcher({ limit: -1, status: 'accepted', vendorId }, ({ data }) => {
      keepPrescribers(listOf(data).elements);
      then?.();
    });
  useOnReturn(() => {
    if (isOpen || prescribers.length) dispatch(unseen(prescribersOf()));
  });

  function open() {
    if (prescribers.length) show();
    else dispatch(prescribersOf(show));
  }

  const startLines = (rows: ProductPickerItem[]) =>
    form.set({ linesFor: productId, lines: rows.filter(({ id }) => sameId(id, productId)).map(newLineOf) });

  function choose(chosen: ConnectRequestRecord) {
    setPrescriber(chosen);
    if (!sameId(form.read().linesFor, productId) || !products.length) startLines(products);
    if (!products.length) loadProducts();
  }

  function loadProducts() {
    setProductsStatus('loading');
    dispatch(
      Actions.productListingWatcher(
        { limit: -1, vendor: vendorId, 'request-from': 'create-prescription-app', action: 'create-prescription-list' },
        ({ data }) => {
          const rows = listOf(data).elements.map(pickerItemOf);
          keepProducts(rows);
          startLines(rows);
          setProductsStatus('settled');
        },
        () => setProductsStatus('failed'),
      ),
    );
  }

  function finish() {
    close();
    setRefusal(undefined);
    form.set(NO_LINES);
    // The status list may be open further down.
    tellRoute(Routes.PRESCRIPTION_REQUESTS, { refreshList: true });
    setTimeout(
      () => thankThen(() => openRoute(Routes.PRESCRIPTION_REQUESTS, { clientId: undefined, refreshList: true })),
      SHEET_GONE,
    );
  }

  function sendTo({ connect_other_prescriber_id }: ConnectRequestRecord) {
    const { patient, lines } = form.read();
    const request = {
      'prescriber-id': connect_other_prescriber_id,
      'vendor-id': vendorId,
      'client-id': patient.clientId,
      ...clientPartsOf(patient),
      'product-data': productDataOf(lines),
      ...evidencePartsOf(patient),
    };
    save(request, finish, ({ message }) => message && setRefusal(message));
  }

  function send() {
    const showing = { fields: true, onlyFirst: true, clears: 'soon' } as const;
    if (!prescriber || !form.passes(ofGroup('patient', personChecks), { ...showing, banner: 'Validation' })) return;
    if (!form.passes(quietChecks, showing)) return;
    onceSamePatient(partOf(form), () => askToSend(() => sendTo(prescriber)));
  }

  return {
    isOpen,
    open,
    close,
    prescribers,
    prescriber,
    choose,
    products,
    isLoadingProducts: productsStatus === 'loading',
    retryProducts: productsStatus === 'failed' ? loadProducts : undefined,
    form,
    refusal,
    send,
  };
}
