import { StyleSheet, View } from 'react-native';
import { noInsurance } from '@/assets/credit/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

export const NoInsurance = () => (
  <View style={styles.block}>
    <SvgImage source={{ uri: noInsurance }} style={styles.picture} />
    <TextComponent variant="DMSansSemiBold20" role="heading" style={[styles.centred, styles.title]}>
      No insurance attached in the card
    </TextComponent>
    <TextComponent variant="DMSansMedium14" style={[styles.centred, styles.text]}>
      Unfortunately, we couldn't find any insurance benefits associated with this card. Try adding other card to
      discover the benefits available.
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12 },
  picture: { width: 200, height: 150 },
  centred: { textAlign: 'center' },
  title: { color: ink.text },
  text: { color: '#374257' },
});
