export { ProviderBanner } from './ProviderBanner';
export { ProviderGrid } from './ProviderGrid';
export { ProviderLogo } from './ProviderLogo';
export { ProviderPage } from './ProviderPage';
