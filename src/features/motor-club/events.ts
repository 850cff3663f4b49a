import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { callTrackEvent } from '@/platform/analytics';

/** A tap on a button of the motor club, which names its properties in its own way. */
export const logClubClick = (button: string, navigation: string, subselections = 'NA') =>
  callTrackEvent('Button_Click', { Button_Name: button, Button_navigation: navigation, subselections });

/** The arrow on a vehicle's insurance leads to the policy, or to an adviser who renews it. */
export const logInsuranceArrow = (
  navigation: 'View Details' | 'Renew',
  { rcNumber, make, model }: VehicleRecord,
  policy: VehiclePolicyRecord | undefined,
) => {
  const [number, maker, name, insurer, cover] = [
    rcNumber,
    make,
    model,
    policy?.insurerName,
    policy?.policyCoverTypeName,
  ].map((text) => text ?? '');
  logClubClick('Select arrow', navigation, `${number} - ${maker} | ${name} Policy by ${insurer} | ${cover}`);
};
