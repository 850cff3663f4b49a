import type { FeatureCardItem } from '@/api/types/motorClub';
import { getChallanXml, getFastagXml, getPucXml } from '@/assets/icons';
import {
  challan_icon_blurred,
  fastag_icon_blurred,
  logo,
  logo_burred,
  puc_icon_blurred,
} from '@/assets/motorClub/pictures';

interface Chip {
  text: string;
  color: string;
  background: string;
}

const good = { color: '#0DA264', background: '#E7F7F1' };
const bad = { color: '#D32F2F', background: '#FBEAEA' };

/** A status that the app doesn't know has no chip. */
export const CARD_STATUS_MAP: Partial<Record<string, Chip>> = {
  ACTIVE: { text: 'Active', ...good },
  PAID: { text: 'Paid', ...good },
  NOT_FOUND: { text: 'Not Found', ...bad },
  EXPIRED: { text: 'Expired', ...bad },
  UNPAID: { text: 'Unpaid', ...bad },
  LOW_BALANCE: { text: 'Low Balance', ...bad },
  EXPIRING_SOON: { text: 'Expiring soon', color: '#D0A200', background: '#FCF7E6' },
};

/** The picture beside the title, and its pale echo in the corner. */
const look = (icon: string, picture: string) => ({
  icon,
  ratio: 1,
  echo: { picture, ratio: 1, right: -20, bottom: -10 },
});

const looks = {
  INSURANCE: {
    icon: logo,
    ratio: 0.9267643142476698,
    echo: { picture: logo_burred, ratio: 0.9680287552024215, right: -30, bottom: -12 },
  },
  CHALLAN: look(getChallanXml(), challan_icon_blurred),
  FASTAG: look(getFastagXml(), fastag_icon_blurred),
  PUC: look(getPucXml(), puc_icon_blurred),
};

/** A kind that the app doesn't know looks like the insurance. */
export const looksOf = (cardType: FeatureCardItem['cardType']) => looks[cardType] ?? looks.INSURANCE;
