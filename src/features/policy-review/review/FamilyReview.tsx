import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import type { FamilyReviewScreens } from '@/navigation/params/policy-review';
import { store } from '@/store';
import { ink } from '@/theme/ink';
import { BottomBar } from '@/ui/BottomBar';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { HeaderBand } from '@/ui/HeaderBand';
import { Leaving } from '@/ui/Leaving';
import { PageHeader } from '@/ui/PageHeader';
import { SectionHead } from '@/ui/SectionHead';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { InitialsDisc } from '../InitialsDisc';
import { isUpcoming, type ListedPolicy } from '../listedPolicies';
import { ReviewCard } from './ReviewCard';
import { useReview } from './useReview';

interface FamilyReviewProps {
  route: { params?: FamilyReviewScreens['FamilyReview'] };
}

/** The policies found for one person, to be deleted or assigned to a profile. */
export function FamilyReview({ route }: FamilyReviewProps) {
  const navigation = useNavigation();
  const name = route.params?.familyReviewDataitem?.name;
  const review = useReview(name);
  const { entry, items, selection, isFresh, isDeleting } = review;
  const count = entry?.policyCount;

  const assign = () =>
    navigation.navigate('ConfirmFamilyMember', {
      familyReviewDataitem: { name: name ?? '' },
      policyId: selection,
      count: items.length - selection.length,
    });

  const edit = ({ policy, categoryId, subCategoryId }: ListedPolicy) => {
    // The order of the people may have changed since this screen was opened.
    const people = store.getState().homeState.policyReviewPending.familyReviewData ?? [];
    navigation.navigate('AddPolicy', {
      screen: 'PolicyViewRouter',
      params: {
        policyId: policy.policyId,
        categoryId: categoryId ?? '',
        subCategoryId: subCategoryId ?? '',
        displayType: 'edit',
        landingType: 'needsReview',
        needsReviewIndex: people
          .filter(({ policyPending }) => policyPending !== null)
          .findIndex((person) => person.name === name),
      },
    });
  };

  const upcoming = items.filter(isUpcoming);
  const heading = upcoming.length ? (['Upcoming'] as const) : [];
  const top = (
    <View style={styles.top}>
      <View style={styles.person}>
        <TextComponent variant="DMSansRegular12" style={styles.about}>
          Confirm policies found for
        </TextComponent>
        <View style={styles.row}>
          <InitialsDisc name={name} />
          <TextComponent variant="DMSansSemiBold16" style={styles.name}>
            {name}
          </TextComponent>
        </View>
      </View>
      {!isFresh && review.dataStatus.hasError && (
        <View style={styles.failure}>
          <DataFetchingCard dataStatus={review.dataStatus} retryCall={review.retry} />
        </View>
      )}
      <Touchable onPress={review.selectAll} style={styles.total}>
        <SectionHead>
          <TextComponent variant="DMSansSemiBold14" style={styles.text}>
            Total {count} {count === 1 ? 'policy' : 'policies'}
          </TextComponent>
        </SectionHead>
      </Touchable>
    </View>
  );

  return (
    <View style={styles.page}>
      <HeaderBand style={styles.header}>
        <PageHeader title="Review policy">
          {!!entry && !isDeleting && (
            <Touchable hitSlop={12} onPress={selection.length ? review.unselectAll : review.selectAll}>
              <TextComponent variant="DMSansSemiBold14" style={{ color: ink.brand }}>
                {selection.length ? 'Unselect all' : 'Select all'}
              </TextComponent>
            </Touchable>
          )}
        </PageHeader>
      </HeaderBand>
      {!entry || isDeleting ? (
        <DataFetchingCard
          dataStatus={isDeleting ? { loading: true, hasError: false } : review.dataStatus}
          retryCall={review.retry}
        />
      ) : (
        <FlatList
          data={[...items.filter((item) => !isUpcoming(item)), ...heading, ...upcoming]}
          extraData={selection}
          keyExtractor={(row) => (typeof row === 'string' ? row : String(row.policy.policyId))}
          initialNumToRender={4}
          windowSize={5}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          ListHeaderComponent={top}
          renderItem={({ item }) =>
            typeof item === 'string' ? (
              <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.text}>
                {item}
              </TextComponent>
            ) : (
              <ReviewCard
                item={item}
                isSelected={selection.includes(item.policy.policyId)}
                onToggle={review.toggle}
                onEdit={edit}
              />
            )
          }
        />
      )}
      <Leaving duration={500}>
        {(selection.length > 0 || isDeleting) && (
          <BottomBar key="bar">
            <View style={styles.delete}>
              <ThemeButton
                title="Delete"
                variant="blue-outline-new"
                loading={isDeleting}
                disabled={!isFresh}
                onPress={review.remove}
              />
            </View>
            <View style={styles.assign}>
              <ThemeButtonNew
                title="Assign to a profile"
                showArrow
                disabled={!isFresh || isDeleting}
                onPress={assign}
              />
            </View>
          </BottomBar>
        )}
      </Leaving>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  header: { backgroundColor: ink.onDark },
  content: { gap: 12, padding: 16, paddingBottom: 24 },
  top: { gap: 12 },
  person: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: '#0D1B45' },
  about: { color: '#B1B8C7' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, color: ink.onDark },
  failure: { height: 96 },
  total: { justifyContent: 'center', paddingVertical: 4 },
  text: { color: ink.text },
  /** On a narrow phone the other button needs the rest of the width. */
  delete: { width: '29%' },
  assign: { flex: 1 },
});
