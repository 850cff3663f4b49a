import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { bulletIcon } from '@/assets/home/pictures';
import { callScheduledPicture } from '@/assets/leads/pictures';
import type { RootParamList } from '@/navigation/routes';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';
import { Chevron } from '../Chevron';
import { NivoraCard } from './NivoraCard';
import { shortCallTime } from './shortCallTime';

const SCREEN = 'HPNivo_callscheduledpage';

const tips = [
  'List your key questions or concerns to discuss with the advisor',
  'Note existing insurance coverage from cards, employer, etc.',
];

/** When the adviser calls, and how to prepare for it. */
export function HotLeadsNewSuccess({ navigation, route }: NativeStackScreenProps<RootParamList, 'HotLeadsNewSuccess'>) {
  const paddingTop = useTopSpace() + 24;
  const { bottom } = useSafeAreaInsets();
  const time = useAppSelector(({ bookLeadSlot }) => shortCallTime(bookLeadSlot.data?.slotStartDateTime));
  useEffect(() => callTrackEvent('Screen_Visit', { Screen_Name: SCREEN }), []);

  const goHome = () => {
    navigation.navigate('Dashboard', { screen: 'DashboardHome' });
    callTrackEvent('Button_Click', {
      Button_Name: 'Continue to homepage',
      Button_navigation: SCREEN,
      Screen_Name: SCREEN,
      Subselections: 'NA',
    });
  };

  return (
    <ScrollView
      style={styles.page}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingTop, paddingBottom: bottom + 20 }]}
    >
      <SvgImage source={{ uri: callScheduledPicture }} style={styles.picture} />
      <TextComponent variant="PoppinExtraBold24" role="heading" style={styles.title}>
        {time ? `Call scheduled at\n${time}` : 'Call scheduled'}
      </TextComponent>
      <SectionHead />
      <View style={styles.tips}>
        <TextComponent variant="DMSansSemiBold16" style={styles.dark}>
          Get ready for your insurance advisory call
        </TextComponent>
        <TextComponent variant="DMSansRegular14" style={styles.text}>
          To ensure a smooth and productive conversation with our advisor, here are a few quick tips:
        </TextComponent>
        {tips.map((tip) => (
          <View key={tip} style={styles.tip}>
            <SvgImage source={{ uri: bulletIcon }} style={styles.bullet} />
            <TextComponent variant="DMSansMedium14" style={styles.tipText}>
              {tip}
            </TextComponent>
          </View>
        ))}
      </View>
      {!route.params?.fromOb && <NivoraCard />}
      <View style={styles.foot}>
        <Touchable onPress={goHome} style={styles.button}>
          <TextComponent variant="DMSansSemiBold14" style={styles.buttonText}>
            Continue to homepage
          </TextComponent>
          <Chevron color="#FFF" />
        </Touchable>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFF' },
  content: { flexGrow: 1, gap: 24, paddingHorizontal: 12 },
  picture: { alignSelf: 'center', width: 160, height: 120 },
  title: { color: ink.text, textAlign: 'center' },
  tips: { gap: 8, paddingVertical: 16, paddingHorizontal: 12, borderRadius: 8, backgroundColor: '#F4F7FF' },
  dark: { color: ink.text },
  text: { color: ink.muted },
  tip: { flexDirection: 'row', gap: 8 },
  bullet: { width: 16, height: 16, marginTop: 2 },
  tipText: { flex: 1, color: ink.text },
  foot: { flexGrow: 1, justifyContent: 'flex-end' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
  buttonText: { color: ink.onDark },
});
