import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { beacon, bellWaves } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useSos } from '@/ui/useSos';

export function ServiceTiles() {
  const navigation = useNavigation();
  const [isBusy, handleSOSClick] = useSos();
  return (
    <View style={styles.row}>
      <Tile title="Smart alerts" icon={bellWaves()} onPress={() => navigation.navigate('MotorVehicleAlertHome')} />
      <Tile title="Emergency sevices" icon={beacon()} loading={isBusy} onPress={handleSOSClick} />
    </View>
  );
}

interface TileProps {
  title: string;
  icon: string;
  onPress: () => void;
  loading?: boolean;
}

const Tile = ({ title, icon, onPress, loading }: TileProps) => (
  <Touchable onPress={onPress} loading={loading} style={[styles.tile, loading && styles.busy]}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
    <View style={styles.foot}>
      <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.title}>
        {title}
      </TextComponent>
      <SvgImage source={{ uri: arrowRight() }} style={styles.arrow} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    height: 120,
    justifyContent: 'space-between',
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  busy: { opacity: 0.5 },
  icon: { width: 24, height: 24 },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  title: { flex: 1, color: ink.text },
  arrow: { width: 20, height: 20 },
});
