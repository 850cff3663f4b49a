import { useEffect, useEffectEvent } from 'react';
import { OnShare } from '@/store/actions';

type ReferFriendShareProps = {
  shareCompleted: boolean;
  onDone?: () => void;
};

/** Offers the referral link in the share sheet once it is asked to. It draws nothing. */
export function ReferFriendShare({ shareCompleted, onDone }: ReferFriendShareProps) {
  const share = useEffectEvent(async () => {
    await OnShare();
    onDone?.();
  });
  useEffect(() => {
    if (shareCompleted) void share();
  }, [shareCompleted]);
  return null;
}
