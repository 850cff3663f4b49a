import { ScrollView, StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { cross } from '@/ui/icons/kit';
import { PaymentCarousel } from '@/ui/payments/PaymentCarousel';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import type { useDueBills } from '../useBills';
import { useInsuranceBillers } from '../useInsuranceBillers';

interface RenewalsSheetProps {
  due: ReturnType<typeof useDueBills>;
  onPay: (bill: DueBill) => void;
  onClose: () => void;
}

const HEIGHTS = [0.25 * SIZES.height, 0.7 * SIZES.height] as const;

/** The premiums that are due in the family. */
export function RenewalsSheet({ due, onPay, onClose }: RenewalsSheetProps) {
  const openBillers = useInsuranceBillers();
  const { dataStatus } = due;
  return (
    <TwoHeightSheet heights={HEIGHTS} onClose={onClose}>
      <View style={styles.header}>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          The below insurance policies are due for renewal.
        </TextComponent>
        <Touchable aria-label="Close" hitSlop={8} onPress={onClose}>
          <SvgImage source={{ uri: cross() }} style={styles.cross} />
        </Touchable>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Take a look at the renewals due for your your family's insurance policies.
        </TextComponent>
        {dataStatus.loading || dataStatus.hasError ? (
          <DataFetchingCard dataStatus={dataStatus} retryCall={due.retry} />
        ) : (
          <PaymentCarousel
            insuranceBills={due.groups.filter(({ category }) => category === 'Insurance')}
            scrollType="vertical"
            toggleModal={onPay}
          />
        )}
      </ScrollView>
      <View style={styles.footer}>
        <ThemeButton
          title="Skip to renew new policy"
          variant="black"
          onPress={() => {
            onClose();
            openBillers();
          }}
        />
      </View>
    </TwoHeightSheet>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 8 },
  title: { flex: 1, color: ink.text },
  cross: { width: 24, height: 24 },
  content: { gap: 16, padding: 16, paddingTop: 0 },
  text: { color: '#374257' },
  footer: { padding: 16, borderTopWidth: 1, borderColor: ink.line },
});
