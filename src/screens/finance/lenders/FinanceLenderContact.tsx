/*
 * Shows the shared enquiry form, with the lender from the route's params as the addressee.
 */
import { MessageEnquiry } from '@/components/enquiry';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions } from '@/store';

export function FinanceLenderContact() {
  const { elementId } = useParams(Routes.FINANCE_LENDER_CONTACT);
  return <MessageEnquiry request={Actions.financeLenderContactWatcher} to={{ financeLender: elementId }} />;
}
