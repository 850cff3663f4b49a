/** The insurance categories with their sub-categories, by the ids that the app knows too. */
const names: [id: number, name: string, subCategories: Record<number, string>][] = [
  [
    1,
    'Life',
    {
      1: 'Term Life',
      2: 'Pension',
      3: 'Endowment',
      4: 'ULIPs',
      5: 'Money Back',
      6: 'Child',
      7: 'Retirement Plan',
      8: 'Group Life',
    },
  ],
  [2, 'Health', { 9: 'Health', 10: 'Group Health' }],
  [3, 'Motor', { 11: 'Car', 12: 'Bike', 13: 'Commercial Vehicle' }],
  [4, 'General', { 14: 'Home', 15: 'Travel', 16: 'Rural' }],
  [5, 'Agricultural', { 17: 'Crop', 18: 'Equipments' }],
  [6, 'Business', { 19: 'Property', 20: 'Liability', 21: 'Interruption', 22: 'Commercial' }],
  [7, 'Credit', { 23: 'Credit' }],
  [
    8,
    'Specialty',
    {
      24: 'Personal Accident',
      25: 'Critical Illness',
      26: 'Professional Liability',
      27: 'Officers Liability',
      28: 'Cyber',
      29: 'Event',
      30: 'Trade Credit',
    },
  ],
  [9, 'Others', { 31: 'Mobile', 32: 'Pet', 33: 'Micro', 34: 'Electronics', 35: 'Other' }],
];

/**
 * Takes the name of the category, not of the sub-category, so Car and Bike both show
 * `/files/categories/Motor.svg`.
 */
export const categoryLogo = (name: string) => `/files/categories/${name}.svg`;

/**
 * `Object.entries` returns the ids as text, so they are turned back into numbers; `subCategoryOf`
 * compares strictly and would otherwise find nothing.
 */
export const categories = names.map(([id, name, subCategories]) => ({
  id,
  name,
  subcategories: Object.entries(subCategories).map(([key, subName]) => ({
    id: Number(key),
    name: subName,
    logo: categoryLogo(name),
    categoryId: id,
  })),
}));

/**
 * A flat list for lookups by id, where each entry also holds its whole category: 11 gives Car
 * together with Motor.
 */
const subCategories = categories.flatMap((category) => category.subcategories.map((each) => ({ ...each, category })));

/**
 * Accepts numbers and numeric text, so 11 and '11' both find Car. An unknown id such as 99, or a
 * missing one, gives undefined.
 */
export const subCategoryOf = (id: unknown) => subCategories.find((each) => each.id === Number(id));
