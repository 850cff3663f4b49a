import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { seeAll } from '@/assets/icons';
import { billPaySign } from '@/assets/payments/pictures';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SvgImage } from '../SvgImage';
import { handleDowntimeCheck } from '../shared/downtime';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { useCouchStep } from '../useCouchStep';
import { BillerIcon } from './BillerIcon';

interface BillPaymentScrollProps {
  /** Opens the caller's `DownTime` sheet, with the title "bbps" and no text. */
  toggleDowntimeModal: () => void;
}

/** The categories of bills in a strip, and a step of the tour. The caller loads the categories into the store. */
export function BillPaymentScroll(props: BillPaymentScrollProps) {
  const section = useCouchStep('bill_payment', {
    title: 'Bill and payments',
    content: 'Experience hassle-free renewals and bills payments',
    copy: <Categories {...props} />,
  });
  return (
    <View ref={section} collapsable={false}>
      <Categories {...props} />
    </View>
  );
}

function Categories({ toggleDowntimeModal }: BillPaymentScrollProps) {
  const navigation = useNavigation();
  const categories = useAppSelector(({ bbpsCategory }) => bbpsCategory.data?.data?.homePageCategories);
  const downtime = useAppSelector(({ AuthCheck }) => AuthCheck.data?.data?.downtime);
  const openAll = () => navigation.navigate('BharatBillPayNavigator', { screen: 'BillsPayments' });

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <SvgImage source={{ uri: billPaySign }} style={styles.sign} />
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          Bills and Payments
        </TextComponent>
        <Touchable role="link" hitSlop={14} onPress={openAll}>
          <TextComponent variant="DMSansSemiBold12" style={styles.link}>
            View all
          </TextComponent>
        </Touchable>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {categories?.map(({ id: categoryId, categoryName, categoryIconUrl }) => {
          const open = () =>
            navigation.navigate('BharatBillPayNavigator', {
              screen: 'AllInsurance',
              params: { categoryId, categoryName },
            });
          return (
            <Tile
              key={categoryId}
              name={categoryName}
              onPress={() => handleDowntimeCheck(downtime, 'bbps', toggleDowntimeModal, open)}
            >
              <BillerIcon uri={categoryIconUrl} size={64} style={styles.box} />
            </Tile>
          );
        })}
        <Tile name="See All" onPress={openAll}>
          <View style={[styles.box, styles.all]}>
            <SvgImage source={{ uri: seeAll(ink.brand) }} style={styles.sign} />
          </View>
        </Tile>
      </ScrollView>
    </View>
  );
}

const Tile = ({ name, onPress, children }: { name: string; onPress: () => void; children: ReactNode }) => (
  <Touchable onPress={onPress} style={styles.tile}>
    {children}
    <TextComponent variant="DMSansMedium10" numberOfLines={2} style={styles.name}>
      {name}
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  sign: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  link: { color: ink.brand },
  strip: { gap: 12, paddingHorizontal: 16 },
  tile: { width: 64, gap: 4 },
  box: { padding: 12, borderWidth: 1, borderColor: ink.line, backgroundColor: ink.onDark },
  all: { alignItems: 'center', justifyContent: 'center', width: 64, height: 64, borderRadius: 12 },
  name: { textAlign: 'center', color: ink.text },
});
