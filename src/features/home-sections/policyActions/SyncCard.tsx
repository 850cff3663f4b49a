import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { PendingSyncCard } from '@/api/types/policies';
import { ink } from '@/theme/ink';
import { arrowRight, upload } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { SourceIcons } from './SourceIcons';
import { isRejected, syncCardLook } from './syncLook';

/** An import of policies: how far it is, or what it has brought. */
export function SyncCard({ card }: { card: PendingSyncCard }) {
  const navigation = useNavigation();
  const { title, description, button, badge } = syncCardLook(card);

  const open = () =>
    card.type === 'GroupPolicy'
      ? navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } })
      : navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus' });

  return (
    <View style={styles.card}>
      <Touchable onPress={open} style={styles.top}>
        <SourceIcons sources={card.sourceList ?? []} badge={badge} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansBold14_1" numberOfLines={1} style={styles.title}>
            {title}
          </TextComponent>
          <TextComponent variant="DMSansRegular12_3" numberOfLines={2} style={styles.description}>
            {description}
          </TextComponent>
        </View>
      </Touchable>
      {isRejected(card) && (
        <Touchable
          hitSlop={12}
          onPress={() => navigation.navigate('DashboardNavigator', { screen: 'RejectedScreen' })}
          style={styles.pill}
        >
          <TextComponent variant="PoppinSemiBold10" style={styles.pillText}>
            {`${card.policyRejected} rejected`}
          </TextComponent>
        </Touchable>
      )}
      <View style={styles.foot}>
        <Touchable onPress={open} style={styles.button}>
          <TextComponent variant="DMSansMedium12_2" style={styles.buttonText}>
            {button}
          </TextComponent>
          <SvgImage
            source={{ uri: button === 'Upload manually' ? upload(ink.brand) : arrowRight(ink.brand) }}
            style={styles.buttonIcon}
          />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFF',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  title: { color: ink.text },
  // At the end of the title's line, beside what opens the import.
  pill: {
    position: 'absolute',
    top: 12,
    right: 12,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: 'rgba(231, 36, 69, 1)',
  },
  pillText: { color: '#FFF' },
  description: { color: ink.muted },
  foot: { padding: 12, borderTopWidth: 1, borderColor: ink.line },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 40,
    borderWidth: 1,
    borderColor: ink.brand,
    borderRadius: 10,
  },
  buttonText: { color: ink.brand },
  buttonIcon: { width: 16, height: 16 },
});
