import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import noFamilyMember from '@/assets/accessKey/noFamilyMember.json';
import { memberIdOf } from '@/common/members';
import { DashBoardModal, type SavedMember } from '@/features/family';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { arrowRight } from '@/ui/icons/kit';
import { plus } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { Member } from '../Member';
import { Notice } from '../Notice';
import { Top } from '../Top';
import { useFamily } from '../useAccess';

/** The choice of the member to share with: somebody without an access key, or a new member. */
export function AddMembers() {
  const navigation = useNavigation();
  const { members, status, retry } = useFamily();
  const [isAdding, setIsAdding] = useState(false);
  const free = members.filter(({ assigned }) => !assigned);

  const goOn = (saved: SavedMember) => {
    const familyMemberId = memberIdOf(saved);
    if (!familyMemberId || !navigation.isFocused()) return;
    navigation.navigate('GrantAccessKey', { memberItem: { ...saved, familyMemberId } });
  };

  const content = () => {
    if (!free.length) {
      if (status.loading || status.hasError) return <DataFetchingCard dataStatus={status} retryCall={retry} />;
      return (
        <View style={styles.empty}>
          <Notice
            picture={<SeenAnimation source={noFamilyMember} style={{ width: '100%', height: SIZES.height / 3 }} />}
            title="No family member added"
            text="Don't miss out on tracking your family members' insurance details"
          >
            <ThemeButton title="Add family member" onPress={() => setIsAdding(true)} />
          </Notice>
        </View>
      );
    }
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {free.map((member) => (
          <Touchable
            key={member.familyMemberId}
            onPress={() => navigation.navigate('GrantAccessKey', { memberItem: member })}
            style={styles.row}
          >
            <Member person={member} photo={member.photoLink}>
              <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.icon} />
            </Member>
          </Touchable>
        ))}
        <Touchable onPress={() => setIsAdding(true)} style={styles.add}>
          <SvgImage source={{ uri: plus(ink.brand) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold14" style={{ color: ink.brand }}>
            Grant to new profile
          </TextComponent>
        </Touchable>
      </ScrollView>
    );
  };

  return (
    <View style={styles.page}>
      <Top>
        <PageHeader title="Select members" isCentred />
      </Top>
      {content()}
      <DashBoardModal
        modalVisible={isAdding}
        toggleModal={() => setIsAdding(false)}
        isAccessKeyScreen
        grantAccessKey={goOn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  empty: { paddingTop: 24 },
  list: { gap: 12, padding: 16 },
  row: { padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  icon: { width: 20, height: 20 },
  add: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 12 },
});
