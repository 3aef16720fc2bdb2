import { offerSetUp } from '@/components/treatments/offerSetUp';
import { USER_TYPE } from '@/constants';
import { Actions, dispatch, store, usePickList } from '@/store';
import { hasRole } from '@/store/accounts/user';
import { colorSource, reminderSource } from '@/store/calendar/pickSources';
import { aftercareSource, clinicSource, templateSource } from '@/store/practice/pickSources';
import { useFieldsData } from '@/store/practice/useFieldsData';
import { connectedPrescriberSource } from '@/store/prescribers/pickSources';
import { titled } from '@/store/usePickList';

/** The choices of the three editors. They load once and last as long as the screen. */
export function useEditorLists() {
  const clinics = usePickList(clinicSource, {
    query: { 'has-no-clinic-treatments': true },
    onLoaded: (_, answer) => offerSetUp(answer),
  });
  const templates = usePickList({
    ...templateSource,
    emptyText: 'Please activate consent forms from manage consent form',
  });
  const aftercares = usePickList({ ...aftercareSource, emptyText: 'You have not created any aftercare!' });
  const prescribers = usePickList({
    request: connectedPrescriberSource.request,
    query: connectedPrescriberSource.query,
    // A booking names the prescriber, not the connection.
    itemsOf: (data) => titled(data.elements, 'prescriber_id', 'name'),
    emptyText: 'You have not connected with any prescribers!',
  });
  const reminders = usePickList(reminderSource);
  const colors = usePickList(colorSource);
  const customisation = useFieldsData();

  function loadPrescribers() {
    const user = store.getState().profileReducer.data;
    if (hasRole(user, USER_TYPE.NON_PRESCRIBER) && !prescribers.isLoaded) prescribers.load();
  }

  /** Asks for what has not arrived. */
  function loadMissing() {
    for (const list of [clinics, templates, aftercares, customisation, reminders, colors])
      if (!list.isLoaded) list.load();
    if (store.getState().profileReducer.data) loadPrescribers();
    else dispatch(Actions.getProfileWatcher({}, loadPrescribers));
  }

  return { clinics, templates, aftercares, prescribers, reminders, colors, loadMissing };
}
