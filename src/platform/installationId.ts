import { randomUUID } from 'expo-crypto';
import { secureStorage } from './secureStorage';

/** An id of this installation for each service, made at the first request and kept. */
export async function installationId(service: 'attribution' | 'analytics'): Promise<string> {
  const key = `installation.${service}`;
  const kept = secureStorage.getItem(key);
  if (kept) return kept;
  const id = randomUUID();
  secureStorage.setItem(key, id);
  return id;
}
