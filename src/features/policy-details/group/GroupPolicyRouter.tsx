import { ScrollView, StyleSheet, View } from 'react-native';
import { headerDecoration } from '@/assets/common/pictures';
import type { PolicyDetailsScreens } from '@/navigation/params/policy-details';
import { ink } from '@/theme/ink';
import { Accordion } from '@/ui/Accordion';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { FirmRow } from '../FirmRow';
import { groupSections, nomineeRows, productLabel, type Section } from './rules';
import { useAddNominee } from './useAddNominee';
import { useGroupPolicy } from './useGroupPolicy';

/** All that is known about an employer's policy. */
export function GroupPolicyRouter({
  route: { params },
}: {
  route: { params?: PolicyDetailsScreens['GroupPolicyRouter'] };
}) {
  const { policyDetail: Policy, insuranceKey, familyMemberId } = params ?? {};
  const { policy, stored } = useGroupPolicy({ Policy, familyMemberId });
  const { addNominee, sheet } = useAddNominee(policy);

  return (
    <View style={styles.page}>
      <SvgImage source={{ uri: headerDecoration }} style={styles.decoration} />
      <PageHeader title="Policy details" isCentred />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <FirmRow
          logo={policy.corporateLogo}
          name={policy.corporateName}
          longest={70}
          line={productLabel(insuranceKey)}
          missingLogo="No logo"
          hasRoundLogo
        />
        {groupSections(policy, insuranceKey).map(({ heading, rows }) => (
          <Accordion key={heading} title={heading}>
            <Rows rows={rows} />
          </Accordion>
        ))}
        {!policy.corporateEventType && (
          <Accordion title="Nominee details">
            {stored.nomineeDetails === null ? (
              <View style={styles.invitation}>
                <TextComponent variant="DMSansMedium14" style={styles.question}>
                  If your policy has nominees, add them
                </TextComponent>
                <ThemeButton title="Add Nominee" size="m" onPress={addNominee} />
              </View>
            ) : (
              <Rows rows={nomineeRows(stored)} />
            )}
          </Accordion>
        )}
      </ScrollView>
      {sheet}
    </View>
  );
}

const Rows = ({ rows }: Pick<Section, 'rows'>) => (
  <View style={styles.rows}>
    {rows.map(([title, value], index) => (
      <View key={`${index} ${title}`} style={styles.row}>
        <TextComponent
          variant={value ? 'DMSansRegular12' : 'DMSansSemiBold14'}
          style={value ? styles.title : styles.heading}
        >
          {title}
        </TextComponent>
        {value && (
          <TextComponent variant="DMSansSemiBold14" style={styles.value}>
            {value}
          </TextComponent>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  decoration: { position: 'absolute', top: 0, right: 0, width: 140, height: 100 },
  content: { gap: 12, padding: 16, paddingTop: 4, paddingBottom: 24 },
  rows: { gap: 12 },
  row: { gap: 2 },
  title: { color: ink.muted },
  heading: { marginTop: 4, color: ink.brand },
  value: { color: ink.text },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { flex: 1, color: ink.muted },
});
