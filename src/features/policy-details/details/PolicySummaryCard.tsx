import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { durationText } from '@/common/rules/policies';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { logOpened } from '../events';
import { coverOf, namesOf, type PolicyView, planOf, vehicleOf } from '../rules';
import { People } from './People';
import { Row } from './Row';
import { SummaryCard } from './SummaryCard';

/** The main facts of a policy, and the button to all details. */
export function PolicySummaryCard({ view }: { view: PolicyView }) {
  const navigation = useNavigation();
  const { policy, categoryName, familyMemberId } = view;
  const { insurerDetails: insurer, motor } = policy;
  const duration = durationText(policy);
  const [coverLabel, cover] = coverOf(view);

  const openAll = () => {
    const { policyId = '', insurerId = '', categoryId = '', subCategoryId = '' } = policy;
    const params = {
      ...{ policyId, insurerId, categoryId, subCategoryId, familyMemberId },
      displayType: 'view',
      landingType: 'normal',
    } as const;
    navigation.navigate('AddPolicy', { screen: 'PolicyViewRouter', params });
    logOpened(view);
  };

  return (
    <SummaryCard
      band={
        categoryName === 'Motor' &&
        motor?.updatedRegistrationNumber && (
          <View style={styles.vehicle}>
            <TextComponent variant="DMSansSemiBold14" style={styles.onBlue}>
              {motor.updatedRegistrationNumber}
            </TextComponent>
            <TextComponent variant="DMSansMedium12" numberOfLines={1} style={[styles.onBlue, styles.model]}>
              {vehicleOf(motor)}
            </TextComponent>
          </View>
        )
      }
      firm={{ logo: insurer?.logo, name: insurer?.name, longest: 40, line: planOf(policy, categoryName) }}
      onOpen={openAll}
    >
      <Row label="Policy number :">{policy.policyNumber || 'N/A'}</Row>
      <Row label={coverLabel}>{cover}</Row>
      <People label="Nominee :" names={namesOf(policy.nomineeDetails)} />
      {duration && <Row label="Policy duration :">{duration}</Row>}
      <People label="Insured person :" names={namesOf(policy.insuredDetails)} />
    </SummaryCard>
  );
}

const styles = StyleSheet.create({
  vehicle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: ink.brand,
  },
  onBlue: { color: ink.onDark },
  model: { flexShrink: 1, maxWidth: '70%' },
});
