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
import { AccountChip } from './AccountChip';
import { SourceAction } from './SourceAction';
import { type SourceSheetProps, SYNC, useSourceChange } from './useSourceChange';

interface GmailSheetProps extends SourceSheetProps {
  account: NonNullable<LinkedSources['gmailDetails']>[number];
}

export function GmailSheet({ account: { gmailId, status }, ...sheet }: GmailSheetProps) {
  const { onClose } = sheet;
  const [isSyncing, changeBySync] = useSourceChange(sheet);
  const [isUnlinking, changeByUnlink] = useSourceChange(sheet);

  const sync = () =>
    changeBySync({
      send: () => emailSyncCalling(gmailId),
      onChanged: () => appNotification('success', 'Success', 'Gmail Linked'),
    });
  const unlinkAccount = () =>
    changeByUnlink({
      send: () => emailUnlinkCalling(gmailId),
      isDone: ({ dataSource }) =>
        dataSource.data?.payload?.gmailDetails?.some((each) => each.gmailId === gmailId && each.status === false),
      onChanged: () => {
        appNotification('success', 'Success', 'Gmail Unlinked');
        callTrackEvent('Unlink Gmail Account');
      },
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
