import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sosSkipButton } from '@/api';
import { noContacts } from '@/assets/sos/pictures';
import { navigate } from '@/navigation/navigation';
import type { SosParamList } from '@/navigation/params/sos';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { Fields } from '@/ui/Fields';
import { arrowRight, pencil } from '@/ui/icons/kit';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { ChosenContacts } from './ChosenContacts';
import { choose, keptOf, removable, saveContacts } from './editing';
import { type Role, roles } from './roles';
import { editedItems, newItems, without } from './rules';

const Arrow = drawing(arrowRight(ink.onDark));

/** Shows everybody who was chosen, and saves them. */
export function FinalSosSetupScreen() {
  const { params } = useRoute<RouteProp<SosParamList, 'FinalSosSetupScreen'>>();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const contactState = useAppSelector((state) => state.contactState);
  const [isBusy, run] = useBusy();
  const filled = roles.filter(({ chosen }) => contactState[chosen].length);

  const save = async () => {
    const sent = await saveContacts((role, saved) => {
      const chosen = keptOf(role, saved);
      const before = removable(role, saved);
      // Also the first set-up has somebody to remove once an answer was lost.
      return params?.isEdit || before?.length ? editedItems(chosen, before) : newItems(chosen);
    });
    if (!sent) return false;
    callTrackEvent(
      'SOS_contacts_confirmed',
      Object.fromEntries(roles.map(({ word, list }) => [`SOS_${word}_contact_count`, sent[list]?.length ?? 0])),
    );
    if (!params?.isEdit) await sosSkipButton(true);
    return true;
  };

  /** Back to the open set-up: a new one would begin with the saved contacts, without those that were chosen since. */
  const edit = ({ step }: Role) => navigation.dispatch(StackActions.popTo('SetupSOS', { step, isEdit: true }));

  return (
    <View style={styles.page}>
      <PageHeader title="Let’s add set up SOS" style={styles.header} />
      <TextComponent variant="DMSansMedium14" style={styles.line}>
        Add all the important contacts to get quick support in times of emergency
      </TextComponent>
      <ScrollView>
        <Fields isSaving={isBusy} style={styles.content}>
          {filled.map((role) => (
            <View key={role.step} style={styles.role}>
              <View style={styles.head}>
                <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
                  {role.name}
                </TextComponent>
                <Touchable aria-label={`Edit: ${role.name}`} hitSlop={12} onPress={() => edit(role)}>
                  <SvgImage source={{ uri: pencil(ink.brand) }} style={styles.pencil} />
                </Touchable>
              </View>
              <ChosenContacts
                contacts={contactState[role.chosen]}
                onRemove={(contact) => choose(role, without(contactState[role.chosen], contact))}
              />
            </View>
          ))}
          {!filled.length && (
            <View style={styles.empty}>
              <SvgImage source={{ uri: noContacts }} style={styles.picture} />
            </View>
          )}
        </Fields>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 24 }]}>
        <ThemeButton
          title="Continue"
          variant="blue-new"
          SvgIconAfter={Arrow}
          loading={isBusy}
          onPress={() =>
            void run(save, { leave: (isSaved) => isSaved && navigate('SosNavigator', { screen: 'AllSetScreen' }) })
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  header: { paddingBottom: 8 },
  line: { paddingHorizontal: 16, paddingBottom: 16, color: '#374257' },
  content: { gap: 12, paddingBottom: 24 },
  role: { gap: 12, paddingTop: 16, borderTopWidth: 1, borderColor: ink.line },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { flex: 1, color: ink.text },
  pencil: { width: 20, height: 20 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: ink.surface,
  },
  picture: { width: 200, height: 140 },
  foot: { padding: 16, borderTopWidth: 1, borderColor: ink.line },
});
