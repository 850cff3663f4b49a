import { writeFileSync } from 'node:fs';
import { require as load } from 'tsx/cjs/api';

/** A sample person, and the number with which the same person signs in after ten years. */
export const small = '9000000002';
export const large = '9000000102';

const sizes = { members: 12, policies: 300, vehicles: 40 };

/** The first state of the back-end, with one more person, who has the records of a sample person many times over. */
export function writePeople(dataFile) {
  const state = load('../../backend/people/index.ts', import.meta.url).firstState();
  const account = structuredClone(state.accounts[small]);
  let id = 1_000_000;
  const repeat = (records, count, nameAnew) =>
    Array.from({ length: count }, (_, at) => {
      const record = structuredClone(records[at % records.length]);
      id += 1;
      return at < records.length ? record : { ...record, ...nameAnew(record, id, at) };
    });

  account.members = repeat(account.members, sizes.members, ({ name }, familyMemberId) => ({
    familyMemberId,
    name: `${name} ${familyMemberId % 100}`,
  }));
  // Every third policy is the user's own.
  account.policies = repeat(account.policies, sizes.policies, ({ policyNumber }, policyId, at) => ({
    policyId,
    policyNumber: `${policyNumber}-${policyId}`,
    familyMemberId: at % 3 ? account.members[at % sizes.members].familyMemberId : null,
  }));
  account.vehicles = repeat(account.vehicles, sizes.vehicles, ({ rcNumber }, vehicleId) => ({
    id: vehicleId,
    rcNumber: rcNumber.slice(0, -4) + String(vehicleId).slice(-4),
  }));
  state.accounts[large] = { ...account, mobileNumber: large, clientId: 10_102 };
  writeFileSync(dataFile, JSON.stringify(state));
}
