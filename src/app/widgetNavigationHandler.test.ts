import { navigate } from '@/navigation/navigation';
import { widgetNavigationHandler } from './widgetNavigationHandler';

jest.mock('@/navigation/navigation');

const complete = { paymentDone: true, sosContactsAdded: true };

test.each([
  ['VEHICLE_WIDGET_ACTION', complete, { screen: 'vehicleEmergency' }, true],
  ['HEALTH_WIDGET_ACTION', complete, { screen: 'MedicalEmergency' }, true],
  ['SOS_WIDGET_ACTION', complete, { screen: 'SosHomeScreen', params: { isComeFromWidgets: true } }, true],
  ['VEHICLE_WIDGET_ACTION', { sosContactsAdded: true }, { screen: 'vehicleEmergency' }, true],
  ['SOS_WIDGET_ACTION', { paymentDone: true, sosIsSkip: true }, { screen: 'SetupSOS' }, false],
  ['SOS_WIDGET_ACTION', {}, { screen: 'SosLanding' }, false],
])('%s with %o', (action, sos, target, isDone) => {
  const clearAction = jest.fn();
  widgetNavigationHandler(true, action, sos, clearAction);
  expect(navigate).toHaveBeenLastCalledWith('SosNavigator', target);
  expect(clearAction).toHaveBeenCalledTimes(isDone ? 1 : 0);
});

test.each([
  ['signed out', false, 'SOS_WIDGET_ACTION', complete],
  ['without a record', true, 'SOS_WIDGET_ACTION', null],
  ['for another action', true, 'toString', complete],
])('%s it waits', (_, isSignedIn, action, sos) => {
  jest.mocked(navigate).mockClear();
  widgetNavigationHandler(isSignedIn, action, sos, jest.fn());
  expect(navigate).not.toHaveBeenCalled();
});
