/*
 * Draws a centred column with a way back, a title, a picture and a greeting, in a dark or a light
 * dress, and leaves room below for whatever the caller passes in. The colours and the picture
 * follow one flag, while the way back decides for itself from the navigation state whether to show
 * and what a press does.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { backCircle } from '@/assets/onboarding/pictures';
import { reportHeader } from '@/assets/risk/report';
import { exitApp } from '@/navigation/backButton';
import { platformName } from '@/platform/platformName';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';

interface ReportTopProps {
  /**
   * Shown as given in one centred text, so a line break in the string starts a new line.
   */
  greeting: string;
  isDark: boolean;
  /**
   * Applied after the built-in styles and the computed top padding, so a caller can override
   * either of them.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Drawn last in the column, below the greeting, and spaced by the same gap of 16.
   */
  children?: ReactNode;
}

/** The coloured top of the report and of the request that follows it. */
export function ReportTop({ greeting, isDark, style, children }: ReportTopProps) {
  const paddingTop = useTopSpace();
  const color = isDark ? ink.onDark : ink.text;
  return (
    <View style={[styles.top, isDark ? styles.dark : styles.light, { paddingTop }, style]}>
      <View style={styles.row}>
        <WayBack />
        <TextComponent variant="DMSansSemiBold20" role="heading" style={{ color }}>
          Nivora Report
        </TextComponent>
      </View>
      <SvgImage source={{ uri: reportHeader(isDark) }} style={styles.picture} />
      <TextComponent variant="DMSansSemiBold24" style={[styles.greeting, { color }]}>
        {greeting}
      </TextComponent>
      {children}
    </View>
  );
}

/** Back, or out of the app where nothing lies beneath. An iPhone has no way out but its own. */
function WayBack() {
  const navigation = useNavigation();
  // Decides two things: with a screen beneath, a press goes back; with none, it leaves the app,
  // and on iOS the button is not drawn.
  const canGoBack = navigation.canGoBack();
  if (!canGoBack && platformName() === 'ios') return null;
  return (
    <Touchable aria-label="Back" hitSlop={8} onPress={canGoBack ? navigation.goBack : exitApp}>
      <SvgImage source={{ uri: backCircle }} style={styles.back} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  light: { borderBottomLeftRadius: 24, borderBottomRightRadius: 24, backgroundColor: '#D0FCD1' },
  dark: { backgroundColor: '#2B54D1' },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 12 },
  back: { width: 40, height: 40 },
  picture: { width: 120, height: 64 },
  greeting: { textAlign: 'center' },
});
