/*
 * Brings vehicles into an account in two steps. The first looks a number up in the register and
 * only shows the result; the second checks the owner where needed and stores the vehicle. Both
 * consult the held vehicles and the list of deleted numbers, so a vehicle that comes back is
 * recognised. Two smaller handlers then change vehicles that are already held.
 */
import type { AddedVehicle, ConfirmedVehicle, VehicleConfirmation, VehicleRecord } from '../../src/api/types/motorClub';
import { type Call, Refusal } from '../http';
import { type Account, nextId } from '../state';
import { foundPolicy } from './insurances';
import { isOwner, lookUp, register } from './register';
import { vehicleIn, vehicleShown } from './rules';
import { type Marks, ofUser, vehicleOf } from './vehicles';

/** A vehicle has the same id in every account that it joins. */
const idOf = (row: (typeof register)[number]) => 3001 + register.indexOf(row);

/** The owner's member id, if the account has a person of that name. */
function ownedBy({ profile, members }: Account, ownerName: string): Marks {
  // The user's own name is tried first, so a member with the same name does not take the vehicle.
  // A name that matches nobody is kept, with no owner assigned and a null member id.
  if (ownerName === profile.fullName) return { ...ofUser, ownerName };
  const member = members.find(({ name }) => name === ownerName);
  return { ownerName, isOwnerAssigned: Boolean(member), familyMemberId: member?.familyMemberId ?? null };
}

const heldAs = ({ vehicles }: Account, rcNumber: string) => vehicles.find((each) => each.rcNumber === rcNumber);

/** Looks a typed number up. Nothing joins the club before it is confirmed. */
export function addVehicle({ account, body }: Call<{ rcNumber: string }>): AddedVehicle {
  const found = lookUp(String(body.rcNumber));
  if (!found) {
    return {
      isVehicleAlreadyPresent: false,
      isDeletedVehicle: false,
      isWrongVehicleInformation: true,
      isVehicleOwnerKnown: false,
      vehicleDetails: null,
    };
  }
  // From here on the register's form of the number counts, because held and deleted numbers are
  // compared with it exactly.
  const [rcNumber] = found.row;
  const held = heldAs(account, rcNumber);
  const isDeletedVehicle = !held && account.deletedVehicles.includes(rcNumber);
  const policy = foundPolicy(rcNumber);
  return {
    rcNumber,
    // A vehicle that still has to be confirmed can be confirmed here too.
    isVehicleAlreadyPresent: isDeletedVehicle || Boolean(held && !held.confirmVehicleDetailsRequired),
    isDeletedVehicle,
    isWrongVehicleInformation: false,
    isVehicleOwnerKnown: found.isVehicleOwnerKnown,
    vehicleDetails: vehicleShown(account, held ?? vehicleOf(rcNumber, idOf(found.row), {}, policy ? [policy] : [])!),
  };
}

/** Adds a vehicle to the club. If the register hides the owner, the user has to give the right name and year. */
export function confirmVehicle({ account, state, body }: Call<VehicleConfirmation>): ConfirmedVehicle {
  const found = lookUp(String(body.rcNumber));
  if (!found) throw new Refusal(400, 'This vehicle is not in the register.');
  const [rcNumber, , , , , , owner] = found.row;
  const held = heldAs(account, rcNumber);
  // Confirming twice is harmless: the second request gets the same success and adds nothing.
  if (held && !held.confirmVehicleDetailsRequired) {
    return { isVehicleAdded: true, vehicleDetails: vehicleShown(account, held) };
  }

  // A vehicle that the user once deleted counts as known, so it can return without the owner
  // check. A name that is sent is checked all the same.
  const isKnown = found.isVehicleOwnerKnown || account.deletedVehicles.includes(rcNumber);
  const { vehicleOwnerName, manufacturingYear } = body;
  if ((vehicleOwnerName || !isKnown) && !isOwner(found.row, vehicleOwnerName, manufacturingYear)) {
    return { isVehicleAdded: false, vehicleDetails: null };
  }

  // A held vehicle that awaits confirmation is completed in place; only a new one is pushed below.
  const vehicle = held ?? vehicleOf(rcNumber, idOf(found.row))!;
  const policy = foundPolicy(rcNumber);
  // The found policy gets its id only now, when it is stored, and only if the vehicle has no
  // policy yet.
  if (policy && !vehicle.policies.length) vehicle.policies = [{ id: nextId(state), ...policy }];
  Object.assign(vehicle, ownedBy(account, owner), { confirmVehicleDetailsRequired: false, isNewVehicle: false });
  if (!held) account.vehicles.push(vehicle);
  account.deletedVehicles = account.deletedVehicles.filter((each) => each !== rcNumber);
  account.news.callLayoutAPI = true;
  return { isVehicleAdded: true, vehicleDetails: vehicleShown(account, vehicle) };
}

export function markSeen({ account, body }: Call<{ vehicleIds: unknown[] }>) {
  // Ids are compared as text, so 3001 and "3001" match. Ids that the account does not hold are
  // ignored.
  const ids = body.vehicleIds.map(String);
  for (const vehicle of account.vehicles) if (ids.includes(String(vehicle.id))) vehicle.isNewVehicle = false;
  return null;
}

export function assignOwner(call: Call<{ vehicleId?: unknown; familyMemberId?: unknown }>): VehicleRecord {
  const vehicle = vehicleIn(call);
  // Only members of the caller's account qualify, and a refusal comes before the vehicle is
  // changed.
  const member = call.account.members.find((each) => String(each.familyMemberId) === String(call.body.familyMemberId));
  if (!member) throw new Refusal(400, 'This family member does not exist.');
  Object.assign(vehicle, { ownerName: member.name, isOwnerAssigned: true, familyMemberId: member.familyMemberId });
  return vehicleShown(call.account, vehicle);
}
