import { act, fireEvent, screen } from '@testing-library/react-native';
import * as api from '@/api';
import { reply } from '@/api/testReply';
import { openStack } from '@/ui/testStack';
import { DashBoardModal } from './DashBoardModal';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  familyAddOrUpdate: jest.fn(),
  getAvatar: jest.fn(),
  getFamilyData: jest.fn(),
  getFamilyRelation: jest.fn(),
}));

const calls = jest.mocked(api);
const close = jest.fn();
const Host = () => <DashBoardModal ObModal modalVisible toggleModal={close} />;
const press = (name: string) => act(async () => void fireEvent.press(screen.getByLabelText(name)));

async function fill(relation: string, name: string) {
  await press(relation);
  await act(async () => void fireEvent.press(screen.getByText('Proceed')));
  expect(screen.getByText('Please upload photo or choose avatar')).toBeTruthy();
  await press('Choose avatar');
  await press('Avatar 1');
  const field = screen.getByLabelText(`${relation}'s name`);
  await act(async () => void fireEvent(field, 'focus'));
  await act(async () => void fireEvent.changeText(field, name));
  await press('Date of birth');
  const target = { value: '2015-03-05', validity: { valid: true } };
  await act(async () => void fireEvent(screen.getByLabelText('Date'), 'change', { target }));
  await press('Confirm');
  // What lay under the sheet takes no touch at first.
  await act(async () => jest.advanceTimersByTime(500));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('within the sign-up one member follows another, until the user goes on', async () => {
  calls.getFamilyData.mockResolvedValue(reply({ familyMemberList: [] }));
  calls.getFamilyRelation.mockResolvedValue(reply({ availableRelations: ['Son', 'Daughter'] }));
  calls.getAvatar.mockResolvedValue(reply([{ id: 1, link: 'face.svg' }]));
  calls.familyAddOrUpdate.mockImplementation(async (member) => reply({ ...member, familyMemberId: 7 }));
  await openStack({ Kinvara: Host }, [{ name: 'Kinvara' }]);

  await fill('Son', 'Arjun Iyer');
  await press('Is your Son insured?');
  await act(async () => void fireEvent.press(screen.getByText('Add another member')));
  expect(close).not.toHaveBeenCalled();
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();

  await fill('Daughter', 'Tara Iyer');
  await act(async () => void fireEvent.press(screen.getByText('Continue')));
  expect(close).toHaveBeenCalled();
  expect(
    calls.familyAddOrUpdate.mock.calls.map(([{ name, dob, insuredStatus }]) => [name, dob, insuredStatus]),
  ).toEqual([
    ['Arjun Iyer', '05/03/2015', true],
    ['Tara Iyer', '05/03/2015', false],
  ]);
});
