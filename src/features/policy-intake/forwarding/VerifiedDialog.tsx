import { StyleSheet, View } from 'react-native';
import { mailVerified } from '@/assets/intake/pictures';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** Only its button closes it. */
export const VerifiedDialog = ({ email, onClose }: { email: string; onClose: () => void }) => (
  <SheetLayer style={styles.page}>
    <View role="dialog" aria-label="Verified Successful" style={styles.card}>
      <SvgImage source={{ uri: mailVerified }} style={styles.picture} />
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        Verified Successful
      </TextComponent>
      <TextComponent variant="DMSansRegular16" style={styles.text}>
        {'The email '}
        <TextComponent variant="DMSansSemiBold16" style={styles.title}>
          {email}
        </TextComponent>
        {'\nbeen successfully verified, now you can email PDF to us from this email'}
      </TextComponent>
      <OnboardButton title="Close" showArrow={false} onPress={onClose} />
    </View>
  </SheetLayer>
);

const styles = StyleSheet.create({
  page: { justifyContent: 'center', paddingHorizontal: 16 },
  card: { alignItems: 'center', gap: 16, padding: 24, borderRadius: 24, backgroundColor: ink.onDark },
  picture: { width: 72, height: 72 },
  title: { color: ink.text },
  text: { alignSelf: 'stretch', color: ink.muted },
});
