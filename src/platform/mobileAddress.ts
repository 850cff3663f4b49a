import { requireOptionalNativeModule } from 'expo';

/** Our own native module, in the folder `modules`. */
const phone = requireOptionalNativeModule<{ list(): Promise<string[]> }>('NetworkAddresses');

/** Such an address is good for the next cable only. */
const isLocal = (address: string) => /^(169\.254\.|fe80:)/i.test(address);

/** The phone's address on whatever network it has, the short kind first; an empty text without one. */
export async function mobileAddress() {
  const addresses = (await phone?.list().catch(() => [])) ?? [];
  const usable = addresses.filter((address) => !isLocal(address));
  return usable.find((address) => address.includes('.')) ?? usable[0] ?? '';
}
