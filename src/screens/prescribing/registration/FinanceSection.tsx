/*
 * Draws the finance half of the one-page application: business and owner, bank, director and
 * address, online presence, status and contract. The values live in the form handed in by the
 * page, which also checks and sends them; the one thing kept here is whether the explanation is
 * open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BankFields, ContractFields, OnlineFields } from '@/components/finance/applicationFields';
import { BUSINESS_STATUSES } from '@/components/finance/businessStatuses';
import { HowPayl8rWorksModal } from '@/components/finance/HowPayl8rWorksModal';
import { type Form, FormInput, Heading, PickOne } from '@/components/ui';
import { pickListOf } from '@/store';
import { Link } from '../profile/controls';
import type { Finance } from './onePage';

/**
 * Each next names the field that follows, so moving an input means changing the name in the one
 * before it. The values bank_name and website lead on to fields that are not among the inputs
 * written out here.
 */
export function FinanceSection({ form }: { form: Form<Finance> }) {
  const [isExplaining, setExplaining] = useState(false);

  return (
    <>
      <View>
        <Heading>Finance (Buy Now, Pay Later) </Heading>
        <Link onPress={() => setExplaining(true)}>(Read how Buy Now, Pay Later works)</Link>
      </View>
      <FormInput form={form} name="legalName" label="Limited Company/Sole trader name" next="ownerName" />
      <FormInput form={form} name="ownerName" label="Business Owner Name" next="bank_name" />
      <BankFields form={form} />
      <FormInput form={form} name="directorName" label="Directors Full Name" next="businessAddress" />
      <FormInput form={form} name="businessAddress" label="Business Address" next="website" />
      <OnlineFields form={form} />
      <PickOne form={form} name="businessStatus" label="Select Business Status" list={pickListOf(BUSINESS_STATUSES)} />
      <ContractFields form={form} />
      <HowPayl8rWorksModal visible={isExplaining} buttonText="OK" onClose={() => setExplaining(false)} />
    </>
  );
}
