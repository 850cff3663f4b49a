import { useEffect, useEffectEvent, useState } from 'react';
import { dataFor, getUserAddressDetails, setPincodeValue, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** Where a whole pin code lies. */
export function City({ pincode }: { pincode: string }) {
  const dispatch = useAppDispatch();
  const place = useAppSelector(({ getAddrees }) => dataFor(getAddrees, pincode));
  const [failure, setFailure] = useState<'unknown' | 'unreachable'>();

  const load = async () => {
    setFailure(undefined);
    const reply = await dispatch(getUserAddressDetails(pincode));
    const status = reply?.status ?? reply?.response?.status ?? 500;
    if (!reply?.data?.data?.city) setFailure(status < 500 ? 'unknown' : 'unreachable');
  };
  const start = useEffectEvent(() => {
    dispatch(setPincodeValue(pincode));
    if (!place?.data?.city) void load();
  });
  useEffect(() => start(), []);

  if (place?.data?.city) {
    return (
      <TextComponent variant="DMSansSemiBold14" style={{ color: ink.brand }}>
        {place.data.city}
      </TextComponent>
    );
  }
  if (failure === 'unreachable') {
    return (
      <TextComponent variant="DMSansMedium14" role="button" onPress={load} style={{ color: ink.dangerText }}>
        The city could not be looked up. Tap to try again
      </TextComponent>
    );
  }
  return (
    <TextComponent variant="DMSansMedium14" role="status" style={{ color: failure ? ink.dangerText : ink.muted }}>
      {failure ? 'No city found' : 'Looking for the city…'}
    </TextComponent>
  );
}
