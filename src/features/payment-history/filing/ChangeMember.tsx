import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { headerDecoration } from '@/assets/common/pictures';
import { westernRupees } from '@/common/rules/amounts';
import { openHome } from '@/navigation/navigation';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { AlertModal } from '@/ui/AlertModal';
import { BottomSheet } from '@/ui/BottomSheet';
import { chevronDown } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { ProfileImg } from '@/ui/ProfileImage';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { MemberGrid } from './MemberGrid';

/** The top of each step: the policy's owner, who can be changed here, and the payment. */
export function ChangeMember() {
  const member = useAppSelector(({ postPaymentInsState }) => postPaymentInsState.selectedMember);
  const paid = useAppSelector(({ policyJourney }) => policyJourney.data);
  const [opened, setOpened] = useState<'members' | 'leaving'>();
  const close = () => setOpened(undefined);

  return (
    <View style={styles.top}>
      <SvgImage source={{ uri: headerDecoration }} style={styles.decoration} />
      <PageHeader title="Add to portfolio" isCentred>
        <Touchable hitSlop={12} onPress={() => setOpened('leaving')}>
          <TextComponent variant="DMSansMedium14" style={styles.muted}>
            Do it later
          </TextComponent>
        </Touchable>
      </PageHeader>
      <View style={styles.card}>
        <Touchable
          aria-label={`${member.name} ${member.relation ?? ''}, change member`}
          onPress={() => setOpened('members')}
          style={styles.row}
        >
          <ProfileImg uri={member.photoLink} size={40} />
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold16" numberOfLines={1} style={styles.name}>
              {member.name}
            </TextComponent>
            <TextComponent variant="DMSansMedium14" numberOfLines={1} style={styles.relation}>
              {String(member.relation ?? '').toLowerCase()}
            </TextComponent>
          </View>
          <SvgImage source={{ uri: chevronDown(ink.text) }} style={styles.chevron} />
        </Touchable>
        <View style={styles.divider} />
        <View style={styles.row}>
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.text}>
              {paid?.insurerName}
            </TextComponent>
            <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.muted}>
              {paid?.policyNumber}
            </TextComponent>
          </View>
          <TextComponent variant="DMSansSemiBold16" style={styles.text}>
            {westernRupees(paid?.amountPaid)}
          </TextComponent>
        </View>
      </View>
      {opened === 'members' && (
        <BottomSheet tapCloses={false} onClose={close}>
          <SheetTitle title="Select member" onClose={close} />
          <MemberGrid />
        </BottomSheet>
      )}
      <AlertModal
        visible={opened === 'leaving'}
        title="You might loose the policy"
        description="You can still add it later by hand."
        cancelButton={{ text: 'Go back', onPress: close }}
        confirmButton={{ text: 'Yes, cancel', onPress: openHome }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: {
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: '#E6EEFE',
    overflow: 'hidden',
  },
  decoration: { position: 'absolute', top: 0, right: 0 },
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  texts: { flex: 1, gap: 2 },
  name: { color: ink.text, textTransform: 'capitalize' },
  relation: { color: ink.muted, textTransform: 'capitalize' },
  text: { color: ink.text },
  muted: { color: ink.muted },
  chevron: { width: 20, height: 20 },
  divider: { height: 1, backgroundColor: ink.line },
});
