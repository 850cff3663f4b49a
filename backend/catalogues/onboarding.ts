/*
 * Holds the questions asked while signing up and the buttons for the ways to add policies. Each
 * option pairs the value that is sent back with the label shown. The values of `policySources` are
 * also the keys of `sourceButtons`, so an answer leads straight to its button; `NA` has none, and
 * 'Manual Entry' is a button without an option. For `policyCount` the value is the top of its
 * range, as in 3 for '2 - 3', except for the open-ended 6.
 */
import type { OnboardingQuestion, SourceButton } from '../../src/api/types/onboarding';

/**
 * `icon('life')` gives `/files/icons/life.svg`.
 */
const icon = (name: string) => `/files/icons/${name}.svg`;

// The app finds the questions by the beginnings of their titles.
export const questions: OnboardingQuestion[] = [
  {
    name: 'insuranceCategories',
    type: 'insuranceCategories',
    title: 'Which active insurance(s) do you have?',
    subTitle: 'Select all that apply',
    options: [
      { value: 'Life/Term', label: 'Life / Term', icon: icon('life') },
      { value: 'Health', label: 'Health', icon: icon('health') },
      { value: 'Motor', label: 'Motor', icon: icon('motor') },
      { value: 'Others', label: 'Others', icon: icon('others') },
      { value: 'NA', label: 'I don’t have a policy', icon: icon('none') },
    ],
  },
  {
    name: 'policyCount',
    type: 'policyCount',
    title: 'How many policy(s) do you have?',
    options: [
      { value: 1, label: '1' },
      { value: 3, label: '2 - 3' },
      { value: 5, label: '4 - 5' },
      { value: 6, label: '6 or more' },
    ],
  },
  {
    name: 'policySources',
    type: 'policySources',
    title: 'Where are your policies likely to be?',
    subTitle: 'Select all that apply',
    options: [
      { value: 'Gmail', label: 'Gmail', icon: icon('gmail') },
      { value: 'PDF', label: 'PDF on my phone', icon: icon('pdf') },
      { value: 'Digilocker', label: 'DigiLocker', icon: icon('digilocker') },
      { value: 'Physical Copy', label: 'Paper copy', icon: icon('paper') },
      { value: 'NA', label: 'I don’t remember exactly', icon: icon('none') },
    ],
  },
];

/**
 * Each key repeats the `source` inside its entry; the two have to change together, and with the
 * option value above. The key type is any string, so a lookup can miss without the compiler
 * noticing.
 */
export const sourceButtons: Record<string, SourceButton & { title: string; logo: string }> = {
  Gmail: { source: 'Gmail', title: 'Connect Gmail', logo: icon('gmail') },
  Digilocker: { source: 'Digilocker', title: 'Connect DigiLocker', logo: icon('digilocker') },
  PDF: { source: 'PDF', title: 'Upload PDF', logo: icon('pdf') },
  'Physical Copy': { source: 'Physical Copy', title: 'Take a photo', logo: icon('paper') },
  'Manual Entry': { source: 'Manual Entry', title: 'Enter manually', logo: icon('manual') },
};
