import { useState } from 'react';
import { View } from 'react-native';
import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import { HowPayl8rWorksModal } from '@/components/finance/HowPayl8rWorksModal';
import {
  BankSortCode,
  EmailInput,
  type Form,
  FormButton,
  FormField,
  FormInput,
  PickOne,
  SignatureField,
  useField,
} from '@/components/ui';
import { SitePage } from '@/constants/config';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { pickListOf } from '@/store';
import { Heading, Link } from '../profile/controls';
import type { Finance } from './onePage';

export function FinanceSection({ form }: { form: Form<Finance> }) {
  const [sortCode, setSortCode] = useField(form, 'sortCode');
  const [isExplaining, setExplaining] = useState(false);

  return (
    <>
      <View>
        <Heading>Finance (Buy Now, Pay Later) </Heading>
        <Link onPress={() => setExplaining(true)}>(Read how Buy Now, Pay Later works)</Link>
      </View>
      <FormInput form={form} name="legalName" label="Limited Company/Sole trader name" next="ownerName" />
      <FormInput form={form} name="ownerName" label="Business Owner Name" next="bankName" />
      <FormInput form={form} name="bankName" label="Business Bank Name" next="accountNumber" />
      <FormInput
        form={form}
        name="accountNumber"
        label="Business Account Number"
        keyboardType="number-pad"
        maxLength={8}
      />
      <FormField form={form} name="sortCode">
        <BankSortCode value={sortCode} onValueChange={setSortCode} />
      </FormField>
      <FormInput form={form} name="directorName" label="Directors Full Name" next="businessAddress" />
      <FormInput form={form} name="businessAddress" label="Business Address" next="website" />
      <EmailInput form={form} name="website" label="Website" next="facebook" />
      <EmailInput form={form} name="facebook" label="Facebook Page" next="instagram" />
      <EmailInput form={form} name="instagram" label="Instagram User Name" next="twitter" />
      <EmailInput form={form} name="twitter" label="Twitter Page" />
      <PickOne form={form} name="businessStatus" label="Select Business Status" list={pickListOf(BUSINESS_STATUSES)} />
      <FormButton outlined click={() => openRoute(Routes.PDF_VIEWER, { pdf: SitePage.PAY_LATER_TERMS })}>
        View Terms and Conditions
      </FormButton>
      <SignatureField
        form={form}
        name="signature"
        label="Please sign terms and conditions below"
        title="Contract Signature"
      />
      <HowPayl8rWorksModal visible={isExplaining} buttonText="OK" onClose={() => setExplaining(false)} />
    </>
  );
}
