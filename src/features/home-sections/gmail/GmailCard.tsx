import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GmailBannerContents } from '@/api/types/home';
import { callTrackEvent } from '@/platform/analytics';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { ButtonVerify } from './ButtonVerify';
import { type GmailBannerLook, gmailBannerLook } from './gmailBanner';
import { ReverifySheet } from './ReverifySheet';

type GmailCardProps = {
  contents: GmailBannerContents;
  /** "google-auth" opens the sheet. */
  sectionForGoogleAuth: string;
};

/** Shows that the access to a Gmail account ends, and renews it. */
export function GmailCard({ contents, sectionForGoogleAuth }: GmailCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { background, title, titleColor, picture, line, aside } = gmailBannerLook(contents);
  const { uri, right, ...size } = picture;

  const open = () => {
    setIsOpen(true);
    callTrackEvent('Gmail_auth_HP_banner_clicked', {
      Days_left: contents.expiringInDays,
      Gmail_id: contents.emailIndex,
      Policy_fetched_count: contents.policyCount,
    });
  };
  const followLink = useEffectEvent(() => {
    if (sectionForGoogleAuth === 'google-auth') setIsOpen(true);
  });
  useEffect(followLink, [sectionForGoogleAuth]);

  return (
    <View style={[styles.card, { backgroundColor: background }]}>
      <SvgImage source={{ uri }} style={[styles.picture, size, { right }]} />
      <View style={styles.head}>
        <View style={styles.titleRow}>
          <TextComponent
            variant="DMSansBold16"
            role="heading"
            numberOfLines={1}
            style={[styles.title, { color: titleColor }]}
          >
            {title}
          </TextComponent>
          {aside && <Fact {...aside} />}
        </View>
        {line && <Fact {...line} />}
      </View>
      <View style={styles.account}>
        <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.email}>
          {contents.emailId}
        </TextComponent>
        <ButtonVerify title="Re-verify email id" onPress={open} />
      </View>
      {isOpen && <ReverifySheet accountName={contents.emailId} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

const Fact = ({ icon, size, text, color }: NonNullable<GmailBannerLook['line']>) => (
  <View style={styles.fact}>
    <SvgImage source={{ uri: icon }} style={{ width: size, height: size }} />
    <TextComponent variant="DMSansMedium12" style={{ color }}>
      {text}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 17, marginHorizontal: 12, padding: 12, borderRadius: 8, overflow: 'hidden' },
  picture: { position: 'absolute', bottom: 0 },
  head: { gap: 6, minHeight: 46 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Beside the picture.
  account: { gap: 8, marginRight: 116 },
  email: { color: '#2A3140' },
});
