import { useEffect, useEffectEvent, useRef } from 'react';
import { type MergeRules, useForm, useStored } from '@/components/ui';
import { useIsOnTop } from '@/navigation/hooks';
import { Actions } from '@/store';
import type { CalendarRecordDetails } from '@/store/calendar/types';
import type { EditorProps } from './entryValues';

/**
 * The form of an editor. A stored entry opens as it was just loaded, and takes what changes elsewhere meanwhile. What
 * the lists decide, such as an only clinic, follows lists that arrive late.
 */
export function useEditorForm<Values extends object>(
  { lists, stored }: EditorProps,
  valuesOf: (stored?: CalendarRecordDetails) => Values,
  rules?: MergeRules<Values>,
) {
  const form = useForm(valuesOf(), stored && valuesOf(stored));
  const { load, saveCurrent } = useStored(form, {
    request: Actions.calendarRecordDetailsWatcher,
    payload: { elementId: stored?.cld_rc_id ?? 0, 'request-from': 'app' },
    valuesOf: ({ data }) => (data?.element ? valuesOf({ ...stored, ...data.element }) : undefined),
    rules,
    isNew: !stored,
  });

  const isOnTop = useIsOnTop();
  const areWhole = lists.clinics.isWhole && lists.colors.isWhole;
  const isOpening = useRef(true);
  const renew = useEffectEvent(() => (stored ? load() : form.fill(valuesOf())));
  useEffect(() => {
    if (isOnTop && !isOpening.current) renew();
    isOpening.current = false;
  }, [isOnTop, areWhole]);

  return { form, saveCurrent };
}
