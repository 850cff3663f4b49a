import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/common/settings';
import { links } from '@/platform/links';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const points = (opening: string, texts: string[]) => [opening, ...texts.map((text) => ` • ${text}`)].join('\n');

const BureauLink = () => (
  // Without a browser on the phone nothing opens.
  <TextComponent
    role="link"
    style={styles.link}
    onPress={() => void links.open(settings.bureauPage).catch(() => undefined)}
  >
    Experian Consumer Support
  </TextComponent>
);

const questions: { title: string; desc: ReactNode }[] = [
  {
    title: 'How do I report an issue with my credit score data?',
    desc: (
      <Text>
        Errors in your credit score are reported directly to Experian, through this link: <BureauLink />. Their team
        takes up your complaint and resolves it.
      </Text>
    ),
  },
  {
    title: 'What is a Credit score?',
    desc: 'A credit score is a three-digit summary of your credit history. It stands for your credit-worthiness and ranges from 300, the lowest, to 900, the highest.',
  },
  {
    title: 'What factors impact your credit score?',
    desc: points('Three things count most:', [
      'Your payment history',
      'A high credit utilisation ratio',
      'Multiple credit applications',
    ]),
  },
  {
    title: 'What is considered to be a good credit score?',
    desc: 'Generally credit score above 700 is considered to be a good score.',
  },
  {
    title: 'How can I improve my credit score?',
    desc: points('Good habits pay off over time:', [
      'Pay loan EMIs and card bills on time',
      'Avoid many applications for cards and loans',
      'Clear outstanding debt',
      'Keep your card accounts open',
      'Keep a mix of secured and unsecured loans',
    ]),
  },
];

/** Only one answer is open at a time. */
export function Questions() {
  const [open, setOpen] = useState<number | undefined>(0);
  return (
    <View>
      {questions.map(({ title, desc }, index) => {
        const isOpen = index === open;
        return (
          <View key={title} style={styles.entry}>
            <Touchable aria-expanded={isOpen} onPress={() => setOpen(isOpen ? undefined : index)} style={styles.header}>
              <TextComponent variant="DMSansSemiBold14_2" style={styles.title}>
                {title}
              </TextComponent>
              <SvgImage source={{ uri: chevronDown(ink.text) }} style={[styles.chevron, isOpen && styles.turned]} />
            </Touchable>
            {isOpen && (
              <TextComponent variant="DMSansMedium14" style={styles.text}>
                {desc}
              </TextComponent>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { borderBottomWidth: 1, borderBottomColor: ink.line },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 12 },
  title: { flex: 1, color: ink.text },
  chevron: { width: 16, height: 16 },
  turned: { transform: [{ rotate: '180deg' }] },
  link: { fontFamily: FONTS.plusJakartaSansBold, textDecorationLine: 'underline' },
  text: { paddingBottom: 16, color: '#374257' },
});
