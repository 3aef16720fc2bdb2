/*
 * Holds the search text, the filter and the filter sheet's visibility, and builds the paged list
 * from them. Screens call load on focus, pass setSearch to their search field and spread
 * filterSheet into the modal.
 */
import { useState } from 'react';
import { sameId } from '@/constants';
import { useHeaderAction, useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, usePagedList } from '@/store';
import type { FilledConsentFormQuery } from '@/store/consentForms/types';
import { type FormFilter, NO_FILTER } from './ConsentFormFilterModal';

export const NEWEST_FIRST = { sortBy: 'created_at', sortOrder: 'DESC' } as const;

/** The practitioner's own forms, by search and filter. `filterSheet` is for the `ConsentFormFilterModal`. */
export function useOwnForms(kind?: Pick<FilledConsentFormQuery, 'data-type' | 'sortBy' | 'sortOrder'>) {
  const { refreshList } = useParams(Routes.CONSENT_FORMS);
  const [search, setSearch] = useState('');
  const [filter, setFilter] = useState(NO_FILTER);
  const [isFiltering, setFiltering] = useState(false);
  // The name matches the route param from which the header's filter button takes its onPress.
  useHeaderAction('showFiltersModal', () => setFiltering(true));

  // The clinic key is left out altogether when no clinic is chosen, while the two dates are passed
  // on as the filter holds them.
  const list = usePagedList({
    request: Actions.getFilledConsentFormsWatcher,
    query: {
      'request-from': 'app-filled-consent-forms',
      'from-date': filter.from_date,
      'to-date': filter.to_date,
      search,
      ...kind,
      ...(filter.clinic && { clinic: filter.clinic.cln_id }),
    },
    pageOf: (reply) => reply.data,
    idOf: (form) => form.id,
  });

  /** For each focus. Rows that are there stay as they are, unless a client has filled in a form. */
  function load() {
    // Fresh rows are kept unless the route carries refreshList, and then the clinics are not
    // requested again either.
    if (list.isFresh && !refreshList) return;
    list.reload();
    dispatch(Actions.allClinicWatcher({}));
  }

  // Saving the same filter again leaves the query as it was, so the reload has to be asked for
  // here.
  function apply(next: FormFilter) {
    setFiltering(false);
    setFilter(next);
    // Another filter loads by itself.
    if (isSame(next, filter)) list.reload();
  }

  const close = () => setFiltering(false);
  return {
    list,
    load,
    setSearch,
    filterSheet: { ...filter, title: 'Filters', visible: isFiltering, onClose: close, onSave: apply },
  };
}

/**
 * No clinic counts as 0 on both sides, so two filters without a clinic and with equal dates are
 * the same.
 */
const isSame = (one: FormFilter, other: FormFilter) =>
  one.from_date === other.from_date &&
  one.to_date === other.to_date &&
  sameId(one.clinic?.cln_id ?? 0, other.clinic?.cln_id ?? 0);
