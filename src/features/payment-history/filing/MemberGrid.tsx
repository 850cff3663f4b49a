import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addMember } from '@/assets/history/pictures';
import { isUser, sameMember } from '@/common/members';
import { shortName } from '@/common/rules/texts';
import { FamilyMemberSheet } from '@/forms/familyMemberSheet';
import { Choice } from '@/forms/shared/Choice';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { usePolicyHolders } from './usePolicyHolders';

/** The people who may own the policy. A tap chooses one for the whole wizard. */
export function MemberGrid() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(({ postPaymentInsState }) => postPaymentInsState.selectedMember);
  const { holders, dataStatus, retry } = usePolicyHolders();
  const [isAdding, setIsAdding] = useState(false);

  if (!holders) {
    return (
      <View style={styles.place}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  return (
    <View role="radiogroup" aria-label="Whose policy" style={styles.grid}>
      {holders.map((holder) => {
        const { name, relation, familyMemberId, photoLink } = holder;
        const isChosen = !!chosen.name && sameMember(chosen.familyMemberId, familyMemberId);
        return (
          <Choice
            key={isUser(familyMemberId) ? 'user' : String(familyMemberId)}
            role="radio"
            isChosen={isChosen}
            aria-label={[name, relation].join(' ')}
            onPress={() => dispatch(action.postPaymentInsAction.setSelectedMember(holder))}
            style={styles.tile}
          >
            <View style={[styles.ring, isChosen && styles.chosen]}>
              <ProfileImg uri={photoLink} size={64} />
            </View>
            <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.name}>
              {shortName(name, 8)}
            </TextComponent>
            <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.relation}>
              {String(relation ?? '').toLowerCase()}
            </TextComponent>
          </Choice>
        );
      })}
      <Touchable aria-label="Add new family member" onPress={() => setIsAdding(true)} style={styles.tile}>
        <View style={styles.ring}>
          <SvgImage source={{ uri: addMember }} style={styles.add} />
        </View>
        <TextComponent variant="DMSansSemiBold14" style={styles.addText}>
          Add new
        </TextComponent>
      </Touchable>
      {isAdding && <FamilyMemberSheet isPaymentMember onClose={() => setIsAdding(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: 200 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, columnGap: 14 },
  tile: { alignItems: 'center', width: (SIZES.width - 60) / 3, height: 112 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 74,
    height: 74,
    marginBottom: 2,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 37,
  },
  chosen: { borderStyle: 'dashed', borderColor: ink.brand },
  name: { maxWidth: '100%', color: ink.text, textTransform: 'capitalize' },
  relation: { maxWidth: '100%', color: ink.muted, textTransform: 'capitalize' },
  add: { width: 64, height: 64 },
  addText: { color: ink.brand },
});
