import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { triangleXml } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { ProfileImg } from './ProfileImage';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

interface PersonStripProps<Value> extends Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag'> {
  people: { value: Value; name: string; photo: string | null | undefined }[];
  selection: Value;
  onSelect: (value: Value) => void;
  /** What a screen reader says for the strip. */
  label: string;
  /** Leaves room under the names, in which an arrow of this colour leads from the chosen person to what is below. */
  pointer?: string;
  /** Scrolls until the person who was tapped stands at the start. */
  follows?: boolean;
  /** Ends the strip. */
  children?: ReactNode;
}

const WIDTH = 64;
const GAP = 12;

/** People side by side, of whom one is chosen. */
export const PersonStrip = <Value extends string | number>({
  people,
  selection,
  onSelect,
  label,
  pointer,
  follows,
  children,
  ...dragging
}: PersonStripProps<Value>) => {
  const strip = useRef<ScrollViewInstance>(null);
  const choose = (value: Value, index: number) => {
    onSelect(value);
    if (follows) strip.current?.scrollTo({ x: index * (WIDTH + GAP), animated: true });
  };
  return (
    <ScrollView
      ref={strip}
      {...dragging}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      aria-label={label}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {people.map(({ value, name, photo }, index) => (
        <Touchable
          key={value}
          role="radio"
          aria-label={name}
          aria-checked={value === selection}
          onPress={() => choose(value, index)}
          style={styles.entry}
        >
          <View style={[styles.ring, value === selection && styles.chosen]}>
            <ProfileImg uri={photo} size={44} />
          </View>
          <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.name}>
            {name}
          </TextComponent>
          {pointer && (
            <View style={styles.pointer}>
              {value === selection && <SvgImage source={{ uri: triangleXml(pointer) }} style={styles.arrow} />}
            </View>
          )}
        </Touchable>
      ))}
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  content: { gap: GAP, paddingHorizontal: 16 },
  entry: { alignItems: 'center', gap: 4, width: WIDTH },
  ring: { padding: 3, borderWidth: 1.5, borderRadius: 27, borderColor: 'transparent' },
  chosen: { borderStyle: 'dashed', borderColor: ink.brand },
  name: { color: ink.text, textTransform: 'capitalize' },
  pointer: { height: 10 },
  arrow: { width: 20, height: 20, marginTop: -4, transform: [{ rotate: '180deg' }] },
});
