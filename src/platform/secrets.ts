import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const getSecret = (name: string) => getItemAsync(name);
export const setSecret = (name: string, value: string) => setItemAsync(name, value);
export const removeSecret = (name: string) => deleteItemAsync(name);
