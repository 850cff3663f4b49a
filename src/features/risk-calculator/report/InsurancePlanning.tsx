import { ScrollView, StyleSheet, View } from 'react-native';
import { openHome } from '@/navigation/navigation';
import { useGetDashboardDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { checkCircle } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { AddPolicyButton, type Plan, PlanSection, PlanTitle } from './PlanSection';

const plans = {
  termCoverResponse: {
    title: 'Term Insurance',
    description: 'Term insurance helps you protect your family’s financial future',
    color: '#F0C800',
    dot: ['#F2CB0A', '#FFEC8B'],
    accent: '#F1C901',
    verdict: '#F1C901',
  },
  healthCoverResponse: {
    title: 'Health Insurance',
    description: 'Health Insurance provides you coverage against medical expenses',
    color: '#1AA91A',
    dot: ['#1AA91A', '#A2E3A2'],
    accent: '#13BB3A',
    verdict: '#13BB3A',
    hasTopUp: true,
  },
  homeCoverResponse: {
    title: 'Home Insurance',
    description:
      'A home insurance policy provides coverage to your home against risks such as theft, damages, fire, burglary, accident, etc.',
    color: '#1A9DA9',
    dot: ['#22A1AD', '#94D7DD'],
    accent: '#71CBAD',
    verdict: '#22A1AD',
  },
  homeContentCoverResponse: {
    title: 'Home assets',
    description: 'Home contents insurance typically covers items such as electronic goods, furniture, jewellery, etc.',
    color: '#1AA97A',
    dot: ['#1BAA7A', '#8DDBC1'],
    accent: '#71CBAD',
    verdict: '#F1C901',
  },
  criticalIllnessCoverResponse: {
    title: 'Critical illness',
    description: 'Critical illness insurance offers you a lump sum amount on diagnosis of a life threatening illness',
    color: '#E11717',
    dot: ['#E21E1E', '#E39494'],
    accent: '#E36F6F',
    verdict: '#F1C901',
  },
} satisfies Record<string, Plan>;

const motorCovers = [
  'Comprehensive cover',
  'Pay as you drive',
  'Zero depreciation cover',
  'Engine cover',
  'Personal accident cover',
  'Road assistance',
  'Return to invoice cover',
];

/** Advice on every kind of insurance, on one page. */
export function InsurancePlanning() {
  const [{ data, lastLoaded, reloadStatus }, retry] = useGetDashboardDataHook();
  const report = data?.calculator;

  return (
    <View style={styles.page}>
      <PageHeader title="Nivora Report" onBack={openHome} />
      {lastLoaded > 0 ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <TextComponent variant="DMSansSemiBold24" role="heading" style={{ color: ink.text }}>
            {'Insurance\nplanning made easy!'}
          </TextComponent>
          {Object.entries(plans).map(([name, plan]) => {
            const key = name as keyof typeof plans;
            // A user who rents has no house to insure.
            if (key === 'homeCoverResponse' && report?.[key] === null) return null;
            return <PlanSection key={key} plan={plan} cover={report?.[key] ?? {}} />;
          })}
          <PlanTitle
            title="Motor Insurance"
            description="Motor insurance is a must have and we believe you may have it. Few things to keep in mind about your motor insurance -"
          />
          <View style={styles.covers}>
            {motorCovers.map((name) => (
              <View key={name} style={styles.cover}>
                <SvgImage source={{ uri: checkCircle(ink.good) }} style={styles.icon} />
                <TextComponent variant="DMSansMedium14" style={{ color: ink.text }}>
                  {name}
                </TextComponent>
              </View>
            ))}
          </View>
          <View style={styles.value}>
            <TextComponent variant="DMSansBold16" style={styles.valueText}>
              {'Ensure maximum\nInsured Declared Value'}
            </TextComponent>
            <AddPolicyButton />
          </View>
        </ScrollView>
      ) : (
        <DataFetchingCard dataStatus={reloadStatus} retryCall={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { gap: 32, paddingHorizontal: 16, paddingBottom: 24 },
  covers: { gap: 12 },
  cover: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 20, height: 20 },
  value: { alignItems: 'center', gap: 12, padding: 16, borderRadius: 12, backgroundColor: '#191E34' },
  valueText: { textAlign: 'center', color: '#4CB8EE' },
});
