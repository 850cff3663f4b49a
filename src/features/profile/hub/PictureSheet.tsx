import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { face, gallery } from '@/assets/icons';
import { AvatarStrip } from '@/forms/AvatarStrip';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { camera } from '@/ui/icons/line';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { useProfilePicture } from './useProfilePicture';

interface PictureSheetProps {
  picture: ReturnType<typeof useProfilePicture>;
  onClose: () => void;
}

/** Where the user's picture comes from. An avatar is saved with the tap on it. */
export function PictureSheet({ picture, onClose }: PictureSheetProps) {
  const [hasAvatars, setHasAvatars] = useState(true);
  const { isBusy } = picture;
  const ways = [
    { text: 'Gallery', icon: gallery(ink.brand), onPress: picture.selectFromGallery },
    { text: 'Camera', icon: camera(ink.brand), onPress: picture.takePhoto },
    { text: 'Avatar', icon: face(ink.brand), onPress: () => setHasAvatars(!hasAvatars), isMarked: hasAvatars },
  ];

  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="Profile picture" onClose={onClose} />
      <View style={styles.line}>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Choose from
        </TextComponent>
        {isBusy && <ActivityIndicator size="small" color={ink.brand} aria-label="Saving" />}
      </View>
      <View style={styles.ways}>
        {ways.map(({ text, icon, onPress, isMarked }) => (
          <Touchable key={text} aria-label={text} disabled={isBusy} onPress={onPress} style={styles.way}>
            <View style={[styles.disc, isMarked && styles.marked]}>
              <SvgImage source={{ uri: icon }} style={styles.icon} />
            </View>
            <TextComponent variant="DMSansRegular12" style={styles.text}>
              {text}
            </TextComponent>
          </Touchable>
        ))}
      </View>
      {hasAvatars && (
        <View style={[styles.band, isBusy && styles.resting]}>
          <AvatarStrip picture={picture.shown} onChoose={picture.chooseAvatar} />
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { color: ink.muted },
  ways: { flexDirection: 'row', gap: 24 },
  way: { alignItems: 'center', gap: 8 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 28,
    backgroundColor: ink.surface,
  },
  marked: { borderColor: ink.brand },
  icon: { width: 24, height: 24 },
  band: { marginHorizontal: -16, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: ink.surface },
  resting: { opacity: 0.5 },
});
