import { familyAddOrUpdate, getFamilyData } from '@/api';
import { reply } from '@/api/testReply';
import { saveMember } from './saveMember';

jest.mock('@/api', () => ({ familyAddOrUpdate: jest.fn(), getFamilyData: jest.fn() }));

const soon = () => new Promise((resolve) => setTimeout(resolve));

test('a member who is saved again before the first answer is not added twice', async () => {
  const answers: ((reply: never) => void)[] = [];
  const save = jest.mocked(familyAddOrUpdate);
  save.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const asha = { name: 'Asha', dob: '05/03/1990', relation: 'Sister' };
  const stored = { ...asha, familyMemberId: 7 };
  jest.mocked(getFamilyData).mockResolvedValue(reply({ familyMemberList: [stored] }));

  const first = saveMember(asha as never, {});
  // The user has left the form meanwhile, and fills in a new one. Another person needn't wait.
  const second = saveMember({ ...asha, photoLink: 'photo' } as never, {});
  void saveMember({ ...asha, name: 'Ravi' } as never, {});
  await soon();
  expect(save.mock.calls.map(([{ name }]) => name)).toEqual(['Asha', 'Ravi']);
  answers[0]!(reply(stored) as never);
  await first;
  await soon();
  expect(save).toHaveBeenLastCalledWith(expect.objectContaining({ familyMemberId: 7, photoLink: 'photo' }));
  answers[2]!(reply(stored) as never);
  await second;
});

const twin = { name: 'Asha', dob: '05/03/2015', relation: 'Daughter', familyMemberId: 8 };
const found = { name: 'Usha', dob: twin.dob, relation: twin.relation };
const renamed = { ...found, name: 'Usha Rao', familyMemberId: 9 };

test.each([
  ['is still suggested', [twin], [found], undefined],
  ['was skipped for good', [twin], [], undefined],
  ['was added on another phone, and renamed there', [twin, renamed], [], 9],
])('a found person who %s is in the family once, beside a twin', async (_, familyMemberList, suggested, id) => {
  const family = { familyMemberList, suggestedFamilyMemberList: suggested };
  jest.mocked(getFamilyData).mockResolvedValue(reply(family) as never);
  jest.mocked(familyAddOrUpdate).mockResolvedValue(reply({ ...found, familyMemberId: 9 }) as never);
  await saveMember({ ...found, photoLink: 'photo' } as never, {}, { ...found, known: [8] } as never);
  const { name } = id ? renamed : found;
  expect(familyAddOrUpdate).toHaveBeenLastCalledWith(
    expect.objectContaining({ ...found, name, photoLink: 'photo', familyMemberId: id }),
  );
});
