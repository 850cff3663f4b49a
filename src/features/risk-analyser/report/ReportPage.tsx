/*
 * Lays out a report page around content that the caller supplies: a greeting with a picture on
 * top, the caller's own part, then the same explanatory sections for every report. All of this
 * scrolls, while the buttons sit in a bar after the scroll view and stay in sight. The name of the
 * user comes from the store, so callers don't pass it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { nextSteps, reportOrnament } from '@/assets/risk/report';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { ButtonBar } from '../ButtonBar';
import { ReportTop } from '../ReportTop';
import { CardStack } from './CardStack';
import { HowWeCreated } from './HowWeCreated';
import { WithoutCover } from './WithoutCover';

interface ReportPageProps {
  /**
   * Goes to `ReportTop` and also picks the colour of the paragraph in it, so that text and ground
   * change together.
   */
  isDark: boolean;
  /** In the coloured top. */
  picture: ReactNode;
  /**
   * Placed between the ornament and the first shared heading, in a column without side padding;
   * the content has to bring its own.
   */
  children: ReactNode;
  buttons: ReactNode;
}

/** The frame of both reports. */
export function ReportPage({ isDark, picture, children, buttons }: ReportPageProps) {
  // The empty fallback keeps `split` from failing before the user's details are there. The
  // greeting takes the part before the first space, and the closing paragraph the whole name.
  const fullName = useAppSelector(({ authState }) => authState.userDetails?.fullName) ?? '';
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ReportTop isDark={isDark} greeting={`Hi ${fullName.split(' ')[0]},\nwe've got you covered!`}>
          {picture}
          <TextComponent variant="DMSansMedium14" style={[styles.centred, { color: isDark ? ink.onDark : '#374257' }]}>
            Based on your current financial profile, we've carefully analyzed your needs to ensure you have the right
            coverage at every stage of life.
          </TextComponent>
        </ReportTop>
        <View style={styles.body}>
          <SvgImage source={{ uri: reportOrnament }} style={styles.ornament} />
          {children}
          <Heading text="What This Means for You" />
          <CardStack />
          <HowWeCreated />
          <Heading text="Imagine life without right insurance coverage" />
          <WithoutCover />
          <SvgImage source={{ uri: nextSteps }} style={styles.nextSteps} />
          <Heading text="Let's make it happen" />
          <TextComponent variant="DMSansMedium14" style={[styles.centred, styles.sides, { color: ink.muted }]}>
            <TextComponent variant="DMSansBold14" style={{ color: ink.text }}>
              {fullName},{' '}
            </TextComponent>
            the next steps are simple. You can schedule a call with our IRDAI-certified expert on the next screen to
            discuss your coverage options in detail. Together, we can ensure that you and your family stay protected
            against life’s uncertainties.
          </TextComponent>
        </View>
      </ScrollView>
      <ButtonBar>{buttons}</ButtonBar>
    </View>
  );
}

/**
 * Declared after the component that uses it. That works because `ReportPage` reads it only when it
 * renders, after the module has been evaluated.
 */
const Heading = ({ text }: { text: string }) => (
  <TextComponent variant="DMSansSemiBold20" role="heading" style={[styles.centred, styles.sides, { color: ink.text }]}>
    {text}
  </TextComponent>
);

/**
 * `body` has no side padding, so that the pictures can run from edge to edge; texts add `sides`
 * themselves. The ornament's margin of -12 halves the gap of 24 after it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  centred: { textAlign: 'center' },
  sides: { paddingHorizontal: 16 },
  body: { gap: 24, paddingTop: 16, paddingBottom: 24 },
  ornament: { width: '100%', height: 40, marginBottom: -12 },
  nextSteps: { width: '100%', height: 320 },
});
