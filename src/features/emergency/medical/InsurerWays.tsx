import { StyleSheet, View } from 'react-native';
import type { ContactUs } from '@/api/types/policies';
import { messenger, receiver } from '@/assets/icons';
import { settings } from '@/common/settings';
import { callTrackEvent } from '@/platform/analytics';
import { links } from '@/platform/links';
import { ink } from '@/theme/ink';
import { ContactWay } from '@/ui/ContactWay';
import { mail } from '@/ui/icons/line';
import { TextComponent } from '@/ui/TextComponent';
import { useCopyHint } from '@/ui/useCopyHint';
import { useNotice } from '../useNotice';

/** An insurer's helpline: call, chat, write. */
export function InsurerWays({ contact }: { contact: ContactUs | null | undefined }) {
  const { dial, showNotice, notice } = useNotice();
  const { copy, hint } = useCopyHint();

  /** Opens another app, and says so where there is none. */
  const hand = async (link: string, missing: string) => {
    const hasOpened = await links.open(link).then(
      () => true,
      () => false,
    );
    if (!hasOpened) showNotice(missing);
    return hasOpened;
  };
  const ways = [
    { name: 'Call', word: 'call', icon: receiver, value: contact?.mobile, open: dial },
    {
      name: 'Chat on WhatsApp',
      word: 'whatsapp',
      icon: messenger,
      value: contact?.whatsapp,
      open: (number: string) => hand(`whatsapp://send?phone=${number}`, 'WhatsApp is not installed on your device'),
    },
    {
      name: 'Write',
      word: 'email',
      icon: mail,
      value: contact?.email || settings.helpDeskAddress,
      open: (address: string) => hand(`mailto:${address}`, 'Email client is not available'),
    },
  ].filter(({ value }) => value);
  if (!ways.length) return null;

  return (
    <View style={styles.ways}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        Emergency helpline
      </TextComponent>
      {ways.map(({ name, word, icon, value = '', open }) => (
        <ContactWay
          key={name}
          name={name}
          icon={icon}
          value={value}
          onOpen={async () => {
            const exists = await open(value);
            callTrackEvent(`SOS_ME_helpline_${word}_clicked`, { SOS_contact_exist: exists ? 'True' : 'False' });
          }}
          onCopy={() => copy(value)}
        />
      ))}
      {hint}
      {notice}
    </View>
  );
}

const styles = StyleSheet.create({
  ways: { gap: 12, paddingHorizontal: 16 },
  title: { color: ink.text },
});
