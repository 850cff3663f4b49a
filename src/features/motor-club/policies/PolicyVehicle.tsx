import type { VehicleRecord } from '@/api/types/motorClub';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { VehicleImageNameNumberComponent } from '@/ui/vehicles/VehicleImageNameNumberComponent';

/** Which vehicle a policy is for. */
export const PolicyVehicle = ({ vehicle, hasBorder }: { vehicle: VehicleRecord; hasBorder?: boolean }) => (
  <VehicleImageNameNumberComponent
    name={getVehicleDisplayName(vehicle)}
    variant="VAR_16"
    imageUrl={vehicle.homePageModelImageUrl || vehicle.imageUrl}
    rcNumber={vehicle.rcNumber}
    rcNumberType="rounded"
    hasBorder={hasBorder}
  />
);
