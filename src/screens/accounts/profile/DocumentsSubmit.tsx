/*
 * Collects what is needed to verify a user: a registration number or a qualification, and proof of
 * identity. The profile is loaded in the background and merged into a form that can already be
 * filled in, so typing and loading may overlap. Submitting checks the form, and then either sends
 * at once or waits for the profile, depending on whether a number has been entered.
 */
import { StyleSheet, View } from 'react-native';
import {
  DocumentSlot,
  FileType,
  FormField,
  FormPage,
  InputText,
  Label,
  ReviewStatus,
  Screen,
  useField,
  useForm,
} from '@/components/ui';
import { Color, size } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { Actions, useSave } from '@/store';
import { useFreshProfile } from '@/store/accounts/useFreshProfile';
import { documentsChecks, documentsRequestOf, NO_DOCUMENTS, WHAT_IS_NEEDED, withStored } from './documentsForm';

const NUMBER_LABEL = 'Add GMC, GDC, NMC or GPHC or other if registered';
const ANY_FILE = [FileType.ANY];

export function DocumentsSubmit() {
  const form = useForm(NO_DOCUMENTS);
  // The setter is skipped because the input writes two fields at once: editing the number also
  // clears `registrationStatus`, as the status shown belongs to the number that was stored.
  const [registrationNo, , numberError] = useField(form, 'registrationNo');
  const [registrationStatus] = useField(form, 'registrationStatus');
  const [qualification, setQualification] = useField(form, 'qualification');
  const [identity, setIdentity] = useField(form, 'identity');
  // `form.read()` is called when the profile arrives, so the merge starts from what the user has
  // entered by then and not from the empty form.
  const { load, isLoaded, saveOnceLoaded } = useFreshProfile((user) => form.set(withStored(form.read(), user)));
  const save = useSave(Actions.updateDocumentDataWatcher);

  const submit = () => {
    if (!form.passes(documentsChecks, { banner: 'ERROR' })) return;
    // The form is read inside `send`, not before it. When sending has to wait for the profile, the
    // request therefore includes the values that the load has merged in.
    const send = () => save(documentsRequestOf(form.read()), goBack);
    // An empty field must not wipe out a stored number that the user has never seen.
    if (registrationNo) send();
    else saveOnceLoaded(send);
  };

  const note = (
    <Label bolder align="center" color={Color.GREY} fontSize={size(12, 18)}>
      {WHAT_IS_NEEDED}
    </Label>
  );

  return (
    <Screen scrolls load={load} isFresh={isLoaded}>
      <FormPage action="Get Verified" onSubmit={submit} below={note}>
        <View style={styles.questions}>
          <View style={styles.number}>
            <Label aria-hidden bolder color={Color.DARK_GREY} fontSize={size(15, 24)}>
              {NUMBER_LABEL}
            </Label>
            <InputText
              aria-label={NUMBER_LABEL}
              autoCorrect={false}
              fontSize={size(14, 24)}
              value={registrationNo}
              error={numberError}
              onChangeText={(text) => form.set({ registrationNo: text, registrationStatus: '' })}
            />
            <ReviewStatus status={registrationStatus} />
          </View>
          <DocumentSlot
            look="field"
            label="Upload supporting qualifications if no registered number"
            types={ANY_FILE}
            value={qualification}
            onChange={setQualification}
          />
          <FormField form={form} name="identity">
            <DocumentSlot
              look="field"
              label="Upload ID, Passport or Driving license"
              types={ANY_FILE}
              value={identity}
              onChange={setIdentity}
            />
          </FormField>
        </View>
      </FormPage>
    </Screen>
  );
}

const styles = StyleSheet.create({ questions: { gap: size(22, 36) }, number: { gap: size(4, 8) } });
