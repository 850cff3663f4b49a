import { NoVehicle } from '@/ui/vehicles/NoVehicle';

/** In place of a vehicle's policies: the club holds no vehicle, or not the one that was named. */
export const NoPolicyVehicle = ({ hasOthers }: { hasOthers: boolean }) => (
  <NoVehicle
    text={
      hasOthers ? 'This vehicle is not in your motor club.' : 'Add your vehicle, and its insurance is always at hand.'
    }
  />
);
