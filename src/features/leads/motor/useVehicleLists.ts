import type { Outcome } from '@/api';
import { useAppSelector } from '@/store';
import {
  type CatalogVehicle,
  getVehicleMakeAsyncAction,
  getVehicleModelAsyncAction,
  getVehicleVariantAsyncAction,
} from '@/store/actions';
import { useLoad } from '@/ui/useLoad';

/** One list of the catalogue. It loads for each `key`, and rests while the key is empty. */
function useList(key: string, names: string[] | undefined, load: () => Promise<Outcome<unknown>>) {
  const { dataStatus, retry } = useLoad(load, key);
  return {
    option: names?.map((name) => ({ value: name, label: name })),
    dataLoading: dataStatus.loading,
    dataLoadingError: dataStatus.hasError,
    asyncCall: retry,
  };
}

/** The makes, the models of the chosen make, and the variants of the chosen model, as their fields take them. */
export function useVehicleLists(type: CatalogVehicle, make: string, model: string) {
  const held = useAppSelector(({ catalogState }) => catalogState[type]);
  const variantKey = make && model && `${make}_${model}`;
  return {
    make: useList(type, held.make, () => getVehicleMakeAsyncAction(type)),
    model: useList(make, held.model[make], () => getVehicleModelAsyncAction(type, make)),
    variant: useList(variantKey, held.variant[variantKey], () => getVehicleVariantAsyncAction(type, make, model)),
  };
}
