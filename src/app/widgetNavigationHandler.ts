import { navigate } from '@/navigation/navigation';

type WidgetAction = 'VEHICLE_WIDGET_ACTION' | 'HEALTH_WIDGET_ACTION' | 'SOS_WIDGET_ACTION';

type SosFlags = { paymentDone?: boolean; sosContactsAdded?: boolean };

const emergencyScreens = {
  VEHICLE_WIDGET_ACTION: { screen: 'vehicleEmergency' },
  HEALTH_WIDGET_ACTION: { screen: 'MedicalEmergency' },
  SOS_WIDGET_ACTION: { screen: 'SosHomeScreen', params: { isComeFromWidgets: true } },
} as const;

const isWidgetAction = (action: string): action is WidgetAction => Object.hasOwn(emergencyScreens, action);

/**
 * Opens what a tap on the home-screen widget asks for. Until the emergency contacts are there, it opens their set-up
 * and leaves the action pending, to be carried out once they are.
 */
export function widgetNavigationHandler(
  isSignedIn: boolean,
  action: string | undefined,
  sos: SosFlags | null | undefined,
  clearAction: () => void,
) {
  if (!isSignedIn || !sos || !action || !isWidgetAction(action)) return;
  if (sos.sosContactsAdded) {
    clearAction();
    // A copy for each tap: the stack ignores a record that it has had before.
    navigate('SosNavigator', { ...emergencyScreens[action] });
  } else {
    navigate('SosNavigator', { screen: sos.paymentDone ? 'SetupSOS' : 'SosLanding' });
  }
}
