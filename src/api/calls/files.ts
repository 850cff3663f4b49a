import axios from 'axios';
import { plainError } from '../send';

/** Loads a file from any host, as base64. The host gets no tokens. */
export async function callGetBase64Response(address: string) {
  try {
    const { data } = await axios.get<ArrayBuffer>(address, { responseType: 'arraybuffer' });
    return btoa(Array.from(new Uint8Array(data), (byte) => String.fromCharCode(byte)).join(''));
  } catch (error) {
    throw plainError(error);
  }
}
