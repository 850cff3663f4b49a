import { phone } from './browserPhone';
import type { PermissionKind, Permissions } from './permissions';

const asked = new Set<PermissionKind>();

export const permissions: Permissions = {
  async check(kind) {
    const answer = phone.permissions[kind];
    // The user was asked when they refused for good, and may have allowed it in the settings since.
    if (answer === 'blocked') asked.add(kind);
    return asked.has(kind) || answer === 'unavailable' ? answer : 'denied';
  },
  async request(kind) {
    asked.add(kind);
    return phone.permissions[kind];
  },
  async openSettings() {
    phone.opened.push('settings');
  },
};
