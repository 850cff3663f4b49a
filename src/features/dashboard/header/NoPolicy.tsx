import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { empty4 } from '@/assets/dashboard/pictures';
import tagline from '@/assets/dashboard/tagline.json';
import emptyPortfolio from '@/assets/policies/emptyPortfolio.json';
import { Animation } from '@/platform/Animation';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { useCouchStep } from '@/ui/useCouchStep';

interface NoPolicyProps {
  /** No policy was ever added. */
  isNew: boolean;
  isLoading: boolean;
}

/** In the place of the portfolio, while there is none. */
export const NoPolicy = ({ isNew, isLoading }: NoPolicyProps) => (
  <View style={styles.panel}>
    <SvgImage source={{ uri: empty4 }} style={styles.ground} />
    <Animation source={emptyPortfolio} style={styles.picture} />
    {!isLoading && <AddButton title={isNew ? 'Add your first policy' : 'Add policy'} />}
  </View>
);

function AddButton({ title }: { title: string }) {
  const navigation = useNavigation();
  const card = (
    <LinearGradient colors={['#1B2A5C', '#070C1A']} style={styles.card}>
      <Animation source={tagline} style={styles.tagline} />
      <ThemeButton
        title={title}
        size="l"
        onPress={() => navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId: undefined } })}
      />
    </LinearGradient>
  );
  const place = useCouchStep('add_first_policy', {
    title: 'Add policy',
    content: 'Let’s get started by adding your first insurance policy',
    copy: card,
  });
  return (
    <View ref={place} collapsable={false}>
      {card}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', flex: 1, overflow: 'hidden', pointerEvents: 'box-none' },
  ground: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  picture: { width: '100%', height: 230, pointerEvents: 'none' },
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
