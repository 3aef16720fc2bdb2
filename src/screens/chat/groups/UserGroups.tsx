import { StyleSheet, View } from 'react-native';
import { Card, FormButton, IconButton, Label, NoteBox, PagedList, Ripple, Screen } from '@/components/ui';
import { Color, type Id, joined, known, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, useSave } from '@/store';
import type { UserGroupRecord } from '@/store/chat/types';

const openEditor = (elementId?: Id) => openRoute(Routes.CREATE_USER_GROUP, { elementId });

/** A prescriber's groups of practitioners. */
export function UserGroups() {
  const deleteGroup = useSave(Actions.deleteUserGroupWatcher);
  const list = usePagedList({
    request: Actions.getUserGroupsWatcher,
    query: { search: '' },
    pageOf: (reply) => reply.data,
    idOf: (group) => group.ug_id,
  });

  const askToDelete = (elementId: Id) =>
    askYesOrNo('Warning', 'Are you sure you want to remove this group?', () => deleteGroup({ elementId }, list.reload));

  const renderRow = ({ ug_id, ug_name, users_count }: UserGroupRecord) => (
    <Card>
      <Ripple onPress={() => openEditor(ug_id)} style={styles.group}>
        <Label doubleLine bolder color={Color.DARK_GREY} fontSize={size(16, 25)} style={styles.name}>
          {ug_name}
        </Label>
        <Label color={Color.GREY} fontSize={size(14, 22)}>{known`( ${users_count} )`}</Label>
      </Ripple>
      <IconButton
        name="delete-outline"
        label={joined(' ', 'Delete', ug_name)}
        size={size(24, 36)}
        onPress={() => askToDelete(ug_id)}
        style={styles.delete}
      />
    </Card>
  );

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <View style={styles.top}>
        <NoteBox>
          Create groups and send mass emails to your contacts letting them know about offers and any other notices.
        </NoteBox>
        <View style={styles.buttons}>
          <FormButton {...BUTTON} outlined click={() => openRoute(Routes.SEND_USER_GROUP_EMAIL)}>
            Send Email
          </FormButton>
          <FormButton {...BUTTON} outlined click={() => openRoute(Routes.SEND_USER_GROUP_MESSAGE)}>
            Send Text Message
          </FormButton>
          <FormButton {...BUTTON} click={() => openEditor()}>
            Create Group
          </FormButton>
        </View>
      </View>
      <PagedList list={list} renderRow={renderRow} emptyText="No groups created yet!" endSpace={size(100, 140)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  top: { gap: size(12, 20), padding: size(12, 20) },
  buttons: { flexDirection: 'row', gap: size(8, 14) },
  button: { flex: 1 },
  buttonText: { fontFamily: 'ProductSans-Bold', fontSize: size(13, 21) },
  group: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: size(18, 28),
    borderRadius: size(12, 18),
  },
  name: { flexShrink: 1 },
  delete: { paddingHorizontal: size(14, 24) },
});

const BUTTON = { style: styles.button, labelStyle: styles.buttonText };
