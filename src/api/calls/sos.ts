import type { MemberId } from '@/common/members';
import { at } from '../address';
import { bearer } from '../connection';
import { get, post } from '../endpointClients';
import type { Id } from '../types/common';
import type { Policy } from '../types/policies';
import type { LegalTextContent } from '../types/profile';
import type { Tokens } from '../types/signIn';
import type {
  RsaMakeRecord,
  SosActivation,
  SosChatScript,
  SosContacts,
  SosHomeDetails,
  SosLead,
  SosReceipt,
  SosVideo,
} from '../types/sos';

export const getSosHomeDetails = () => get<SosHomeDetails>('addUpdateSOSUrl', '/sos/getSOSDetails');

export const addOrUpdateSOSDetails = (contacts: SosContacts) =>
  post<unknown>('addUpdateSOSUrl', '/sos/addOrUpdateSOSDetails', contacts);

export const sosSkipButton = (skip: boolean) => post<unknown>('pushSOSEmergency', at`/updateSkip?skipUpdate=${skip}`);

/** Alerts the emergency contacts, although it is a GET. */
export const getpushSOSEmergency = () =>
  get<unknown>('pushSOSEmergency', '/pushSOS', { outlivesSession: true, keepsSession: true });

/**
 * `data` is the text of the message. 0 means that the position is not known. During an alert nobody is signed out: the
 * phone holds the contacts whom the user can call.
 */
export const getPushSOSMessageDetails = (lat?: number, lng?: number) =>
  get<string>('getPushMessage', '/getPushSOSMessageDetails', {
    params: lat && lng ? { lat, lng } : {},
    keepsSession: true,
  });

export const saveSosPaymentDetails = ({ userToken }: Tokens) =>
  get<SosActivation>('dataSource', '/sos/paymentDetails', { headers: { 'user-token': userToken } });

export const getSosReceiptDetails = (activation: { referenceId: Id }) =>
  post<SosReceipt>('sosReceipt', '/paymentReceipt', activation);

export const getSosPolicy = (text: { appName: string; type: string }) =>
  post<LegalTextContent>('sosPolicy', '/policy', text);

const tokens = ({ userToken, authToken }: Tokens) => ({ 'user-token': userToken, Authorization: bearer(authToken) });

export const getSosHomeScreenVideo = ({ type, ...held }: Tokens & { type: 'HOME_PAGE' | 'VEHICLE_PAGE' }) =>
  get<SosVideo[]>('sosHomeVideo', at`/sos/videos?type=${type}`, { headers: tokens(held) });

export const getSosPolicyList = ({ id, ...held }: Tokens & { id?: MemberId }) =>
  get<Policy[]>('sosPolicyList', id ? at`?policyOwnerFamilyId=${id}` : '', { headers: tokens(held) });

export const getRSAList = ({ type, ...held }: Tokens & { type: '2W' | '4W' }) =>
  get<RsaMakeRecord[]>('rsaVehicle', at`?type=${type}`, { headers: tokens(held) });

export const getChatBoxData = () => get<SosChatScript>('getChatSupport', '/chatBox');

export const createLead = (lead: SosLead) => post<unknown>('TalktoUsLead', '/sos/createLead', lead);
