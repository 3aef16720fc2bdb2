import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CircleImageView,
  FieldError,
  FormButton,
  type Form,
  FormField,
  groupOf,
  IconButton,
  Label,
  partOf,
  Sheet,
  SheetHeading,
  useField,
  useLeaving,
} from '@/components/ui';
import { Color, joined, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { ClientFields, NotesField } from '../ClientFields';
import { LineItems } from '../LineItems';
import type { Patients } from '../patient';
import { ProductListDropdown } from '../ProductListDropdown';
import { ConsentEvidence } from './ConsentEvidence';
import type { useProductRequest } from './useProductRequest';

type Props = { request: ReturnType<typeof useProductRequest> };

/** Asks for a prescription without leaving the product's page: first whom, then for whom. */
export function ProductRequestSheet({ request }: Props) {
  const { isOpen, close, prescriber, refusal } = request;
  const title = prescriber ? joined(' ', 'Add Client Info for', prescriber.name) : 'Select Prescribers';
  return (
    <Sheet
      scrolls
      showsLoader
      label={title}
      visible={isOpen}
      onClose={close}
      style={styles.sheet}
      heading={<Heading title={title} refusal={refusal} onClose={close} />}
    >
      {prescriber ? <ClientStep request={request} /> : <PrescriberStep request={request} />}
    </Sheet>
  );
}

/** Closes as the back key does: a signature is not thrown away by one touch. */
function Heading({ title, refusal, onClose }: { title: string; refusal?: string; onClose: () => void }) {
  const leaving = useLeaving();
  return (
    <SheetHeading title={title} icon="close" iconLabel="Close" onPress={() => leaving(onClose)}>
      <FieldError error={refusal} />
    </SheetHeading>
  );
}

function PrescriberStep({ request: { prescribers, choose, close } }: Props) {
  function findPrescribers() {
    close();
    openRoute(Routes.PRESCRIBER);
  }

  if (!prescribers.length) {
    return (
      <View style={styles.nobody}>
        <Label align="center" color={Color.DARK_GREY} fontSize={size(16, 26)}>
          Sorry, you are not connected to any prescribers that provide prescription for this product!
        </Label>
        <FormButton click={findPrescribers}>FIND PRESCRIBERS</FormButton>
      </View>
    );
  }
  return prescribers.map((row) => (
    <View key={row.id} style={styles.prescriber}>
      <CircleImageView uri={row.profile_image} size={size(48, 76)} />
      <Label bolder color={Color.DARK_GREY} fontSize={size(16, 26)} style={styles.name}>
        {row.name}
      </Label>
      <IconButton
        name="add-circle"
        label={joined(' ', 'Choose', row.name)}
        size={size(34, 50)}
        onPress={() => choose(row)}
      />
    </View>
  ));
}

function ClientStep({ request: { form, products, isLoadingProducts, retryProducts, send } }: Props) {
  const [lines, setLines] = useField(form, 'lines');
  const [isPicking, setPicking] = useState(false);
  const patients: Form<Patients> = partOf(form);

  function addProduct() {
    retryProducts?.();
    setPicking(true);
  }

  return (
    <>
      <FormField form={form} name="lines">
        <LineItems mayRemoveLast isLoading={isLoadingProducts} lines={lines} onChange={setLines} onAdd={addProduct} />
      </FormField>
      <ClientFields form={patients} />
      <NotesField form={patients} />
      <ConsentEvidence
        form={groupOf(patients, 'patient')}
        noFormsText="You have not any consent forms!"
        alwaysOffersLink
      />
      <FormButton click={send}>Send to Prescriber</FormButton>
      <ProductListDropdown
        multiple
        title="Select Product"
        visible={isPicking}
        items={products}
        showLoader={isLoadingProducts}
        onRetry={retryProducts}
        selectedItem={lines}
        onChange={setLines}
        onDoneSelect={setLines}
        onDismiss={() => setPicking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  nobody: { gap: size(24, 40), paddingTop: size(40, 80) },
  prescriber: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 20),
    paddingBottom: size(12, 20),
    borderBottomWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  name: { flex: 1 },
});
