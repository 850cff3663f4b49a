/*
 * Shows a picture, one line of text and an outlined button, and holds no state of its own.
 * Pressing the button is the one action offered here: it opens NivoraScreen with fromOB set to
 * true.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { coveredFamily } from '@/assets/risk/report';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** Takes the place of the figures until the user has answered the questions. */
export function NoReport() {
  // The hook reads the navigation from React context, so the component takes no props but has to
  // be rendered inside a navigation container.
  const navigation = useNavigation();
  return (
    <View style={styles.place}>
      <SvgImage source={{ uri: coveredFamily }} style={styles.picture} />
      <TextComponent variant="DMSansMedium16" style={styles.text}>
        Answer a few questions to see how well your family is covered.
      </TextComponent>
      <OnboardButton
        title="Calculate my ideal coverage"
        variant="outlined"
        onPress={() => navigation.navigate('NivoraScreen', { fromOB: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  picture: { width: 240, height: 136 },
  text: { textAlign: 'center', color: ink.muted },
});
