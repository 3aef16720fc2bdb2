import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, type Form, InputText, useField } from '@/components/ui';
import { Color, type Id, isOn, sameId, size } from '@/constants';
import type { ClientRecord } from '@/store/clients/types';
import { ClientBottomSearch } from './ClientBottomSearch';
import { clientValuesOf, nameOf } from './clientValues';
import type { ClientForm } from './sameClient';

/** Sets those of the client's fields that the form has, and takes their messages away. */
function fill<Values extends ClientForm>(form: Form<Values>, client?: ClientRecord) {
  const values = clientValuesOf(client);
  const fields = Object.entries({ ...values, namedClient: values }).filter(([name]) => name in form.read());
  form.set(Object.fromEntries(fields) as Partial<Values>);
  for (const [name] of fields) form.setError(name as keyof Values, '');
}

type SearchProps<Values extends object> = {
  form: Form<Values>;
  /** What the field shows, when that is not the name in the form. */
  text?: string;
  /** Follows a pick; the form is filled already. */
  onPicked?: (client: ClientRecord) => void;
  /**
   * Stands before the form turns to a picked client, or to a new one as the box is unticked. It calls `turn` once it
   * has cleared up what was entered for the last one (`askIfMeantFor`). It may be the same client, picked again.
   */
  beforeTurn?: (turn: () => void, client?: ClientRecord) => void;
};

/** The field "Search Client" with its sheet. A pick fills the form's fields of `clientValuesOf`. */
export function SearchClient<Values extends ClientForm>({
  form,
  text,
  onPicked,
  beforeTurn = (turn) => turn(),
}: SearchProps<Values>) {
  const [clientId] = useField(form, 'clientId');
  const name = useSyncExternalStore(form.values.subscribe, () => nameOf(form.read()));
  const [isSearching, setSearching] = useState(false);

  function take(client: ClientRecord) {
    fill(form, client);
    onPicked?.(client);
  }

  return (
    <>
      <InputText
        label="Search Client"
        value={text ?? name}
        editable={false}
        iconName="search"
        fontSize={size(14, 24)}
        iconSize={size(25, 40)}
        onPress={() => setSearching(true)}
      />
      <ClientBottomSearch
        visible={isSearching}
        selectedItem={clientId}
        onDoneSelect={(client) => beforeTurn(() => take(client), client)}
        onDismiss={() => setSearching(false)}
      />
    </>
  );
}

type Props<Values extends object> = SearchProps<Values> & {
  /** The box cannot be changed. */
  disabled?: boolean;
  /** The client is settled, so there is none to search for. */
  hidesSearch?: boolean;
  /** Follows a tap on the box; the form is changed already. */
  onToggled?: (isExisting: boolean) => void;
};

/** The box "Existing Client", and "Search Client" while it is ticked. Unticking empties the fields of whoever was picked. */
export function ExistingClient<Values extends ClientForm & { isExisting: boolean }>({
  disabled,
  hidesSearch,
  onToggled,
  ...search
}: Props<Values>) {
  const { form, beforeTurn } = search;
  const [isExisting, setExisting] = useField(form, 'isExisting');

  /** The client as the box was ticked: one who was handed in, when they are known. */
  const [tickedFor, setTickedFor] = useState<Id>();

  /** Ticked by mistake, the box has changed nothing. A settled client has no other way out. */
  function isPicked() {
    const { clientId } = form.read();
    return isOn(clientId) && (!!hidesSearch || !sameId(clientId, tickedFor));
  }

  function toggle() {
    setExisting(!isExisting);
    if (!isExisting) setTickedFor(form.read().clientId);
    if (isExisting && isPicked()) fill(form);
    onToggled?.(!isExisting);
  }

  return (
    <View style={styles.block}>
      <CheckBox
        rightText="Existing Client"
        rightTextStyle={styles.text}
        checkBoxColor={disabled ? Color.GREY : Color.PRIMARY}
        isChecked={isExisting}
        disabled={disabled}
        onClick={() => (isExisting && beforeTurn && isPicked() ? beforeTurn(toggle) : toggle())}
      />
      {isExisting && !hidesSearch && <SearchClient {...search} />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: size(8, 14) }, text: { fontSize: size(15, 24) } });
