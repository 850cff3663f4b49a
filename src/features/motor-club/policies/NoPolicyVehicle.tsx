import { NoVehicle } from '@/ui/vehicles/NoVehicle';

/** In place of a vehicle's policies: the club holds no vehicle, or not the one that was named. */
export const NoPolicyVehicle = ({ toOthers }: { toOthers: (() => void) | undefined }) => (
  <NoVehicle text="Add your vehicle, and its insurance is always at hand." toOthers={toOthers} />
);
