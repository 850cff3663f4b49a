export interface SubCategory {
  id: number;
  name: string;
  label: string;
  altLabel?: string;
  valids: Record<string, never>;
}

export interface PolicyCategory {
  id: number;
  name: string;
  label: string;
  valids: { maxNomineeAllowed: number; maxInsuredMemberAllowed: number };
  children: Record<number, SubCategory>;
}

type Names = Record<number, string | { name: string; label?: string; altLabel?: string }>;

const category = (id: number, name: string, children: Names, maxInsuredMemberAllowed = 1): PolicyCategory => ({
  id,
  name,
  label: name,
  valids: { maxNomineeAllowed: 2, maxInsuredMemberAllowed },
  children: Object.fromEntries(
    Object.entries(children).map(([key, child]) => {
      const texts = typeof child === 'string' ? { name: child } : child;
      return [key, { id: Number(key), label: texts.name, valids: {}, ...texts }];
    }),
  ),
});

/** The insurance categories and their sub-categories under the ids that the server gives them. */
export const categories: Record<number, PolicyCategory> = {
  1: category(1, 'Life', {
    1: { name: 'Term Life', label: 'Term' },
    2: 'Pension',
    3: 'Endowment',
    4: 'ULIPs',
    5: 'Money Back',
    6: 'Child',
    7: 'Retirement Plan',
    8: 'Group Life',
  }),
  2: category(2, 'Health', { 9: 'Health', 10: 'Group Health' }, 6),
  3: category(3, 'Motor', {
    11: { name: 'Car', altLabel: '4 Wheeler' },
    12: { name: 'Bike', altLabel: '2 Wheeler' },
    13: 'Commercial Vehicle',
  }),
  4: category(4, 'General', { 14: 'Home', 15: 'Travel', 16: 'Rural' }),
  5: category(5, 'Agricultural', { 17: 'Crop', 18: 'Equipments' }),
  6: category(6, 'Business', { 19: 'Property', 20: 'Liability', 21: 'Interruption', 22: 'Commercial' }),
  7: category(7, 'Credit', { 23: 'Credit' }),
  8: category(8, 'Specialty', {
    24: 'Personal Accident',
    25: 'Critical Illness',
    26: 'Professional Liability',
    27: 'Officers Liability',
    28: 'Cyber',
    29: 'Event',
    30: 'Trade Credit',
  }),
  9: category(9, 'Others', { 31: 'Mobile', 32: 'Pet', 33: 'Micro', 34: 'Electronics', 35: 'Other' }),
};
