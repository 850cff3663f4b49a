/*
 * Sums up the result of policy imports in a bottom sheet. Three store hooks feed it separately:
 * the dashboard gives the policies already held, the pending review gives those to verify or
 * review, and the carousel data gives the accounts still syncing. The sections appear or stay away
 * by these counts, so parts of the sheet can show while another is loading. Buttons that lead to a
 * screen ask the parent to close the sheet first and then navigate.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { cornerDecoration, sourceDisc } from '@/assets/common/pictures';
import { bgavp } from '@/assets/dashboard/pictures';
import { policyClock, shield, userCheck } from '@/assets/icons';
import { withPending } from '@/common/rules/review';
import { useCarouselPendingDataHook, useGetDashboardDataHook, usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton, type ThemeButtonProps } from '@/ui/buttons/ThemeButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { PolicyContainerLoader } from '../sections/PolicyContainerLoader';

/**
 * A group without a policyCount adds nothing, and an empty list gives 0. Groups of 3, undefined
 * and 2 add up to 5.
 */
const countIn = (groups: { policyCount?: number }[]) =>
  groups.reduce((sum, { policyCount = 0 }) => sum + policyCount, 0);

/** What imports have found: what is in the portfolio already, and what waits for the user. */
export function AutoVerifySheet({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  const [{ data: carousel }] = useCarouselPendingDataHook();
  // This loading flag covers just the two boxes below. The policies held and the syncing accounts
  // come from the other hooks and don't wait for it.
  const [{ data: review, loading }] = usePolicyReviewPendingDataHook();
  const [{ data: home }] = useGetDashboardDataHook();

  // Missing data counts as 0, so the section on held policies stays hidden until the dashboard
  // data brings a count above zero.
  const active = home?.selfPortfolio?.aggregationSummary?.activePolicyCount ?? 0;
  const corporate = home?.selfPortfolio?.groupPolicyData?.activePolicyCount ?? 0;
  // Entries with a zero count become false and are filtered out where the text is joined. With 2
  // active and 1 corporate it reads "2 active insurance policies + 1 corporate policy"; with no
  // active ones, just the corporate part remains, without a stray plus sign.
  const held = [active > 0 && `${active} active insurance policies`, corporate > 0 && `${corporate} corporate policy`];
  const people = withPending(review?.familyReviewData);
  // Flattens the categories into one list of their subcategories, since the counts to add up sit
  // on that lower level. A category without subcategories contributes an empty list instead of an
  // undefined entry, which countIn couldn't destructure.
  const kinds = review?.policyPending?.categoryWiseData?.flatMap(
    ({ subCategoryWiseData }) => subCategoryWiseData ?? [],
  );
  const toVerify = countIn(kinds ?? []);
  // The sum is only for display. Whether the review box appears depends on the number of people
  // left by withPending, not on this total.
  const toReview = countIn(people);
  // Falls back to an empty list, which also hides the syncing section. Syncing relies on that
  // check and expects at least one id.
  const syncIds = carousel?.syncIds ?? [];

  // Returns a handler instead of acting at once, so it can be called while rendering. Calling
  // onClose ahead of the navigation keeps the sheet from staying open behind the new screen; use
  // it for any further button that leaves the sheet.
  const leave = (open: () => void) => () => {
    onClose();
    open();
  };

  return (
    <BottomSheet onClose={onClose}>
      <SheetTitle title="We have fetched your policies" onClose={onClose} />
      {(active > 0 || corporate > 0) && (
        <View style={styles.held}>
          <SvgImage source={{ uri: shield(ink.good) }} style={styles.icon} />
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.dark}>
              {held.filter(Boolean).join(' + ')}
            </TextComponent>
            <TextComponent variant="DMSansMedium12" style={styles.muted}>
              added to your portfolio
            </TextComponent>
          </View>
        </View>
      )}
      {corporate > 0 && (
        <ThemeButton
          title="View portfolio"
          size="l"
          onPress={leave(() =>
            navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } }),
          )}
        />
      )}
      {(toVerify > 0 || people.length > 0) && (
        <TextComponent variant="DMSansMedium14" style={styles.muted}>
          Validate the below policies
        </TextComponent>
      )}
      {loading ? (
        <PolicyContainerLoader />
      ) : (
        <>
          {toVerify > 0 && (
            <Box
              title="Policies need verification"
              count={toVerify}
              icon={policyClock}
              color="#4B78FF"
              button="Confirm"
              onPress={leave(() => navigation.navigate('DashboardNavigator', { screen: 'PolicyFetched' }))}
            />
          )}
          {people.length > 0 && (
            <Box
              title="Policies need review"
              count={toReview}
              icon={userCheck}
              color="#F02929"
              button="Review"
              variant="red-solid"
              onPress={leave(() =>
                navigation.navigate('DashboardNavigator', {
                  screen: 'PolicyFetched',
                  params: { navigationKey: 'needsReview' },
                }),
              )}
            />
          )}
        </>
      )}
      {syncIds.length > 0 && <Syncing ids={syncIds} />}
    </BottomSheet>
  );
}

interface BoxProps {
  title: string;
  count: number;
  /**
   * A function and not a finished picture, so Box can draw the icon in the same color as the count
   * beside it.
   */
  icon: (color: string) => string;
  color: string;
  button: string;
  /**
   * When left out, undefined is passed on and ThemeButton decides the look. The verification box
   * does this, while the review box asks for the red one.
   */
  variant?: ThemeButtonProps['variant'];
  onPress: () => void;
}

/**
 * The corner picture is placed absolutely and comes first, so it takes no room in the row and lies
 * beneath the text and button. The hidden overflow of the box trims it to the rounded corner.
 */
const Box = ({ title, count, icon, color, button, variant, onPress }: BoxProps) => (
  <View style={styles.box}>
    <SvgImage source={{ uri: cornerDecoration() }} style={styles.corner} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold14" style={styles.white}>
        {title}
      </TextComponent>
      <View style={styles.count}>
        <SvgImage source={{ uri: icon(color) }} style={styles.small} />
        <TextComponent variant="DMSansMedium12" style={{ color }}>
          {`${count} insurance policies`}
        </TextComponent>
      </View>
    </View>
    <ThemeButton title={button} size="m" variant={variant} onPress={onPress} />
  </View>
);

function Syncing({ ids }: { ids: string[] }) {
  // The kind of account is told from the id's text alone, and the match is case-sensitive. An id
  // without this exact word counts as Gmail in the sentence.
  const linked = ids.filter((id) => id.includes('Digilocker')).length;
  // With 3 ids of which 1 is linked, both names are shown; with 0 linked it is Gmail, with 3 it is
  // Digilocker. An empty list would also give Digilocker, as 0 equals 0, so the caller has to
  // check for ids first.
  const accounts = linked === ids.length ? 'Digilocker' : linked ? 'Gmail and Digilocker' : 'Gmail';
  // The ids serve as React keys as well as text, so they need to be unique within the list.
  return (
    <View style={styles.syncing}>
      <SvgImage source={{ uri: bgavp }} style={styles.ground} />
      <TextComponent variant="DMSansMedium14" style={styles.dark}>
        {`Meanwhile we are still syncing your ${accounts} for more policies`}
      </TextComponent>
      {ids.map((id) => (
        <View key={id} style={styles.chip}>
          <SvgImage source={{ uri: sourceDisc('mail', 20) }} style={styles.icon} />
          <TextComponent variant="DMSansMedium12" numberOfLines={1} style={[styles.dark, styles.id]}>
            {id}
          </TextComponent>
        </View>
      ))}
    </View>
  );
}

/**
 * A long id can't push its chip out of the sheet: the chip is at most as wide as its parent, and
 * the text may shrink and is cut to one line.
 */
const styles = StyleSheet.create({
  dark: { color: ink.text },
  muted: { color: ink.muted },
  white: { color: ink.onDark },
  held: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  small: { width: 16, height: 16 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#02092A',
  },
  corner: { position: 'absolute', top: 0, right: 0, width: 64, height: 64 },
  texts: { flex: 1, gap: 6 },
  syncing: { alignItems: 'flex-start', gap: 8, minHeight: 155, padding: 12, borderRadius: 12, overflow: 'hidden' },
  ground: { position: 'absolute', inset: 0 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: ink.onDark,
  },
  icon: { width: 20, height: 20 },
  id: { flexShrink: 1 },
});
