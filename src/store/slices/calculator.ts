import { createSlice } from '@reduxjs/toolkit';
import * as api from '@/api';
import type { FamilyHealthEntry, HealthBand } from '@/common/records/riskCalculator';
import { body, bodyData, fetcher, wrappingFetcher } from '../fetcher';
import { type BodyOf, type DataOf, fetchSlice, loader, setterOf, triple, type Wrapped } from '../fetchSlice';

/** The answers of the risk calculator. Amounts are in rupees. */
export interface CalculatorState {
  age: number;
  occupationId: number | string;
  annualIncome: number;
  monthlyEmi: number;
  monthlyExpenditure: number;
  /** The user's own. */
  selfDetails: HealthBand | null;
  familyDetails: FamilyHealthEntry[] | null;
  pincode: number | string;
  houseType: string;
  houseValue: number;
  assetValue: number;
}

const initialState: CalculatorState = {
  age: 0,
  occupationId: 0,
  annualIncome: 0,
  monthlyEmi: 0,
  monthlyExpenditure: 0,
  selfDetails: null,
  familyDetails: null,
  pincode: 0,
  houseType: '',
  houseValue: 0,
  assetValue: 0,
};

const set = setterOf<CalculatorState>();

/** The login slice is named "auth" too. That does no harm, because their operations have different names. */
export const uploadCalculatorSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setAge: set('age'),
    setOccupationId: set('occupationId'),
    setAnnualIncomeId: set('annualIncome'),
    setMonthlyEmi: set('monthlyEmi'),
    setMonthlyExpenditure: set('monthlyExpenditure'),
    setSelfDetails: set('selfDetails'),
    setFamilyDetails: set('familyDetails'),
    setPincode: set('pincode'),
    setHouseType: set('houseType'),
    setHouseValue: set('houseValue'),
    setAssetValue: set('assetValue'),
  },
});
export const uploadCalculatorActions = uploadCalculatorSlice.actions;
// Exported one by one, because the browser build loses the names of an `export const { … }` that `export *` passes on.
export const setAgeValue = uploadCalculatorActions.setAge;
export const setOccupationIdValue = uploadCalculatorActions.setOccupationId;
export const setAnnualIncomeValue = uploadCalculatorActions.setAnnualIncomeId;
export const setMonthlyEmiValue = uploadCalculatorActions.setMonthlyEmi;
export const setMonthlyExpenditureValue = uploadCalculatorActions.setMonthlyExpenditure;
export const setSelfDetailsValue = uploadCalculatorActions.setSelfDetails;
export const setFamilyDetailsValue = uploadCalculatorActions.setFamilyDetails;
export const setPincodeValue = uploadCalculatorActions.setPincode;
export const setHouseTypeValue = uploadCalculatorActions.setHouseType;
export const setHouseValueData = uploadCalculatorActions.setHouseValue;
export const setAssetValueData = uploadCalculatorActions.setAssetValue;

/** The place of a pin code. */
export const getAddressSlice = fetchSlice<BodyOf<typeof api.getAddressDetails>>()(
  'Get User Address',
  loader('addressDetails'),
  { keepError: true, dropData: true, owned: true },
  {
    operations: {
      restToInitialState: (state) => {
        Object.assign(state, { data: null, isLoading: false, error: null, owner: null });
      },
    },
  },
);
export const geAddressSliceActions = getAddressSlice.actions;
export const getUserAddressDetails = fetcher(getAddressSlice, api.getAddressDetails, body);

export const getOccupationsSlice = fetchSlice<BodyOf<typeof api.getOccupationsDetails>>()(
  'Get Occupations',
  loader('occupationsDetails'),
  { keepError: true, dropData: true },
);
export const getOccupationsActions = getOccupationsSlice.actions;
export const getCalculatorOccupationsDetails = fetcher(getOccupationsSlice, api.getOccupationsDetails, body);

export const calculateCulculatorSlice = fetchSlice<Wrapped<DataOf<typeof api.callcalculateCulculatorDetails> | null>>()(
  'Calculate Culculator',
  loader('culculatorDetails'),
);
export const calculateCulculatorActions = calculateCulculatorSlice.actions;
export const getCalculateCulculatoDetailsValue = wrappingFetcher(
  calculateCulculatorSlice,
  api.callcalculateCulculatorDetails,
  bodyData,
);

export const vantiroReportSlice = fetchSlice<DataOf<typeof api.getVantiroReport>>()(
  'getVantiroReport',
  triple('getVantiroReport'),
);
export const getVantiroReportActions = vantiroReportSlice.actions;
export const getVantiroReportData = fetcher(vantiroReportSlice, api.getVantiroReport, bodyData);

export const calculatorLastReportSlice = fetchSlice<Wrapped<DataOf<typeof api.calculatorLastReport> | null>>()(
  'fetchLastReport',
  triple('fetchLastReport'),
);
export const fetchLastReportActions = calculatorLastReportSlice.actions;
export const fetchCalculatoreLastReport = wrappingFetcher(
  calculatorLastReportSlice,
  api.calculatorLastReport,
  bodyData,
);
