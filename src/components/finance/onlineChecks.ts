import { type Check, matching } from '@/components/ui';
import { isValidUrl } from '@/constants';

/** Where a business is found online. Each is optional. */
export type Online = Record<'website' | 'facebook_url' | 'instagram_url' | 'twitter_url', string>;

const webAddress = (field: keyof Online, message: string): Check<Online> => ({
  field,
  when: (values) => !!values[field] && !isValidUrl(values[field]),
  message,
});

export const onlineChecks: Check<Online>[] = [
  webAddress('website', 'Please enter valid website'),
  webAddress('facebook_url', 'Please enter valid facebook page'),
  matching('instagram_url', 'validUsername', 'Please enter valid instagram username'),
  webAddress('twitter_url', 'Please enter valid twitter page'),
];
