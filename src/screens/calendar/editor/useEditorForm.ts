import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from '@/components/ui';
import type { EditorLists } from './entryValues';

/** The form of an editor. What its lists decide, such as an only clinic, follows lists that arrive late. */
export function useEditorForm<Values extends object>(lists: EditorLists, valuesOf: () => Values) {
  const form = useForm(valuesOf());
  const areWhole = lists.clinics.isWhole && lists.colors.isWhole;
  const [wereWhole] = useState(areWhole);
  const fill = useEffectEvent(() => form.fill(valuesOf()));
  useEffect(() => {
    if (areWhole && !wereWhole) fill();
  }, [areWhole, wereWhole]);
  return form;
}
