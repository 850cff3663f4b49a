import { ScrollView, StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { isUser, sameMember } from '@/common/members';
import { policyFigures } from '@/common/rules/figures';
import { frequencyMapping } from '@/common/rules/formatting';
import { hasEnded } from '@/common/rules/review';
import { shortName } from '@/common/rules/texts';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { DashboardStackParamList } from '@/navigation/params/policy-review';
import { fetchFamilyData } from '@/store';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DisplayPlanName } from '@/ui/DisplayPlanName';
import { FigureBoxes } from '@/ui/figures';
import { HeaderBand } from '@/ui/HeaderBand';
import { InsurerLine } from '@/ui/InsurerLine';
import { BackArrow } from '@/ui/icons/pictures';
import { Pill } from '@/ui/Pill';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';
import { useTopSpace } from '@/ui/useTopSpace';

interface PolicyDisplayPageProps {
  route: { params?: DashboardStackParamList['PolicyDisplayPage'] };
}

/** The policies that an import has added for one person without any action, by category. */
export function PolicyDisplayPage({ route }: PolicyDisplayPageProps) {
  const { policyDetails, familyMemberId } = route.params ?? {};
  const categories = policyDetails?.categoryWiseData ?? [];
  const names = [...new Set(categories.map(({ categoryName }) => categoryName))];

  return (
    <View style={styles.page}>
      <HeaderBand style={styles.band}>
        <Person familyMemberId={familyMemberId} />
      </HeaderBand>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {names.map((name) => (
          <View key={name} style={styles.category}>
            <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
              {name} insurance
            </TextComponent>
            {categories
              .filter(({ categoryName }) => categoryName === name)
              .flatMap(({ subCategoryWiseData }) => subCategoryWiseData ?? [])
              .flatMap(({ subCategoryName, policyWiseData }) =>
                (policyWiseData ?? []).map((policy) => (
                  <StoredPolicyCard key={policy.policyId} {...{ policy, subCategoryName }} categoryName={name} />
                )),
              )}
          </View>
        ))}
        <OnboardButton
          title="Go to portfolio"
          onPress={() => navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } })}
        />
      </ScrollView>
    </View>
  );
}

function Person({ familyMemberId }: Pick<NonNullable<DashboardStackParamList['PolicyDisplayPage']>, 'familyMemberId'>) {
  const paddingTop = useTopSpace();
  const { data: family } = useFetched('familyData', fetchFamilyData);
  const user = family?.userDetails;
  const member = family?.familyMemberList?.find((each) => sameMember(each.familyMemberId, familyMemberId));
  const person = isUser(familyMemberId)
    ? { name: user?.fullName, picture: user?.profileImageUrl, relation: 'Self' }
    : { name: member?.name, picture: member?.photoLink, relation: member?.relation };
  return (
    <View style={[styles.person, { paddingTop }]}>
      <Touchable aria-label="Back" hitSlop={10} onPress={leaveScreen}>
        <SvgImage source={{ uri: BackArrow(ink.text) }} style={styles.arrow} />
      </Touchable>
      <ProfileImg uri={person.picture} size={40} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold16" role="heading" onPress={leaveScreen} style={styles.title}>
          {shortName(person.name)}
        </TextComponent>
        <TextComponent variant="DMSansMedium14" style={styles.relation}>
          {person.relation}
        </TextComponent>
      </View>
    </View>
  );
}

const ended = { color: '#FFFFFF', backgroundColor: 'rgba(255, 92, 10, 1)' };
const running = { color: '#0EB26E', backgroundColor: '#DDEEE3' };

interface StoredPolicyCardProps {
  policy: Policy;
  categoryName: string | undefined;
  subCategoryName: string | undefined;
}

function StoredPolicyCard({ policy, categoryName, subCategoryName }: StoredPolicyCardProps) {
  const { insurerDetails, policyNumber, status = '', paymentFrequency } = policy;
  const { premium } = policyFigures(policy, categoryName);
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.insurer}>
          <InsurerLine insurer={insurerDetails} logo={{ size: 40, isRound: true }} longest={20}>
            <DisplayPlanName categoryName={categoryName} Policy={policy} longest={35} />
          </InsurerLine>
        </View>
        <Pill text={subCategoryName || 'N/A'} />
      </View>
      <View style={styles.line} />
      <FigureBoxes figures={[['Policy number', policyNumber || 'N/A'], premium]} />
      <View style={styles.pills}>
        <Pill text={`Status: ${status}`} colors={hasEnded(policy) ? ended : running} />
        {paymentFrequency && <Pill text={`${frequencyMapping(paymentFrequency)} premium`} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(250, 252, 255, 1)' },
  band: { backgroundColor: '#EFF4FF' },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  arrow: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  title: { color: '#070C1A' },
  relation: { color: ink.muted },
  content: { gap: 24, padding: 16, paddingBottom: 24 },
  category: { gap: 12 },
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: '#BEC6E0', borderRadius: 8, backgroundColor: ink.onDark },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
  /** On a narrow phone the pill goes below a long name. */
  insurer: { flex: 1, flexDirection: 'row', minWidth: 170 },
  line: { height: 1, backgroundColor: '#EEEFEF' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
