import * as Device from 'expo-device';

/** The platform as the server knows it. The browser build shows the Android app, and speaks as it does. */
export const PLATFORM_NAME = 'android';

export const deviceName = () => Device.deviceName || PLATFORM_NAME;
