import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface Status {
  text: string;
  /** Green if good, red if the user has something to do. */
  isGood: boolean;
}

interface ServiceCardProps {
  title: string;
  icon: string;
  onPress: () => void;
  status?: Status;
  /** Stands at the right end of the title. */
  aside?: ReactNode;
  /** At the left of the button. Without children the button moves up to the title. */
  children?: ReactNode;
  button?: ReactNode;
}

export const StatusPill = ({ text, isGood }: Status) => (
  <View style={[styles.pill, isGood ? styles.good : styles.bad]}>
    <TextComponent variant="DMSansSemiBold10" style={isGood ? styles.goodText : styles.badText}>
      {text}
    </TextComponent>
  </View>
);

/** One service of the selected vehicle. A tap anywhere leads to the service's own screen. */
export function ServiceCard({ title, icon, onPress, status, aside, children, button }: ServiceCardProps) {
  const card = (
    <BaseCard variant="PORTFOLIO_CARD_MEDIUM" width="100%" style={styles.card} onPress={button ? undefined : onPress}>
      <View style={[styles.row, styles.wrapped]}>
        <SvgImage source={{ uri: icon }} style={styles.icon} />
        <TextComponent variant="DMSansSemiBold16" style={styles.title}>
          {title}
        </TextComponent>
        {status && <StatusPill {...status} />}
        <View style={styles.aside}>{aside ?? (!children && button)}</View>
      </View>
      {children && (
        <View style={styles.row}>
          <View style={styles.body}>{children}</View>
          {button}
        </View>
      )}
    </BaseCard>
  );
  if (!button) return card;
  // A button can't contain another one, so screen readers get only the small one.
  return (
    <Touchable role="none" accessible={false} tabIndex={-1} onPress={onPress}>
      {card}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: ink.line, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrapped: { flexWrap: 'wrap' },
  icon: { width: 24, height: 24 },
  title: { color: ink.text },
  pill: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 11 },
  good: { backgroundColor: '#DDF6EA' },
  bad: { backgroundColor: '#FDE9EC' },
  goodText: { color: '#0A6B43' },
  badText: { color: '#B60C28' },
  aside: { flexGrow: 1, alignItems: 'flex-end' },
  body: { flex: 1 },
});
