import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ChoiceSheet, TypingHeading } from '@/components/ui';
import { type Id, sameId } from '@/constants';
import { listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import type { ClientListQuery, ClientRecord } from '@/store/clients/types';

type Props = {
  /** Each showing loads the list. */
  visible: boolean;
  /** The id of the screen's current client. */
  selectedItem?: Id | null;
  /** Asks for the clients of a promotional e-mail. */
  emails?: boolean;
  /** Asks for the clients of a promotional text message; wins over `emails`. */
  number?: boolean;
  /** Called on closing with the client tapped last, also when that is the current one. */
  onDoneSelect: (client: ClientRecord) => void;
  /** Turn `visible` off here. It is called again when the sheet is out of sight. */
  onDismiss: () => void;
  style?: StyleProp<ViewStyle>;
};

const TITLE = 'Select Client';
const NO_CLIENT = 'No client found!';

const nameOf = (client: ClientRecord) => client.cl_dt_name ?? '';

function queryOf({ emails, number }: Pick<Props, 'emails' | 'number'>): ClientListQuery {
  if (number) return { limit: -1, 'request-for': 'promotional-message' };
  return emails ? { limit: -1, 'request-for': 'promotional-email' } : { limit: -1 };
}

/** The sheet for picking one of the practitioner's clients. */
export function ClientBottomSearch({ visible, selectedItem, emails, number, onDoneSelect, onDismiss, style }: Props) {
  const [clients, setClients] = useState<ClientRecord[]>([]);
  const [status, setStatus] = useState<'waiting' | 'arrived' | 'failed'>('waiting');
  const [tapped, setTapped] = useState<ClientRecord>();
  const markedId = tapped?.cl_dt_id ?? selectedItem;

  function load() {
    dispatch(
      Actions.getClientListWatcher(
        queryOf({ emails, number }),
        ({ data }) => {
          setClients(listOf(data).elements);
          setStatus('arrived');
        },
        // The last list that arrived then stands in. An abandoned request leaves the waiting to its successor.
        (failure) => wasAbandoned(failure) || setStatus('failed'),
      ),
    );
  }
  const onShown = useEffectEvent(load);
  useEffect(() => {
    if (visible) onShown();
  }, [visible]);

  function retry() {
    setStatus('waiting');
    load();
  }

  function dismiss() {
    setTapped(undefined);
    if (tapped) onDoneSelect(tapped);
    onDismiss();
  }

  function onHidden() {
    setStatus('waiting');
    dismiss();
  }

  return (
    <ChoiceSheet
      isTall
      title={TITLE}
      heading={<TypingHeading title={TITLE} onPress={dismiss} />}
      visible={visible}
      onClose={dismiss}
      onHidden={onHidden}
      style={style}
      items={status === 'waiting' ? [] : clients}
      isLoading={status === 'waiting'}
      onRetry={status === 'failed' ? retry : undefined}
      textOf={nameOf}
      search={{ noMatchText: NO_CLIENT }}
      emptyText={NO_CLIENT}
      isMarked={(client) => sameId(client.cl_dt_id, markedId)}
      onPick={setTapped}
    />
  );
}
