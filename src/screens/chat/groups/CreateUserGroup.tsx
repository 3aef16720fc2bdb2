import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Chips,
  type Form,
  FormInput,
  FormPage,
  MultiSelectView,
  Screen,
  ScrollArea,
  useField,
  useFieldPlace,
  useForm,
  useStored,
} from '@/components/ui';
import type { Id } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, type Choice, useSave } from '@/store';
import { groupChecks, type GroupValues, IN_BANNER } from './groupChecks';
import { useCandidates } from './useCandidates';
import { type Members, useNewMembers, useStoredMembers } from './useMembers';

const BLANK: GroupValues = { name: '', members: [] };

export function CreateUserGroup() {
  const { elementId } = useParams(Routes.CREATE_USER_GROUP);
  return elementId === undefined ? <NewGroup /> : <StoredGroup key={elementId} elementId={elementId} />;
}

function NewGroup() {
  const form = useForm(BLANK);
  return <Editor form={form} members={useNewMembers(form)} />;
}

function StoredGroup({ elementId }: { elementId: Id }) {
  const form = useForm(BLANK);
  return <Editor form={form} members={useStoredMembers(elementId)} elementId={elementId} />;
}

function Editor({ form, members, elementId }: { form: Form<GroupValues>; members: Members; elementId?: Id }) {
  const candidates = useCandidates();
  const save = useSave(Actions.createUserGroupsWatcher);
  const [, , membersError] = useField(form, 'members');
  const membersPlace = useFieldPlace(form, 'members');
  const roomHeight = useRef(0);

  const passes = (memberCount = members.count) => form.passes(groupChecks(memberCount), IN_BANNER);
  const stored = useStored(form, {
    request: Actions.getUserGroupWatcher,
    payload: { elementId: elementId ?? 0, 'dont-provide-users': true },
    valuesOf: ({ data }) => data?.group && { name: data.group.ug_name ?? '' },
    isNew: elementId === undefined,
    passes,
  });

  async function load() {
    candidates.reload();
    await stored.load();
    if (form.isFilled()) members.load?.();
  }

  const askToRemove = (member: Choice) =>
    askYesOrNo('Warning', 'Are you sure you want to remove this user from the group?', () => members.remove(member));

  function saveWith(selected_users: Id[]) {
    if (!passes(selected_users.length)) return;
    const group_name = form.read().name;
    save({ 'request-from': 'app', group_name, selected_users, elementId }, () => closeTo(Routes.USER_GROUPS));
  }

  const submit = () => stored.saveCurrent(() => members.withAllIds(saveWith));

  return (
    <Screen load={load} hasFailed={stored.hasFailed || members.hasFailed}>
      <ScrollArea
        contentContainerStyle={styles.content}
        onEndReached={members.loadMore}
        onLayout={({ nativeEvent }) => void (roomHeight.current = nativeEvent.layout.height)}
      >
        <FormPage action="SAVE" onSubmit={submit}>
          <FormInput form={form} name="name" label="Group Name" />
          <MultiSelectView<Choice>
            ref={membersPlace}
            error={membersError}
            label="Select Practitioners"
            title="Select Practitioners"
            showNoValue
            {...candidates.field}
            onOpen={members.loadAll}
            selectedItems={members.shown}
            onDoneSelect={members.change}
          />
          <View
            // Members that all fit leave nothing to scroll.
            onLayout={({ nativeEvent: { layout } }) =>
              layout.y + layout.height < roomHeight.current && members.loadMore?.()
            }
          >
            <Chips items={members.shown} textOf={(member) => member.title} onRemove={askToRemove} />
          </View>
        </FormPage>
      </ScrollArea>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
