// The club's requests to banks and offices about a vehicle: its toll tag, its pollution certificate and its fines.
import type {
  ChallanRecord,
  FastagIssuer,
  FastagRecord,
  PucReminder,
  VehicleChallans,
  VehicleRecord,
} from '../../src/api/types/motorClub';
import type {
  FastagFilters,
  FastagPaymentRecord,
  FastagPaymentsQuery,
  PaymentsPage,
} from '../../src/api/types/payments';
import { isoDay } from '../days';
import { type Call, get, post, Refusal } from '../http';
import type { Payment } from '../payments/history';
import { pageOf } from '../payments/pages';
import { challansOf, payFine } from './challans';
import { fastagFilters, fastagIssuers, fastagOf, passes } from './fastag';
import { renewedPuc } from './puc';
import { vehicleIn, vehicleShown } from './rules';
import type { HeldVehicle } from './state';

/** The bank's present data about the tag, or nothing if the tag is from another bank. Recharges made here are kept. */
function askBank(vehicle: HeldVehicle, billerId: unknown): FastagRecord | null {
  // The answer depends on the bank asked; if it has no such tag, the vehicle's stored data stays
  // untouched.
  const record = fastagOf(vehicle.id, vehicle.rcNumber, billerId);
  if (!record) return null;
  // The order of the spreads matters. What the vehicle already holds wins over the bank's record,
  // which keeps recharges, and the last two fields are set afresh each time. At the first request
  // nothing is held, so the bank's record is taken as it is.
  vehicle.fastag = { ...record, ...vehicle.fastag, isUpdateEnabled: false, lastUpdatedAt: new Date().toISOString() };
  return vehicle.fastag;
}

/**
 * Translates a payment of the general history into the field names of the tag screens. The vehicle
 * id is left out.
 */
const rechargeShown = (payment: Payment): FastagPaymentRecord => ({
  bbpsTransactionId: payment.transactionId,
  billerName: payment.billerName,
  billerLogo: payment.billerImageUrl,
  amount: payment.amount,
  paymentStatus: payment.paymentStatus,
  paymentDateTime: payment.paymentDateTime,
});

function rechargePage(call: Call<FastagPaymentsQuery & { vehicleId?: unknown }>): PaymentsPage<FastagPaymentRecord> {
  const { id } = vehicleIn(call);
  const { paymentStatusFilterIds, monthYearFilterIds, lastPaymentDateTime } = call.body;
  // The vehicle is matched first, since the shown form no longer has its id. Paging comes last, so
  // that a page is cut from recharges that already passed the filters.
  const rows = call.account.payments
    .filter(({ vehicleId }) => vehicleId === id)
    .map(rechargeShown)
    .filter((recharge) => passes(recharge, paymentStatusFilterIds, monthYearFilterIds));
  return pageOf(rows, lastPaymentDateTime);
}

const ofVehicle = { query: ['vehicleId'] };

export const vehicleServices = [
  get<FastagIssuer[]>('/catalog/vantiro/bbps/getFastagBillers', () => fastagIssuers),
  get<FastagRecord | null>(
    '/policy/vantiro/motorclub/fastag/fetchFastagDetails',
    (call) => askBank(vehicleIn(call), call.query.billerId),
    { query: ['vehicleId', 'billerId'] },
  ),
  get<FastagRecord | null>(
    '/policy/vantiro/motorclub/fastag/getVehicleFastagDetails',
    (call) => {
      const vehicle = vehicleIn(call);
      // The bank is the one in the stored tag, so the app need not name it. Without a tag the
      // answer is null, not a refusal.
      return vehicle.fastag ? askBank(vehicle, vehicle.fastag.billerId) : null;
    },
    ofVehicle,
  ),
  get<FastagFilters>('/policy/vantiro/motorclub/fastag/getPaymentFilters', fastagFilters),
  post('/policy/vantiro/motorclub/fastag/getClientPayments', rechargePage, { ...ofVehicle, body: ['paymentFilters'] }),

  post<VehicleRecord, never>(
    '/policy/vantiro/motorclub/refreshPuc',
    (call) => {
      const vehicle = vehicleIn(call);
      // The new certificate is stored before the vehicle is shown, because the feature cards are
      // built from it.
      vehicle.pucDetails = renewedPuc(vehicle.rcNumber, vehicle.pucDetails);
      return vehicleShown(call.account, vehicle);
    },
    ofVehicle,
  ),
  post<PucReminder, PucReminder>(
    '/policy/vantiro/motorclub/setPucReminder',
    (call) => {
      const vehicle = vehicleIn(call);
      // The vehicle id is taken out so that it does not end up among the certificate's details.
      // The answer puts it back, in the form that the account holds.
      const { vehicleId: _, ...reminders } = call.body;
      // Only the fields that were sent change; the rest of the certificate stays.
      vehicle.pucDetails = { ...vehicle.pucDetails, ...reminders };
      return { vehicleId: vehicle.id, ...reminders };
    },
    { body: ['vehicleId'] },
  ),

  post<VehicleChallans, never>(
    '/policy/vantiro/motorclub/refreshVehicleChallans',
    (call) => {
      const vehicle = vehicleIn(call);
      // Fines that are held already are reused, so a payment marked on one survives the refresh.
      // Only the date of the last check moves to today.
      const held = vehicle.challans ?? challansOf(vehicle.id, vehicle.rcNumber);
      vehicle.challans = { ...held, lastChallanCheckDate: isoDay(0) };
      return vehicle.challans;
    },
    ofVehicle,
  ),
  post<ChallanRecord>(
    '/policy/vantiro/motorclub/markChallanAsPaid',
    ({ account, query }) => {
      // Only fines that were loaded before can be paid: a vehicle whose list was not requested yet
      // adds nothing here. The search stays within the caller's own vehicles.
      const challans = account.vehicles.flatMap((vehicle) => vehicle.challans?.challanDetails ?? []);
      const challan = challans.find(({ id }) => String(id) === query.challanId);
      if (!challan) throw new Refusal(400, 'This challan is not there any more.');
      // `payFine` receives the very object that the vehicle holds, not a copy.
      return payFine(challan);
    },
    { query: ['challanId'] },
  ),
];
