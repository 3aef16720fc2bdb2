import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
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
} from '@/components/ui';
import type { Id } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { wasAbandoned } from '@/services/envelope';
import { Actions, type Choice, dispatch, usePickList, useSave } from '@/store';
import { groupCandidateSource } from '@/store/chat/pickSources';
import { groupChecks, type GroupValues, IN_BANNER } from './groupChecks';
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
  const candidates = usePickList(groupCandidateSource);
  const save = useSave(Actions.createUserGroupsWatcher);
  const [, , membersError] = useField(form, 'members');
  const membersPlace = useFieldPlace(form, 'members');
  const [hasFailed, setFailed] = useState(false);
  const roomHeight = useRef(0);

  function load() {
    candidates.load();
    if (elementId === undefined) return;
    dispatch(
      Actions.getUserGroupWatcher(
        { elementId, 'dont-provide-users': true },
        ({ data }) => {
          form.fill({ name: data?.group?.ug_name ?? '' });
          setFailed(false);
          members.load?.();
        },
        (failure) => setFailed(!wasAbandoned(failure) && !form.isFilled()),
      ),
    );
  }

  const askToRemove = (member: Choice) =>
    askYesOrNo('Warning', 'Are you sure you want to remove this user from the group?', () => members.remove(member));

  function submit() {
    if (!form.passes(groupChecks(members.count), IN_BANNER)) return;
    const group_name = form.read().name;
    members.withAllIds((selected_users) =>
      save({ 'request-from': 'app', group_name, selected_users, elementId }, () => closeTo(Routes.USER_GROUPS)),
    );
  }

  return (
    <Screen load={load} hasFailed={hasFailed || members.hasFailed}>
      <ScrollArea
        contentContainerStyle={styles.content}
        onEndReached={members.loadMore}
        // Members that all fit leave nothing to scroll.
        onLayout={({ nativeEvent }) => void (roomHeight.current = nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => height <= roomHeight.current && members.loadMore?.()}
      >
        <FormPage action="SAVE" onSubmit={submit}>
          <FormInput form={form} name="name" label="Group Name" />
          <MultiSelectView<Choice>
            ref={membersPlace}
            error={membersError}
            label="Select Practitioners"
            title="Select Practitioners"
            showNoValue
            items={candidates.items}
            noItemsMessage={candidates.emptyText}
            hasFailed={candidates.hasFailed}
            onLoadData={candidates.loadThen}
            onOpen={members.loadAll}
            loadingDynamicData={candidates.isLoadingMore}
            onEndReached={candidates.loadMore}
            selectedItems={members.shown}
            onDoneSelect={members.change}
          />
          <Chips items={members.shown} textOf={(member) => member.title} onRemove={askToRemove} />
        </FormPage>
      </ScrollArea>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
