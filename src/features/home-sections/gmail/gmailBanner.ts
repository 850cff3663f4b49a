import type { GmailBannerContents } from '@/api/types/home';
import { banner1, banner2, banner3 } from '@/assets/home/sections';
import { documentIcon, watchIcon } from '@/assets/icons';

type Line = { icon: string; size: number; text: string; color: string };

export type GmailBannerLook = {
  background: string;
  title: string;
  titleColor: string;
  /** At the card's lower edge. */
  picture: { uri: string; width: number; height: number; right: number };
  /** Under the title. */
  line?: Line;
  /** At the right end of the title's row. */
  aside?: Line;
};

const urgent = ['expiring_with_policies', 'expiring_with_renewals', 'expiring_with_expiring_policies'];
const ended = ['expired_by_auto', 'expired_by_user'];

const DARK = '#0C1E5A';

function daysLeft(days: number | undefined, size: number): Line | undefined {
  if (!days) return undefined;
  return { icon: watchIcon(), size, text: `${days} Day${days > 1 ? 's' : ''} left`, color: DARK };
}

/** The card about a Gmail account whose access ends or has ended: green after the end, red where policies came from it. */
export function gmailBannerLook({ bannerId = '', expiringInDays, policyCount }: GmailBannerContents): GmailBannerLook {
  if (ended.includes(bannerId)) {
    return {
      background: '#DDEEE3',
      title: 'Sync your Gmail account',
      titleColor: '#0EB26E',
      picture: { uri: banner3, width: 106, height: 112, right: 8 },
      line: { icon: watchIcon('#043214'), size: 16, text: 'Your portfolio may be outdated', color: '#043214' },
    };
  }
  if (urgent.includes(bannerId)) {
    const count = policyCount ?? 0;
    return {
      background: '#FDE5E2',
      title: 'Update your portfolio',
      titleColor: '#F15139',
      picture: {
        uri: banner2,
        right: 16,
        ...(expiringInDays ? { width: 97, height: 103 } : { width: 106, height: 112 }),
      },
      line: count
        ? {
            icon: documentIcon('#320414'),
            size: 16,
            text: `${count} ${count > 1 ? 'policies' : 'policy'} fetched`,
            color: DARK,
          }
        : undefined,
      aside: daysLeft(expiringInDays, 10),
    };
  }
  return {
    background: '#D3DEFF',
    title: 'Update your insurance portfolio',
    titleColor: '#1E56FF',
    picture: { uri: banner1, width: 106, height: 112, right: 16 },
    line: daysLeft(expiringInDays, 13.33),
  };
}
