import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { AccessKeyMember } from '@/api/types/accessKey';
import { help, userPlus } from '@/assets/icons';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { BottomBar } from '@/ui/BottomBar';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { chevronNext } from '@/ui/icons/kit';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { outlined, Tabs } from '@/ui/Tabs';
import { Touchable } from '@/ui/Touchable';
import { useLeadOn } from '@/ui/useLeadOn';
import { Member } from '../Member';
import { Top } from '../Top';
import { useSharedMembers } from '../useAccess';
import { HistorySheet } from './HistorySheet';
import { SharedMember } from './SharedMember';

const Help = drawing(help(ink.brand));

const tabs = [
  { key: 'shared', label: 'Policies shared' },
  { key: 'history', label: 'History' },
] as const;

/** The members with whom policies are shared, and the history of each. */
export function LandingPageAccessKey() {
  const navigation = useNavigation();
  const { members, status, retry } = useSharedMembers();
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('shared');
  const [opened, setOpened] = useState<AccessKeyMember>();
  useBackPress(openHome);
  useEffect(() => callTrackEvent('Access_key_intent'), []);

  const isNobody = !status.loading && !status.hasError && !members.length;
  useLeadOn(isNobody, () => navigation.dispatch(StackActions.popTo('ShareAccesskey')));

  const add = () => navigation.navigate('AddMembers');
  const waiting = <DataFetchingCard dataStatus={{ ...status, loading: !status.hasError }} retryCall={retry} />;

  const renderShared = ({ item }: { item: AccessKeyMember }) => (
    <SharedMember
      member={item}
      onOpen={() =>
        navigation.navigate('DisabledMembers', { familyPolicyDetails: item, familyMemberId: item.familyId })
      }
    />
  );
  const renderHistory = ({ item }: { item: AccessKeyMember }) => (
    <Touchable onPress={() => setOpened(item)} style={styles.row}>
      <Member person={item} photo={item.profileUrl}>
        <SvgImage source={{ uri: chevronNext(ink.muted) }} style={styles.chevron} />
      </Member>
    </Touchable>
  );

  return (
    <View style={styles.page}>
      <Top>
        <PageHeader title="Policy share" onBack={openHome}>
          <ThemeButtonNew
            title="Help"
            variant="outline"
            size="m"
            SvgIcon={Help}
            onPress={() => navigation.navigate('AKHelpSlides', { step: 0, from: 'LandingPageAccessKey' })}
          />
          <Touchable aria-label="Add member" hitSlop={10} onPress={add}>
            <SvgImage source={{ uri: userPlus(ink.text) }} style={styles.add} />
          </Touchable>
        </PageHeader>
      </Top>
      <View style={styles.tabs}>
        <Tabs tabs={tabs} selected={tab} onSelect={setTab} colors={outlined} />
      </View>
      {!members.length ? (
        waiting
      ) : (
        <FlatList
          key={tab}
          data={members}
          keyExtractor={({ familyId }) => String(familyId)}
          renderItem={tab === 'shared' ? renderShared : renderHistory}
          ListHeaderComponent={status.hasError ? <View style={styles.failure}>{waiting}</View> : undefined}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      )}
      {tab === 'shared' && (
        <BottomBar>
          <View style={styles.wide}>
            <ThemeButtonNew title="Share Policy" showArrow onPress={add} />
          </View>
        </BottomBar>
      )}
      {opened && <HistorySheet member={opened} onClose={() => setOpened(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  add: { width: 24, height: 24 },
  tabs: { paddingVertical: 16 },
  failure: { height: 96 },
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  row: { padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  chevron: { width: 20, height: 20 },
  wide: { flex: 1 },
});
