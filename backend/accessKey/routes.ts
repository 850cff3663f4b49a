import { plain } from '../http';

export const accessKey = [
  plain('GET', '/user/vantiro/accesskey/enableOrDisableFamilyMember', { query: ['familyId', 'status'] }),
  plain('GET', '/user/vantiro/accesskey/history/:familyId'),
  plain('GET', '/user/vantiro/accesskey/pdfByFamilyMemberId', { query: ['familyId'] }),
  plain('POST', '/user/vantiro/accesskey/saveDetails', { body: ['status', 'policyDetailsList'] }),
  plain('GET', '/user/vantiro/accesskey/v2/clientAccessDetails'),
  plain('GET', '/user/vantiro/accesskey/v2/getPolicyDetails/:familyId'),

  // No screen calls it.
  plain('GET', '/catalog/vantiro/staticData/accessData'),
];
