import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { chevronRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface SourceActionProps {
  title: string;
  description: string;
  icon: string;
  onPress: () => void;
  loading?: boolean;
  /** Another action runs. */
  disabled?: boolean;
}

/** One thing that can be done with a linked account. */
export const SourceAction = ({ title, description, icon, onPress, loading, disabled }: SourceActionProps) => (
  <Touchable loading={loading} disabled={disabled} onPress={onPress} style={[styles.card, disabled && styles.resting]}>
    <View style={styles.texts}>
      <View style={styles.line}>
        <SvgImage source={{ uri: icon }} style={styles.icon} />
        <TextComponent variant="DMSansSemiBold14" style={styles.title}>
          {title}
        </TextComponent>
      </View>
      <TextComponent variant="DMSansRegular12" style={styles.text}>
        {description}
      </TextComponent>
    </View>
    {loading ? (
      <ActivityIndicator size="small" color={ink.brand} />
    ) : (
      <SvgImage source={{ uri: chevronRight(ink.muted) }} style={styles.icon} />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
  },
  resting: { opacity: 0.5 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, color: ink.text },
  text: { color: ink.muted },
});
