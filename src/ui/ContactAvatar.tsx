import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SosContact } from '@/api/types/sos';
import { getInitials } from '@/common/rules/texts';
import { SvgImage } from './SvgImage';
import { isSvgAddress } from './svg/markup';
import { TextComponent, type TextVariantName } from './TextComponent';

interface ContactAvatarProps {
  contact: SosContact;
  size?: number;
  color: string;
  background: string;
  variant?: TextVariantName;
  style?: StyleProp<ViewStyle>;
}

/** The contact's photo, or the initials: a photo is stored only on the phone on which it was picked. */
export function ContactAvatar({
  contact: { name, profileUrl },
  size = 40,
  color,
  background,
  variant = 'DMSansMedium14',
  style,
}: ContactAvatarProps) {
  const [failed, setFailed] = useState<string>();
  const Picture = profileUrl && isSvgAddress(profileUrl) ? SvgImage : Image;
  return (
    <View aria-hidden style={[styles.disc, { width: size, height: size, backgroundColor: background }, style]}>
      {profileUrl && profileUrl !== failed ? (
        <Picture source={{ uri: profileUrl }} style={styles.photo} onError={() => setFailed(profileUrl)} />
      ) : (
        <TextComponent variant={variant} style={{ color }}>
          {getInitials(name)}
        </TextComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 40, overflow: 'hidden' },
  photo: { width: '100%', height: '100%' },
});
