import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { aboutInsurer, claim, family, headset } from '@/assets/icons';
import { InsurerSheet, type InsurerSheetKind } from '@/features/policy-details';
import { logVehicleEvent } from '@/platform/events';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { InsuredMemberModal } from '@/ui/InsuredMemberModal';
import { chevronRight } from '@/ui/icons/kit';
import { document, download } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface PolicyRowsProps {
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord;
}

type Sheet = InsurerSheetKind | 'people';

interface Row {
  title: string;
  icon: (color?: string) => string;
  isSmall?: boolean;
  event: string;
  /** Without it the row is left out. */
  has: unknown;
  open: Sheet | (() => void);
}

/** The insurer's information, the insured people and the policy document. */
export function PolicyRows({ vehicle, policy }: PolicyRowsProps) {
  const navigation = useNavigation();
  const [sheet, setSheet] = useState<Sheet>();
  const { policyWiseData: held, policyCoverTypeName: planType } = policy;
  const insurer = policy.insurerDetails ?? held?.insurerDetails;
  const uri = held?.policyUrl;

  const openPaper = () =>
    navigation.navigate('PdfViewer', { source: { uri }, fileName: held?.policyNumber || 'policy document' });

  const rows: Row[] = [
    { title: 'Claim process', icon: claim, event: 'claim', has: insurer?.claimProcess || held, open: 'claim' },
    { title: 'Policy documents', icon: document, event: 'policy_document', has: uri, open: openPaper },
    {
      title: 'Policyholder',
      icon: family,
      event: 'insured_members',
      has: held?.insuredDetails?.length,
      open: 'people',
    },
    {
      title: 'About insurer',
      icon: aboutInsurer,
      isSmall: true,
      event: 'about_insurer',
      has: insurer?.aboutUs || held,
      open: 'about',
    },
    {
      title: 'Contact insurer',
      icon: headset,
      isSmall: true,
      event: 'contact_insurer',
      has: insurer?.contactUs || held,
      open: 'contact',
    },
  ];
  const shown = rows.filter(({ has }) => has);
  if (!shown.length) return null;

  const close = () => setSheet(undefined);
  return (
    <BaseCard variant="PORTFOLIO_CARD_MEDIUM" width="100%" style={styles.card}>
      {shown.map(({ title, icon, isSmall, event, open }, at) => (
        <Touchable
          key={title}
          aria-label={title}
          onPress={() => {
            logVehicleEvent(`MC_${event}_visited_`, vehicle, { Vehicle_number: vehicle.rcNumber });
            if (typeof open === 'string') setSheet(open);
            else open();
          }}
          style={[styles.row, at > 0 && styles.next]}
        >
          <SvgImage source={{ uri: icon(ink.text) }} style={isSmall ? styles.small : styles.icon} />
          <TextComponent variant="DMSansSemiBold14" style={styles.title}>
            {title}
          </TextComponent>
          <SvgImage
            source={{ uri: typeof open === 'string' ? chevronRight(ink.text) : download(ink.text) }}
            style={typeof open === 'string' ? styles.chevron : styles.icon}
          />
        </Touchable>
      ))}
      {sheet === 'people' && held && <InsuredMemberModal policyDetails={held} visible toggleModal={close} />}
      {sheet && sheet !== 'people' && (
        <InsurerSheet
          kind={sheet}
          view={{
            policy: { ...held, insurerDetails: insurer, motor: { ...held?.motor, planType } },
            categoryName: 'Motor',
            subCategoryName: 'Motor',
          }}
          onClose={close}
        />
      )}
    </BaseCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, borderWidth: 1, borderColor: ink.line, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  next: { borderTopWidth: 1, borderColor: ink.line },
  icon: { width: 20, height: 20 },
  small: { width: 16, height: 16, marginHorizontal: 2 },
  title: { flex: 1, color: ink.text },
  chevron: { width: 7, height: 12, marginHorizontal: 6 },
});
