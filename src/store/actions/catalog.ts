import {
  callGetInsurerPlanDetailsApi,
  callGetVehicleMakeApi,
  callGetVehicleModelsApi,
  callGetVehicleVariantsApi,
} from '@/api';
import { latest } from '@/common/session';
import { sharing } from '@/common/turns';
import { action, store } from '..';
import { dispatch, request } from './request';

const { stateChange, changeVehicleData } = action.catalogAction;

export type CatalogVehicle = 'car' | 'bike';

const planList = latest();
const share = sharing();

export async function getPlanDetailsAsyncAction(
  insurerId: number | string | null | undefined,
  subCategoryId: number | string | null | undefined,
) {
  if (!insurerId || !subCategoryId) return;
  const load = () => {
    const isLast = planList();
    dispatch(stateChange({ planList: [] }));
    // After a failure the list stays empty.
    return request(
      callGetInsurerPlanDetailsApi(insurerId, subCategoryId),
      (plans) => isLast() && dispatch(stateChange({ planList: plans ?? [] })),
    );
  };
  return share('plans', load, { about: `${insurerId} ${subCategoryId}` });
}

/** For the choice of an insurer: begins to load the plans that the form asks for. If they don't come, it asks again. */
export function loadPlansAhead() {
  const { insurerId, subCategoryId } = store.getState().addPolicyState.policyDetails;
  getPlanDetailsAsyncAction(insurerId, subCategoryId).catch(() => undefined);
}

export const getVehicleMakeAsyncAction = (vehicleType: CatalogVehicle) =>
  request(callGetVehicleMakeApi({ vehicleType }), (data) =>
    dispatch(changeVehicleData({ data: data ?? [], vehicleType, dataType: 'make' })),
  );

export const getVehicleModelAsyncAction = (vehicleType: CatalogVehicle, make: string) =>
  request(callGetVehicleModelsApi({ vehicleType, make }), (data) =>
    dispatch(changeVehicleData({ data: data ?? [], vehicleType, dataType: 'model', keyName: make })),
  );

export const getVehicleVariantAsyncAction = (vehicleType: CatalogVehicle, make: string, model: string) =>
  request(callGetVehicleVariantsApi({ vehicleType, make, model }), (data) =>
    dispatch(changeVehicleData({ data: data ?? [], vehicleType, dataType: 'variant', keyName: `${make}_${model}` })),
  );
