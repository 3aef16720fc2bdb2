import { useState } from 'react';
import Svg, { Path } from 'react-native-svg';
import { FloatingAdd, PagedList, Screen, SearchField, SwitchCard, takeStored, useForm } from '@/components/ui';
import { Color, normalize, sameId, showMessage } from '@/constants';
import { holdScreen } from '@/services/hold';
import { Actions, usePagedList, useSave } from '@/store';
import type { AftercareTemplateRecord } from '@/store/practice/templateTypes';
import { type AftercareDraft, draftOf, NEW_DRAFT, saveBodyOf } from './aftercareDraft';
import { AftercareEditor } from './AftercareEditor';
import { ForwardSheet } from './ForwardSheet';

export function AftercareTemplate() {
  const [search, setSearch] = useState('');
  const [forwardedId, setForwardedId] = useState<number>();
  const [isEditing, setEditing] = useState(false);
  const draft = useForm(NEW_DRAFT);
  const save = useSave(Actions.aftercareTemplateSaveWatcher);
  const list = usePagedList({
    request: Actions.aftercareTemplateListingWatcher,
    query: { search, sortBy: 'aftcr_dc_name', sortOrder: 'ASC' },
    pageOf: (reply) => reply.data,
    idOf: (template) => template.aftcr_dc_id,
  });

  const replaceRows = (id: number, saved: AftercareTemplateRecord) =>
    list.patch((row) => (sameId(row.aftcr_dc_id, id) || sameId(row.aftcr_dc_parent_id, id) ? saved : row));

  /** A save sends the whole template, so it starts from what another device has made of that. */
  async function withLatest(id: number, change: (latest: AftercareTemplateRecord) => void) {
    const latest = await list.findRow(id);
    if (latest) return change(latest);
    if (latest === undefined) return;
    showMessage('warn', '', 'Not saved: this template is no longer listed. It may have been deleted elsewhere.');
    list.reload();
  }

  const switchRow = (id: number, isShown: boolean) =>
    withLatest(id, (template) => {
      const show = (shown: AftercareTemplateRecord) => list.patch((row) => (row.aftcr_dc_id === id ? shown : row));
      show({ ...template, aftcr_dc_status: isShown ? 'active' : 'hidden' });
      save(
        saveBodyOf({ ...draftOf(template), isShown }),
        ({ data }) => replaceRows(id, data.element),
        () => show(template),
      );
    });

  function openEditor(values: AftercareDraft) {
    draft.set(values);
    draft.noteSaved();
    draft.clearErrors();
    setEditing(true);
  }

  const sendDraft = () =>
    save(saveBodyOf(draft.read()), ({ data }) => {
      const { id } = draft.read();
      setEditing(false);
      // At once, as the reload may be slow or fail, and a row opens with what it holds.
      if (id) replaceRows(id, data.element);
      list.reload();
    });

  function saveDraft() {
    const { id } = draft.read();
    if (!id) return sendDraft();
    void holdScreen(withLatest(id, (latest) => takeStored(draft, draftOf(latest)) && sendDraft()));
  }

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader && !isEditing && forwardedId === undefined}>
      <SearchField label="Search Aftercare Template" onSearch={setSearch} />
      <PagedList
        list={list}
        renderRow={(template) => (
          <SwitchCard
            name={template.aftcr_dc_name}
            isActive={template.aftcr_dc_status === 'active'}
            onOpen={() => openEditor(draftOf(template))}
            action={{ icon: 'forward-to-inbox', label: 'Forward', onPress: () => setForwardedId(template.aftcr_dc_id) }}
            onSwitch={(isShown) => void holdScreen(switchRow(template.aftcr_dc_id, isShown))}
            background={<Waves />}
          />
        )}
        emptyText="No aftercare available!"
        endSpace={normalize(80)}
      />
      <FloatingAdd label="Add aftercare template" onAddClick={() => openEditor(NEW_DRAFT)} />
      <AftercareEditor form={draft} visible={isEditing} onSave={saveDraft} onClose={() => setEditing(false)} />
      <ForwardSheet templateId={forwardedId} onClose={() => setForwardedId(undefined)} />
    </Screen>
  );
}

const Waves = () => (
  <Svg aria-hidden width="100%" height="100%" viewBox="0 0 100 20" preserveAspectRatio="none">
    <Path d="M35 20C60 20 65 3 100 1V20Z" fill={Color.PRIMARY} opacity={0.04} />
    <Path d="M55 20C75 19 80 10 100 9V20Z" fill={Color.PRIMARY} opacity={0.05} />
  </Svg>
);
