/*
 * Draws the header inside the providers it needs, and checks the name of the current step, what an
 * error hides, and the order in which the back control makes its calls.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OnboardHeader, type OnboardHeaderProps } from './OnboardHeader';

/**
 * Given as initial metrics, because the provider draws no children until it knows the insets.
 */
const frame = { x: 0, y: 0, width: 360, height: 800 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The props are spread last, so a test can switch the progress on again.
 */
const draw = (props: OnboardHeaderProps) =>
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <NavigationContainer>
        <OnboardHeader showProgress={false} {...props} />
      </NavigationContainer>
    </SafeAreaProvider>,
  );

// A touch fades the control for a moment after the test.
jest.useFakeTimers();

const house = (houseType: string) => ({ houseDetails: { houseType } });

// Step 7 is 7 − 5 + 1 = 3 in a group that starts at 5. Step 0 lies before the first single marker,
// so no name is drawn.
test.each([
  [{ activeStep: 0 }, 'Personal 1/5'],
  [{ activeStep: 7 }, 'Family 3/3'],
  [{ activeStep: 9, nivoraData: house('RENTED') }, 'House 2/3'],
  [{ activeStep: 9, nivoraData: house('OWNED') }, 'House 2/4'],
  [{ activeStep: 3, fromOb: true }, 'Expense'],
  [{ activeStep: 0, fromOb: true }, undefined],
])('the risk analyser at %j stands at %s', (props, name) => {
  draw({ showNivora: true, ...props });
  // The other markers are dots without text, so at most one text matches.
  expect(screen.queryByText(/[A-Z]/)?.props.children).toBe(name);
});

test('an error takes the place of everything else', () => {
  draw({ showError: true, showProgress: true, progressValue: 50 });
  expect(screen.getByText('Policies count mismatch with policy types')).toBeTruthy();
  // The control is still mounted, but the query passes over what `display: 'none'` hides.
  expect(screen.queryByLabelText('Back')).toBeNull();
});

test('the back control clears the error of the step before it leaves that', () => {
  const calls: string[] = [];
  // Both callbacks write to one list, which makes their order visible.
  draw({ setNewErrorMessage: (text) => calls.push(`error "${text}"`), handleBack: () => calls.push('back') });
  fireEvent.press(screen.getByLabelText('Back'));
  expect(calls).toEqual(['error ""', 'back']);
});
