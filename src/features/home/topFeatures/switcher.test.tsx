import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { callTrackEvent } from '@/platform/analytics';
import { action, StoreProvider, store } from '@/store';
import { TopFeatureStrip } from './TopFeatureStrip';

jest.mock('@/platform/analytics', () => ({ callTrackEvent: jest.fn() }));

const { stateChange, reset } = action.homeAction;
const events = jest.mocked(callTrackEvent).mock.calls;
const home = () => store.getState().homeState;
const link = (selectedFeature: string) => act(() => store.dispatch(stateChange({ selectedFeature })));

beforeEach(() => {
  store.dispatch(reset());
  events.length = 0;
  render(<TopFeatureStrip source="bottom" />, { wrapper: StoreProvider });
});

test('a tap selects a feature, also a locked one; the selected tile takes none', () => {
  act(() => {
    store.dispatch(stateChange({ dashboardData: { ...home().dashboardData, lockedFeatures: ['kinvara'] } }));
  });
  fireEvent.press(screen.getByText('Kinvara'));
  fireEvent.press(screen.getByText('Kinvara'));
  expect(home().selectedTopFeature).toBe('family');
  expect(events).toEqual([['FM_interest_HP', { Locked_status: true }]]);
});

test('a link selects like a tap, whatever is selected, and is answered once', () => {
  link('cards');
  link('cards');
  expect(events.map(([name]) => name)).toEqual(['IOC_interest_HP', 'IOC_interest_HP']);
  expect(home()).toMatchObject({ selectedTopFeature: 'cards', selectedFeature: '' });

  link('no such feature');
  expect(events).toHaveLength(2);
  expect(home()).toMatchObject({ selectedTopFeature: 'cards', selectedFeature: '' });
});

test('a link to a later tile brings the row back, one to an early tile leaves the grid', () => {
  fireEvent.press(screen.getByLabelText('View more'));
  link('risk');
  screen.getByLabelText('View less');
  link('family_share');
  screen.getByLabelText('View more');
});
