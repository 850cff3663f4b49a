import { useAppSelector } from '@/store';

export type ModalPriorityKind =
  | 'APP_LOCK'
  | 'APP_UPDATE'
  | 'COUCH_GUIDE'
  | 'PUSH_NOTIFICATION'
  | 'POLICY_VERIFICATION'
  | 'POLICY_FORWARD_VERIFICATION'
  | 'MOTOR_CLUB'
  | 'OTHERS';

/** How many of the conditions below a dialog of each kind waits for. */
const RANK: Record<ModalPriorityKind, number> = {
  APP_LOCK: 0,
  APP_UPDATE: 1,
  COUCH_GUIDE: 2,
  PUSH_NOTIFICATION: 3,
  POLICY_VERIFICATION: 4,
  POLICY_FORWARD_VERIFICATION: 4,
  MOTOR_CLUB: 5,
  OTHERS: 5,
};

/** Whether a dialog of this kind may show now: several can want the screen at once, and they take turns by rank. */
export const useModelPriorityCheck = (kind: ModalPriorityKind) =>
  useAppSelector(({ authState, couchState, homeState }) =>
    [
      authState.phoneLoginAccess,
      !authState.appUpdateOpen,
      !couchState.visible,
      !authState.permissionPopupVisible,
      !homeState.autoVerifyPolicyModalVisible,
    ]
      .slice(0, RANK[kind])
      .every(Boolean),
  );
