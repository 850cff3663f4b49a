/*
 * Draws a ground and an animation where a portfolio would stand and, once loading is over, a
 * button into the add-policy flow. The button is a component of its own, so its couch step is
 * registered only while the button is mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { empty4 } from '@/assets/dashboard/pictures';
import emptyPortfolio from '@/assets/policies/emptyPortfolio.json';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { useCouchStep } from '@/ui/useCouchStep';
import { AddCard } from './AddCard';

interface NoPolicyProps {
  /** No policy was ever added. */
  isNew: boolean;
  isLoading: boolean;
}

/** In the place of the portfolio, while there is none. */
export const NoPolicy = ({ isNew, isLoading }: NoPolicyProps) => (
  <View style={styles.panel}>
    <SvgImage source={{ uri: empty4 }} style={styles.ground} />
    <SeenAnimation source={emptyPortfolio} style={styles.picture} />
    {!isLoading && <AddButton title={isNew ? 'Add your first policy' : 'Add policy'} />}
  </View>
);

function AddButton({ title }: { title: string }) {
  const navigation = useNavigation();
  // One element used twice, drawn in place and handed to the couch step as its copy, so that both
  // have the same title and press.
  const card = (
    <AddCard
      title={title}
      onPress={() => navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId: undefined } })}
    />
  );
  const place = useCouchStep('add_first_policy', {
    title: 'Add policy',
    content: 'Let’s get started by adding your first insurance policy',
    copy: card,
  });
  // Without collapsable={false}, Android may flatten this View away and leave the ref without a
  // native view.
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
});
