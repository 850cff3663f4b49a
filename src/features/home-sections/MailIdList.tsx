import { ScrollView, StyleSheet, View } from 'react-native';
import { reverifiedPicture } from '@/assets/home/sections';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { COLORS_NEW } from '@/theme/theme';
import { warning } from '@/ui/icons/line';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { ButtonVerify } from './gmail/ButtonVerify';
import { reverifyGmail } from './gmail/reverifyGmail';

/** The Gmail account whose access was renewed, and those that need it too. The sheet around it is the home's. */
export function MailIdList() {
  const verifiedMailId = useAppSelector(({ homeState }) => homeState.verifiedMailId);
  const photo = useAppSelector(({ authState }) => authState.userDetails?.profileImageUrl);
  const lists = useAppSelector(({ getVerifiedEmail }) => getVerifiedEmail.data);
  const [isBusy, run] = useBusy();

  const rows = [
    ...(lists?.expiringGmailList ?? []).map(({ emailId, expiringInDays }) => ({
      emailId,
      state: `${expiringInDays} days left`,
    })),
    ...(lists?.expiredGmailList ?? []).map(({ emailId }) => ({ emailId, state: 'Expired' })),
  ].filter(({ emailId }) => emailId);

  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.sheet}>
      <View style={styles.done}>
        <SvgImage source={{ uri: reverifiedPicture }} style={styles.picture} />
        <TextComponent variant="DMSansBold16" role="heading" style={styles.text}>
          Congratulations!
        </TextComponent>
        <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.text}>
          Gmail id has been successfully re-verified.
        </TextComponent>
        <View style={styles.account}>
          <ProfileImg uri={photo} size={24} />
          <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.email}>
            {verifiedMailId}
          </TextComponent>
        </View>
      </View>
      {rows.length > 0 && (
        <View style={styles.panel}>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.text}>
            Meanwhile following accounts also need to be reverified
          </TextComponent>
          {rows.map(({ emailId, state }) => (
            <View key={emailId} style={styles.row}>
              <View style={styles.rowTexts}>
                <View style={styles.account}>
                  <ProfileImg uri={photo} size={24} />
                  <TextComponent variant="DMSansMedium12" numberOfLines={2} style={styles.other}>
                    {emailId.replace('@', '\u200b@')}
                  </TextComponent>
                </View>
                <View style={styles.state}>
                  <SvgImage source={{ uri: warning(COLORS_NEW.red[2]) }} style={styles.warning} />
                  <TextComponent variant="DMSansMedium12" style={styles.stateText}>
                    {state}
                  </TextComponent>
                </View>
              </View>
              <ButtonVerify
                title="Re-verify now"
                variant="blue"
                onPress={() => void run(() => reverifyGmail(emailId).catch(() => undefined))}
                loading={isBusy}
              />
            </View>
          ))}
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 0 },
  done: { alignItems: 'center', gap: 8, padding: 24 },
  picture: { width: 96, height: 72 },
  text: { color: ink.text },
  account: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  email: { flexShrink: 1, color: ink.text },
  // A long address breaks before its "@", and must not push itself under the button.
  other: { flex: 1, minWidth: 0, color: ink.text },
  panel: {
    gap: 16,
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS_NEW.gray[6],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 8 },
  rowTexts: { flex: 1, gap: 4 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  warning: { width: 16, height: 16 },
  stateText: { color: COLORS_NEW.red[2] },
});
