import { MessageEnquiry } from '@/components/enquiry';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions } from '@/store';

export function TrainingContact() {
  const { elementId } = useParams(Routes.TRAINING_CONTACT);
  return <MessageEnquiry request={Actions.trainingContactWatcher} to={{ training: elementId }} />;
}
