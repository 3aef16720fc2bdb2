import { StyleSheet, View } from 'react-native';
import {
  chooseFile,
  cut,
  FileChooserView,
  FileType,
  FormInput,
  FormPage,
  IconButton,
  NoteBox,
  PickOne,
  Screen,
  useField,
  useForm,
} from '@/components/ui';
import { size } from '@/constants';
import { Actions, usePickList, useSave } from '@/store';
import { userGroupSource } from '@/store/chat/pickSources';
import { emailChecks, type EmailValues, IN_BANNER } from './groupChecks';

const BLANK: EmailValues = { groupId: null, subject: '', message: '', file: undefined };

const ATTACHABLE = [
  FileType.IMAGE,
  FileType.PDF,
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'text/csv',
  // Android's name for CSV.
  'text/comma-separated-values',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
];

export function SendUserGroupEmail() {
  const form = useForm(BLANK);
  const [file, setFile] = useField(form, 'file');
  const groups = usePickList(userGroupSource);
  const send = useSave(Actions.sendUserGroupEmailWatcher);

  function submit() {
    if (!form.passes(emailChecks, IN_BANNER)) return;
    const { groupId, subject, message } = form.read();
    send({ 'request-from': 'app', group: groupId!, subject, message, 'attachment-file': file }, () => form.set(BLANK));
  }

  return (
    <Screen scrolls>
      <FormPage action="SEND" onSubmit={submit}>
        <PickOne form={form} name="groupId" list={groups} label="Select Group" loadsOnOpening />
        <FormInput form={form} name="subject" label="Subject" next="message" />
        <NoteBox>Note: You can add the text between * * for bold text, ^ ^ for italic and _ _ for undersccore.</NoteBox>
        <FormInput form={form} name="message" label="Message" multiline noReturnKey height={size(150, 240)} />
        <View style={styles.fileRow}>
          <FileChooserView
            fileName={file && cut(file.name, 20)}
            onPress={() => chooseFile({ types: ATTACHABLE, onPicked: setFile })}
            style={styles.chooser}
          />
          {file && (
            <IconButton name="cancel" label="Remove file" size={size(24, 36)} onPress={() => setFile(undefined)} />
          )}
        </View>
      </FormPage>
    </Screen>
  );
}

const styles = StyleSheet.create({ fileRow: { flexDirection: 'row', alignItems: 'center' }, chooser: { flex: 1 } });
