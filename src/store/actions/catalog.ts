import {
  callGetInsurerPlanDetailsApi,
  callGetVehicleMakeApi,
  callGetVehicleModelsApi,
  callGetVehicleVariantsApi,
} from '@/api';
import { latest } from '@/common/session';
import { action } from '..';
import { dispatch, request } from './request';

const { stateChange, changeVehicleData } = action.catalogAction;

export type CatalogVehicle = 'car' | 'bike';

const planList = latest();

export async function getPlanDetailsAsyncAction(
  insurerId: number | string | null | undefined,
  subCategoryId: number | string | null | undefined,
) {
  if (!insurerId || !subCategoryId) return;
  const isLast = planList();
  dispatch(stateChange({ planList: [] }));
  // After a failure the list stays empty.
  return request(
    callGetInsurerPlanDetailsApi(insurerId, subCategoryId),
    (plans) => isLast() && dispatch(stateChange({ planList: plans ?? [] })),
  );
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
