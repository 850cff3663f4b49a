import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { MemberPolicySummary } from '@/api/types/policies';
import type { MemberId } from '@/common/members';
import { moneyText } from '@/common/rules/figures';
import { shortName } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { FigureBoxes } from '@/ui/figures';
import { chevronNext } from '@/ui/icons/kit';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export interface Person {
  familyMemberId: MemberId;
  name?: string;
  relation?: string;
  photoLink?: string | null;
  familyMemberLabel?: string;
}

interface MemberPortfolioCardProps {
  person: Person;
  /** Undefined for a person without policies, and for one whose policies couldn't be loaded. */
  policies: MemberPolicySummary | undefined;
}

/** One person with the number and the cost of their policies. A tap opens the list of these policies. */
export function MemberPortfolioCard({ person, policies }: MemberPortfolioCardProps) {
  const navigation = useNavigation();
  const { familyMemberId, name, relation, photoLink, familyMemberLabel } = person;
  const premium = policies?.aggregationSummary?.premiumTotal;

  const open = () =>
    navigation.navigate('InsuranceNavigator', {
      screen: 'Policy',
      params: {
        categoryName: 'All',
        familyMemberId,
        userDetails: { name, relation, profilePic: photoLink, familyMemberLabel },
      },
    });
  return (
    <Touchable onPress={open} style={styles.card}>
      <View style={styles.header}>
        <ProfileImg uri={photoLink} size={40} />
        <View style={styles.names}>
          <TextComponent variant="DMSansSemiBold16" numberOfLines={1} style={styles.name}>
            {shortName(name)}
          </TextComponent>
          <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.relation}>
            {relation}
          </TextComponent>
        </View>
        <SvgImage source={{ uri: chevronNext(ink.text) }} style={styles.chevron} />
      </View>
      <View style={styles.line} />
      <FigureBoxes
        figures={[
          ['Insurance policy', String(policies?.policyCount || 'N/A')],
          ['Total yearly premium', Number(premium) === 0 || !premium ? 'N/A' : `₹ ${moneyText(premium)}`],
        ]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#FFF',
    boxShadow: '0px 2px 8px rgba(122, 157, 237, 0.16)',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  name: { color: ink.text, textTransform: 'capitalize' },
  relation: { color: ink.muted },
  chevron: { width: 16, height: 16 },
  line: { height: 1, backgroundColor: '#EBEEF5' },
});
