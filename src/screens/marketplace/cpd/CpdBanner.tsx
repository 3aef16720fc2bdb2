import { ProviderBanner } from '@/components/providers';

export const CpdBanner = () => (
  <ProviderBanner picture="workspace-premium" title="Continuing Professional Development" />
);
