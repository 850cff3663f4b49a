import { StyleSheet, View } from 'react-native';
import { sourceSign } from '@/assets/common/pictures';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface GmailModalProps {
  onClose: () => void;
  onDigiLocker: () => void;
  onManual: () => void;
  onUpload: () => void;
  onSkip: () => void;
}

/** Other ways to add a policy, after the mailbox could not be connected. */
export function GmailModal({ onClose, onDigiLocker, onManual, onUpload, onSkip }: GmailModalProps) {
  const tiles = [
    { title: 'DigiLocker', icon: sourceSign('digilocker'), onPress: onDigiLocker },
    { title: 'Add manually', icon: sourceSign('manual'), onPress: onManual },
    { title: 'Upload policy', icon: sourceSign('upload'), onPress: onUpload },
  ];
  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.head}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          Upload policy
        </TextComponent>
        <Touchable hitSlop={8} onPress={onSkip} style={styles.skip}>
          <TextComponent variant="DMSansSemiBold12" style={styles.link}>
            Skip for now
          </TextComponent>
        </Touchable>
      </View>
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        If you don't have policies on Gmail, add them through other mediums
      </TextComponent>
      <View style={styles.tiles}>
        {tiles.map(({ title, icon, onPress }) => (
          <Touchable key={title} aria-label={title} onPress={onPress} style={styles.tile}>
            <TextComponent variant="DMSansSemiBold12" style={styles.title}>
              {title}
            </TextComponent>
            <SvgImage source={{ uri: icon }} style={styles.icon} />
          </Touchable>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { color: ink.text },
  skip: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 16, backgroundColor: '#E6EEFE' },
  link: { color: ink.brand },
  text: { color: '#374257' },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.surface,
  },
  icon: { width: 40, height: 40 },
});
