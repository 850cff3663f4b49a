import { getVerifiedEmailCalling } from '@/api';
import { reply } from '@/api/testReply';
import { store } from '@/store';
import { connectGmail } from '@/ui/gmail/connectGmail';
import { reverifyGmail } from './reverifyGmail';

jest.mock('@/ui/gmail/connectGmail');
jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), getVerifiedEmailCalling: jest.fn() }));

test('the account that the user took is congratulated on, not the one that was offered', async () => {
  jest.mocked(connectGmail).mockResolvedValue({ email: 'taken@mail.example', reply: reply('saved') });
  // The list of the other accounts can't be loaded.
  jest.mocked(getVerifiedEmailCalling).mockResolvedValue({ status: 500 } as never);
  await reverifyGmail('offered@mail.example', { mailIdListVisible: true });
  expect(connectGmail).toHaveBeenCalledWith({ accountName: 'offered@mail.example' });
  expect(store.getState().homeState).toMatchObject({ verifiedMailId: 'taken@mail.example', mailIdListVisible: true });
});
