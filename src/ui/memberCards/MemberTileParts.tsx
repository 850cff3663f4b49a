/*
 * Supplies the pieces that the member cards assemble into a tile. They hold no state and handle no
 * taps: the cards pass in texts, colours and finished nodes, and the card around them reacts to
 * touches. The layout and the height come from the caller, so that a filler and a real tile can be
 * given the same size.
 */
import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SecondaryButton } from '../buttons/PrimaryButton';
import { ProfileImageWithNameNRelation, type ProfileImageWithNameNRelationProps } from '../ProfileImage';
import { TextComponent, type TextVariantName } from '../TextComponent';
import type { MemberTile } from './memberTile';

/** The empty place of a member. */
export const EmptyTile = ({ height }: { height: number }) => <View style={[styles.empty, { height }]} />;

/**
 * Limits callers to what differs between members. The fixed sizes and colours are set after the
 * spread, so they win over anything that comes in with the props.
 */
type PersonProps = Pick<ProfileImageWithNameNRelationProps, 'uri' | 'name' | 'relation'>;

/** The member's picture and name. */
export const Person = (props: PersonProps) => (
  <ProfileImageWithNameNRelation
    {...props}
    size={32}
    gap={6}
    nameTextVariant="DMSansBlack12"
    relationTextVariant="DMSansMedium12"
    color={ink.text}
    relationColor="rgba(7, 12, 26, 0.80)"
  />
);

type TwoBoxesProps = { layout: MemberTile['layout']; first: ReactNode; second: ReactNode };

/** The lower part of a member's tile: beside each other, or stacked. */
export const TwoBoxes = ({ layout, first, second }: TwoBoxesProps) => {
  // In a row both halves get `flex: 1` and are equally wide, whatever they contain. When stacked,
  // the style is `false`, which React Native ignores, and the boxes keep their natural height.
  const isRow = layout === 'horizontal';
  return (
    <View style={[styles.boxes, isRow && styles.row]}>
      <View style={isRow && styles.half}>{first}</View>
      <View style={isRow && styles.half}>{second}</View>
    </View>
  );
};

/**
 * Named by position, not by meaning: one card puts the label on top and the value below, the other
 * puts its premium and count on top. That is why both lines bring their own variant.
 */
type TextBoxProps = {
  top: ReactNode;
  topVariant: TextVariantName;
  bottom: ReactNode;
  bottomVariant: TextVariantName;
  color: ColorValue;
  backgroundColor: ColorValue;
};

/** A value with its label. */
export const TextBox = ({ top, topVariant, bottom, bottomVariant, color, backgroundColor }: TextBoxProps) => (
  <View style={[styles.box, { backgroundColor }]}>
    <TextComponent variant={topVariant} numberOfLines={1} allowFontScaling={false} style={{ color }}>
      {top}
    </TextComponent>
    <TextComponent variant={bottomVariant} numberOfLines={1} allowFontScaling={false} style={{ color }}>
      {bottom}
    </TextComponent>
  </View>
);

/** Looks like a button, but the whole tile takes the tap. */
export const TileButton = ({ title }: { title: string }) => (
  <View style={styles.untouched}>
    <SecondaryButton title={title} defaultIcon height={32} borderRadius={18} isSpaced disabled />
  </View>
);

/**
 * `untouched` lets a touch pass through to the card. Without it the button could swallow the tap,
 * even though it is disabled.
 */
const styles = StyleSheet.create({
  empty: {
    width: '100%',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: 'rgba(144, 150, 166, 0.50)',
    borderRadius: 8,
  },
  boxes: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  box: { gap: 2, paddingVertical: 7, paddingHorizontal: 8, borderRadius: 6 },
  untouched: { pointerEvents: 'none' },
});
