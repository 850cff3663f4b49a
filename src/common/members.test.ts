import { memberIdOf } from './members';

it('never takes a record without an id for the user', () => {
  expect(memberIdOf({ familyMemberId: 7, fkFamilyMemberId: 8 })).toBe(7);
  expect(memberIdOf({ familyMemberId: null, fkFamilyMemberId: '8' })).toBe('8');
  for (const record of [{}, { familyMemberId: 0 }, { familyMemberId: '', fkFamilyMemberId: null }]) {
    expect(memberIdOf(record)).toBe(false);
  }
});
