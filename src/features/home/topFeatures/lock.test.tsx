import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { DashBoardModalProps } from '@/features/family';
import { action, StoreProvider, store } from '@/store';
import { OverlayHost } from '@/ui/Overlay';
import { LockScreenModal } from './LockScreenModal';

/** Events, routes and "closed", in the order in which they came. */
const mockSteps: unknown[] = [];
const mockMemberSheet: { props?: DashBoardModalProps } = {};

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: (...step: unknown[]) => mockSteps.push(step) }),
}));
jest.mock('@/platform/analytics', () => ({ callTrackEvent: (...step: unknown[]) => void mockSteps.push(step) }));
jest.mock('@/features/family', () => ({
  DashBoardModal(props: DashBoardModalProps) {
    mockMemberSheet.props = props;
    return null;
  },
}));

const hold = (activePolicyCount: number, count: number) => {
  const { dashboardData } = store.getState().homeState;
  const selfPortfolio = { ...dashboardData.selfPortfolio!, aggregationSummary: { activePolicyCount } };
  const familyPortfolio = { ...dashboardData.familyPortfolio!, count };
  act(() => {
    store.dispatch(
      action.homeAction.stateChange({ dashboardData: { ...dashboardData, selfPortfolio, familyPortfolio } }),
    );
  });
};

test('the sheet of a locked feature closes before it leads to what the feature waits for', () => {
  const close = () => mockSteps.push('closed');
  render(
    <StoreProvider>
      <LockScreenModal isModalVisible setModalVisible={close} feature="family_share" />
      <OverlayHost />
    </StoreProvider>,
  );
  const event = ['Add_policy_intent_HP', { 'Access Key_TS': true }];

  fireEvent.press(screen.getByText('Add active policy'));
  expect(mockSteps).toEqual([event, 'closed', ['AddPolicy', { screen: 'Home', params: {} }]]);

  hold(1, 0);
  mockSteps.length = 0;
  fireEvent.press(screen.getByText('Add Family Member'));
  expect(mockSteps).toEqual([event]);
  expect(mockMemberSheet.props?.modalVisible).toBe(true);

  // A saved member is handed over, and then the member sheet asks to close as well.
  act(() => mockMemberSheet.props?.grantAccessKey?.({} as never));
  act(() => mockMemberSheet.props?.toggleModal());
  expect(mockMemberSheet.props?.modalVisible).toBe(false);
  expect(mockSteps).toEqual([event, 'closed']);
});
