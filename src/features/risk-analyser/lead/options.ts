/** A kind of insurance to be called about. */
export interface Option {
  /** The name that goes to the server. */
  name: string;
  /**
   * What the card shows. It may differ from the name, and from one list to the other, without
   * touching lookups that go by name.
   */
  label: string;
  description: string;
  /** On the green tag. */
  price: string;
}

/**
 * Has no label, because the lists below disagree on it: "Term Insurance" on sign-up, "Life
 * Insurance" at home.
 */
const term = { name: 'Term Insurance', description: "Protects your family's financial future." };
const health = { name: 'Health Insurance', description: 'Offers coverage against rising medical expenses.' };
/**
 * Name and label differ here, so code that looks an option up has to use "Critical Illness Cover".
 */
const criticalIllness = {
  name: 'Critical Illness Cover',
  label: 'Critical Illness Insurance',
  description: 'Offers coverage against rising medical expenses.',
};
const home = { name: 'Home Insurance', label: 'Home Insurance', description: 'Protects your personal belongings.' };
const homeContent = {
  name: 'Home Content Cover',
  label: 'Home Content Insurance',
  description: 'Protects your personal belongings.',
};

/**
 * Spreads the shared parts and adds a selling point as the price, so this field is free text and
 * not a number to calculate with.
 */
export const signUpOptions: Option[] = [
  { ...term, label: 'Term Insurance', price: 'Upto 10% discount' },
  { ...health, label: 'Health Insurance', price: 'Cashless anywhere' },
  { ...criticalIllness, price: 'Covers 45+ illnesses' },
  { ...homeContent, price: 'Inclusive home protection' },
];

const monthly = 'From ₹150/month';
/**
 * Also searched by name for the description and price that go with a request for help, so each
 * name may appear once: a search would stop at the first.
 */
export const homeOptions: Option[] = [
  { ...term, label: 'Life Insurance', price: 'From ₹250/month' },
  { ...health, label: 'Health Insurance', price: monthly },
  { ...home, price: monthly },
  { ...homeContent, price: monthly },
  { ...criticalIllness, price: monthly },
];

/** A choice as the events name it. */
export const optionsText = (options: Pick<Option, 'name' | 'price' | 'description'>[]) =>
  options
    .map(({ name, price, description }) => `${name}, coverage amount: ${price || '-'}, ${description || '-'}`)
    .join(' ') || '-';
