/*
 * Draws the dashboard row that invites friends, with texts and a button on one side and a picture
 * on the other. The link to share is loaded by useFetched, separately from the button. A press
 * records the event and then calls OnShare inside run from useBusy, whose flag puts the button
 * into its loading state.
 */
import { StyleSheet, View } from 'react-native';
import { refer } from '@/assets/dashboard/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { getReferFriendValue } from '@/store';
import { OnShare } from '@/store/actions';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';

export function Refer() {
  const { data } = useFetched('referFriend', getReferFriendValue);
  const [isBusy, run] = useBusy();
  const invite = () => {
    callTrackEvent('Invite Friends Clicked');
    // The button doesn't wait for the link. With a press before the data has arrived, the optional
    // chain gives undefined, and OnShare is called with held set to undefined.
    void run(() => OnShare({ held: data?.payload?.data?.app_link }));
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <TextComponent variant="DMSansExtraBold16" role="heading" style={styles.title}>
          Refer your friends, care for them
        </TextComponent>
        <TextComponent variant="DMSansMedium12" style={styles.text}>
          Invite friends to try the Vantiro App
        </TextComponent>
        <ThemeButton title="Invite now" size="m" variant="black" shimmer loading={isBusy} onPress={invite} />
      </View>
      <SvgImage source={{ uri: refer }} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingHorizontal: 16 },
  texts: { alignItems: 'flex-start', gap: 8, width: '45%' },
  title: { color: ink.text },
  text: { color: ink.muted },
  picture: { flex: 1, maxWidth: 180, aspectRatio: 18 / 13 },
});
