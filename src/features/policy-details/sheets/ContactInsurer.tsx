import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { copy as copyIcon, messenger, receiver } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { links } from '@/platform/links';
import { ink } from '@/theme/ink';
import { AlertModal } from '@/ui/AlertModal';
import { mail } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCopyHint } from '@/ui/useCopyHint';
import type { InsurerSheetProps } from './InsurerTexts';
import { SheetBody } from './SheetBody';

export interface ContactInsurerProps extends Pick<InsurerSheetProps, 'insurer' | 'onClose'> {
  /** Only for the events. A vehicle's policy may have none. */
  policy: Partial<Policy> | null | undefined;
}

/** The ways to reach an insurer: the body of a sheet. */
export function ContactInsurer({ insurer, policy, onClose }: ContactInsurerProps) {
  const { copy, hint } = useCopyHint();
  const [isMissingApp, setIsMissingApp] = useState(false);
  const { mobile, whatsapp, email } = insurer?.contactUs ?? {};

  const tell = (Medium: string) =>
    callTrackEvent('Contact Insurer Clicked', {
      'Policy name': policy?.planName,
      'Policy Premium amount': policy?.premium,
      'Insurer name': policy?.insuredDetails?.[0]?.name,
      Medium,
    });
  const call = (number: string) => {
    links.dial(number).catch(() => undefined);
    tell('call number');
  };
  const chat = (number: string) => {
    links.open(`whatsapp://send?text=Hello&phone=+91${number}`).catch(() => setIsMissingApp(true));
    tell('whatsapp number ');
  };
  const write = (address: string) => {
    links.open(`mailto:${address}?subject=&body=`).catch(() => undefined);
    tell('email');
  };

  const ways = [
    { name: 'Call', icon: receiver, value: mobile, open: call },
    { name: 'Chat on WhatsApp', icon: messenger, value: whatsapp, open: chat },
    { name: 'Write', icon: mail, value: email, open: write },
  ];
  return (
    <SheetBody title="Contact Insurer" onClose={onClose}>
      {ways.map(
        ({ name, icon, value, open }) =>
          value && (
            <View key={name} style={styles.row}>
              <SvgImage source={{ uri: icon(ink.muted) }} style={styles.icon} />
              <TextComponent variant="DMSansMedium14" numberOfLines={1} style={styles.value}>
                {value}
              </TextComponent>
              <Touchable aria-label={name} hitSlop={6} onPress={() => open(value)} style={[styles.button, styles.main]}>
                <SvgImage source={{ uri: icon(ink.onDark) }} style={styles.icon} />
              </Touchable>
              <Touchable aria-label={`Copy ${value}`} hitSlop={6} onPress={() => copy(value)} style={styles.button}>
                <SvgImage source={{ uri: copyIcon(ink.brand) }} style={styles.icon} />
              </Touchable>
            </View>
          ),
      )}
      {hint}
      <AlertModal
        visible={isMissingApp}
        title="Make sure WhatsApp installed on your device"
        confirmButton={{ text: 'OK', variant: 'blue', onPress: () => setIsMissingApp(false) }}
        onClose={() => setIsMissingApp(false)}
      />
    </SheetBody>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 48,
    paddingLeft: 16,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 30,
  },
  icon: { width: 18, height: 18 },
  value: { flex: 1, color: ink.text },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: ink.surface,
  },
  main: { backgroundColor: ink.brand },
});
