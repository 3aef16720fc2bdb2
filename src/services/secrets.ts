import { getSecret, setSecret } from '@/platform/secrets';
import { storage } from '@/platform/storage';

/** Reads a secret. Earlier versions kept secrets in the key-value store: such an entry is moved first. */
export async function readSecret(name: string) {
  const plain = await storage.getItem(name);
  if (plain) await setSecret(name, plain);
  if (plain !== null) await storage.removeItem(name);
  return plain || getSecret(name);
}
