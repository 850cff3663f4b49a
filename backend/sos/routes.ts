import { isDeepStrictEqual } from 'node:util';
import type { Policy } from '../../src/api/types/policies';
import type { LegalText, LegalTextContent } from '../../src/api/types/profile';
import type {
  RsaMakeRecord,
  SosActivation,
  SosChatScript,
  SosContacts,
  SosHomeDetails,
  SosLead,
  SosReceipt,
  SosVideo,
} from '../../src/api/types/sos';
import { get, post, Refusal, Reply } from '../http';
import { helplines } from '../motorClub/helplines';
import { chatScript } from '../places/chat';
import { videos } from '../places/tips';
import { policiesOf } from '../policies/rules';
import { legalTexts } from '../profile/legalTexts';
import { activate, detailsOf, prepareAlert, receiptOf, saveContacts, sendAlert } from './rules';

/** These endpoints answer with the status true instead of 1. */
const answer = <Data>(data: Data) => new Reply(data, 'Success', true);

export const sos = [
  get<SosHomeDetails>('/user/vantiro/sos/getSOSDetails', ({ account }) => answer(detailsOf(account))),

  // A list that is not sent stays as it is.
  post<SosHomeDetails, SosContacts>('/user/vantiro/sos/addOrUpdateSOSDetails', ({ state, account, body }) => {
    saveContacts(state, account, body);
    return answer(detailsOf(account));
  }),

  post<null>(
    '/user/vantiro/sos/updateSkip',
    ({ account, query }) => {
      account.sos.sosIsSkip = query.skipUpdate === 'true';
      return answer(null);
    },
    { query: ['skipUpdate'] },
  ),

  post<LegalTextContent, { type: LegalText }>(
    '/catalog/vantiro/policy',
    ({ body: { type = '' } }) => {
      if (!(type in legalTexts)) throw new Refusal(400, `The text "${type}" is unknown.`);
      return { content: legalTexts[type] };
    },
    { open: true, body: ['appName'] },
  ),

  get<string>('/user/vantiro/sos/getPushSOSMessageDetails', ({ account, query: { lat, lng } }) =>
    answer(prepareAlert(account, lat && lng ? [Number(lat), Number(lng)] : undefined)),
  ),

  get<null>('/user/vantiro/sos/pushSOS', ({ account }) => {
    sendAlert(account);
    return answer(null);
  }),

  get<SosActivation>('/third-party/vantiro/sos/paymentDetails', ({ state, account }) =>
    answer(activate(state, account)),
  ),

  post<SosReceipt>(
    '/third-party/vantiro/sos/paymentReceipt',
    ({ account, body }) => answer(receiptOf(account, body.referenceId)),
    { body: ['referenceId'] },
  ),

  get<SosVideo[]>('/catalog/vantiro/sos/videos', ({ query: { type = '' } }) => answer(videos[type] ?? []), {
    query: ['type'],
  }),

  get<SosChatScript>('/catalog/vantiro/sos/chatBox', () => answer(chatScript)),

  post<null, SosLead>(
    '/lead/vantiro/support/sos/createLead',
    ({ account, body }) => {
      // An app that got no answer sends the same request again.
      if (!account.sosLeads.some((lead) => isDeepStrictEqual(lead, body))) account.sosLeads.push(body);
      return answer(null);
    },
    { body: ['sosCategory'] },
  ),

  get<RsaMakeRecord[]>(
    '/catalog/vantiro/vehicle/makeDetails',
    ({ query: { type = '' } }) => answer(helplines[type] ?? []),
    { query: ['type'] },
  ),

  get<Policy[]>('/policy/vantiro/sos/policyList', ({ account, query: { policyOwnerFamilyId } }) =>
    answer(policiesOf(account, Number(policyOwnerFamilyId) || null)),
  ),
];
