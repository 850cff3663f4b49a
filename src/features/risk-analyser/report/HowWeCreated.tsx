/*
 * Draws a fixed blue panel that tells the reader what the report is based on: a heading, a
 * picture, a paragraph and one box for each entry of a constant list. It takes no props and keeps
 * no state, so changing what it says means editing the text here.
 */
import { StyleSheet, View } from 'react-native';
import { howWeCreated, howWeCreatedGround } from '@/assets/risk/report';
import { ink } from '@/theme/ink';
import { document, shieldCheck, user } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/**
 * Each entry is a title, a text and a function that makes the icon in a given colour. `as const`
 * keeps the entries as tuples; without it the third element would have the type of any of the
 * three, and calling it wouldn't compile. The title is also the React key, so no two may be equal.
 */
const items = [
  ['Certified Data Sources', 'Insights are backed by reliable data from leading industry bodies.', document],
  [
    'Expert-Validated',
    'Every recommendation is reviewed & validated by insurance experts & professionals.',
    shieldCheck,
  ],
  ['Tailored Just for You', 'Our advanced AI ensures that every suggestion is relevant to your specific needs.', user],
] as const;

/** Where the figures of the report come from. */
export const HowWeCreated = () => (
  <View style={styles.panel}>
    <SvgImage source={{ uri: howWeCreatedGround }} style={styles.ground} />
    <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
      How We Created This Report
    </TextComponent>
    <SvgImage source={{ uri: howWeCreated }} style={styles.picture} />
    <TextComponent variant="DMSansMedium14" style={styles.text}>
      This report was created using real data from trusted sources such as IRDAI, healthcare institutions, and top
      insurers.
    </TextComponent>
    <View style={styles.divider} />
    {items.map(([title, text, icon]) => (
      <View key={title} style={styles.item}>
        <View style={styles.row}>
          <SvgImage source={{ uri: icon(ink.onDark) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold14" style={styles.title}>
            {title}
          </TextComponent>
        </View>
        <TextComponent variant="DMSansRegular12" style={styles.title}>
          {text}
        </TextComponent>
      </View>
    ))}
  </View>
);

/**
 * `ground` is taken out of the layout and pinned to the bottom 200 of the panel. It is rendered
 * first, so the content after it is drawn on top. `title` gives the centred light colour to the
 * heading and to both texts of an item, so a change to it reaches all three.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 16, backgroundColor: '#2B54D1' },
  ground: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 200 },
  title: { textAlign: 'center', color: ink.onDark },
  picture: { width: 200, height: 130 },
  text: { textAlign: 'center', color: '#D3DEFF' },
  divider: { width: '100%', height: 1, backgroundColor: '#5C7EE3' },
  item: {
    alignItems: 'center',
    gap: 8,
    width: '100%',
    padding: 12,
    borderWidth: 1,
    borderColor: '#5C7EE3',
    borderRadius: 12,
    backgroundColor: '#3A62DC',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
});
