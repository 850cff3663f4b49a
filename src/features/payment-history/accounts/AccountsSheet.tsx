import { StyleSheet, View } from 'react-native';
import type { BillerAccountHistory } from '@/api/types/payments';
import { notSelected, selected } from '@/assets/common/pictures';
import { bin } from '@/assets/icons';
import { sameId } from '@/common/ids';
import { cutText } from '@/common/rules/texts';
import { Choice } from '@/forms/shared/Choice';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { pencil } from '@/ui/icons/kit';
import { plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const BLUE = '#0040FF';
const Plus = drawing(plus(BLUE));
const linkColors = { singleColor: { text: BLUE, back: ['#FFF', '#FFF'], border: BLUE }, hasBorder: true } as const;

interface AccountsSheetProps {
  accounts: BillerAccountHistory[];
  shownId: BillerAccountHistory['accountId'];
  onShow: (account: BillerAccountHistory) => void;
  onRename: (account: BillerAccountHistory) => void;
  isDeleting: boolean;
  /** Deletes without a question. */
  onDelete: (account: BillerAccountHistory) => void;
  onAdd: () => void;
  onClose: () => void;
}

/** All accounts at the biller. The user can switch between them, rename, delete and add accounts. */
export function AccountsSheet({
  accounts,
  shownId,
  onShow,
  onRename,
  isDeleting,
  onDelete,
  onAdd,
  onClose,
}: AccountsSheetProps) {
  return (
    <BottomSheet onClose={onClose}>
      {accounts.map((account) => {
        const { accountId, accountName, customerBillPrimaryId } = account;
        const isShown = sameId(accountId, shownId);
        return (
          <View key={accountId} style={styles.row}>
            <Choice
              role="radio"
              isChosen={isShown}
              aria-label={`${accountName} ${customerBillPrimaryId}`}
              onPress={() => onShow(account)}
              style={styles.account}
            >
              <SvgImage source={{ uri: isShown ? selected : notSelected() }} style={styles.mark} />
              <View style={styles.texts}>
                <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.text}>
                  {accountName}
                </TextComponent>
                <TextComponent variant="DMSansRegular12" style={styles.muted}>
                  {cutText(customerBillPrimaryId, 15)}
                </TextComponent>
              </View>
            </Choice>
            <Touchable
              aria-label={`Rename ${accountName}`}
              disabled={isDeleting}
              onPress={() => onRename(account)}
              style={styles.button}
            >
              <SvgImage source={{ uri: pencil(ink.text) }} style={styles.icon} />
            </Touchable>
            <Touchable
              aria-label={`Delete ${accountName}`}
              disabled={isDeleting}
              onPress={() => onDelete(account)}
              style={styles.button}
            >
              <SvgImage source={{ uri: bin(ink.danger) }} style={styles.icon} />
            </Touchable>
          </View>
        );
      })}
      <ThemeButton title="Link new account" buttonColorOverride={linkColors} SvgIcon={Plus} onPress={onAdd} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: ink.line, paddingBottom: 12 },
  account: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  mark: { width: 22, height: 22 },
  texts: { flex: 1, gap: 2 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: 20, height: 20 },
});
