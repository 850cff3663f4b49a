/*
 * Lists the insurers with the plans they sell, and derives their logos, contact details and common
 * questions from id and name. Other code refers to an insurer by its id and looks it up with
 * `insurerOf`. The contact details are computed, so a new insurer needs just an entry in the list
 * and a logo file.
 */
import type { ContactUs, QuestionAndAnswer } from '../../src/api/types/policies';

interface Insurer {
  id: number;
  name: string;
  colour: string;
  /** The plans that it sells, by sub-category. */
  plans: Record<number, string[]>;
  benefitsCount: number;
  drawbacksCount: number;
}

/**
 * The keys of `plans` are sub-category ids from the categories catalogue: 11 is Car. The documents
 * catalogue repeats ids and plan names from here, such as 105 with 'Drive Smart Car', so a renamed
 * plan has to change in both.
 */
export const insurers: Insurer[] = [
  {
    id: 101,
    name: 'Nilgiri Life',
    colour: '#0B6E4F',
    plans: {
      1: ['Jeevan Kavach', 'Jeevan Kavach Plus'],
      3: ['Sanchay Endowment'],
      4: ['Vriddhi Wealth'],
      6: ['Bal Nidhi'],
    },
    benefitsCount: 9,
    drawbacksCount: 2,
  },
  {
    id: 102,
    name: 'Saptarishi Life',
    colour: '#7B2D8B',
    plans: { 1: ['Parivar Term Shield'], 2: ['Shanti Pension'], 5: ['Dhan Money Back'], 7: ['Vishram Retirement'] },
    benefitsCount: 7,
    drawbacksCount: 3,
  },
  {
    id: 103,
    name: 'Ashvattha Health',
    colour: '#C44536',
    plans: { 9: ['Arogya Family Floater', 'Arogya Individual', 'Arogya Super Top-up'], 25: ['Critical Care 30'] },
    benefitsCount: 14,
    drawbacksCount: 4,
  },
  {
    id: 104,
    name: 'Deccan Shield General',
    colour: '#1D4E89',
    plans: {
      9: ['Health Guard Gold'],
      11: ['Car Comprehensive', 'Car Third Party'],
      12: ['Bike Comprehensive', 'Bike Third Party'],
      14: ['Griha Suraksha'],
      15: ['Yatra Worldwide'],
      24: ['Accident Cover 25'],
    },
    benefitsCount: 11,
    drawbacksCount: 5,
  },
  {
    id: 105,
    name: 'Konkan General',
    colour: '#D97706',
    plans: {
      11: ['Drive Smart Car'],
      12: ['Drive Smart Bike'],
      13: ['Fleet Protect'],
      14: ['Home Contents Plus'],
      15: ['Yatra Asia'],
      28: ['Cyber Safe'],
      31: ['Screen Care'],
      32: ['Pet Care'],
    },
    benefitsCount: 8,
    drawbacksCount: 3,
  },
];

/**
 * Converts first, so '103' from a request finds the same insurer as 103. An unknown or missing id
 * gives undefined.
 */
export const insurerOf = (id: unknown) => insurers.find((insurer) => insurer.id === Number(id));

export const insurerLogo = (id: number) => `/files/insurers/${id}.svg`;

export const contactOf = ({ id, name }: Insurer): ContactUs => ({
  mobile: `1800 200 ${id}0`,
  whatsapp: `90000${id}00`,
  email: `care@${name.toLowerCase().replace(/\W+/g, '')}.example`,
  rsaNumber: `1800 300 ${id}0/1800 300 ${id}1`,
});

/**
 * Only the first answer names the insurer; the second is the same for all.
 */
export const questionsOf = ({ name }: Insurer): QuestionAndAnswer[] => [
  {
    question: 'How do I make a claim?',
    answer: `Call ${name} within 24 hours and keep the policy number, the bills and an identity document at hand.`,
  },
  {
    question: 'When does the cover end?',
    answer: 'At midnight of the last day that the policy names, unless the renewal premium has been paid.',
  },
];
