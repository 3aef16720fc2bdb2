/*
 * Opens a full consent form for the client named in the route's params. NewForm creates the form
 * and hands it to ConsentPage, which shows and saves it, with toDashboard as the step after it is
 * done.
 */
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { useUser } from '@/store';
import type { ClientRouteParams } from '@/store/clients/types';
import { ConsentPage } from './ConsentPage';
import { toDashboard, useConsentForm } from './useConsentForm';

export function AddConsentFormFull() {
  const client = useParams(Routes.ADD_CONSENT_FORM_FULL);
  // The route can be opened again for another client, who must inherit nothing.
  return <NewForm key={client.clientId} client={client} />;
}

function NewForm({ client }: { client: Partial<ClientRouteParams> }) {
  const consent = useConsentForm('full', { client });
  const user = useUser();
  return <ConsentPage consent={consent} saving={{ kind: 'full', user }} onDone={toDashboard} />;
}
