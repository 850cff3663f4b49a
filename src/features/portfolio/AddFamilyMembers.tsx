import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import familyPortfolio from '@/assets/home/familyPortfolio.json';
import { DashBoardModal } from '@/features/family';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { TextComponent } from '@/ui/TextComponent';

export interface AddFamilyMembersProps {
  page: 'Family' | 'Profile';
}

/**
 * What an empty family list shows. It holds its own member sheet: the caller keeps it with `useFrozen`, or the first
 * member's save takes the sheet away before its next step.
 */
export function AddFamilyMembers({ page }: AddFamilyMembersProps) {
  const [isAdding, setIsAdding] = useState(false);

  return (
    <View style={[styles.block, page === 'Profile' && styles.lower]}>
      <SeenAnimation source={familyPortfolio} style={styles.animation} />
      <TextComponent variant="DMSansExtraBold18" role="heading" style={styles.title}>
        No family member added
      </TextComponent>
      <TextComponent variant="DMSansMedium12" style={styles.text}>
        Don't miss out on tracking your family member's insurance details
      </TextComponent>
      <View>
        <ThemeButton title="Add family members" size="m" shimmer onPress={() => setIsAdding(true)} />
      </View>
      {isAdding && <DashBoardModal modalVisible toggleModal={() => setIsAdding(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12 },
  lower: { marginTop: 90 },
  animation: { width: '100%', height: 230 },
  title: { color: ink.text },
  text: { width: '80%', lineHeight: 18, textAlign: 'center', color: ink.muted },
});
