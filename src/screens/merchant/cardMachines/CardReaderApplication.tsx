/*
 * Shows the application form for a card reader, with business details, customer details and the
 * papers that will be asked for later. `useApplication` supplies the form, its loading and its
 * submitting, while this screen lays out the fields and adds the identity document of a
 * prescriber. Business and home address share one component, which builds its field names from a
 * prefix. Picking a place fills a whole address at once, and its parts can then be edited by hand.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCorrecting } from '@/components/address/correction';
import { findPlace } from '@/components/address/place';
import {
  EmailInput,
  type Form,
  FormInput,
  FormPage,
  Heading,
  IconButton,
  InlineDateField,
  Label,
  NoteBox,
  PhoneInput,
  PickOne,
  Screen,
} from '@/components/ui';
import { Color, type Id, size, USER_TYPE } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { openOutside } from '@/services/links';
import { Actions, dispatch, pickListOf, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import { addressNamesOf, type ApplicationValues, placeValuesOf, type Whose } from './applicationValues';
import { useApplication } from './useApplication';

const ABOUT =
  'Please compele the following details and the card terminal agent will call you directly to answer questions and process the full application.';

/**
 * The chosen id becomes `business_name_type` and goes out with the request as it is. The name
 * itself is typed into the separate `business_name` field.
 */
const NAME_TYPES = [
  { id: 'sole_trader_name', title: 'Sole Trader' },
  { id: 'partnership_name', title: 'Partnership' },
  { id: 'company_name', title: 'Company' },
];

/**
 * Shown as plain text only; the form has no fields for these.
 */
const NEEDED_LATER = [
  'Driving License',
  'Passport',
  'Bank statement in last 3 months',
  'Utility bill for premises if they have',
];

/**
 * Without a company in the route the id falls back to 0. Using the id as the key remounts the form
 * when the company changes, so nothing typed for one company is carried over to another.
 */
export function CardReaderApplication() {
  const { elementId = 0 } = useParams(Routes.CARD_READER_APPLICATION);
  return <Application key={elementId} companyId={elementId} />;
}

function Application({ companyId }: { companyId: Id }) {
  const application = useApplication(companyId);
  const { form } = application;
  const isPrescriber = hasRole(useUser(), USER_TYPE.PRESCRIBER);
  // Undefined before the answer and possibly null after it; an empty value of either kind hides
  // the Documents section.
  const [identityDocument, setIdentityDocument] = useState<string | null>();

  // Also serves as the screen's reload, so both requests are repeated together. The document is
  // fetched only for prescribers, and it is kept apart from the form, so it is not part of what is
  // submitted.
  function load() {
    application.load();
    if (!isPrescriber) return;
    dispatch(
      Actions.prescriberDetailsWatcher({}, ({ data }) => setIdentityDocument(data?.element?.identity_document_url)),
    );
  }

  // Freshness follows the application alone, so a late or missing identity document does not hold
  // up the form. The phone field is given two form values, the number and, through `countryName`,
  // the `country` whose calling code is sent beside it.
  return (
    <Screen scrolls load={load} isFresh={application.isLoaded}>
      <FormPage action="SUBMIT" onSubmit={application.submit}>
        <NoteBox>{ABOUT}</NoteBox>
        <Title text="Business Details" />
        <PickOne
          form={form}
          name="business_name_type"
          label="Which business name is yours?"
          list={pickListOf(NAME_TYPES)}
        />
        <FormInput form={form} name="business_name" label="Business Name" />
        <Address form={form} whose="business" label="Business Address" />

        <Title text="Customer Details" />
        <FormInput form={form} name="merchant_first_name" label="First name" next="merchant_last_name" />
        <FormInput form={form} name="merchant_last_name" label="Last name" />
        <InlineDateField form={form} name="owner_dob" label="Date of birth" onlyOldDates />
        <EmailInput form={form} name="merchant_email" label="Email Address" next="merchant_phone" />
        <PhoneInput form={form} name="merchant_phone" countryName="country" label="Mobile Number" />
        <Address form={form} whose="owner" label="Home Address" />

        {!!identityDocument && (
          <>
            <Title text="Documents" />
            <IconButton
              name="insert-drive-file"
              label="Identity document"
              size={size(48, 72)}
              onPress={() => void openOutside(identityDocument)}
              style={styles.document}
            />
          </>
        )}
        <View style={styles.later}>
          <Label bolder color={Color.DARK_GREY} fontSize={size(15, 23)}>
            Once approved, our account manager will contact you for the following details
          </Label>
          {NEEDED_LATER.map((proof) => (
            <Label key={proof} color={Color.GREY} fontSize={size(15, 23)}>{`• ${proof}`}</Label>
          ))}
        </View>
      </FormPage>
    </Screen>
  );
}

const Title = ({ text }: { text: string }) => <Heading>{text}</Heading>;

/**
 * With `whose` set to 'owner' the fields are `owner_address`, `owner_house_no` and so on. The
 * names are template literals that the compiler checks against `ApplicationValues`, so renaming a
 * field there shows up here.
 */
function Address({ form, whose, label }: { form: Form<ApplicationValues>; whose: Whose; label: string }) {
  // Sets the full line, its four parts and both coordinates in one go, so that they describe the
  // same place.
  const search = () => findPlace((place) => form.set(placeValuesOf(whose, place)));
  // Wired to the four parts that can be typed in. The full line is not editable and opens the
  // place search when pressed, so it needs no such handler.
  const onEdited = useCorrecting(form, addressNamesOf(whose));
  return (
    <>
      <FormInput
        form={form}
        name={`${whose}_address`}
        label={label}
        iconName="place"
        multiline
        editable={false}
        onPress={search}
      />
      <FormInput
        form={form}
        name={`${whose}_house_no`}
        label="Enter Building name or number"
        next={`${whose}_street`}
        onEdited={onEdited}
      />
      <FormInput
        form={form}
        name={`${whose}_street`}
        label="Enter Street Name"
        next={`${whose}_city`}
        onEdited={onEdited}
      />
      <FormInput form={form} name={`${whose}_city`} label="Enter City" next={`${whose}_postcode`} onEdited={onEdited} />
      <FormInput form={form} name={`${whose}_postcode`} label="Enter Full Postcode" onEdited={onEdited} />
    </>
  );
}

const styles = StyleSheet.create({
  document: { alignSelf: 'flex-start' },
  later: { gap: size(6, 10), marginTop: size(8, 14) },
});
