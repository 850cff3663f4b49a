import { StyleSheet, View } from 'react-native';
import { noInsurance } from '@/assets/credit/pictures';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Nothing } from '@/ui/Nothing';

/** In place of a card that a link names and the user doesn't have. */
export const MissingCard = ({ toOthers }: { toOthers: () => void }) => (
  <Nothing picture={noInsurance} title="This card isn’t there" text="It may have been deleted since.">
    <View style={styles.button}>
      <ThemeButton title="See your cards" onPress={toOthers} />
    </View>
  </Nothing>
);

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginTop: 16 } });
