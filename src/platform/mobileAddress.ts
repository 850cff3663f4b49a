import { requireOptionalNativeModule } from 'expo';

/** Our own native module, in the folder `modules`. */
const phone = requireOptionalNativeModule<{ list(): Promise<string[]> }>('NetworkAddresses');

/** These addresses work only between neighbours in one network. */
const isLocal = (address: string) => /^(169\.254\.|fe80:)/i.test(address);

/** The phone's address in its network, IPv4 before IPv6; an empty text without a network. */
export async function mobileAddress() {
  const addresses = (await phone?.list().catch(() => [])) ?? [];
  const usable = addresses.filter((address) => !isLocal(address));
  return usable.find((address) => address.includes('.')) ?? usable[0] ?? '';
}
