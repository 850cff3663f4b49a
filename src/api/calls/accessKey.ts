import type { MemberId } from '@/common/members';
import { at } from '../address';
import { get, post } from '../endpointClients';
import { ACCESS_REPORT_LINK_API_PATH } from '../paths';
import { serviceClient } from '../serviceClient';
import type { AccessKeyGrantRequest, AccessKeyHistory, ClientAccess, ShareablePolicies } from '../types/accessKey';
import type { Id } from '../types/common';
import type { CarouselItem } from '../types/home';

export const getAccessKeyCarouselDetails = () => get<CarouselItem[]>('carouselClient', '/staticData/accessData');

export const getClientAccessDetails = () => get<ClientAccess>('apiClient', '/accesskey/v2/clientAccessDetails');

/** The owner 0 stands for all owners. */
export const getPolicyDetails = (familyId: Id, policyOwnerFamilyId?: MemberId) =>
  get<ShareablePolicies>('apiClient', at`/accesskey/v2/getPolicyDetails/${familyId}`, {
    params: { policyOwnerFamilyId },
  });

export const getPolicyHistoryDetails = (familyId: Id) =>
  get<AccessKeyHistory>('apiClient', at`/accesskey/history/${familyId}`);

export const saveAccessKeyDetails = (grant: AccessKeyGrantRequest) =>
  post<unknown>('apiClient', '/accesskey/saveDetails', grant);

export const enableOrDisableFamilyMember = (params: { familyId: Id; status: 'Enabled' | 'Disabled' }) =>
  get<unknown>('apiClient', '/accesskey/enableOrDisableFamilyMember', { params });

/** `data` is the address of a PDF. */
export const callGetAccessKeyReportLinkApi = (familyId: Id) =>
  serviceClient.get<string>(ACCESS_REPORT_LINK_API_PATH(familyId));
