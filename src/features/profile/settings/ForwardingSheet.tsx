import { policyUnlinkEmailCalling } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { ForwardingAddresses } from '@/api/types/policyImports';
import { sourceDisc } from '@/assets/common/pictures';
import { forwardMail, unlink } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { isGone } from '@/store';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { SheetTitle } from '@/ui/SheetTitle';
import { AccountChip } from './AccountChip';
import { SourceAction } from './SourceAction';
import { type SourceSheetProps, useSourceChange } from './useSourceChange';

interface ForwardingSheetProps extends SourceSheetProps {
  address: NonNullable<ForwardingAddresses['policyForwardEmails']>[number];
}

export function ForwardingSheet({ address: { id, email }, ...sheet }: ForwardingSheetProps) {
  const { onClose } = sheet;
  const [isBusy, change] = useSourceChange(sheet);
  const logUnlinking = (isUnlinked: boolean) =>
    callTrackEvent('Forward_policy_status', { Email_ID: email, Verify_status: isUnlinked, ID_verified_other: false });
  const unlinkAddress = () =>
    change({
      send: () => policyUnlinkEmailCalling({ id, emailId: email }),
      isDone: ({ getRegisteredMail }) =>
        isGone(getRegisteredMail.data?.data?.policyForwardEmails, (each) => each.email === email),
      onChanged: () => {
        logUnlinking(true);
        appNotification('success', 'Email Unlinked successfully', 'success');
      },
      onFailed: () => logUnlinking(false),
    });

  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="Email forwarding" onClose={onClose} />
      <AccountChip icon={sourceDisc('mail')} text={email} sign={forwardMail(ink.brand)} />
      <SourceAction
        title="Unlink email"
        description="By doing this, we will no longer fetch policies from your Gmail"
        icon={unlink(ink.danger)}
        loading={isBusy}
        onPress={unlinkAddress}
      />
    </BottomSheet>
  );
}
