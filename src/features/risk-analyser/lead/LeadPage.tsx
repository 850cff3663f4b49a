/*
 * Frames a set of options, passed in as children, between a greeting above and the reasons for
 * speaking to an adviser below. These parts scroll together, while the buttons sit in a bar
 * outside the scroll view and stay in reach. The page reads the user's name from the store but
 * keeps no choice itself: options, buttons and what they do belong to the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { bullet } from '@/assets/onboarding/pictures';
import { adviserPhotograph, expert } from '@/assets/risk/advice';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { shieldCheck } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { ButtonBar } from '../ButtonBar';
import { ReportTop } from '../ReportTop';

/**
 * Pairs of title and text. With "as const" they are typed as tuples, so taking a pair apart gives
 * two strings; the title is the React key as well and has to be unique.
 */
const benefits = [
  ['Ask questions', 'Get your queries answered.'],
  ['Personalized guidance', 'Get suggestions customised as per your profile.'],
  ['Take the next step with confidence', 'Ensure you’re making the right choice for you and your family.'],
] as const;

/**
 * The picture is a uri, handed to SvgImage as it is.
 */
interface LeadPageProps {
  /** At the foot of the blue top. */
  picture: string;
  /** The options. */
  children: ReactNode;
  /**
   * Placed in the ButtonBar after the scroll view, so they do not move with the content.
   */
  buttons: ReactNode;
}

/** The reasons to talk to an adviser, around the options to choose from. */
export function LeadPage({ picture, children, buttons }: LeadPageProps) {
  // Selects the name alone, so other changes in the store do not render the page again. The
  // fallback covers missing user details as well as a missing name, and keeps the word "undefined"
  // out of the greeting.
  const fullName = useAppSelector(({ authState }) => authState.userDetails?.fullName) ?? '';
  // The outer view fills the screen as a column, with the scroll view first and the bar beneath
  // it. The picture is given to ReportTop as a child, which puts it below the greeting; the
  // caller's options land between the heading and the note that several can be selected.
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ReportTop isDark greeting={`Hi, ${fullName}\nwe've got you covered!`} style={styles.top}>
          <SvgImage source={{ uri: picture }} style={styles.foot} />
        </ReportTop>
        <View style={styles.body}>
          <View style={styles.strip}>
            <SvgImage source={{ uri: shieldCheck('#0A7A4B') }} style={styles.icon} />
            <TextComponent variant="DMSansSemiBold12" style={styles.green}>
              No spam guaranteed.
            </TextComponent>
          </View>
          <TextComponent variant="DMSansMedium14" style={[styles.centred, { color: ink.muted }]}>
            Select your coverage options, and our IRDAI-certified advisors will assist you.
          </TextComponent>
          <View style={styles.divider} />
          <TextComponent variant="DMSansSemiBold20" role="heading" style={[styles.centred, { color: ink.text }]}>
            Available Coverage Options
          </TextComponent>
          {children}
          <TextComponent variant="DMSansRegular12" style={[styles.centred, { color: ink.muted }]}>
            Multiple options can be selected
          </TextComponent>
        </View>
        <View style={styles.adviser}>
          <TextComponent variant="DMSansSemiBold20" role="heading" style={[styles.centred, styles.white]}>
            Speak with a Vantiro Expert
          </TextComponent>
          <SvgImage source={{ uri: expert }} style={styles.expert} />
          {benefits.map(([title, text]) => (
            <View key={title} style={styles.benefit}>
              <SvgImage source={{ uri: bullet }} style={styles.icon} />
              <View style={styles.benefitTexts}>
                <TextComponent variant="DMSansSemiBold14" style={styles.white}>
                  {title}
                </TextComponent>
                <TextComponent variant="DMSansRegular12" style={styles.pale}>
                  {text}
                </TextComponent>
              </View>
            </View>
          ))}
        </View>
        <SvgImage source={{ uri: adviserPhotograph }} style={styles.photograph} />
        <TextComponent variant="DMSansMedium14" style={[styles.centred, styles.end]}>
          {'Prefer to explore on your own?\nFeel free to skip and browse other options.'}
        </TextComponent>
      </ScrollView>
      <ButtonBar>{buttons}</ButtonBar>
    </View>
  );
}

/**
 * Three values bring the picture to the lower edge of the blue top. The top is at least half a
 * screen high, its bottom padding of 0 overrides the 24 set in ReportTop, and the picture's
 * automatic top margin swallows the height left over. The picture spans the whole screen at a
 * ratio of 360 to 170, so a width of 720 gives a height of 340. Being centred, it reaches over the
 * side padding of 16 evenly on both sides.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  top: { minHeight: SIZES.height / 2, paddingBottom: 0 },
  foot: { width: SIZES.width, height: (SIZES.width * 170) / 360, marginTop: 'auto' },
  body: { gap: 12, padding: 16, paddingBottom: 24 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#E7F7F0',
  },
  icon: { width: 16, height: 16 },
  green: { color: '#0A7A4B' },
  centred: { textAlign: 'center' },
  divider: { height: 1, backgroundColor: ink.line },
  adviser: { gap: 16, padding: 24, backgroundColor: '#2B54D1' },
  white: { color: ink.onDark },
  pale: { color: '#D3DEFF' },
  expert: { alignSelf: 'center', width: 200, height: 140 },
  benefit: { flexDirection: 'row', gap: 12 },
  benefitTexts: { flex: 1, gap: 2 },
  photograph: { width: '100%', height: 370 },
  end: { padding: 24, color: ink.muted, backgroundColor: ink.onDark },
});
