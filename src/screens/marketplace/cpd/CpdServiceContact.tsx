import { ContactFields, contactKeys, EnquiryForm, MessageField, prefilledEnquiry } from '@/components/enquiry';
import { PickOne, useForm } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, pickListOf, useUser } from '@/store';
import { cpdChecks } from '../enquiryChecks';

export function CpdServiceContact() {
  const { elementId, elementName, list = [] } = useParams(Routes.CPD_SERVICE_CONTACT);
  const packages = list.map(({ cs_id, cs_name }) => ({ id: cs_id, title: cs_name ?? '' }));
  const opened = packages.find(({ title }) => title === elementName);
  const form = useForm({
    ...prefilledEnquiry(useUser()),
    packageId: opened?.id ?? null,
    packageName: opened?.title ?? '',
  });

  return (
    <EnquiryForm
      form={form}
      checks={cpdChecks}
      request={Actions.cpdServiceContactWatcher}
      bodyOf={(values) => ({
        ...contactKeys(values),
        message: values.message,
        // The service that was opened, whichever package is chosen.
        cs_id: elementId,
        selectedPackage: values.packageName,
      })}
      action="Send"
    >
      <ContactFields form={form} phoneLabel="Phone Number" />
      <PickOne
        form={form}
        name="packageId"
        list={pickListOf(packages)}
        label="Select Package"
        onChosen={({ title }) => form.set({ packageName: title })}
      />
      <MessageField form={form} />
    </EnquiryForm>
  );
}
