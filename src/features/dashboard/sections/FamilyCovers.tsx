/*
 * Shows a strip of people above a card with the covers of the one picked, and leads on to adding a
 * member, adding a cover or opening a portfolio. Family and policies are two separate loads: the
 * picked id finds the member in the first, and the member's id finds the totals in the second,
 * which coversOf turns into tiles. The user is 'self' in the strip and a null member id everywhere
 * else. A pick holds only as long as both loaded objects stay the same.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type MemberId, sameMember } from '@/common/members';
import { DashBoardModal } from '@/features/family';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyDashboardData, fetchFamilyData, fetchFamilyPolicy, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { plus } from '@/ui/icons/line';
import { PersonStrip } from '@/ui/PersonStrip';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCouchStep } from '@/ui/useCouchStep';
import { useFetched } from '@/ui/useFetched';
import { type Cover, coversOf } from '../rules';

/**
 * The strip's value for the user. When no member is found under the picked id, the member id falls
 * back to null.
 */
const SELF = 'self';
const CARD = '#020829';

/**
 * Up to eight characters stay whole, and a longer name is cut to its first word: 'Grandmother
 * Rose' becomes 'Grandmother', which may still be longer than eight.
 */
const shortName = (name: string) => (name.length > 8 ? (name.trim().split(' ')[0] ?? '') : name);

/** The user's family, and the cover that each of them holds. */
export function FamilyCovers({ handleDigiLocker }: { handleDigiLocker: () => void }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const familyLoad = useFetched('familyData', { load: fetchFamilyData, anew: 'focus' });
  const policyLoad = useFetched('familyPolicy', { load: fetchFamilyPolicy, anew: 'focus' });
  const family = familyLoad.data;
  const policies = policyLoad.data;
  // The first load without data, family before policies; its status and its retry take the strip's
  // place. It goes by the data and not by the status, so a load that has data does not hide the
  // strip.
  const missing = [familyLoad, policyLoad].find(({ data }) => !data);
  const categories = useAppSelector(({ getCategory }) => getCategory.data?.payload?.categories);
  const [isAdding, setIsAdding] = useState(false);
  const [isDragging, setIsDragging] = useState(false);
  // Spread into both the strip and the row of covers, so dragging either one makes the strip's
  // pointer transparent until the finger lifts.
  const dragging = {
    onScrollBeginDrag: () => setIsDragging(true),
    onScrollEndDrag: () => setIsDragging(false),
  };

  // When the family or the policies have been loaded again, the user is selected.
  const [picked, setPicked] = useState({ id: SELF, family, policies });
  // Worked out while rendering rather than reset in an effect: the pick carries the objects it was
  // made with, and as soon as either is replaced it no longer counts. No frame shows the old pick
  // with new data.
  const pickedId = picked.family === family && picked.policies === policies ? picked.id : SELF;
  const members = family?.familyMemberList ?? [];
  // The strip deals in strings, so ids are compared as strings. The id passed on from here is the
  // member's original one.
  const member = members.find(({ familyMemberId }) => String(familyMemberId) === pickedId);
  const memberId: MemberId = member?.familyMemberId ?? null;
  const totals = policies?.find(({ familyMemberId }) => sameMember(familyMemberId, memberId))?.aggregationSummary;
  // Without policies the row stays empty, because tiles offering to add would suggest that nothing
  // is held. With policies but no totals for this person, each category of the catalogue gets such
  // a tile.
  const covers = policies ? coversOf(totals?.categoryWiseYearlyPremium ?? [], categories ?? []) : [];

  const toggleSheet = (isOpen: boolean) => {
    setIsAdding(isOpen);
    callTrackEvent('FM_dashboard_visited', {});
  };
  // Goes straight to manual entry for the person picked; for the user, familyMemberId is null.
  const addCover = (category: string) => {
    callTrackEvent('Add Insurance cover Clicked', { 'Category Name': category });
    navigation.navigate('AddPolicy', { screen: 'ManualEntry', params: { familyMemberId: memberId, step: '0' } });
  };
  const viewPortfolio = () => {
    callTrackEvent('FM_dashboard_visited', {});
    // For the user there is no member record, so the own portfolio opens. The lines below rely on
    // member being set.
    if (!member) return navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
    // Not awaited, so that the screen opens while the load is still under way.
    void dispatch(fetchFamilyDashboardData(memberId));
    const { name, relation, photoLink: profilePic } = member;
    navigation.navigate('InsuranceNavigator', {
      screen: 'Policy',
      params: { categoryName: 'All', familyMemberId: memberId, userDetails: { name, relation, profilePic } },
    });
  };

  // An element kept in a variable, because it is drawn both in the section and in the copy of the
  // couch step. Without family data it draws nothing.
  const strip = family && (
    <PersonStrip
      {...dragging}
      follows
      label="Family"
      pointer={isDragging ? 'transparent' : CARD}
      people={[
        { value: SELF, name: 'Self', photo: family.userDetails?.profileImageUrl },
        ...members.map(({ familyMemberId, name, photoLink }) => ({
          value: String(familyMemberId),
          name: shortName(name ?? ''),
          photo: photoLink,
        })),
      ]}
      selection={pickedId}
      onSelect={(id) => setPicked({ id, family, policies })}
    >
      <Touchable aria-label="Add family member" onPress={() => toggleSheet(true)} style={styles.add}>
        <SvgImage source={{ uri: plus(ink.brand) }} style={styles.plus} />
      </Touchable>
    </PersonStrip>
  );
  // The wording depends on whether there are members yet. The copy is wrapped in a View with the
  // full width of the screen and a ground of its own.
  const place = useCouchStep('add_family_member', {
    ...(members.length
      ? {
          title: 'Add more family members',
          content: 'Add other family members to track and manage their insurance',
        }
      : {
          title: 'Kinvara',
          content: 'Manage insurance for family, let’s add family members and manage their insurances',
        }),
    copy: <View style={styles.copy}>{strip}</View>,
  });

  // A missing load replaces only the strip, and the card with its button stays. The tiles have the
  // index in their key because a category can occur twice, as a motor cover of '0' and again as an
  // offer to add. The sheet is mounted only while it is open, so its own state does not outlast a
  // closing.
  return (
    <View style={styles.section}>
      <View style={styles.titles}>
        <TextComponent variant="DMSansExtraBold18" role="heading" style={styles.title}>
          Kinvara
        </TextComponent>
        <TextComponent variant="DMSansMedium12" numberOfLines={2} style={styles.subtitle}>
          Add your family to track and manage their insurance portfolio seamlessly
        </TextComponent>
      </View>
      <View ref={place} collapsable={false}>
        {missing ? (
          <View style={styles.wait}>
            <DataFetchingCard dataStatus={missing.dataStatus} retryCall={missing.retry} />
          </View>
        ) : (
          strip
        )}
      </View>
      <View style={styles.card}>
        <TextComponent variant="DMSansSemiBold14" style={styles.onDark}>
          Your insurance cover
        </TextComponent>
        <ScrollView
          {...dragging}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.wide}
          contentContainerStyle={styles.covers}
        >
          {covers.map((cover, index) => (
            <CoverTile key={`${index}_${cover.category}`} {...cover} onAdd={() => addCover(cover.category)} />
          ))}
        </ScrollView>
        <TextComponent variant="DMSansMedium12" style={styles.hint}>
          Add your family member’s insurance policies and improve your portfolio performance
        </TextComponent>
        <ThemeButton title="View portfolio" size="l" shimmer onPress={viewPortfolio} />
      </View>
      {isAdding && (
        <DashBoardModal modalVisible toggleModal={() => toggleSheet(false)} handleDigiLocker={handleDigiLocker} />
      )}
    </View>
  );
}

/** Eight digits with their commas have to fit into a tile. */
const sizeOf = ({ length }: string) => (length > 10 ? 'DMSansBold10' : length > 7 ? 'DMSansBold12' : 'DMSansBold16');

/**
 * The amount decides between a figure and the add button. The string '0' is truthy, so a motor
 * cover of '0' is drawn as a figure.
 */
const CoverTile = ({ category, logo, amount, onAdd }: Cover & { onAdd: () => void }) => (
  <View style={styles.tile}>
    <TextComponent variant="DMSansBold10" numberOfLines={1} style={styles.onDark}>
      {category}
    </TextComponent>
    <SvgImage source={{ uri: logo }} style={styles.logo} />
    {amount ? (
      <TextComponent variant={sizeOf(amount)} numberOfLines={1} style={styles.onDark}>
        {amount}
      </TextComponent>
    ) : (
      <Touchable aria-label={`Add ${category}`} hitSlop={8} onPress={onAdd} style={styles.pill}>
        <TextComponent variant="DMSansSemiBold12" style={styles.onDark}>
          + Add
        </TextComponent>
      </Touchable>
    )}
  </View>
);

/**
 * The row of covers cancels the card's padding of 12 with a margin of -12 and puts 12 back inside
 * its content. Tiles thus scroll up to the card's edges, while the first one starts in line with
 * the title.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  titles: { gap: 4, paddingHorizontal: 16 },
  title: { color: ink.text },
  subtitle: { color: ink.muted },
  wait: { height: 78 },
  copy: { width: SIZES.width, borderRadius: 12, backgroundColor: ink.onDark },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginTop: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ink.brand,
    borderRadius: 22,
  },
  plus: { width: 16, height: 16 },
  card: { gap: 12, marginHorizontal: 16, padding: 12, borderRadius: 16, backgroundColor: CARD },
  wide: { marginHorizontal: -12 },
  covers: { gap: 8, paddingHorizontal: 12 },
  onDark: { color: ink.onDark },
  hint: { color: '#B7C9FF' },
  tile: {
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 80,
    height: 100,
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: '#2B3566',
    borderRadius: 12,
  },
  logo: { width: 24, height: 24 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 53,
    height: 27,
    borderWidth: 1,
    borderColor: ink.onDark,
    borderRadius: 14,
  },
});
