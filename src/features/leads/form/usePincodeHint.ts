import { useEffect, useState } from 'react';
import { callGetPincodeDataApi } from '@/api';

/** The place that a pincode names, once it is whole. */
export function usePincodeHint(pincode: unknown) {
  const [found, setFound] = useState({ pincode, place: '' });

  useEffect(() => {
    if (typeof pincode !== 'string' || pincode.length !== 6) return;
    let isCurrent = true;
    callGetPincodeDataApi(pincode).then(
      ({ data }) => {
        const { city = '', state = '' } = data?.data ?? {};
        if (isCurrent && data?.data) setFound({ pincode, place: `${city}, ${state}` });
      },
      // The call has shown its failure, and the form works without the place.
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [pincode]);

  return found.pincode === pincode ? found.place : '';
}
