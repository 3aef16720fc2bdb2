import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClientBottomSearch } from '@/components/clients/ClientBottomSearch';
import { CheckBox, EmailInput, FormInput, Label, SHEET_GONE, useField, useForm } from '@/components/ui';
import { Color, type Id, isOn, size } from '@/constants';
import { Actions, useSave } from '@/store';
import type { ClientRecord } from '@/store/clients/types';
import { AftercareSheet } from './AftercareSheet';

type Props = {
  /** The template to send. The sheet is open while there is one. */
  templateId?: Id;
  onClose: () => void;
};

/** The form and the client search take turns, each waiting until the other has slid away. */
type Step = 'form' | 'toSearch' | 'search' | 'toForm';
const AFTER_WAITING: Partial<Record<Step, Step>> = { toSearch: 'search', toForm: 'form' };

const NO_CLIENT = { client_id: 0 as Id, client_name: '', client_email: '' };

export function ForwardSheet({ templateId, onClose }: Props) {
  const form = useForm(NO_CLIENT);
  const [clientId] = useField(form, 'client_id');
  const [isExisting, setExisting] = useState(true);
  const [step, setStep] = useState<Step>('form');
  const forward = useSave(Actions.aftercareTemplateForwardWatcher);

  useEffect(() => {
    const next = AFTER_WAITING[step];
    if (!next) return;
    const timer = setTimeout(() => setStep(next), SHEET_GONE);
    return () => clearTimeout(timer);
  }, [step]);

  function close() {
    form.set(NO_CLIENT);
    setExisting(true);
    onClose();
  }

  function switchExisting() {
    // Who was typed in is a new client anyway.
    if (isExisting && isOn(clientId)) form.set(NO_CLIENT);
    setExisting(!isExisting);
  }

  const takeClient = (client: ClientRecord) =>
    form.set({
      client_id: client.cl_dt_id,
      client_name: client.cl_dt_name ?? '',
      client_email: client.cl_dt_email ?? '',
    });

  return (
    <>
      <AftercareSheet
        title="Forward Template"
        visible={templateId !== undefined && step === 'form'}
        action="SEND"
        onSubmit={() => templateId !== undefined && forward({ template_id: templateId, ...form.read() }, close)}
        onClose={close}
      >
        <Label color={Color.GREY} fontSize={size(14, 22)}>
          Send after care document directly to you client, without filling the consent form.
        </Label>
        <CheckBox
          rightText="Existing Client"
          rightTextStyle={styles.existing}
          checkBoxColor={Color.PRIMARY}
          imageStyle={styles.box}
          isChecked={isExisting}
          onClick={switchExisting}
        />
        {isExisting && (
          <FormInput
            form={form}
            name="client_name"
            label="Search Client"
            iconName="search"
            editable={false}
            onPress={() => setStep('toSearch')}
          />
        )}
        <FormInput form={form} name="client_name" label="Name" next="client_email" editable={!isExisting} />
        <EmailInput form={form} name="client_email" label="Enter Email" editable={!isExisting} />
      </AftercareSheet>
      <ClientBottomSearch
        visible={step === 'search'}
        selectedItem={clientId}
        onDoneSelect={takeClient}
        // It reports its closing twice.
        onDismiss={() => setStep((now) => (now === 'search' ? 'toForm' : now))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  existing: { color: Color.DARK_GREY, fontSize: size(15, 24) },
  box: { width: size(24, 36) },
});
