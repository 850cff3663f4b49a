import { digilockerUnlinkCalling } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { LinkedSources } from '@/api/types/policyImports';
import { sourceDisc } from '@/assets/common/pictures';
import { unlink } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { refresh } from '@/ui/icons/line';
import { SheetTitle } from '@/ui/SheetTitle';
import { AccountChip } from './AccountChip';
import { SourceAction } from './SourceAction';
import { type SourceSheetProps, SYNC, useSourceChange } from './useSourceChange';

interface DigiLockerSheetProps extends SourceSheetProps {
  account: NonNullable<LinkedSources['digiLockerDetails']>;
  /** Opens the consent page again. */
  onSync: () => void;
}

export function DigiLockerSheet({ account: { digiLockerId, status }, onSync, ...sheet }: DigiLockerSheetProps) {
  const { onClose } = sheet;
  const [isBusy, change] = useSourceChange(sheet);
  const unlinkAccount = () =>
    change({
      send: digilockerUnlinkCalling,
      isDone: ({ dataSource }) => dataSource.data?.payload?.digiLockerDetails?.status === false,
      onChanged: () => appNotification('success', 'Success', 'DigiLocker Unlinked'),
    });
  const sync = () => {
    onClose();
    onSync();
  };

  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="DigiLocker sync" onClose={onClose} />
      <AccountChip icon={sourceDisc('digilocker')} text={digiLockerId} />
      {status !== false && (
        <SourceAction
          title="Unlink DigiLocker"
          description="By doing this, we will no longer fetch policies from your DigiLocker"
          icon={unlink(ink.danger)}
          loading={isBusy}
          onPress={unlinkAccount}
        />
      )}
      <SourceAction
        title="Sync DigiLocker"
        description={SYNC}
        icon={refresh(ink.brand)}
        disabled={isBusy}
        onPress={sync}
      />
    </BottomSheet>
  );
}
