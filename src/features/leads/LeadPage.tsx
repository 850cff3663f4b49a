import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getPlaceHolderImage } from '@/assets/leads/pictures';
import type { OpenLead } from '@/navigation/params/leads';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { BaseCard } from '@/ui/cards/BaseCard';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TrustBadgeFooter } from '@/ui/TrustBadgeFooter';
import { useBusy } from '@/ui/useBusy';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { useOpenCallTimes } from './form/useLeadForm';
import { LeadHeader } from './LeadHeader';

interface LeadPageProps {
  title?: string;
  picture?: string;
  /** The questions, in a white card. */
  card?: ReactNode;
  /** Below the card, on the page's own ground. */
  children?: ReactNode;
  /** Saves the lead, if nothing is to be corrected first. */
  onContinue?: () => Promise<OpenLead | undefined>;
  isComplete?: boolean;
  hasFooter?: boolean;
}

/** The frame of each page of a lead's form: a blue top with a picture, and the questions below. */
export function LeadPage({ title, picture, card, children, onContinue, isComplete, hasFooter }: LeadPageProps) {
  const { bottom } = useSafeAreaInsets();
  const [isBusy, run] = useBusy();
  const form = useRef<FormHandle>(null);
  const openCallTimes = useOpenCallTimes();
  const goOn = (lead: OpenLead | undefined) => (lead ? openCallTimes(lead) : form.current?.showFirstError());
  useWhiteStatusIcons();
  return (
    <FormScroll
      ref={form}
      style={styles.page}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <View style={styles.top}>
        <LeadHeader title={title} />
        <SectionHead color="#FFF" />
      </View>
      <SvgImage source={{ uri: picture || getPlaceHolderImage() }} style={styles.picture} />
      <View style={styles.body}>
        {card && (
          <BaseCard variant="HOT_LEAD_QUESTIONAIRE" width="100%" hasSvg style={styles.card}>
            {card}
          </BaseCard>
        )}
        {children}
        {onContinue && (
          <BlueShadowButton
            variant="BLUE_BUTTON2"
            title="Continue"
            disabled={!isComplete}
            loading={isBusy}
            onPress={() => run(onContinue, { lead: goOn })}
          />
        )}
      </View>
      {hasFooter && <TrustBadgeFooter />}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F4F9' },
  content: { flexGrow: 1 },
  top: { gap: 24, paddingHorizontal: 16, paddingBottom: 24, backgroundColor: '#0032C7' },
  picture: { width: '100%', aspectRatio: 360 / 169, backgroundColor: '#0032C7' },
  body: { gap: 24, paddingVertical: 12, paddingHorizontal: 16 },
  card: { padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 8 },
});
