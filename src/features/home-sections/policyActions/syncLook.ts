import type { PendingSyncCard } from '@/api/types/policies';
import {
  badgeFound,
  badgeInProgress,
  badgeNothingFound,
  getDigilockerSyncHomeXml,
  sourceTile,
} from '@/assets/common/pictures';

type Card = Pick<PendingSyncCard, 'type' | 'policyAddedToVerify' | 'policyRejected'>;

/** The import left nothing to look at, and rejected something. */
export const isRejected = ({ type, policyAddedToVerify, policyRejected }: Card) =>
  type === 'Verify' && !policyAddedToVerify && Number(policyRejected) > 0;

const found = {
  title: 'All set! Policies found!',
  description: "We've found the policies. Review and add them to your portfolio!",
  button: 'View insurance policies',
  badge: badgeFound,
};

const rejected = {
  title: 'No policy found!',
  description: 'We couldn’t locate any policy in your Gmail. Try uploading it manually.',
  button: 'Upload manually',
  badge: undefined,
};

const others: Record<string, Omit<typeof found, 'badge'> & { badge?: string }> = {
  GroupPolicy: {
    title: 'Corporate policy added!',
    description: 'Your corporate policy has been added to your insurance portfolio',
    button: 'View insurance policies',
  },
  InProgress: {
    title: 'Policy sync in progress',
    description: "Building your insurance portfolio. This won't take long.",
    button: 'Check status',
    badge: badgeInProgress,
  },
  ZeroSync: {
    title: 'No policy found!',
    description: "We couldn't find policies. Try adding via other methods.",
    button: 'Try alternative methods',
    badge: badgeNothingFound,
  },
};

const unknown = { title: '', description: '', button: '', badge: undefined };

/** How an import went, and what the user can do about it. */
export function syncCardLook(card: Card) {
  if (card.type === 'Verify') return isRejected(card) ? rejected : found;
  const look = others[card.type] ?? unknown;
  // Whatever was found is in the rejected documents then.
  const isEmptied = card.type === 'ZeroSync' && !card.policyAddedToVerify && Number(card.policyRejected) > 0;
  return isEmptied ? { ...look, badge: undefined } : look;
}

/** A source without a picture keeps its place among the others. */
export const sourcePictures: Record<string, string | undefined> = {
  Email: sourceTile('mail'),
  DigiLocker: getDigilockerSyncHomeXml(),
  Email_Forward: sourceTile('forward'),
  ManualUpload: sourceTile('upload'),
  GroupPolicy: sourceTile('corporate'),
  CAMS_AA: sourceTile('aggregator'),
};
