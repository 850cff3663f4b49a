interface Found {
  /** Found for the user, who still has to confirm its details. */
  confirmVehicleDetailsRequired?: boolean | null;
  /** Found for the user and not shown yet. */
  isNewVehicle?: boolean | null;
}

export const filterAddedVehicals = <Vehicle extends Found>(vehicles: Vehicle[] | null | undefined) =>
  vehicles?.filter((vehicle) => !vehicle.confirmVehicleDetailsRequired);

export const filterToBeConfirmedVehicals = <Vehicle extends Found>(vehicles: Vehicle[] | null | undefined) =>
  vehicles?.filter((vehicle) => vehicle.confirmVehicleDetailsRequired);

/** Each vehicle is in exactly one of the three lists; without vehicles there are none. */
export const filterFoundVehicles = <Vehicle extends Found>(vehicles: Vehicle[] | null | undefined) => ({
  inReviewVehicleList: filterToBeConfirmedVehicals(vehicles),
  confirmedNewVehicleList: filterAddedVehicals(vehicles)?.filter((vehicle) => vehicle.isNewVehicle),
  viewedVehicleList: filterAddedVehicals(vehicles)?.filter((vehicle) => !vehicle.isNewVehicle),
});
