/*
 * Draws the heading of a panel with an add button beside it. The `card` prop picks the texts and
 * also what the button does: the family variant opens a modal held in local state, and the card
 * variant navigates to another screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashBoardModal } from '@/features/family';
import { ink } from '@/theme/ink';
import { COLORS_NEW } from '@/theme/theme';
import { plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/**
 * The keys are the values that the `card` prop accepts. A new key also needs its own branch in
 * `add`, or it would go to the credit card screen.
 */
const texts = {
  family: { title: 'Family members', action: 'Add family members' },
  'debit-card': { title: 'All Cards', action: 'Add card' },
};

const BLUE = COLORS_NEW.blue[6];

/** The title of a panel, and beside it the way to add to what the panel lists. */
export function AddFamilyMember({ card }: { card: keyof typeof texts }) {
  const navigation = useNavigation();
  // The modal is mounted only while this is true, so closing it removes it from the tree, and the
  // next press mounts a new one.
  const [isAddingMember, setIsAddingMember] = useState(false);
  const { title, action } = texts[card];

  const add = () => {
    if (card === 'family') setIsAddingMember(true);
    else navigation.navigate('CreditCard', { screen: 'AddCreditCard', params: {} });
  };

  return (
    <View style={styles.row}>
      <TextComponent variant="DMSansSemiBold14_2" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </TextComponent>
      <Touchable aria-label={action} hitSlop={12} onPress={add} style={styles.action}>
        <SvgImage source={{ uri: plus(BLUE) }} style={styles.plus} />
        <TextComponent variant="DMSansSemiBold12" style={styles.actionText}>
          {action}
        </TextComponent>
      </Touchable>
      {isAddingMember && <DashBoardModal modalVisible toggleModal={() => setIsAddingMember(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, marginBottom: 16 },
  title: { flex: 1, color: ink.text },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  plus: { width: 16, height: 16 },
  actionText: { color: BLUE },
});
