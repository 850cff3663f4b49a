import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { BbpsCatalog, BbpsCategory } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { NothingFound } from '@/ui/NothingFound';
import { BillerIcon } from '@/ui/payments/BillerIcon';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

type Groups = BbpsCatalog['allBBPSCategories'];

/** The groups, each with the categories whose names contain the typed text. Blanks alone find all categories. */
export function groupsWith(groups: Groups, search: string) {
  const text = search.trim() && search.toLowerCase();
  const isFound = ({ categoryName }: BbpsCategory) => categoryName?.toLowerCase().includes(text);
  return (groups ?? [])
    .map((group) => ({ ...group, categories: group.categories?.filter(isFound) ?? [] }))
    .filter(({ categories }) => categories.length > 0);
}

export function CategoryGroups({ groups, search }: { groups: Groups; search: string }) {
  const navigation = useNavigation();
  const found = groupsWith(groups, search);
  if (!found.length) return <NothingFound search={search} />;
  return found.map(({ groupName, categories }) => (
    <View key={groupName} style={styles.group}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        {groupName}
      </TextComponent>
      <View style={styles.tiles}>
        {categories.map(({ id: categoryId, categoryName, categoryIconUrl }) => (
          <Touchable
            key={categoryId}
            onPress={() => navigation.navigate('AllInsurance', { categoryId, categoryName })}
            style={styles.tile}
          >
            <BillerIcon uri={categoryIconUrl} size={56} style={styles.icon} />
            <TextComponent variant="DMSansMedium12" numberOfLines={3} allowFontScaling={false} style={styles.name}>
              {categoryName}
            </TextComponent>
          </Touchable>
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  group: { gap: 16, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  title: { color: ink.text },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  tile: { alignItems: 'center', gap: 8, width: '25%' },
  icon: { padding: 8, borderWidth: 0 },
  name: { textAlign: 'center', color: ink.text },
});
