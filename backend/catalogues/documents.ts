/*
 * Supplies the policy details that an import gets from a document, chosen by the file's name
 * instead of its content. The entries are meant to be tried from the top, with the first match
 * deciding. The last pattern fits any name, so an entry placed after it would not be reached.
 */
import type { HeldPolicy } from '../state';

/**
 * Patterns match parts of words in either case. `Motorbike.pdf` fits both the car and the bike
 * entry, so their order decides.
 */
interface Document {
  /** In the name of the file. */
  words: RegExp;
  /**
   * Id, number and state belong to a single imported policy, so the catalogue can't give them.
   */
  policy: Omit<HeldPolicy, 'policyId' | 'policyNumber' | 'state'>;
}

/**
 * Spread first in each policy, so an entry can override either value.
 */
const yearly = { paymentFrequency: 'Yearly', policyTerm: 1 };

/** The policies that imports read out of documents; the last one is in any other document. */
export const documents: Document[] = [
  {
    words: /car|motor|vehicle/i,
    policy: {
      ...yearly,
      subCategoryId: 11,
      insurerId: 105,
      planName: 'Drive Smart Car',
      premium: 14_350,
      motor: { make: 'Tarka', model: 'Zipp', planType: 'Comprehensive', insuredDeclaredValue: 540_000 },
    },
  },
  {
    words: /bike|scooter/i,
    policy: {
      ...yearly,
      subCategoryId: 12,
      insurerId: 105,
      planName: 'Drive Smart Bike',
      premium: 2_150,
      motor: { make: 'Vayu', model: 'Breeze 125', planType: 'Third Party', insuredDeclaredValue: 68_000 },
    },
  },
  {
    words: /term|life/i,
    policy: {
      ...yearly,
      subCategoryId: 1,
      insurerId: 101,
      planName: 'Jeevan Kavach',
      premium: 11_900,
      sumInsured: 10_000_000,
    },
  },
  {
    words: /home/i,
    policy: {
      ...yearly,
      subCategoryId: 14,
      insurerId: 104,
      planName: 'Griha Suraksha',
      premium: 4_200,
      sumInsured: 5_000_000,
    },
  },
  {
    words: /travel/i,
    policy: {
      ...yearly,
      subCategoryId: 15,
      insurerId: 104,
      planName: 'Yatra Worldwide',
      premium: 3_100,
      sumInsured: 2_500_000,
    },
  },
  {
    words: /./,
    policy: {
      ...yearly,
      subCategoryId: 9,
      insurerId: 103,
      planName: 'Arogya Individual',
      premium: 12_600,
      sumInsured: 1_000_000,
    },
  },
];
