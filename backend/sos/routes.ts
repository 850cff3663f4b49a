import type { LegalText, LegalTextContent } from '../../src/api/types/profile';
import type { SosContact, SosContacts, SosHomeDetails } from '../../src/api/types/sos';
import { get, plain, post, Refusal, Reply } from '../http';
import { isActive, policiesOf } from '../policies/rules';
import { legalTexts } from '../profile/legalTexts';
import type { Account } from '../state';

/** This family of endpoints says true where the others say 1. */
const answer = <Data>(data: Data) => new Reply(data, 'Success', true);

const lists = ['emergencyContactDetails', 'familyDoctorDetails', 'insuranceAgentDetails', 'mechanicDetails'] as const;

const detailsOf = (account: Account): SosHomeDetails => ({
  ...account.sos,
  sosContactsAdded: lists.some((list) => account.sos[list]?.length),
  policyAdded: policiesOf(account, null).some(isActive),
});

const isContact = ({ name, mobileNumber }: SosContact) => Boolean(name?.trim()) && /^\d{10}$/.test(mobileNumber);

export const sos = [
  get<SosHomeDetails>('/user/vantiro/sos/getSOSDetails', ({ account }) => answer(detailsOf(account))),

  // A list that is not sent stays as it is.
  post<SosHomeDetails, SosContacts>('/user/vantiro/sos/addOrUpdateSOSDetails', ({ account, body }) => {
    for (const list of lists) {
      const contacts = body[list];
      if (contacts?.some((contact) => !isContact(contact))) {
        throw new Refusal(400, 'Each contact needs a name and a mobile number of ten digits.');
      }
      if (contacts) account.sos[list] = contacts;
    }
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

  plain('GET', '/user/vantiro/sos/getPushSOSMessageDetails'),
  plain('GET', '/user/vantiro/sos/pushSOS'),
  plain('GET', '/catalog/vantiro/sos/chatBox'),
  plain('GET', '/catalog/vantiro/sos/videos', { query: ['type'] }),
  plain('GET', '/catalog/vantiro/vehicle/makeDetails', { query: ['type'] }),
  plain('POST', '/lead/vantiro/support/sos/createLead', { body: ['sosCategory'] }),
  plain('GET', '/policy/vantiro/sos/policyList'),
  plain('GET', '/third-party/vantiro/sos/paymentDetails'),
  plain('POST', '/third-party/vantiro/sos/paymentReceipt', { body: ['referenceId'] }),
];
