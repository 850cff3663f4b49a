import { StyleSheet, View } from 'react-native';
import { getPlusIconXml } from '@/assets/icons';
import { noPolicyCardXml } from '@/assets/motorClub/pictures';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

export const NoPolicyCard = ({ onPress }: { onPress: () => void }) => (
  <BaseCard variant="PORTFOLIO_CATEGORY_NO_POLICY_MC" width="100%" style={styles.card} onPress={onPress}>
    <SvgImage source={{ uri: noPolicyCardXml() }} style={styles.picture} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold16" style={styles.title}>
        Insurance policy not found
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.text}>
        Add now to complete insurance portfolio and for easy vehicle management
      </TextComponent>
    </View>
    <View style={styles.plus}>
      <SvgImage source={{ uri: getPlusIconXml('white') }} style={styles.sign} />
    </View>
  </BaseCard>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  picture: { width: '25%', minHeight: 64 },
  texts: { flex: 1, gap: 4 },
  title: { color: ink.text },
  text: { color: ink.muted },
  plus: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#111621',
  },
  sign: { width: 14, height: 14 },
});
