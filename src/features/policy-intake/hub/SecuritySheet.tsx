import { StyleSheet, View } from 'react-native';
import {
  assuranceAudits,
  assuranceEncryption,
  assuranceNetwork,
  assurancePrivacy,
  assuranceSsl,
  securityHeader,
} from '@/assets/intake/pictures';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const assurances = [
  {
    icon: assurancePrivacy,
    title: 'Strict user-focused privacy policy',
    text: 'Your data is like a well-guarded with Vantiro',
  },
  {
    icon: assuranceAudits,
    title: 'Regular system audits',
    text: 'Vantiro regularly undergoes highest grade security audits for data safety & compliance',
  },
  {
    icon: assuranceEncryption,
    title: 'Data encryption',
    text: 'Your insurance policy data is encrypted while it is stored on servers',
  },
  {
    icon: assuranceSsl,
    title: 'SSL secured and encryption',
    text: 'Your data is safe with SSL encryption and strong authentication',
  },
  {
    icon: assuranceNetwork,
    title: 'Secured AWS private network',
    text: 'Vantiro uses Amazons secure AWS network and your data is stored on Indian servers',
  },
];

/** How the user's policies are protected. */
export const SecuritySheet = ({ onClose }: { onClose: () => void }) => (
  <BottomSheet onClose={onClose} tapCloses={false}>
    <Touchable aria-label="Close" hitSlop={8} onPress={onClose} style={styles.close}>
      <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
    </Touchable>
    <SvgImage source={{ uri: securityHeader }} style={styles.picture} />
    <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.heading}>
      Saving insurance policies on Vantiro is completely safe and secure
    </TextComponent>
    {assurances.map(({ icon, title, text }, at) => (
      <View key={title} style={[styles.row, at > 0 && styles.line]}>
        <SvgImage source={{ uri: icon }} style={styles.icon} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" style={styles.title}>
            {title}
          </TextComponent>
          <TextComponent variant="DMSansRegular14" numberOfLines={3} style={styles.text}>
            {text}
          </TextComponent>
        </View>
      </View>
    ))}
  </BottomSheet>
);

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: 16,
    right: 16,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '#EEF1F7',
  },
  cross: { width: 20, height: 20 },
  picture: { alignSelf: 'center', width: 160, height: 120 },
  heading: { marginBottom: 4, textAlign: 'center', color: ink.text },
  row: { flexDirection: 'row', gap: 12, paddingTop: 12 },
  line: { borderTopWidth: 1, borderColor: ink.line },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  title: { color: ink.text },
  text: { color: ink.muted },
});
