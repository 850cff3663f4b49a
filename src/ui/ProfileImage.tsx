import { type ReactNode, useState } from 'react';
import { type ColorValue, Image, StyleSheet, View } from 'react-native';
import { COLORS_NEW } from '@/theme/theme';
import { person } from './icons/kit';
import { SvgImage } from './SvgImage';
import { isSvgAddress } from './svg/markup';
import { TextComponent, type TextVariantName } from './TextComponent';

export type ProfileImgProps = {
  uri?: string | null;
  /** The diameter. */
  size: number;
  renderToHardwareTextureAndroid?: boolean;
};

/** A round picture of a person. */
export function ProfileImg({ uri, size, renderToHardwareTextureAndroid = true }: ProfileImgProps) {
  const [failedUri, setFailedUri] = useState<string>();
  const square = { width: size, height: size };

  const picture = () => {
    if (!uri || uri === failedUri) return <SvgImage source={{ uri: person() }} style={square} />;
    if (isSvgAddress(uri)) {
      return (
        <SvgImage source={{ uri }} style={square} renderToHardwareTextureAndroid={renderToHardwareTextureAndroid} />
      );
    }
    return <Image source={{ uri }} style={styles.fill} progressiveRenderingEnabled onError={() => setFailedUri(uri)} />;
  };

  return <View style={[styles.circle, square, { borderRadius: size / 2 }]}>{picture()}</View>;
}

export type ProfileImageWithNameNRelationProps = ProfileImgProps & {
  name?: string | null;
  relation?: string | null;
  /** A line without its variant is not drawn. */
  nameTextVariant?: TextVariantName;
  relationTextVariant?: TextVariantName;
  gap?: number;
  color?: ColorValue;
  relationColor?: ColorValue;
  isCenter?: boolean;
  rightAligned?: boolean;
};

/** The picture beside a name and a relation. */
export function ProfileImageWithNameNRelation({
  uri,
  size,
  renderToHardwareTextureAndroid,
  name,
  relation,
  nameTextVariant,
  relationTextVariant,
  gap,
  color,
  relationColor,
  isCenter = false,
  rightAligned = false,
}: ProfileImageWithNameNRelationProps) {
  const place = isCenter ? 'center' : rightAligned ? 'flex-end' : 'flex-start';
  const isFree = isCenter || rightAligned;
  return (
    <View style={[styles.row, { columnGap: gap || 8, justifyContent: place }]}>
      <ProfileImg uri={uri} size={size} renderToHardwareTextureAndroid={renderToHardwareTextureAndroid} />
      {(name || relation) && (
        <View
          style={[
            isFree ? styles.free : styles.wide,
            { justifyContent: name && relation ? 'space-between' : 'center' },
          ]}
        >
          {nameTextVariant && (
            <TextComponent
              variant={nameTextVariant}
              numberOfLines={1}
              style={[styles.name, color ? { color } : undefined]}
            >
              {name}
            </TextComponent>
          )}
          {relationTextVariant && (
            <TextComponent
              variant={relationTextVariant}
              numberOfLines={1}
              style={[styles.relation, relationColor ? { color: relationColor } : undefined]}
            >
              {relation}
            </TextComponent>
          )}
        </View>
      )}
    </View>
  );
}

export type ProfileHeaderProps = {
  name: string;
  relation?: string;
  /** The address of a picture, or a drawn one. */
  ImageComponent?: ReactNode;
};

/** The compact row. The home has another component of this name. */
export function ProfileHeader({ name, relation, ImageComponent }: ProfileHeaderProps) {
  const picture = () => {
    if (typeof ImageComponent !== 'string') return ImageComponent;
    if (ImageComponent.endsWith('.svg')) return <SvgImage source={{ uri: ImageComponent }} style={styles.small} />;
    return <Image source={{ uri: ImageComponent }} style={[styles.small, styles.smallRound]} />;
  };
  return (
    <View style={styles.header}>
      <View style={[styles.small, styles.holder]}>{picture()}</View>
      <View style={styles.lines}>
        <TextComponent variant="PoppinSemiBold12" numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
          {name.length > 10 ? `${name.slice(0, 10)}...` : name}
        </TextComponent>
        <TextComponent variant="PoppinRegular10" style={styles.relation}>
          {relation}
        </TextComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', width: '100%' },
  wide: { flex: 1 },
  free: { flexShrink: 1 },
  name: { color: COLORS_NEW.black[1] },
  relation: { color: COLORS_NEW.gray[1] },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { width: 32, height: 32 },
  smallRound: { borderRadius: 16 },
  holder: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    overflow: 'hidden',
    backgroundColor: COLORS_NEW.white[1],
  },
  lines: { gap: 2 },
});
