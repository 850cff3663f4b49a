import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import motorSync from '@/assets/motor/motorSync.json';
import { useBackPress } from '@/navigation/back';
import { ink } from '@/theme/ink';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PageFoot } from '@/ui/PageFoot';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';
import { useBackgroundTimer } from '@/ui/useBackgroundTimer';
import { useLeadOn } from '@/ui/useLeadOn';
import { FastagHeader } from '@/ui/vehicles/FastagHeader';

/** Shown for ten seconds, while a policy that was sent in for a vehicle is read. */
export function McSyncInProgress() {
  const navigation = useNavigation();
  const [seconds] = useBackgroundTimer(10);

  const openClub = () => navigation.navigate('MotorHome');
  useBackPress(() => {
    openClub();
    return true;
  });
  // Only if the user still looks at this screen.
  useLeadOn(seconds === 0, openClub);

  return (
    <View style={styles.page}>
      <FastagHeader showCross goBack={openClub} />
      <ScrollView contentContainerStyle={styles.content}>
        <SeenAnimation source={motorSync} style={styles.animation} />
        <TextComponent variant="DMSansBold20" role="heading" style={styles.title}>
          We are checking for your policies...
        </TextComponent>
        <TextComponent variant="DMSansRegular14" style={styles.text}>
          We are adding the policy to your motor club
        </TextComponent>
      </ScrollView>
      <PageFoot>
        <PrimaryButton title={`Notify once done (${seconds} s)`} onPress={openClub} />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { flexGrow: 1, alignItems: 'center', gap: 8 },
  animation: { width: '100%', height: 400 },
  title: { width: '70%', color: ink.text, textAlign: 'center' },
  text: { width: '80%', color: '#374257', textAlign: 'center' },
});
