import { moveClock } from '@/common/clock';
import { amountInWords } from './amountInWords';
import { dateWheels, type GivenDate } from './dateWheels';
import { holderOf, type InsuredEntry, type Member, tapMember } from './memberSelection';
import { searchOptions } from './searchOptions';

describe('the wheels of the date picker', () => {
  beforeAll(() => moveClock(new Date(2025, 2, 10).getTime() - Date.now()));
  afterAll(() => moveClock(0));

  const opened = (mode: Parameters<typeof dateWheels>[0], date?: GivenDate) => {
    const wheels = dateWheels(mode);
    const { day, month, year } = wheels.dateAt(wheels.start(date));
    return `${day} ${month} ${year}`;
  };

  test('start at the retained date, or at the nearest one that they hold', () => {
    expect(opened({})).toBe('1 Jul 1985');
    expect(opened({}, { day: '5', month: 'Mar' })).toBe('5 Mar 1985');
    expect(opened({}, { day: '5', year: 1990 })).toBe('5 Jul 1990');
    expect(opened({}, { day: '5', month: 'Mar', year: '1990' })).toBe('5 Mar 1990');
    expect(opened({}, { day: '5', month: 'Mar', year: 1890 })).toBe('5 Mar 1924');
    expect(opened({ oneYear: true }, { day: '5', month: 'Mar' })).toBe('5 Mar 2024');
    expect(opened({ oneYear: true }, { day: '5', month: 'Mar', year: 2025 })).toBe('5 Mar 2025');
    expect(opened({ century: true }, { day: '5', month: 'Dec', year: 2090 })).toBe('5 Dec 2090');
    expect(dateWheels({ century: true, oneYear: true }).years).toHaveLength(200);
  });

  test('a turn pulls the other wheels back to a date that exists and has come', () => {
    const turned = (mode: Parameters<typeof dateWheels>[0], from: GivenDate, change: object) => {
      const wheels = dateWheels(mode);
      const { day, month, year } = wheels.dateAt(wheels.settle({ ...wheels.start(from), ...change }));
      return `${day} ${month} ${year}`;
    };
    const lastDay = { day: '31', month: 'Jan', year: 2023 };
    expect(turned({}, lastDay, { month: 1 })).toBe('28 Feb 2023');
    expect(turned({}, { ...lastDay, year: 2024 }, { month: 1 })).toBe('29 Feb 2024');
    expect(turned({}, lastDay, { month: 3 })).toBe('30 Apr 2023');
    expect(turned({}, { ...lastDay, month: 'Dec' }, { year: 2025 - 1924 })).toBe('10 Mar 2025');
    expect(turned({ century: true }, { ...lastDay, month: 'Dec' }, { year: 100 })).toBe('31 Dec 2025');
    // The day wheel goes back to the last valid day above it, not to the top of the wheel.
    expect(dateWheels({}).settle({ day: 92, month: 1, year: 99 }).day).toBe(89);
  });
});

describe('who a policy covers', () => {
  const user: Member = { name: 'Asha', relation: 'Self' };
  const spouse: Member = { familyMemberId: 7, name: 'Ravi', relation: 'Spouse' };
  const child: Member = { familyMemberId: 8, name: 'Mira', relation: 'Daughter' };
  const ids = (selection: InsuredEntry[]) =>
    selection.map(({ fkFamilyMemberId, isPrimaryInsured }) => `${fkFamilyMemberId}${isPrimaryInsured ? '*' : ''}`);
  const tapped = (...members: Member[]) =>
    members.reduce<InsuredEntry[]>((selection, member) => tapMember(selection, member, true), []);

  test('one member replaces the other', () => {
    const first = tapMember([], user, false);
    expect(first).toMatchObject([{ fkFamilyMemberId: null, isFM: false, isInsured: true, isPrimaryInsured: true }]);
    expect(tapMember(first, user, false)).toBe(first);
    const second = tapMember(first, spouse, false);
    expect(ids(second)).toEqual(['7*']);
    expect(holderOf(second, null)).toBe(7);
  });

  test('of several, the first is the policyholder until removed', () => {
    const all = tapped(user, spouse, child);
    expect(ids(all)).toEqual(['null*', '7', '8']);
    expect(holderOf(all, 0)).toBe(0);
    const family = tapMember(all, user, true);
    expect(ids(family)).toEqual(['7*', '8']);
    expect(holderOf(family, undefined)).toBe(7);
  });

  test('removing a member leaves one policyholder, wherever it stands, and the fields of the others', () => {
    const found = [
      { fkFamilyMemberId: '8', name: 'Mira', dob: '01/01/2015' },
      { fkFamilyMemberId: '7', isPrimaryInsured: true },
      { fkFamilyMemberId: '' },
    ];
    const left = tapMember(found, user, true);
    expect(ids(left)).toEqual(['8', '7*']);
    expect(left[0]).toHaveProperty('dob', '01/01/2015');
  });
});

test('options are searched by their words, in order', () => {
  const options = ['New Delhi', 'Navi Mumbai (west)'].map((label) => ({ label, value: label }));
  const found = (text: string) => searchOptions(options, text).map(({ label }) => label);
  expect(found('')).toHaveLength(2);
  expect(found('  ')).toHaveLength(2);
  expect(found('new del')).toEqual(['New Delhi']);
  expect(found('DEL')).toEqual(['New Delhi']);
  expect(found('(w')).toEqual(['Navi Mumbai (west)']);
  expect(found('*')).toEqual(['Add "*"']);
  expect(searchOptions(options, 'Delhi new')).toEqual([{ label: 'Add "Delhi new"', value: 'Delhi new' }]);
  expect(searchOptions([], '')).toEqual([]);
});

test.each([
  ['', ''],
  ['0', ''],
  ['999', '999'],
  ['1000', '1 thousand'],
  ['1005', '1.00 thousand'],
  ['99999', '100.00 thousand'],
  ['100945', '1.01 lakhs'],
  ['2000000', '20 lakhs'],
  ['10123501', '1.01 crore'],
])('%s in words: %s', (value, words) => {
  expect(amountInWords(value)).toBe(words);
});
