import { StyleSheet, View } from 'react-native';
import { BlockText } from '@/components/checkout';
import type { DetailsLayout } from '@/components/prescriptions';
import { DetailSheet } from '@/components/ui';
import { Color, size } from '@/constants';
import { useMoney } from '@/store';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';

export const INFORMATION: DetailsLayout = {
  title: (request) => `Prescription Information of ${request.readable_id ?? ''}`,
  rows: [
    ['Prescriber Name :', 'prescriber_name'],
    ['Practitioner Name:', 'requester_name'],
    ['Client Name:', 'client_name'],
    ['Client Email:', 'client_email'],
    ['Client House No:', 'client_house_no'],
    ['Client Street Name:', 'client_street_name'],
    ['Client City:', 'client_city'],
    ['Client Postcode:', 'client_postcode'],
    ['Client DOB:', 'client_dob'],
    ['Client Phone No:', 'client_formatted_phone'],
    ['Pharmacy:', 'pharmacy_name'],
    ['Prescription Date:', 'requested_date'],
    ['Status:', 'status'],
    ['Consent Form PDF:', 'consent_form_pdf'],
    ['Medical Form PDF:', 'medical_form_pdf'],
    ['Prescription Notes :', 'prescription_notes'],
    ['Rejection Note:', 'note'],
    ['Uploaded Consent Form :', 'uploaded_consent_forms'],
    ['Pharmacy Questions:', 'questions'],
  ],
  productsHeading: 'Prescription Products:',
  isPriced: true,
  notesBackOrders: true,
};

export function ItemsSheet(sheet: { record: PrescriptionRequestRecord | undefined; onClose: () => void }) {
  const money = useMoney(' ');
  return (
    <DetailSheet {...sheet} title={() => 'Prescription Items'}>
      {(request) =>
        request.products_data?.map(({ name, price, quantity }, place) => (
          <View key={place} style={styles.item}>
            <BlockText bolder>{name}</BlockText>
            <View style={styles.figures}>
              <BlockText color={Color.PRIMARY_SHOP}>{money(price)}</BlockText>
              <BlockText>{`QTY : ${quantity ?? ''}`}</BlockText>
            </View>
          </View>
        ))
      }
    </DetailSheet>
  );
}

const styles = StyleSheet.create({
  item: { gap: 4, paddingVertical: size(12, 18), borderTopWidth: 1, borderColor: Color.BORDER_LIGHT_COLOR },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
});
