/*
 * Draws one member's tile and derives its label, colours and button text from the member's status
 * and share flag. A tap lets `openAccess` pick the screen and then reports one of two analytics
 * events; a caller's own `onPress` replaces both. The button inside the tile takes no touches, so
 * the card handles the tap.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { HomeAccessKeyMember } from '@/api/types/home';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BaseCard } from '../cards/BaseCard';
import { EmptyTile, Person, TextBox, TileButton, TwoBoxes } from './MemberTileParts';
import type { MemberTile } from './memberTile';
import { openAccess } from './openAccess';

const states = {
  disabled: { value: 'Disabled', color: ink.text, backgroundColor: 'rgba(7, 12, 26, 0.10)', button: 'Enable now' },
  notShared: { value: 'No', color: ink.danger, backgroundColor: '#FDE5E2', button: 'Share now' },
  shared: { value: 'Yes', color: ink.good, backgroundColor: '#E7F7F0', button: '' },
};

function shareStateOf({ status, accessKeyShared }: Partial<HomeAccessKeyMember>) {
  // Tested first, so a disabled member who still has a key reads "Disabled" and not "Yes".
  // `openAccess` asks in the opposite order and opens the landing page for that same member.
  if (status === 'Disabled') return states.disabled;
  return accessKeyShared ? states.shared : states.notShared;
}

type AccessKeyMemberCardProps = Pick<MemberTile, 'layout' | 'height'> & {
  item: HomeAccessKeyMember;
  /** Replaces what a tap on the tile does. */
  onPress?: () => void;
};

/** A member of the family, and how many of the user's policies they can see. */
export function AccessKeyMemberCard({ item, layout, height, onPress }: AccessKeyMemberCardProps) {
  // Has to stay above the early return, because React needs the same hooks to run on every
  // drawing.
  const navigation = useNavigation();
  const { name, relation, profileUrl, accessKeyShared, policySharedCount, totalPolicyCount } = item;
  // This relation marks a filler entry: it keeps its place in the layout but shows no person and
  // reacts to no tap.
  if (relation === 'dummy') return <EmptyTile height={height} />;

  const open = () => {
    openAccess(navigation, item);
    // Without a key the intent is all that is reported. The counts below go with a member who has
    // one.
    if (!accessKeyShared) return callTrackEvent('AK_intent_HP', { AK_TS: true });
    // Missing counts enter the difference as 0: with 5 policies in total and 2 shared it is 3, and
    // without a share count it is 5.
    callTrackEvent('AK_explored', {
      AK_status: accessKeyShared,
      AK_FM_relation: relation,
      AK_FM_share_count: policySharedCount,
      AK_FM_not_share_count: (totalPolicyCount ?? 0) - (policySharedCount ?? 0),
      AK_total_policy: totalPolicyCount,
    });
  };

  // What remains after `value` and `button` goes to the text box as props, so a key added to the
  // states above would be passed on too.
  const { value, button, ...colors } = shareStateOf(item);
  return (
    <BaseCard
      variant="MEMBER_CARD_NEW"
      hasSvg
      width="100%"
      height={height}
      onPress={onPress ?? open}
      style={styles.tile}
    >
      <Person uri={profileUrl} name={name} relation={relation} />
      <TwoBoxes
        layout={layout}
        first={<TextBox {...boxLook} {...colors} top="Policy Share" bottom={value} />}
        second={
          Number(policySharedCount) > 0 ? (
            <TextBox
              {...boxLook}
              color="#393D48"
              backgroundColor="#F4F7FF"
              top="Policy shared"
              bottom={`${policySharedCount} of ${totalPolicyCount ?? ''}`}
            />
          ) : (
            <TileButton title={button} />
          )
        }
      />
    </BaseCard>
  );
}

const boxLook = { topVariant: 'DMSansRegular12', bottomVariant: 'DMSansBold12' } as const;

const styles = StyleSheet.create({
  tile: { justifyContent: 'space-between', gap: 12, padding: 8 },
});
