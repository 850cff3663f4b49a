import { emailSyncCalling, emailUnlinkCalling } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { LinkedSources } from '@/api/types/policyImports';
import { GmailXml } from '@/assets/common/pictures';
import { plusRing, unlink } from '@/assets/icons';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { refresh } from '@/ui/icons/line';
import { SheetTitle } from '@/ui/SheetTitle';
import { useBusy } from '@/ui/useBusy';
import { useLateClose } from '../useLateClose';
import { AccountChip } from './AccountChip';
import { SourceAction } from './SourceAction';
import { type SourceSheetProps, SYNC, succeeds } from './succeeds';

interface GmailSheetProps extends SourceSheetProps {
  account: NonNullable<LinkedSources['gmailDetails']>[number];
}

export function GmailSheet({ account: { gmailId, status }, reload, onClose }: GmailSheetProps) {
  const [isSyncing, runSync] = useBusy();
  const [isUnlinking, runUnlink] = useBusy();

  const closeLate = useLateClose(onClose);
  const closeWhenReloaded = async () => {
    if (await reload()) closeLate();
  };
  const sync = () =>
    runSync(async () => {
      if (!(await succeeds(emailSyncCalling(gmailId)))) return;
      appNotification('success', 'Success', 'Gmail Linked');
      await closeWhenReloaded();
    });
  const unlinkAccount = () =>
    runUnlink(async () => {
      if (!(await succeeds(emailUnlinkCalling(gmailId)))) return;
      appNotification('success', 'Success', 'Gmail Unlinked');
      callTrackEvent('Unlink Gmail Account');
      await closeWhenReloaded();
    });
  const connect = () => {
    onClose();
    navigate('AddPolicy', { screen: 'GmailSync', params: { fromAddPolicy: true } });
  };

  const isUnlinked = status === false;
  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="Gmail sync" onClose={onClose} />
      <AccountChip icon={GmailXml} text={gmailId} />
      {!isUnlinked && (
        <SourceAction
          title="Unlink Gmail"
          description="By doing this, we will no longer fetch policies from your Gmail"
          icon={unlink(ink.danger)}
          loading={isUnlinking}
          disabled={isSyncing}
          onPress={unlinkAccount}
        />
      )}
      <SourceAction
        title="Sync Gmail"
        description={SYNC}
        icon={refresh(ink.brand)}
        loading={isSyncing}
        disabled={isUnlinking}
        onPress={isUnlinked ? connect : sync}
      />
      <SourceAction
        title="Add another account"
        description="You can also add another account to sync insurance policy to your Vantiro portfolio"
        icon={plusRing(ink.brand)}
        onPress={connect}
      />
    </BottomSheet>
  );
}
