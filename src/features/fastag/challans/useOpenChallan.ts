import { useNavigation } from '@react-navigation/native';
import type { ChallanRecord, VehicleRecord } from '@/api/types/motorClub';
import { logVehicleEvent } from '@/platform/events';

/** Opens the page of a fine. */
export function useOpenChallan(vehicle: VehicleRecord) {
  const navigation = useNavigation();
  return ({ id, isChallanPaid, challanNumber, amount, challanDate }: ChallanRecord) => {
    navigation.navigate('ChallanDetails', { challanId: id });
    logVehicleEvent('MC_challan_view_details_', vehicle, {
      Vehicle_number: vehicle.rcNumber,
      Paid_status: isChallanPaid ? 'Paid' : 'Not Paid',
      Challan_number: challanNumber,
      Amount: amount,
      Offence_date: challanDate,
    });
  };
}
