import type { ColorValue, ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS_NEW } from '@/theme/theme';

const { white, black, blue, red } = COLORS_NEW;

type Point = { x: number; y: number };

/** A gradient ring around the face. */
type Ring = {
  colors: readonly [ColorValue, ColorValue, ...ColorValue[]];
  locations?: readonly [number, number, ...number[]];
  start: Point;
  end: Point;
  style: { padding: number; borderRadius: number };
};

type CardVariant = { boxShadow?: string; viewStyle: ViewStyle & { borderRadius: number }; ring?: Ring };

const leftToRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

export const BaseCardVariant = {
  PORTFOLIO_CARD_BOLD: {
    viewStyle: { borderRadius: 12, backgroundColor: white[2] },
    boxShadow: '0px 6px 12px rgba(122, 157, 237, 0.16)',
    ring: {
      colors: ['rgba(64, 143, 255, 1)', 'rgba(218, 233, 255, 1)', 'rgba(255, 255, 255, 1)'],
      locations: [0, 0.2, 0.5],
      start: { x: 0, y: 0 },
      end: { x: 1, y: 1 },
      style: { padding: 2, borderRadius: 12 },
    },
  },
  PORTFOLIO_CARD_BOLD_WHITE: {
    viewStyle: { borderRadius: 12, backgroundColor: white[3], borderWidth: 1, borderColor: white[1] },
    boxShadow: '0px 14px 14px rgba(0, 0, 0, 0.03)',
  },
  PORTFOLIO_CARD_MEDIUM: {
    viewStyle: { borderRadius: 12, backgroundColor: white[3] },
    boxShadow: '0px 14px 14px rgba(0, 0, 0, 0.03)',
  },
  PORTFOLIO_CARD_NEW_MEDIUM: {
    viewStyle: { borderRadius: 12, backgroundColor: white[3] },
    boxShadow: '1px 1px 4px rgba(168, 187, 218, 0.25)',
  },
  PORTFOLIO_CARD_NEW_MEDIU_GROUP: {
    viewStyle: { borderRadius: 12, backgroundColor: white[3] },
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.08)',
  },
  PORTFOLIO_CATEGORY_SINGLE: {
    viewStyle: { borderRadius: 16, backgroundColor: white[1] },
    boxShadow: `0px 8px 16px ${black[9]}`,
  },
  PORTFOLIO_CATEGORY_NO_POLICY_MC: {
    viewStyle: { borderRadius: 16, backgroundColor: white[1] },
    boxShadow: '0px 10px 16px rgba(51, 108, 164, 0.10)',
  },
  PORTFOLIO_CATEGORY_SINGLE_KYP: {
    viewStyle: { borderRadius: 16, backgroundColor: white[1] },
    boxShadow: `0px 12px 24px ${black[9]}`,
  },
  PORTFOLIO_CATEGORY_MULTI: {
    viewStyle: { borderRadius: 32, backgroundColor: white[1] },
    boxShadow: '0px 5px 4px rgba(199, 211, 235, 0.40)',
  },
  MAIN_BUTTON: {
    viewStyle: { borderRadius: 32, backgroundColor: '#3A8CFF' },
    boxShadow: '0px 6px 0px #000',
    ring: {
      colors: ['rgba(173, 206, 255, 0)', 'rgba(200, 222, 255, 1)'],
      ...leftToRight,
      style: { padding: 1, borderRadius: 32 },
    },
  },
  BLACK_ORANGE_BUTTON: {
    viewStyle: { borderRadius: 16, backgroundColor: '#4B5D81' },
    boxShadow: '0px 6px 0px #E86225',
  },
  BLACK_BUTTON: {
    viewStyle: { borderRadius: 32, backgroundColor: black[1] },
    boxShadow: `0px 2px 0px ${black[1]}`,
    ring: { colors: [black[1], black[7]], ...leftToRight, style: { padding: 1, borderRadius: 32 } },
  },
  BLUE_BUTTON: {
    viewStyle: { borderRadius: 13, backgroundColor: blue[10] },
    boxShadow: '0px 6px 12px rgba(122, 157, 237, 0.20)',
  },
  HOMEPAGE_CARD: {
    viewStyle: { borderRadius: 32, backgroundColor: white[1], borderWidth: 1, borderColor: black[10] },
    boxShadow: `0px 8px 16px ${black[9]}`,
  },
  FEATURE_CARD: {
    viewStyle: { borderRadius: 32, backgroundColor: white[1] },
    boxShadow: `0px 4px 4px ${black[11]}`,
  },
  BLUE_BUTTON2: { viewStyle: { borderRadius: 12, backgroundColor: blue[6] } },
  BLUE_BUTTON2_DIS: { viewStyle: { borderRadius: 16, backgroundColor: '#8D9AB2' } },
  HOT_LEAD_QUESTIONAIRE: {
    viewStyle: { borderRadius: 16, backgroundColor: white[1] },
    boxShadow: '0px 8px 16px #E6EEFE',
  },
  ACTIVE_INPUT_BORDER: {
    viewStyle: { borderRadius: 10, backgroundColor: white[1], borderWidth: 1, borderColor: blue[10] },
    boxShadow: '0px 0px 4px rgba(64, 112, 255, 0.5)',
  },
  ERROR_INPUT_BORDER: {
    viewStyle: { borderRadius: 10, backgroundColor: white[1], borderWidth: 1, borderColor: red[2] },
    boxShadow: '0px 0px 4px rgba(231, 36, 69, 0.5)',
  },
  INPUT_BORDER: { viewStyle: { borderRadius: 10, backgroundColor: white[1] } },
  MEMBER_CARD_NEW: {
    viewStyle: { borderRadius: 8, backgroundColor: white[1], borderWidth: 1, borderColor: ink.line },
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.08)',
  },
} satisfies Record<string, CardVariant>;

export type BaseCardVariantName = keyof typeof BaseCardVariant;

export const cardVariant = (name: BaseCardVariantName): CardVariant =>
  BaseCardVariant[name] ?? BaseCardVariant.PORTFOLIO_CATEGORY_SINGLE;
