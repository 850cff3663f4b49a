import dayjs from 'dayjs';
import type { SosActivation, SosContact, SosContacts, SosHomeDetails, SosReceipt } from '../../src/api/types/sos';
import { isoDay, monthId, shortDay } from '../days';
import { Refusal } from '../http';
import { alertText } from '../places/alert';
import type { Spot } from '../places/distance';
import { isActive, policiesOf } from '../policies/rules';
import { type Account, nextId, type State } from '../state';

const lists = ['emergencyContactDetails', 'familyDoctorDetails', 'insuranceAgentDetails', 'mechanicDetails'] as const;

const hasActivePolicy = (account: Account) => policiesOf(account, null).some(isActive);

export const detailsOf = (account: Account): SosHomeDetails => ({
  ...account.sos,
  sosContactsAdded: lists.some((list) => account.sos[list]?.length),
  policyAdded: hasActivePolicy(account),
});

/** A phone book holds all kinds of numbers, short ones and those of other countries too. */
const isContact = ({ name, mobileNumber }: SosContact) => Boolean(name?.trim()) && /\d/.test(String(mobileNumber));

/** Removes the contacts that are sent as inactive, and keeps those that aren't sent. */
function merged(state: State, held: SosContact[], sent: SosContact[]) {
  const named = new Map(sent.map((contact) => [contact.mobileNumber, contact]));
  const active = [...named.values()].filter(({ status }) => status !== 'Inactive');
  const others = held.filter(({ mobileNumber }) => !named.has(mobileNumber));
  const hasPrimary = active.some(({ primaryContact }) => primaryContact);
  return [
    ...active.map((contact) => ({
      ...contact,
      id: held.find(({ mobileNumber }) => mobileNumber === contact.mobileNumber)?.id ?? nextId(state),
    })),
    ...others.map((contact) => ({ ...contact, primaryContact: !hasPrimary && contact.primaryContact })),
  ];
}

export function saveContacts(state: State, account: Account, sent: SosContacts) {
  for (const list of lists) {
    const contacts = sent[list];
    if (!contacts) continue;
    if (!contacts.every(isContact)) throw new Refusal(400, 'Each contact needs a name and a number.');
    account.sos[list] = merged(state, account.sos[list] ?? [], contacts);
  }
}

const MONTHLY_ALERTS = 3;
/**
 * In milliseconds: an alert names no older place. The app asks for the text seconds before the alert, so an older place
 * belongs to an earlier alert.
 */
const SPOT_AGE = 30_000;

const helpersOf = ({ sos }: Account) => (sos.emergencyContactDetails ?? []).map(({ mobileNumber }) => mobileNumber);

/** The app knows these two reasons by their exact words. */
function checkAlert(account: Account) {
  const refuse = (reason: string) => new Refusal(400, reason, reason);
  if (!helpersOf(account).length) throw refuse('No SOS details present for this client');
  const month = monthId(isoDay(0));
  const sent = account.sosAlerts.filter(({ at }) => monthId(at) === month);
  if (sent.length >= MONTHLY_ALERTS) throw refuse('SOS push reached max count for this month');
}

/** The text of an alert at this place. The alert that follows names the same place. */
export function prepareAlert(account: Account, spot: Spot | undefined) {
  checkAlert(account);
  account.sosSpot = spot ? { spot, at: new Date().toISOString() } : null;
  return alertText(account.profile, spot);
}

export function sendAlert(account: Account) {
  checkAlert(account);
  const { spot, at = '' } = account.sosSpot ?? {};
  const text = alertText(account.profile, Date.now() - Date.parse(at) < SPOT_AGE ? spot : undefined);
  const to = helpersOf(account);
  account.sosAlerts.push({ to, text, at: new Date().toISOString() });
  console.log(`SOS to ${to.join(', ')}:\n${text}`);
}

const MONTHS = 6;

/** Free, and only once for each person. */
export function activate(state: State, account: Account): SosActivation {
  if (!hasActivePolicy(account)) throw new Refusal(400, 'Add an active policy first.');
  account.sosActivation ??= { referenceId: `SOS${nextId(state)}`, at: new Date().toISOString() };
  account.sos.paymentDone = true;
  return activationOf(account)!;
}

function activationOf({ sosActivation }: Account): SosActivation | undefined {
  if (!sosActivation) return undefined;
  const ends = dayjs(sosActivation.at).add(MONTHS, 'month').subtract(1, 'day');
  return {
    referenceId: sosActivation.referenceId,
    amountPaid: 0,
    formattedDateValidFrom: shortDay(sosActivation.at),
    formattedDateValidTo: shortDay(ends.format('YYYY-MM-DD')),
  };
}

/** In milliseconds: as long as it takes to write the receipt. */
const RECEIPT_TIME = 4000;

export function receiptOf({ sosActivation }: Account, referenceId: unknown): SosReceipt {
  if (sosActivation?.referenceId !== referenceId) throw new Refusal(404, 'There is no such receipt.');
  const isReady = Date.now() - Date.parse(sosActivation!.at) > RECEIPT_TIME;
  return { content: 'Vantiro SOS receipt', docLink: isReady ? `/files/sos/${referenceId}.pdf` : undefined };
}

/** The receipt's lines. Its address is enough to read it. */
export function receiptLines(accounts: Account[], referenceId: string) {
  const account = accounts.find(({ sosActivation }) => sosActivation?.referenceId === referenceId);
  const activation = account && activationOf(account);
  return (
    activation && [
      `Reference ID: ${referenceId}`,
      `Name: ${account.profile.fullName}`,
      `Valid: ${activation.formattedDateValidFrom} to ${activation.formattedDateValidTo}`,
      'Amount: Rs. 0 in place of Rs. 594.00',
    ]
  );
}
