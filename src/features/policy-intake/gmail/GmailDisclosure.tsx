import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '@/common/settings';
import { callTrackEvent } from '@/platform/analytics';
import { links } from '@/platform/links';
import { showTryAgain } from '@/store';
import { ink } from '@/theme/ink';
import { PrivacyPolicy } from '@/ui/shared/PrivacyPolicy';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface GmailDisclosureProps {
  googleEvent: string;
  /** Logged when the user opens our own privacy policy. */
  privacyEvent?: string;
}

/** The text that Google requires wherever an app asks for access to mails. */
export function GmailDisclosure({ googleEvent, privacyEvent }: GmailDisclosureProps) {
  const [isOpen, setIsOpen] = useState(false);

  const readGoogles = () => {
    callTrackEvent(googleEvent);
    links.open(settings.googleDataPolicyPage).catch(showTryAgain);
  };
  const readOurs = () => {
    if (privacyEvent) callTrackEvent(privacyEvent);
    setIsOpen(true);
  };

  return (
    <View style={styles.box}>
      <TextComponent variant="DMSansRegular12" style={styles.text}>
        Disclosure - Vantiro’s use and transfer of information received from Google APIs to any other app will adhere to
        Google API Services User Data Policy, including the Limited Use requirements
      </TextComponent>
      <View style={styles.links}>
        <Touchable role="link" hitSlop={12} onPress={readGoogles}>
          <TextComponent variant="DMSansSemiBold12" style={styles.link}>
            Google privacy policy
          </TextComponent>
        </Touchable>
        <TextComponent variant="DMSansRegular12" style={styles.text}>
          |
        </TextComponent>
        <Touchable role="link" hitSlop={12} onPress={readOurs}>
          <TextComponent variant="DMSansSemiBold12" style={styles.link}>
            Vantiro privacy policy
          </TextComponent>
        </Touchable>
      </View>
      <PrivacyPolicy policyType={isOpen ? 'privacy' : ''} modalVisible={isOpen} setModalVisible={setIsOpen} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8 },
  text: { textAlign: 'center', color: ink.muted },
  links: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  link: { color: ink.brand, textDecorationLine: 'underline' },
});
