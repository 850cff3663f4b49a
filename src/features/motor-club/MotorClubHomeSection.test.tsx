import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { StoreProvider } from '@/store';
import { MotorClubHomeSection } from './MotorClubHomeSection';

jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  callGetAllMotorDetailsApi: () => new Promise(() => undefined),
}));

test('nobody hears of a failure before the vehicles are asked for', () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  render(<MotorClubHomeSection />, { wrapper: StoreProvider });
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(said).not.toHaveBeenCalled();
});
