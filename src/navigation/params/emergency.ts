/** The SOS home was refused the position. A text comes from a link. */
type LocationPermission = { locationPermissionDenied?: string | boolean };

/** The screens of this feature in the stack of the SOS. All of them read the place from `location` of the store. */
export type EmergencyScreens = {
  MedicalEmergency: LocationPermission | undefined;
  SearchLocation: undefined;
  vehicleEmergency: LocationPermission | undefined;
  DetailPage:
    | { heading: 'Hospitals nearby' | 'Ambulance Service nearby' | 'Nearby petrol pumps' | 'Nearby garages' }
    | undefined;
  VantiroSupport: LocationPermission | undefined;
};
