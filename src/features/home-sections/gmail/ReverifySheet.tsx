import { ScrollView, StyleSheet, View } from 'react-native';
import { GmailXml } from '@/assets/common/pictures';
import { bulletIcon } from '@/assets/home/pictures';
import gmailSync from '@/assets/policies/gmailSync.json';
import { callTrackEvent } from '@/platform/analytics';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { cross } from '@/ui/icons/kit';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { reverifyGmail } from './reverifyGmail';

const GmailIcon = drawing(GmailXml);

const promises = [
  'Our systems will automatically read emails from insurance companies',
  'No human intervention involved',
  'Your data is 100% secured',
  'Unlink Gmail whenever you want',
];

/** What happens with the user's mails, and the button that allows it again. */
export function ReverifySheet({ accountName, onClose }: { accountName: string | undefined; onClose: () => void }) {
  const reverify = () => {
    callTrackEvent('Gmail_auth_reverify_initiated', { Status: true });
    onClose();
    // After a cancelled or failed attempt the user can open the sheet again.
    reverifyGmail(accountName, { mailIdListVisible: true }).catch(() => undefined);
  };

  return (
    <SheetLayer onClose={onClose} tapCloses>
      <View style={styles.sheet}>
        <Touchable aria-label="Close" hitSlop={12} onPress={onClose} style={styles.close}>
          <SvgImage source={{ uri: cross('#FFF') }} style={styles.cross} />
        </Touchable>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.head}>
            <TextComponent variant="PoppinSemiBold18" role="heading" style={styles.title}>
              Reverify Gmail Sync
            </TextComponent>
            <TextComponent variant="PoppinRegular12" style={styles.subtitle}>
              Link your gmail account where you receive insurance emails
            </TextComponent>
          </View>
          <SeenAnimation source={gmailSync} style={styles.animation} />
          <View style={styles.card}>
            <View style={styles.tab}>
              <TextComponent variant="DMSansBold12" style={styles.title}>
                Vantiro’s Promise
              </TextComponent>
            </View>
            {promises.map((promise) => (
              <View key={promise} style={styles.promise}>
                <SvgImage source={{ uri: bulletIcon }} style={styles.bullet} />
                <TextComponent variant="PoppinRegular12" style={styles.promiseText}>
                  {promise}
                </TextComponent>
              </View>
            ))}
            <ThemeButton title="Re-verify Gmail account" variant="outline" SvgIcon={GmailIcon} onPress={reverify} />
          </View>
        </ScrollView>
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    maxHeight: SIZES.height / 1.3,
    paddingTop: 8,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#000',
  },
  close: { alignSelf: 'center', padding: 4 },
  cross: { width: 24, height: 24 },
  content: { gap: 20, paddingTop: 12, paddingHorizontal: 12, paddingBottom: 24 },
  head: { gap: 4 },
  title: { color: '#FFF' },
  subtitle: { color: 'rgba(177, 184, 199, 1)' },
  animation: { width: '100%', height: 250 },
  card: {
    gap: 12,
    padding: 16,
    paddingTop: 0,
    borderWidth: 1,
    borderColor: '#002CAA',
    borderRadius: 20,
    backgroundColor: 'rgba(1, 13, 38, 0.30)',
  },
  tab: {
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: '#101252',
  },
  promise: { flexDirection: 'row', gap: 8 },
  bullet: { width: 16, height: 16 },
  promiseText: { flex: 1, color: '#B1B8C7' },
});
