import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/store';
import {
  type CatalogVehicle,
  getVehicleMakeAsyncAction,
  getVehicleModelAsyncAction,
  getVehicleVariantAsyncAction,
} from '@/store/actions';

/** One list of the catalogue. It loads for each `key`; without one there is nothing to list yet. */
function useList(key: string, names: string[] | undefined, load: () => Promise<unknown>) {
  const [status, setStatus] = useState({ key: '', loading: false, hasError: false });

  const run = async () => {
    setStatus({ key, loading: true, hasError: false });
    const hasError = await load().then(
      () => false,
      () => true,
    );
    // Nobody waits for the list of a vehicle that is no longer chosen.
    setStatus((now) => (now.key === key ? { key, loading: false, hasError } : now));
  };
  const start = useEffectEvent(() => void run());
  useEffect(() => {
    if (key) start();
  }, [key]);

  const isCurrent = status.key === key;
  return {
    option: names?.map((name) => ({ value: name, label: name })),
    dataLoading: !!key && (!isCurrent || status.loading),
    dataLoadingError: isCurrent && status.hasError,
    asyncCall: () => void run(),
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
