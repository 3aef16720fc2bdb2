import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label, PagedList } from '@/components/ui';
import { size } from '@/constants';
import { Actions, usePagedList } from '@/store';
import { Example } from './Example';

/** Lists the templates of whoever is signed in. */
export function Lists() {
  const [letter, setLetter] = useState('');
  const list = usePagedList({
    request: Actions.getConsentFormListWatcher,
    query: { search: letter },
    pageOf: (reply) => reply.data,
    idOf: (template) => template.con_frm_id,
  });
  const load = useEffectEvent(list.reload);
  useEffect(() => load(), []);

  const shared = {
    list,
    emptyText: 'Nothing here',
    renderRow: (template: (typeof list.rows)[number]) => <Label style={styles.row}>{template.con_frm_name}</Label>,
  };
  return (
    <>
      <Example title="With letters">
        <View style={styles.tall}>
          <PagedList {...shared} letters={{ nameOf: (row) => row.con_frm_name, chosen: letter, onChoose: setLetter }} />
        </View>
      </Example>
      <Example title="Turned over">
        <View style={styles.low}>
          <PagedList {...shared} inverted />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ row: { padding: size(16, 28) }, tall: { height: 440 }, low: { height: 220 } });
