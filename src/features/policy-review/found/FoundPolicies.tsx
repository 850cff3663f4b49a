import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { ImportFindings } from '@/api/types/familyReview';
import { isUser, sameMember } from '@/common/members';
import { withPending } from '@/common/rules/review';
import { shortName } from '@/common/rules/texts';
import { fetchFamilyData } from '@/store';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';
import { InitialsDisc } from '../InitialsDisc';
import { StatusStrip } from '../StatusStrip';

/** The people whose policies an import has found: first those to be confirmed, then those that need no action. */
export function FoundPolicies({ findings }: { findings: ImportFindings }) {
  const navigation = useNavigation();
  const { data: family } = useFetched('familyData', fetchFamilyData);
  const nameOf = (familyMemberId: Parameters<typeof isUser>[0]) =>
    isUser(familyMemberId)
      ? family?.userDetails?.fullName
      : family?.familyMemberList?.find((member) => sameMember(member.familyMemberId, familyMemberId))?.name;

  return (
    <View style={styles.cards}>
      {withPending(findings.familyReviewResponseList).map((person, index) => (
        <PersonCard
          key={`${person.name} ${index}`}
          name={person.name}
          policyCount={person.policyCount}
          isWaiting
          onPress={() =>
            navigation.navigate('DashboardNavigator', {
              screen: 'FamilyReview',
              params: { familyReviewDataitem: { name: person.name } },
            })
          }
        />
      ))}
      {findings.fpvtVerifiedList?.map((policyDetails) => {
        const { familyMemberId, policyCount } = policyDetails;
        return (
          <PersonCard
            key={String(familyMemberId)}
            name={nameOf(familyMemberId)}
            policyCount={policyCount}
            onPress={() =>
              navigation.navigate('DashboardNavigator', {
                screen: 'PolicyDisplayPage',
                params: { policyDetails, familyMemberId },
              })
            }
          />
        );
      })}
    </View>
  );
}

interface PersonCardProps {
  name: string | undefined;
  policyCount: number | undefined;
  isWaiting?: boolean;
  onPress: () => void;
}

const PersonCard = ({ name, policyCount = 0, isWaiting, onPress }: PersonCardProps) => (
  <Touchable onPress={onPress} style={styles.card}>
    <TextComponent variant="DMSansSemiBold10" style={[styles.chip, isWaiting ? styles.waiting : styles.filed]}>
      {isWaiting ? 'Need your confirmation' : 'No action required'}
    </TextComponent>
    <View style={styles.row}>
      <InitialsDisc name={name} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold14" style={styles.name}>
          {shortName(name)}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.count}>
          {policyCount} {policyCount === 1 ? 'policy' : 'policies'} found
        </TextComponent>
      </View>
      {isWaiting ? (
        <View style={styles.confirm}>
          <TextComponent variant="DMSansSemiBold12" style={styles.confirmText}>
            Confirm
          </TextComponent>
        </View>
      ) : (
        <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
      )}
    </View>
    {!isWaiting && <StatusStrip type="normal" title="Family member added to portfolio" />}
  </Touchable>
);

const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: {
    alignItems: 'stretch',
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 16,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  chip: { alignSelf: 'flex-start', paddingVertical: 6, paddingHorizontal: 12, borderBottomRightRadius: 12 },
  waiting: { color: '#F15139', backgroundColor: '#FDE5E2' },
  filed: { color: '#0EB26E', backgroundColor: '#DDEEE3' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  name: { color: ink.text },
  count: { color: ink.muted },
  confirm: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 18, backgroundColor: ink.brand },
  confirmText: { color: ink.onDark },
  arrow: { width: 20, height: 20 },
});
