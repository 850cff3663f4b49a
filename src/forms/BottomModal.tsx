import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { face, gallery } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { cross } from '@/ui/icons/kit';
import { camera } from '@/ui/icons/line';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { AvatarStrip, type AvatarStripProps } from './AvatarStrip';
import type { usePicture } from './usePicture';

interface BottomModalProps extends Pick<ReturnType<typeof usePicture>, 'takePhoto' | 'selectFromGallery'> {
  toggleModal: () => void;
  /** Offers the avatars too. */
  avatars?: AvatarStripProps;
}

/** Offers the gallery, the camera and the avatars for a person's picture. It closes after the choice. */
export function BottomModal({ takePhoto, selectFromGallery, toggleModal, avatars }: BottomModalProps) {
  const { bottom } = useSafeAreaInsets();
  const [isListing, setIsListing] = useState(false);
  const [, run] = useBusy();
  const closeAfter = (pick: () => Promise<boolean>) => () =>
    run(pick, { show: (isPicked) => isPicked && toggleModal() });

  return (
    <SheetLayer onClose={toggleModal} tapCloses>
      <View role="dialog" aria-label="Profile picture" style={[styles.sheet, { paddingBottom: bottom + 24 }]}>
        <View style={styles.header}>
          <TextComponent variant="DMSansSemiBold18" role="heading" style={{ color: ink.text }}>
            Profile picture
          </TextComponent>
          <Touchable aria-label="Close" hitSlop={12} onPress={toggleModal}>
            <SvgImage source={{ uri: cross(ink.text) }} style={styles.icon} />
          </Touchable>
        </View>
        <TextComponent variant="DMSansMedium14" style={{ color: ink.muted }}>
          Choose from
        </TextComponent>
        <View style={styles.sources}>
          <Source title="Gallery" icon={gallery(ink.brand)} onPress={closeAfter(selectFromGallery)} />
          <Source title="Camera" icon={camera(ink.brand)} onPress={closeAfter(takePhoto)} />
          {avatars && <Source title="Avatar" icon={face(ink.brand)} onPress={() => setIsListing(!isListing)} />}
        </View>
        {avatars && isListing && (
          <AvatarStrip
            picture={avatars.picture}
            onChoose={(link) => {
              avatars.onChoose(link);
              toggleModal();
            }}
          />
        )}
      </View>
    </SheetLayer>
  );
}

const Source = ({ title, icon, onPress }: { title: string; icon: string; onPress: () => void }) => (
  <Touchable aria-label={title} onPress={onPress} style={styles.source}>
    <View style={styles.circle}>
      <SvgImage source={{ uri: icon }} style={styles.icon} />
    </View>
    <TextComponent variant="DMSansMedium12" style={{ color: ink.text }}>
      {title}
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  sheet: {
    minHeight: 200,
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.whiteColor,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  icon: { width: 24, height: 24 },
  sources: { flexDirection: 'row', gap: 20 },
  source: { alignItems: 'center', gap: 8 },
  circle: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: ink.surface,
  },
});
