import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import tagline from '@/assets/dashboard/tagline.json';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SeenAnimation } from '@/ui/SeenAnimation';

interface AddCardProps {
  title: string;
  onPress: () => void;
}

/** The way to the first policy. */
export const AddCard = ({ title, onPress }: AddCardProps) => (
  <LinearGradient colors={['#1B2A5C', '#070C1A']} style={styles.card}>
    <SeenAnimation source={tagline} style={styles.tagline} />
    <ThemeButton title={title} size="l" onPress={onPress} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    width: SIZES.width - 32,
    height: 110,
    padding: 8,
    borderRadius: 20,
    overflow: 'hidden',
  },
  tagline: { alignSelf: 'center', width: 170, height: 43 },
});
