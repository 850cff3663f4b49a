import { phone } from './browserPhone';

export const installationId = async (service: 'attribution' | 'analytics') =>
  service === 'attribution' ? phone.attributionId : phone.analyticsId;
