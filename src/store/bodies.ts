// What several operations do to their payload before it goes out.
import { PLATFORM_NAME } from '@/platform/device';

export const withPlatform = (payload?: object) => ({ ...payload, platform: PLATFORM_NAME });

export const asApp = (payload: object) => ({ ...payload, 'request-from': 'app' });

/** Whoever names itself as the caller is "app" to the server. */
export const fromApp = (payload: { 'request-from'?: string }) =>
  payload['request-from'] ? { ...payload, 'request-from': 'app' } : payload;
