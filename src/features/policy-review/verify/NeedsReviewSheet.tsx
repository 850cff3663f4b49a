import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { CountBadge } from '@/ui/CountBadge';
import { arrowRight, cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { InitialsDisc } from '../InitialsDisc';

interface NeedsReviewSheetProps {
  people: FamilyReviewEntry[];
  count: number;
  onClose: () => void;
  /** Called by the cross. */
  onLeave: () => void;
}

/** The people to whom some of the found policies may belong. */
export function NeedsReviewSheet({ people, count, onClose, onLeave }: NeedsReviewSheetProps) {
  const navigation = useNavigation();
  const open = ({ name }: FamilyReviewEntry) => {
    onClose();
    navigation.navigate('DashboardNavigator', {
      screen: 'FamilyReview',
      params: { familyReviewDataitem: { name } },
    });
  };
  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <View style={styles.row}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          Policy needs review
        </TextComponent>
        <CountBadge count={count} />
        <Touchable aria-label="Close" hitSlop={8} onPress={onLeave} style={styles.close}>
          <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
        </Touchable>
      </View>
      <TextComponent variant="DMSansMedium12" style={styles.note}>
        The policies fetched might not belong to you. Please check and move to the recommended profile
      </TextComponent>
      {people.map((person, index) => (
        <Touchable key={`${person.name} ${index}`} onPress={() => open(person)} style={[styles.row, styles.person]}>
          <InitialsDisc name={person.name} />
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold14" style={{ color: ink.text }}>
              {person.name}
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={{ color: ink.muted }}>
              Insurance policy : {person.policyCount}
            </TextComponent>
          </View>
          <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
        </Touchable>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: ink.text },
  close: { marginLeft: 'auto' },
  cross: { width: 24, height: 24 },
  note: { padding: 12, borderRadius: 8, color: '#072B98', backgroundColor: '#E4EBFF' },
  person: { padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
  arrow: { width: 20, height: 20 },
});
