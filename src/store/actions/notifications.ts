import { sameSession } from '@/common/session';
import { store } from '..';
import { type PermissionState, permissionAction } from '../slices/permission';
import { dispatch } from './request';

type OfferOptions = Partial<Pick<PermissionState, 'eventSource' | 'triggerTime'>> & {
  /** In milliseconds, for what the user has just done to be seen first. */
  after?: number;
};

/** Offers notifications, and says what they are good for. Who has logged out by then isn't asked. */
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
