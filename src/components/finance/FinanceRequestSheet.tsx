import { ExistingClient } from '@/components/clients/ExistingClient';
import { onceSameClient } from '@/components/clients/sameClient';
import { ClinicField, TreatmentsField } from '@/components/treatments/ClinicTreatmentFields';
import { useClinicTreatments } from '@/components/treatments/useClinicTreatments';
import { EmailInput, FormButton, FormField, FormInput, Label, Sheet, useForm } from '@/components/ui';
import { Color, size } from '@/constants';
import type { FinanceRequest } from '@/store/finance/types';
import { clinicSource, treatmentSource } from '@/store/practice/pickSources';
import { EMPTY_REQUEST, requestChecks, type RequestKind } from './financeRequest';

type Props = {
  kind: RequestKind;
  visible: boolean;
  onClose: () => void;
  /** The checks have passed. Close the sheet once the server has accepted. */
  onSend: (request: FinanceRequest, client: { name: string; email: string }) => void;
};

const TITLES = { link: 'Forward Link To Client', direct: 'Send to Client' };

/** Asks who is to be offered finance, and for what. It opens empty each time. */
export function FinanceRequestSheet({ kind, visible, onClose, onSend }: Props) {
  return (
    <Sheet scrolls showsLoader title={TITLES[kind]} visible={visible} onClose={onClose}>
      {kind === 'link' && (
        <Label color={Color.GREY} fontSize={size(14, 22)}>
          Forward the below details to your client and they will receive an email to go through the process
        </Label>
      )}
      <Fields kind={kind} onSend={onSend} />
    </Sheet>
  );
}

function Fields({ kind, onSend }: Pick<Props, 'kind' | 'onSend'>) {
  const form = useForm(EMPTY_REQUEST);
  const tellIfEmpty = (field: 'clinicId' | 'treatmentIds', rows: unknown[] | undefined, text = '') =>
    kind === 'link' && form.setError(field, rows?.length ? '' : text);
  const choice = useClinicTreatments(form, {
    onClinicsLoaded: ({ elements }) => tellIfEmpty('clinicId', elements, clinicSource.emptyText),
    onTreatmentsLoaded: (all) => tellIfEmpty('treatmentIds', all, treatmentSource.emptyText),
  });
  const hasNoClinics = kind === 'link' && choice.clinics.isLoaded && choice.clinics.items.length === 0;

  const passes = () =>
    form.passes(requestChecks(kind, hasNoClinics ? clinicSource.emptyText : undefined), { onlyFirst: true });

  function send() {
    // Whoever turns out to be new may not do for this request.
    if (passes()) onceSameClient(form, () => passes() && sendRequest());
  }

  function sendRequest() {
    const { clientId, clientName, clientEmail, clinicId, treatmentIds, price } = form.read();
    onSend(
      { clientId, clinicId: clinicId!, treatmentIds, loanAmount: price },
      { name: clientName, email: clientEmail },
    );
  }

  return (
    <>
      <FormField form={form} name="clientId">
        <ExistingClient form={form} />
      </FormField>
      <FormInput form={form} name="clientName" label="Enter Name" next="clientEmail" />
      <EmailInput form={form} name="clientEmail" label="Enter Email" />
      <ClinicField of={choice} loadsOnOpening />
      <TreatmentsField of={choice} />
      <FormInput form={form} name="price" isAmount label="Treatment Price" />
      <FormButton click={send}>Send</FormButton>
    </>
  );
}
