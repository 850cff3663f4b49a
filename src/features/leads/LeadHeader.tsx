import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { headset } from '@/assets/icons';
import { leaveScreen } from '@/navigation/navigation';
import { BaseCard } from '@/ui/cards/BaseCard';
import { chevronLeft } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';
import { HotLeadTalkToUsModal } from './HotLeadTalkToUsModal';

interface LeadHeaderProps {
  title?: string;
  /** At the left, beside the way back; else in the middle. */
  isMain?: boolean;
  /** In place of going back, or home when nothing lies beneath. */
  onBack?: () => void;
  /** Offers a call without a form. */
  hasTTU?: boolean;
}

/** The top of a blue page. */
export function LeadHeader({ title, isMain, onBack = leaveScreen, hasTTU }: LeadHeaderProps) {
  const paddingTop = useTopSpace();
  return (
    <View style={[styles.header, isMain && styles.main, { paddingTop }]}>
      <BaseCard
        variant="PORTFOLIO_CARD_MEDIUM"
        hasSvg
        width={40}
        height={40}
        aria-label="Back"
        onPress={onBack}
        style={styles.back}
      >
        <SvgImage source={{ uri: chevronLeft('#000') }} style={styles.chevron} />
      </BaseCard>
      {!!title && (
        <TextComponent
          variant="DMSansSemiBold20"
          role="heading"
          numberOfLines={1}
          style={[styles.title, !isMain && styles.centred]}
        >
          {title}
        </TextComponent>
      )}
      {hasTTU && <TalkToUs />}
    </View>
  );
}

function TalkToUs() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable hitSlop={4} onPress={() => setIsOpen(true)} style={styles.talk}>
        <SvgImage source={{ uri: headset('#FFF') }} style={styles.chevron} />
        <TextComponent variant="DMSansSemiBold12" style={styles.talkText}>
          Talk to us
        </TextComponent>
      </Touchable>
      {isOpen && <HotLeadTalkToUsModal onClose={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  main: { gap: 16 },
  back: { alignItems: 'center', justifyContent: 'center', borderRadius: 20, backgroundColor: '#FFF' },
  chevron: { width: 20, height: 20 },
  title: { flex: 1, color: '#FFF' },
  talk: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 36,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: '#0EB26E',
  },
  talkText: { color: '#FFF' },
  // As much as the way back takes at the other side.
  centred: { marginRight: 40, textAlign: 'center' },
});
