import { type Source, sourceDisc } from '@/assets/common/pictures';

/** The sources of imports, by the server's names. */
const signs: Partial<Record<string, Source>> = {
  Email: 'mail',
  DigiLocker: 'digilocker',
  ManualUpload: 'upload',
  Email_Forward: 'forward',
  'Manual Entry': 'manual',
  CAMS_AA: 'aggregator',
};

/** The sign of a source. An unknown source gets the sign of `other`. */
export const sourceIcon = (syncType: string | undefined, other: Source = 'manual') =>
  sourceDisc(signs[syncType ?? ''] ?? other);
