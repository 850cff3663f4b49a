import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardInsuranceBenefit } from '@/api/types/creditCards';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** What both sides of a benefit begin with. */
export const BenefitFace = ({ item, children }: { item: CardInsuranceBenefit; children: ReactNode }) => (
  <View style={styles.face}>
    <View style={styles.top}>
      <View style={styles.titles}>
        <TextComponent variant="DMSansSemiBold20" role="heading" numberOfLines={2} style={styles.title}>
          {item.categoryName}
        </TextComponent>
        <View style={styles.row}>
          {item.subCategoryLogo && <SvgImage source={{ uri: item.subCategoryLogo }} style={styles.small} />}
          <TextComponent variant="DMSansMedium14" numberOfLines={2} style={styles.subtitle}>
            {item.subCategoryName}
          </TextComponent>
        </View>
      </View>
      {item.categoryLogoAlt && <SvgImage source={{ uri: item.categoryLogoAlt }} style={styles.large} />}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  face: { flex: 1, justifyContent: 'space-between', gap: 12, padding: 16 },
  top: { flexDirection: 'row', gap: 8, minHeight: 88 },
  titles: { flex: 1, justifyContent: 'center', gap: 8 },
  title: { color: ink.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { width: 18, height: 18 },
  subtitle: { flexShrink: 1, color: '#374257' },
  large: { width: 88, height: 88 },
});
