import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bin, face } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { camera, chevronUp, refresh } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { AvatarStrip } from './AvatarStrip';
import { BottomModal } from './BottomModal';
import { MemberPhoto } from './MemberPhoto';
import type { usePicture } from './usePicture';

interface PictureChoiceProps {
  photo: ReturnType<typeof usePicture>;
  picture: string | null;
  /** Without it, the user can only choose an avatar. */
  canUpload?: boolean;
  /** The avatars are shown from the start. */
  isListed?: boolean;
  /** The buttons have icons in place of titles. */
  hasIcons?: boolean;
  /** See `MemberPhoto`. */
  hasWarning?: boolean;
}

/** A new member's picture: a photo or an avatar. */
export function PictureChoice({
  photo,
  picture,
  canUpload = true,
  isListed = false,
  hasIcons = false,
  hasWarning,
}: PictureChoiceProps) {
  const [isListing, setIsListing] = useState(isListed);
  const [isPicking, setIsPicking] = useState(false);
  const pick = () => setIsPicking(true);
  return (
    <>
      <MemberPhoto photo={photo} hasWarning={hasWarning}>
        {canUpload && (
          <Pill
            title={photo.isPhoto ? 'Reupload' : 'Upload photo'}
            icon={hasIcons && (photo.isPhoto ? refresh : camera)}
            onPress={pick}
          />
        )}
        {photo.isPhoto ? (
          <Pill title="Delete" icon={hasIcons && bin} color={ink.danger} onPress={() => photo.choose(null)} />
        ) : (
          <Pill
            title="Choose avatar"
            icon={hasIcons && (isListing ? chevronUp : face)}
            isOpen={isListing}
            onPress={() => setIsListing(!isListing)}
          />
        )}
      </MemberPhoto>
      {isListing && !photo.isPhoto && (
        <View style={styles.band}>
          <AvatarStrip picture={picture} onChoose={photo.choose} />
        </View>
      )}
      {isPicking && <BottomModal {...photo} toggleModal={() => setIsPicking(false)} />}
    </>
  );
}

interface PillProps {
  title: string;
  /** Drawn in place of the title, which screen readers still read. */
  icon?: false | ((color: string) => string);
  color?: string;
  /** Whether the avatars are open. Only for the button that opens them. */
  isOpen?: boolean;
  onPress: () => void;
}

const Pill = ({ title, icon, color = ink.brand, isOpen, onPress }: PillProps) => (
  <Touchable
    aria-label={title}
    aria-expanded={isOpen}
    hitSlop={8}
    onPress={onPress}
    style={[styles.pill, { borderColor: color }]}
  >
    {icon ? (
      <SvgImage source={{ uri: icon(color) }} style={styles.icon} />
    ) : (
      <>
        <TextComponent variant="DMSansSemiBold12" style={{ color }}>
          {title}
        </TextComponent>
        {isOpen && <SvgImage source={{ uri: chevronUp(color) }} style={styles.chevron} />}
      </>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  // From edge to edge of the page or sheet.
  band: { marginHorizontal: -16, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: '#D3DEFF' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
  },
  chevron: { width: 12, height: 12 },
  icon: { width: 20, height: 20 },
});
