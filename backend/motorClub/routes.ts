import { plain } from '../http';

export const motorClub = [
  plain('GET', '/catalog/vantiro/bbps/getFastagBillers'),
  plain('POST', '/policy/vantiro/motorclub/addUpdateManualPolicyMapping', { body: ['policyId', 'vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/addVehicle', { body: ['rcNumber'] }),
  plain('POST', '/policy/vantiro/motorclub/assignPolicyToVehicle', { query: ['policyId', 'vehiclePolicyMappingId'] }),
  plain('POST', '/policy/vantiro/motorclub/assignVehicleOwner', { body: ['vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/confirmAddVehicle', { body: ['rcNumber', 'vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/deleteVehicle', { query: ['vehicleId'] }),
  plain('GET', '/policy/vantiro/motorclub/fastag/fetchFastagDetails', { query: ['vehicleId', 'billerId'] }),
  plain('POST', '/policy/vantiro/motorclub/fastag/getClientPayments', {
    query: ['vehicleId'],
    body: ['paymentFilters'],
  }),
  plain('GET', '/policy/vantiro/motorclub/fastag/getPaymentFilters'),
  plain('GET', '/policy/vantiro/motorclub/fastag/getVehicleFastagDetails', { query: ['vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/fastag/initiateRecharge', { query: ['vehicleId'] }),
  plain('GET', '/policy/vantiro/motorclub/getAllMotorDetails'),
  plain('GET', '/policy/vantiro/motorclub/getCarouselData'),
  plain('GET', '/policy/vantiro/motorclub/getVehicleChallans', { query: ['vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/makePortfolioPolicyPrimary', { query: ['vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/markChallanAsPaid', { query: ['challanId'] }),
  plain('POST', '/policy/vantiro/motorclub/markMotorClubFeatureAsAccessed'),
  plain('POST', '/policy/vantiro/motorclub/markVehiclesAsSeen', { body: ['vehicleIds'] }),
  plain('POST', '/policy/vantiro/motorclub/refreshPuc', { query: ['vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/refreshVehicleChallans', { query: ['vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/setAlertConfigs'),
  plain('POST', '/policy/vantiro/motorclub/setPucReminder', { body: ['vehicleId'] }),
  plain('POST', '/policy/vantiro/motorclub/updatePolicyCoverageDetails', {
    body: ['vehicleId', 'policyId', 'selectedCoverIds'],
  }),
  plain('GET', '/third-party/vantiro/motorclub/getFuelDataAvailableMonths'),
  plain('GET', '/third-party/vantiro/motorclub/getFuelPriceDetails', { query: ['lat', 'lng', 'month'] }),

  // No screen calls it.
  plain('POST', '/policy/vantiro/motorclub/policyBuyNowRequest'),
];
