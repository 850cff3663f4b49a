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

/** Puts each vehicle into exactly one of three lists. Without vehicles, the result is empty. */
export const filterFoundVehicles = <Vehicle extends Found>(vehicles: Vehicle[] | null | undefined) => ({
  inReviewVehicleList: filterToBeConfirmedVehicals(vehicles),
  confirmedNewVehicleList: filterAddedVehicals(vehicles)?.filter((vehicle) => vehicle.isNewVehicle),
  viewedVehicleList: filterAddedVehicals(vehicles)?.filter((vehicle) => !vehicle.isNewVehicle),
});

interface Insurance {
  /** The policy's link to the vehicle. Missing while the policy is only found. */
  id?: string | number;
  policyCoverType?: string;
  policyExpiryDate?: string;
  isPolicyExpired?: boolean;
  enableAddPolicyFlow?: boolean;
  movePolicyCoverTypeTo?: string | null;
  isHiddenOnVehicleHomepage?: boolean;
}

/**
 * What a vehicle's insurance card lists. `moved` and `updated` are a mismatch: a policy of the portfolio, and one found
 * for the vehicle that replaces it or changes its kind of cover.
 */
export function vehicalPolicyActions<Policy extends Insurance>(policies: Policy[]) {
  const active = policies.filter((policy) => !policy.isPolicyExpired);
  const choice = (top: Policy | undefined, rows: { main: Policy; isMismatch?: boolean }[]) => ({
    displayPolicyList: rows,
    isPolicyExpired: top?.isPolicyExpired,
    topExpiryDate: top?.policyExpiryDate,
    enableAddPolicyFlow: top?.enableAddPolicyFlow,
    mainPolicyId: top?.id,
    hasMismatch: false,
    moved: undefined as Policy | undefined,
    updated: undefined as Policy | undefined,
  });

  if (active.length < 2) {
    // Without any policy the card has one empty row.
    const top = active[0] ?? policies[0] ?? ({} as Policy);
    return choice(top, [{ main: top }]);
  }
  const moved = active.find((policy) => policy.movePolicyCoverTypeTo || policy.isHiddenOnVehicleHomepage);
  // A found policy counts even if its cover has ended.
  const updated = policies.find((policy) => !policy.id);
  if (!moved || !updated) {
    return choice(
      active[0],
      active.map((main) => ({ main })),
    );
  }
  const isReplaced = moved.policyCoverType === 'COMPREHENSIVE' && updated.policyCoverType === 'COMPREHENSIVE';
  const rows = isReplaced
    ? [{ main: updated, isMismatch: true }]
    : [{ main: updated }, { main: moved, isMismatch: true }];
  return { ...choice(updated, rows), hasMismatch: true, moved, updated };
}
