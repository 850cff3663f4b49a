import { StyleSheet, View } from 'react-native';
import type { Notices as NoticesRecord } from '@/api/types/accessKey';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** The ways in which a member is notified. */
export const waysOf = ({ notifySms, notifyEmail, notifyWhatsapp }: NoticesRecord) =>
  [
    notifySms ? 'SMS,' : '',
    notifyEmail ? 'Email' : '',
    notifyWhatsapp ? `${notifySms || notifyEmail ? 'and ' : ''}WhatsApp` : '',
  ].join(' ');

interface FactProps {
  icon: (color?: string) => string;
  text: string | undefined;
  color?: string;
}

/** A line of text with an icon. */
export const Fact = ({ icon, text, color = ink.muted }: FactProps) => (
  <View style={styles.fact}>
    <SvgImage source={{ uri: icon(color) }} style={styles.icon} />
    <TextComponent variant="DMSansMedium14" numberOfLines={1} style={[styles.text, { color }]}>
      {text}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1 },
});
