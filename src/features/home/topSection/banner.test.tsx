import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StoreProvider } from '@/store';
import { ConnectorDataSection } from './ConnectorDataSection';
import { ConnectorDefaultSection } from './ConnectorDefaultSection';

/** Events and routes, in the order in which they came. */
const mockSteps: unknown[][] = [];
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: (...step: unknown[]) => mockSteps.push(step) }),
}));
jest.mock('@/platform/analytics', () => ({ callTrackEvent: (...step: unknown[]) => void mockSteps.push(step) }));

const click = (Button_Name: string, subselections = 'NA') => [
  'Button_Click',
  { Button_Name, Button_navigation: 'hp_hero', subselections },
];
const press = (text: string) => {
  mockSteps.length = 0;
  fireEvent.press(screen.getByText(text));
  return mockSteps;
};

const options = (...eventTypes: string[]) => eventTypes.map((eventType) => ({ eventType, title: `By ${eventType}` }));
const entry = { documentSourceName: 'Email', syncText: 'Mails', maxProgress: 31, minProgress: 30 };

test('each button of the headline leads to its feature', () => {
  const actions = ['risk', 'card', 'party'].map((type) => ({ type, title: `A ${type}` }));
  render(<ConnectorDefaultSection section={{ actions }} />);
  expect(press('A risk')).toEqual([click('A risk'), ['NivoraScreen', { fromOB: true }]]);
  expect(press('A card')).toEqual([click('A card'), ['CreditCard', { screen: 'AddCreditCard', params: {} }]]);
  expect(press('A party')).toEqual([click('A party')]);
});

test('each way to add a policy starts at once', () => {
  const policyAddSection = { options: options('Gmail', 'Manual Entry', 'Pigeon', ''), hasOtherOption: true };
  render(<ConnectorDataSection connector={{ policyAddSection }} />, { wrapper: StoreProvider });
  const add = (screenName: string, params: object) => ['AddPolicy', { screen: screenName, params }];
  expect(press('By Gmail')).toEqual([add('GmailSync', { fromAddPolicy: true }), click('By Gmail')]);
  expect(press('By Manual Entry')).toEqual([add('ManualEntry', { step: '0' }), click('By Manual Entry')]);
  expect(press('By Pigeon')).toEqual([click('By Pigeon')]);
  expect(press('Choose other options')).toEqual([add('Home', {}), click('Choose other options')]);
  expect(screen.queryByText('By ')).toBeNull();
});

test('running imports: four tiles, the rest as a number, and what has been found', () => {
  const syncSection = { summary: { policyCount: 1, familyMemberCount: 3 }, syncOngoing: Array(6).fill(entry) };
  const { rerender } = render(<ConnectorDataSection connector={{ syncSection }} />);
  const status = ['AddPolicy', { screen: 'PolicyFetchStatus' }];
  expect(screen.getAllByText('Mails')).toHaveLength(4);
  screen.getByText('2 more syncs in progress.');
  expect(press('Policy found')).toEqual([status, click('Any other pending ways', '1 policy(s) & 3 members(s) found')]);

  syncSection.syncOngoing.pop();
  rerender(<ConnectorDataSection connector={{ syncSection: { ...syncSection, summary: { familyMemberCount: 1 } } }} />);
  screen.getByText('1 more sync in progress.');
  expect(screen.queryByText('Policy found')).toBeNull();
  expect(press('Family member found')[1]).toEqual(click('Any other pending ways', '1 members(s) found'));
});

test('the estimate of an import goes on by itself, up to its limit', () => {
  jest.useFakeTimers();
  render(<ConnectorDataSection connector={{ syncSection: { syncOngoing: [entry] } }} />);
  screen.getByText('30% Done');
  act(() => jest.advanceTimersByTime(30_000));
  screen.getByText('31% Done');
  act(() => jest.advanceTimersByTime(120_000));
  screen.getByText('31% Done');
  jest.useRealTimers();
});
