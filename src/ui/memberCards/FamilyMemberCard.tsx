/*
 * Draws one family member's tile in one of two forms, chosen by the policy count. With policies it
 * shows an arrow badge, the yearly premium and the count, and a tap opens that member's policies.
 * Without them it shows a note and an add button, and a tap starts adding a policy. The tap
 * handler tests the count separately from the drawing, so a change to the rule has to be made in
 * both.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { FamilyPolicyData } from '@/api/types/home';
import { missingPolicyIcon } from '@/assets/home/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BaseCard } from '../cards/BaseCard';
import { rightPointedArrow } from '../icons/pictures';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { EmptyTile, Person, TextBox, TileButton, TwoBoxes } from './MemberTileParts';
import type { MemberTile } from './memberTile';

/**
 * `width` is left out on purpose of the type: the card fills its parent, so whoever places the
 * tile has to apply the width from `memberTile`.
 */
type FamilyMemberCardProps = Pick<MemberTile, 'layout' | 'height'> & { item: FamilyPolicyData };

/** A member of the family, with the policies they hold. */
export function FamilyMemberCard({ item, layout, height }: FamilyMemberCardProps) {
  const navigation = useNavigation();
  const { familyMemberId, name, relation, profileUrl, familyMemberLabel, policyCount, totalPremium } = item;
  // A filler entry ends here, after the navigation hook has run, so the order of hooks is the same
  // for real and filler tiles.
  if (relation === 'dummy') return <EmptyTile height={height} />;

  const open = () => {
    // A count of 0 and a missing count are treated alike, as a member without policies.
    if (!policyCount) {
      callTrackEvent('Add_policy_intent_HP', { FM_TS: true });
      navigation.navigate('AddPolicy', { screen: 'Home', params: {} });
      return;
    }
    callTrackEvent('FM_explored', { FM_relation: relation, FM_policy_count: policyCount, FM_premium: totalPremium });
    // The person's details travel with the navigation. The picture changes its name on the way,
    // from `profileUrl` to `profilePic`.
    navigation.navigate('InsuranceNavigator', {
      screen: 'Policy',
      params: {
        familyMemberId,
        categoryName: 'All',
        userDetails: { name, relation, profilePic: profileUrl, familyMemberLabel },
      },
    });
  };

  // The missing-policy picture is kept to the vertical layout, whose tile is 192 high against 122
  // for the horizontal one. If the premium is missing, the rupee sign stands alone.
  return (
    <BaseCard variant="MEMBER_CARD_NEW" hasSvg width="100%" height={height} onPress={open} style={styles.tile}>
      <View style={styles.header}>
        <View style={styles.person}>
          <Person uri={profileUrl} name={name} relation={relation} />
        </View>
        {Boolean(policyCount) && (
          <View style={styles.badge}>
            <SvgImage source={{ uri: rightPointedArrow('#FFF') }} style={styles.chevron} />
          </View>
        )}
      </View>
      {!policyCount && layout === 'vertical' && <SvgImage source={{ uri: missingPolicyIcon }} style={styles.picture} />}
      {Number(policyCount) > 0 ? (
        <TwoBoxes
          layout={layout}
          first={<TextBox {...boxLook} top={`₹${totalPremium ?? ''}`} bottom="Yearly Premium" />}
          second={<TextBox {...boxLook} top={policyCount} bottom="insurance policies" />}
        />
      ) : (
        <View style={styles.none}>
          <TextComponent variant="DMSansRegular12" style={styles.noneText}>
            Not added to any policy
          </TextComponent>
          <TileButton title="Add policy" />
        </View>
      )}
    </BaseCard>
  );
}

/**
 * `as const` keeps the variant names as literal types instead of widening them to `string`, for
 * the `TextVariantName` props of the box.
 */
const boxLook = {
  topVariant: 'DMSansBold14',
  bottomVariant: 'DMSansRegular12',
  color: '#393D48',
  backgroundColor: '#F4F7FF',
} as const;

/**
 * `person` takes the width that is left, which pushes the badge to the right edge of the header.
 */
const styles = StyleSheet.create({
  tile: { justifyContent: 'space-between', padding: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  person: { flex: 1 },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
  chevron: { width: 16, height: 16 },
  picture: { alignSelf: 'center', width: 40, height: 48 },
  none: { gap: 8 },
  noneText: { color: '#6A6D76' },
});
