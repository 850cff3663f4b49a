/*
 * Shows the total of one insurance category as a card: logo, name, number of policies and insured
 * amount. A press takes one of two ways: group categories lead to the portfolio tab of the
 * dashboard, and the others to the policy list of that category, opened for the user with details
 * from the store.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CategoryTotal } from '@/api/types/policies';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/**
 * Compared as whole strings with case, so a category spelled in another way goes to the policy
 * list instead.
 */
const groupCategories = ['Group Health', 'Group Term', 'Group Personal Accident'];

/** What the user holds in one category. */
export function CategoryCard({ item, width = 105 }: { item: CategoryTotal; width?: number }) {
  const navigation = useNavigation();
  const user = useAppSelector(({ authState }) => authState.userDetails);
  // The default lets the name checks in open work on an item that has no category.
  const { category = '', subCategoryName, homePageLogo, policyCount, sumInsured, insuredDeclaredValue } = item;

  const open = () => {
    if (groupCategories.includes(category)) {
      navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
      return;
    }
    // A null family member together with the relation Self stands for the user's own policies. The
    // replacement removes the word insurance in any case but leaves the space before it, so "Car
    // insurance" is sent as "Car " with the space, and the panel tests expect exactly that.
    navigation.navigate('InsuranceNavigator', {
      screen: 'Policy',
      params: {
        familyMemberId: null,
        categoryName: category.replace(/insurance/gi, ''),
        subCategory: subCategoryName,
        userDetails: {
          name: user?.fullName ?? '',
          relation: 'Self',
          profilePic: user?.profileImageUrl ?? '',
          familyMemberLabel: '',
        },
      },
    });
  };

  // The height keeps a ratio of 144 to 125: the default width of 105 gives about 121. If
  // sumInsured is missing or 0, the amount falls back to insuredDeclaredValue.
  return (
    <BaseCard
      variant="MEMBER_CARD_NEW"
      hasSvg
      width={width}
      height={(width * 144) / 125}
      onPress={open}
      style={styles.card}
    >
      <View style={styles.box}>
        <SvgImage source={{ uri: homePageLogo }} style={styles.logo} />
      </View>
      <View style={styles.line}>
        <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.category}>
          {category}
        </TextComponent>
        <View style={styles.pill}>
          <TextComponent variant="DMSansSemiBold10" style={styles.count}>
            {policyCount}
          </TextComponent>
        </View>
      </View>
      <View style={styles.line}>
        <TextComponent variant="DMSansSemiBold11" allowFontScaling={false} style={styles.amount}>
          ₹ {sumInsured || insuredDeclaredValue}
        </TextComponent>
        <TextComponent variant="DMSansRegular10" numberOfLines={1} allowFontScaling={false} style={styles.word}>
          policy
        </TextComponent>
      </View>
    </BaseCard>
  );
}

/**
 * On a narrow card the category and the word after the amount give way and are cut off, while the
 * amount never shrinks.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', padding: 7 },
  box: {
    width: '100%',
    aspectRatio: 109 / 89,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#F3F4F9',
  },
  logo: { width: '80%', height: '80%' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  category: { flexShrink: 1, color: ink.text, textTransform: 'capitalize' },
  pill: { marginLeft: 4, paddingVertical: 1, paddingHorizontal: 6, borderRadius: 10, backgroundColor: '#E7F7F0' },
  count: { color: '#0C7B4D' },
  amount: { flexShrink: 0, color: ink.text },
  word: { flexShrink: 1, marginLeft: 2, color: '#6A6D76' },
});
