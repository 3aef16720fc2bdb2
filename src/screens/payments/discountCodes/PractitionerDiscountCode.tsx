import { useState } from 'react';
import { CARD_LIST, FloatingAdd, PagedList, Screen, useForm } from '@/components/ui';
import { type Id, joined, known, normalize, sameId } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useMoney, usePagedList, useSave } from '@/store';
import { PaymentRow } from '../PaymentRow';
import { type CodeValues, codeValuesOf, NEW_CODE, withSaved } from './discountCodeForm';
import { DiscountCodeSheet } from './DiscountCodeSheet';

export function PractitionerDiscountCode() {
  const money = useMoney();
  const form = useForm(NEW_CODE);
  const [isEditing, setEditing] = useState(false);
  const deleteCode = useSave(Actions.discountCodeDeleteWatcher);
  const list = usePagedList({
    request: Actions.discountCodeListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (code) => code.pdc_id,
  });

  function edit(values: CodeValues) {
    form.set(values);
    form.clearErrors();
    setEditing(true);
  }

  // The row opens with what it holds, and the reload may be slow or fail.
  function showSaved(saved: CodeValues) {
    list.patch((code) => (sameId(code.pdc_id, saved.codeId) ? withSaved(code, saved) : code));
    list.reload();
  }

  const askToDelete = (elementId: Id) =>
    askYesOrNo('Delete Discount Code', 'Are you sure you want to delete this discount code?', () =>
      deleteCode({ elementId }, () => list.remove((code) => sameId(code.pdc_id, elementId))),
    );

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader && !isEditing}>
      <PagedList
        list={list}
        renderRow={(code) => (
          <PaymentRow
            title={code.pdc_name}
            value={code.pdc_type === 'fixed' ? money(code.pdc_unit) : known`${code.pdc_unit}%`}
            onOpen={() => edit(codeValuesOf(code))}
            actions={[
              {
                icon: 'delete-forever',
                label: joined(' ', 'Delete', code.pdc_name),
                onPress: () => askToDelete(code.pdc_id),
              },
            ]}
          />
        )}
        emptyText="No discount codes available!"
        contentStyle={CARD_LIST}
        endSpace={normalize(80)}
      />
      <FloatingAdd label="Add discount code" onAddClick={() => edit(NEW_CODE)} />
      <DiscountCodeSheet form={form} visible={isEditing} onClose={() => setEditing(false)} onSaved={showSaved} />
    </Screen>
  );
}
