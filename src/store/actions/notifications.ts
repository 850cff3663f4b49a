import { sameSession } from '@/common/session';
import { store } from '..';
import { type PermissionState, permissionAction } from '../slices/permission';
import { dispatch } from './request';

type OfferOptions = Partial<Pick<PermissionState, 'eventSource' | 'triggerTime'>> & {
  /** In milliseconds. The user first sees the result of the last step. */
  after?: number;
};

/** Offers notifications, with a reason. Does nothing if the user has logged out by then. */
export function offerNotifications(description: string, { after, ...request }: OfferOptions = {}) {
  const isCurrent = sameSession();
  const offer = () => {
    if (!isCurrent() || !store.getState().authState.authToken) return;
    dispatch(
      permissionAction.stateChange({
        hasLock: true,
        parmissionType: 'notification',
        permissionOptInTrigger: true,
        title: 'Stay on top of your insurance game!',
        description,
        ...request,
      }),
    );
  };
  if (after) setTimeout(offer, after);
  else offer();
}
