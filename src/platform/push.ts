import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';

/** Asks the user to allow notifications, unless they are allowed already. */
export async function askPermission() {
  if (!(await getPermissionsAsync()).granted) await requestPermissionsAsync();
}
