import { StyleSheet, View } from 'react-native';
import { sourceSign } from '@/assets/common/pictures';
import { digiLockerCard, uploadCard } from '@/assets/intake/pictures';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { Button } from '@/ui/buttons/Button';
import { arrowRight } from '@/ui/icons/kit';
import { chevronDown } from '@/ui/icons/line';
import { PressArea } from '@/ui/PressArea';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface AddInsurancePolicyProps {
  /** Whether the two buttons of the lower card show. */
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  /** Each of the other three closes the sheet too. */
  onClose: () => void;
  onDigiLocker: () => void;
  onManual: () => void;
  onUpload: () => void;
}

/** Other ways to add a policy, for users who don't want to connect a mailbox. */
export function AddInsurancePolicy({
  isOpen,
  setIsOpen,
  onClose,
  onDigiLocker,
  onManual,
  onUpload,
}: AddInsurancePolicyProps) {
  const then = (step: () => void) => () => {
    onClose();
    step();
  };
  const skip = then(() => navigate('Dashboard', { screen: 'DashboardHome' }));
  const syncByArrow = then(() => {
    callTrackEvent('Sync from Digilocker Initiated');
    onDigiLocker();
  });
  const upload = then(() => {
    callTrackEvent('Upload_policy_initiated');
    onUpload();
  });

  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.head}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          Upload policy
        </TextComponent>
        <Touchable hitSlop={12} onPress={skip}>
          <TextComponent variant="DMSansSemiBold14" style={styles.link}>
            Skip to app home
          </TextComponent>
        </Touchable>
      </View>
      {/* A finger may press the whole card. Keyboards and screen readers find the arrow. */}
      <PressArea onPress={then(onDigiLocker)} style={styles.card}>
        <View style={styles.texts}>
          <View style={styles.source}>
            <TextComponent variant="DMSansSemiBold16" style={styles.title}>
              Sync from
            </TextComponent>
            <SvgImage source={{ uri: sourceSign('digilocker') }} style={styles.logo} />
            <TextComponent variant="DMSansSemiBold16" style={styles.title}>
              DigiLocker
            </TextComponent>
          </View>
          <TextComponent variant="DMSansRegular12" style={styles.text}>
            Automatically get insurance policy details
          </TextComponent>
          <Touchable aria-label="Sync from DigiLocker" hitSlop={6} onPress={syncByArrow} style={styles.arrow}>
            <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.icon} />
          </Touchable>
        </View>
        <SvgImage source={{ uri: digiLockerCard }} style={styles.picture} />
      </PressArea>
      <View style={styles.column}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold16" style={styles.title}>
              Upload policy document
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.text}>
              Enter policy details or upload policy document manually
            </TextComponent>
            <Touchable
              aria-label="More ways to upload"
              aria-expanded={isOpen}
              hitSlop={8}
              onPress={() => setIsOpen(!isOpen)}
              style={styles.arrow}
            >
              <SvgImage source={{ uri: (isOpen ? chevronDown : arrowRight)(ink.onDark) }} style={styles.icon} />
            </Touchable>
          </View>
          <SvgImage source={{ uri: uploadCard }} style={styles.picture} />
        </View>
        {isOpen && (
          <View style={styles.buttons}>
            <View style={styles.button}>
              <Button text="Add manually" onPress={then(onManual)} />
            </View>
            <View style={styles.button}>
              <Button text="Upload document" onPress={upload} />
            </View>
          </View>
        )}
      </View>
    </BottomSheet>
  );
}

const card = { padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12 } as const;
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { color: ink.text },
  link: { color: ink.brand },
  card: { ...card, flexDirection: 'row', gap: 12 },
  column: { ...card, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  source: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  logo: { width: 20, height: 20 },
  text: { color: ink.muted },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    marginTop: 8,
    borderRadius: 16,
    backgroundColor: ink.brand,
  },
  icon: { width: 16, height: 16 },
  picture: { width: 80, height: 80 },
  /** On the narrowest phones one below the other. */
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { flexGrow: 1 },
});
