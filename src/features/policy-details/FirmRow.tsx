import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { Logo, type LogoProps } from '@/ui/Logo';
import { TextComponent } from '@/ui/TextComponent';

export interface FirmRowProps {
  logo: string | null | undefined;
  name: string | null | undefined;
  /** The number of letters after which the name is cut. */
  longest: number;
  /** Below the name. */
  line: string | null | undefined;
  missingLogo?: LogoProps['missing'];
  hasRoundLogo?: boolean;
  /** At the right end; the name is smaller then. */
  children?: ReactNode;
}

/** The logo and name of an insurer or employer, and the plan. */
export const FirmRow = ({ logo, name, longest, line, missingLogo, hasRoundLogo, children }: FirmRowProps) => (
  <View style={styles.row}>
    <Logo uri={logo} isRound={hasRoundLogo} missing={missingLogo} />
    <View style={styles.names}>
      <TextComponent variant={children ? 'DMSansSemiBold14_2' : 'DMSansSemiBold16_4'} style={styles.name}>
        {cutText(name, longest) || 'N/A'}
      </TextComponent>
      <TextComponent variant="DMSansRegular12" style={styles.line}>
        {line || 'N/A'}
      </TextComponent>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  name: { color: ink.text },
  line: { color: ink.muted },
});
