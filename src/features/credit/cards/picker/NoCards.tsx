import { StyleSheet, View } from 'react-native';
import { noCard } from '@/assets/credit/pictures';
import { headset } from '@/assets/icons';
import { navigate } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const Headset = drawing(headset(ink.onDark));

export const NoCards = () => (
  <View style={styles.block}>
    <TextComponent variant="DMSansSemiBold16" role="status" style={styles.title}>
      No result found
    </TextComponent>
    <SvgImage source={{ uri: noCard }} style={styles.picture} />
    <TextComponent variant="DMSansMedium14" style={styles.text}>
      Didn't find what you need? Let us assist you.
    </TextComponent>
    <View>
      <ThemeButton
        title="Vantiro Support"
        size="m"
        SvgIcon={Headset}
        onPress={() => navigate('ProfileNavigator', { screen: 'Support' })}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingTop: 24 },
  title: { color: ink.text },
  picture: { width: 0.6 * (SIZES.width - 32), aspectRatio: 168 / 60 },
  text: { textAlign: 'center', color: '#374257' },
});
