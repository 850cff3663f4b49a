import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { layoutEntry } from '../layoutEntry';
import type { HomeSectionProps } from '../sectionProps';
import { useTalkToUs } from '../useTalkToUs';
import { GmailCard } from './GmailCard';

/** What the server puts forward: a Gmail account to renew, or a picture that leads to a call. */
export function BannerSection({ sectionForGoogleAuth }: Pick<HomeSectionProps, 'sectionForGoogleAuth'>) {
  const navigation = useNavigation();
  const banner = useAppSelector(layoutEntry('banner'));
  const talkToUs = useTalkToUs();

  if (banner?.feature === 'email_oauth_expiry') {
    return <GmailCard contents={banner.contents ?? {}} sectionForGoogleAuth={sectionForGoogleAuth} />;
  }

  const isTalk = banner?.feature === 'talk_to_us';
  const open = () => {
    if (isTalk) talkToUs.open();
    else navigation.navigate('InsuranceNavigator', { screen: 'ScheduleCallScreen' });
    callTrackEvent('FPR_scheduled_intent_HP', { FPR_HB: true });
  };
  const uri = banner?.imageLink ?? '';

  return (
    <View>
      <Touchable aria-label={isTalk ? 'Talk to us' : 'Schedule a call'} onPress={open} style={styles.banner}>
        {uri.endsWith('.png') ? (
          <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
        ) : (
          <SvgImage source={{ uri }} style={styles.picture} />
        )}
      </Touchable>
      {talkToUs.sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 4, paddingHorizontal: 12 },
  picture: { width: '100%', height: '100%', borderRadius: 8 },
});
