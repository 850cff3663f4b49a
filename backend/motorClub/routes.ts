/*
 * Lists the endpoints of the motor club and joins in those for policies and vehicle services. The
 * screen's main request assembles vehicles, policies, fines, tags and alert settings from the
 * account. The other handlers mostly find one vehicle with `vehicleIn`, which refuses an unknown
 * id, and change the account in place, so the next full read shows the result.
 */
import type {
  AlertConfig,
  FastagRechargeTerms,
  FuelMonths,
  FuelPrices,
  MotorAllDetails,
  MotorCarouselData,
  VehicleChallans,
} from '../../src/api/types/motorClub';
import { get, plain, post, Refusal } from '../http';
import { nextRechargeId } from '../payments/orders';
import { addVehicle, assignOwner, confirmVehicle, markSeen } from './arrivals';
import { challansOf } from './challans';
import { rechargeTermsOf } from './fastag';
import { fuelMonths, fuelPrices } from './fuelPrices';
import { vehiclePolicies } from './policies';
import { importsForVehicles, policiesOfVehicle, vehicleIn, vehicleShown } from './rules';
import { vehicleServices } from './services';

const nowhere = { isWhatsappAlertEnabled: false, isPushAlertEnabled: false, isEmailAlertEnabled: false };
/**
 * Shown while an account has no alert settings. Reading it stores nothing.
 */
const noAlerts: AlertConfig = {
  challanAlertConfig: nowhere,
  puccAlertConfig: nowhere,
  fastagAlertConfig: nowhere,
  policyAlertConfig: nowhere,
};

export const motorClub = [
  ...vehiclePolicies,
  ...vehicleServices,
  get<MotorAllDetails>('/policy/vantiro/motorclub/getAllMotorDetails', ({ account }) => {
    // Vehicles without fines or a tag add nothing to those two lists, because their empty default
    // is flattened away. The journey counts as fresh until the app reports that the club was
    // opened.
    const { vehicles, alertConfigs, isMotorClubAccessed } = account;
    return {
      vehicleDetailsResponse: {
        vehicleDetailsList: vehicles.map((vehicle) => vehicleShown(account, vehicle)),
        isCheckChallanEnabled: true,
      },
      vehiclePolicyDetailsResponse: vehicles.map((vehicle) => policiesOfVehicle(account, vehicle)),
      challansResponse: { allVehicleChallanDetails: vehicles.flatMap(({ challans = [] }) => challans) },
      fastagDetailsResponse: vehicles.flatMap(({ fastag = [] }) => fastag),
      alertConfigs: alertConfigs ?? noAlerts,
      canAddNewVehicles: true,
      isFreshJourney: !isMotorClubAccessed,
    };
  }),
  get<MotorCarouselData>('/policy/vantiro/motorclub/getCarouselData', ({ account }) => {
    const carousels = importsForVehicles(account);
    // The flag is copied before it is cleared, so the app is told to reload once. The other way
    // round it would never be told.
    const refreshAllVehicleData = account.hasVehicleNews;
    account.hasVehicleNews = false;
    return { carousels, refreshAllVehicleData, refreshFrequencySeconds: 10 };
  }),
  post('/policy/vantiro/motorclub/addVehicle', addVehicle, { body: ['rcNumber'] }),
  post('/policy/vantiro/motorclub/confirmAddVehicle', confirmVehicle, { body: ['rcNumber', 'vehicleId'] }),
  post('/policy/vantiro/motorclub/markVehiclesAsSeen', markSeen, { body: ['vehicleIds'] }),
  post('/policy/vantiro/motorclub/assignVehicleOwner', assignOwner, { body: ['vehicleId'] }),
  get<VehicleChallans, never>(
    '/policy/vantiro/motorclub/getVehicleChallans',
    (call) => {
      const vehicle = vehicleIn(call);
      // The fines are made at the first request and then kept. Making them anew each time would
      // lose the payments marked on them.
      vehicle.challans ??= challansOf(vehicle.id, vehicle.rcNumber);
      return vehicle.challans;
    },
    { query: ['vehicleId'] },
  ),
  post<null, { vehicleId?: unknown }>(
    '/policy/vantiro/motorclub/deleteVehicle',
    (call) => {
      const { account } = call;
      const vehicle = vehicleIn(call);
      // The links, the tag and the fines go with the vehicle, while its policies stay in the
      // portfolio.
      account.vehicles = account.vehicles.filter((each) => each !== vehicle);
      // The number is remembered so that `addVehicle` can report a deleted vehicle and
      // `confirmVehicle` can take it back without asking for the owner.
      account.deletedVehicles.push(vehicle.rcNumber);
      account.news.callLayoutAPI = true;
      return null;
    },
    { query: ['vehicleId'] },
  ),
  post<AlertConfig, AlertConfig>('/policy/vantiro/motorclub/setAlertConfigs', ({ account, body }) => {
    // The merge is one level deep. If only `puccAlertConfig` is sent, the other groups stay, but
    // that group is replaced whole.
    account.alertConfigs = { ...account.alertConfigs, ...body };
    return account.alertConfigs;
  }),
  post<null>('/policy/vantiro/motorclub/markMotorClubFeatureAsAccessed', ({ account }) => {
    account.isMotorClubAccessed = true;
    return null;
  }),
  post<FastagRechargeTerms, never>(
    '/policy/vantiro/motorclub/fastag/initiateRecharge',
    (call) => {
      const vehicle = vehicleIn(call);
      // The check comes first, so a vehicle without a tag uses up no recharge id.
      if (!vehicle.fastag) throw new Refusal(400, 'This vehicle has no FASTag.');
      const bbpsTransactionId = nextRechargeId(call.account, vehicle);
      return { bbpsTransactionId, ...rechargeTermsOf(vehicle.fastag.billerId) };
    },
    { query: ['vehicleId'] },
  ),
  get<FuelMonths>('/third-party/vantiro/motorclub/getFuelDataAvailableMonths', fuelMonths),
  get<FuelPrices>(
    '/third-party/vantiro/motorclub/getFuelPriceDetails',
    ({ query }) => fuelPrices(Number(query.lat), Number(query.lng), Number(query.month)),
    { query: ['lat', 'lng', 'month'] },
  ),

  // No screen calls it.
  plain('POST', '/policy/vantiro/motorclub/policyBuyNowRequest'),
];
