import { StyleSheet, View } from 'react-native';
import type { CreditAccount } from '@/api/types/creditScore';
import { isBlank } from '@/common/rules/field';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const Account = ({ institutionLogo, institutionName, type, amount, amountLabel }: CreditAccount) => (
  <>
    <View style={styles.logo}>
      {institutionLogo && <SvgImage source={{ uri: institutionLogo }} style={styles.logo} />}
    </View>
    <View style={styles.name}>
      <TextComponent variant="DMSansSemiBold14_2" style={styles.value}>
        {institutionName}
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.label}>
        {type}
      </TextComponent>
    </View>
    <View style={styles.amount}>
      {!isBlank(amount) && (
        <TextComponent variant="DMSansSemiBold14_2" numberOfLines={1} style={styles.value}>
          ₹ {amount}
        </TextComponent>
      )}
      <TextComponent variant="DMSansRegular12" style={styles.good}>
        {amountLabel}
      </TextComponent>
    </View>
  </>
);

interface AccountsProps {
  title: string;
  accounts: CreditAccount[] | null | undefined;
  isFaded?: boolean;
}

/** Loans and cards of one kind; nothing without any. */
export function Accounts({ title, accounts, isFaded }: AccountsProps) {
  if (!accounts?.length) return null;
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.value}>
        {title}
      </TextComponent>
      <View style={[styles.box, isFaded && styles.faded]}>
        {accounts.map((account, index) => (
          <View key={index} style={[styles.row, index > 0 && styles.line]}>
            <Account {...account} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  box: { paddingHorizontal: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  faded: { opacity: 0.5 },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderTopColor: ink.line },
  logo: { width: 20, height: 20 },
  name: { flex: 1, gap: 2 },
  amount: { alignItems: 'flex-end', gap: 2, maxWidth: '40%' },
  value: { color: ink.text },
  label: { color: ink.muted },
  good: { textAlign: 'right', color: '#0A7A4B' },
});
