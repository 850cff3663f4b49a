import { StyleSheet, View } from 'react-native';
import { receiver } from '@/assets/icons';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { dial } from '@/ui/dial';
import { drawing } from '@/ui/drawing';
import { warning } from '@/ui/icons/line';
import { PressArea } from '@/ui/PressArea';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import type { AlertNotice } from './raiseAlert';

const Receiver = drawing(receiver(ink.onDark));

const helpline = { name: '112', mobileNumber: '112' };

/** Says why an alert didn't go out. The emergency contacts can be called from here, also while the app is locked. */
export function AlertSheet({ title, text, onClose }: AlertNotice & { onClose: () => void }) {
  const contacts = useAppSelector(
    ({ sosHomePageState }) => sosHomePageState.sosHomePageDetails.emergencyContactDetails,
  );
  return (
    <SheetLayer layer="alert" color="rgba(0, 0, 0, 0.5)" onClose={onClose}>
      <PressArea onPress={onClose} style={styles.page}>
        <View role="alertdialog" aria-label={title} style={styles.card}>
          <View style={styles.head}>
            <SvgImage source={{ uri: warning() }} style={styles.icon} />
            <TextComponent variant="PoppinBold16" style={styles.title}>
              {title}
            </TextComponent>
          </View>
          <TextComponent variant="PoppinRegular14" style={styles.text}>
            {text}
          </TextComponent>
          {(contacts?.length ? contacts : [helpline]).map(({ name, mobileNumber }) => (
            <ThemeButton
              key={mobileNumber}
              title={`Call ${name}`}
              variant="blue-new"
              SvgIcon={Receiver}
              onPress={() => void dial(mobileNumber)}
            />
          ))}
          <View style={styles.okay}>
            <ThemeButton
              title="Okay"
              size="m"
              variant="blue-outline-new"
              textVariant="PoppinSemiBold12"
              onPress={onClose}
            />
          </View>
        </View>
      </PressArea>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 30, cursor: 'auto' },
  card: { gap: 12, width: SIZES.width - 20, padding: 16, borderRadius: 20, backgroundColor: ink.onDark },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  text: { color: '#374257' },
  okay: { flexDirection: 'row', justifyContent: 'flex-end' },
});
