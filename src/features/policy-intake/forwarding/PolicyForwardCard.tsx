import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { copy, forwardMail } from '@/assets/icons';
import { forwardInbox, forwardPlane } from '@/assets/intake/pictures';
import { settings } from '@/common/settings';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { mail } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCopyHint } from '@/ui/useCopyHint';
import { VerifyEmailModal } from '../VerifyEmailModal';
import { HowItWorksModal } from './HowItWorksModal';

/** Policies that the user forwards by mail: from which addresses, and where to. */
export function PolicyForwardCard({ autoOpen }: { autoOpen: boolean }) {
  const registered = useAppSelector(({ getRegisteredMail }) => getRegisteredMail.data?.data);
  const addresses = registered?.policyForwardEmails ?? [];
  const [sheet, setSheet] = useState<'verify' | 'how'>();
  const { copy: copyText, hint } = useCopyHint('white');
  const close = () => setSheet(undefined);

  const openAtOnce = useEffectEvent(() => {
    if (autoOpen) setSheet('verify');
  });
  useEffect(() => openAtOnce(), [autoOpen]);

  const open = (next: 'verify' | 'how') => {
    callTrackEvent(next === 'verify' ? 'Forward_policy_initiated' : 'Edu_forward_policy_pageview');
    setSheet(next);
  };

  return (
    <View style={styles.card}>
      <View style={styles.content}>
        <SvgImage source={{ uri: forwardPlane }} style={styles.plane} />
        <SvgImage source={{ uri: forwardInbox }} style={styles.inbox} />
        <View style={styles.head}>
          <SvgImage source={{ uri: forwardMail(ink.brand) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
            {registered ? 'Policy Forwarding' : 'Forward your policy document'}
          </TextComponent>
        </View>
        <TextComponent variant="DMSansRegular12" style={styles.text}>
          {'To add the policy to your\nVantiro portfolio, verify your email ID'}
        </TextComponent>
        {addresses.length > 0 && (
          <View style={styles.addresses}>
            {addresses.map(({ id, email }) => (
              <View key={id} style={styles.address}>
                <SvgImage source={{ uri: mail(ink.muted) }} style={styles.icon} />
                <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.email}>
                  {email}
                </TextComponent>
              </View>
            ))}
          </View>
        )}
        <View style={styles.controls}>
          <Touchable onPress={() => open('verify')} style={styles.pill}>
            <TextComponent variant="DMSansSemiBold14" style={styles.light}>
              {registered ? 'Verify another email' : 'Verify email'}
            </TextComponent>
            <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
          </Touchable>
          <Touchable hitSlop={12} onPress={() => open('how')}>
            <TextComponent variant="DMSansSemiBold12" style={styles.link}>
              How it works?
            </TextComponent>
          </Touchable>
        </View>
      </View>
      {registered && (
        <Touchable
          aria-label={`Copy ${settings.forwardingAddress}`}
          onPress={() => copyText(settings.forwardingAddress)}
          style={styles.strip}
        >
          <SvgImage source={{ uri: mail(ink.brand) }} style={styles.icon} />
          <TextComponent variant="DMSansRegular12" style={styles.target}>
            {'Send us your policy at '}
            <TextComponent variant="DMSansSemiBold12" style={styles.targetAddress}>
              {settings.forwardingAddress}
            </TextComponent>
          </TextComponent>
          <SvgImage source={{ uri: copy(ink.brand) }} style={styles.arrow} />
        </Touchable>
      )}
      <VerifyEmailModal modalVisible={sheet === 'verify'} toggleModal={close} />
      {sheet === 'how' && <HowItWorksModal onClose={close} />}
      {hint}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark, overflow: 'hidden' },
  content: { gap: 12, padding: 16 },
  plane: { position: 'absolute', top: 36, right: 42, width: 36, height: 24 },
  /** Its foot touches the line above the addresses. */
  inbox: { position: 'absolute', top: 38, right: 0, width: 56, height: 56 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, color: ink.text },
  text: { color: ink.muted },
  addresses: { borderBottomWidth: 1, borderColor: ink.line },
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderColor: ink.line,
    backgroundColor: ink.onDark,
  },
  email: { flex: 1, color: ink.text },
  controls: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 12 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: ink.brand,
  },
  light: { color: ink.onDark },
  arrow: { width: 16, height: 16 },
  link: { color: ink.brand, textDecorationLine: 'underline' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: '#E6EEFE',
  },
  target: { flex: 1, color: ink.muted },
  targetAddress: { color: ink.brand },
});
