import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GmailXml } from '@/assets/common/pictures';
import { gmailConnect } from '@/assets/profile/pictures';
import { navigate } from '@/navigation/navigation';
import { updateUserActions, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { arrowRight } from '@/ui/icons/kit';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { AccountChip } from '../settings/AccountChip';

const PAUSE = 1000;

/**
 * Offers to fetch the policies from a Gmail address, a moment after it was saved. The reply to the save stays in the
 * store until the user has decided, so the offer comes again after the back button.
 */
export function GmailPrompt() {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const profile = useAppSelector(({ userProfileData }) => userProfileData.data);
  const isSaved = useAppSelector(({ updateUser }) => updateUser.data?.payload?.status === 1);
  const address = profile?.alternateEmailAddress;

  const isDue = useEffectEvent(
    () => isSaved && !!address?.endsWith('@gmail.com') && profile?.secondaryEmailVerified !== true,
  );
  useEffect(() => {
    if (!address || !isDue()) return;
    const timer = setTimeout(() => setIsOpen(true), PAUSE);
    return () => clearTimeout(timer);
  }, [address]);

  if (!isOpen) return null;
  const close = () => setIsOpen(false);
  const decide = () => {
    close();
    dispatch(updateUserActions.updateUserSuccess(null));
  };
  const connect = () => {
    navigate('AddPolicy', { screen: 'GmailSync' });
    decide();
  };

  return (
    <BottomSheet onClose={close} tapCloses={false}>
      <SheetTitle title="Gmail sync" onClose={decide} />
      <AccountChip icon={GmailXml} text={address} />
      <Touchable onPress={connect} style={styles.card}>
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold16" style={styles.title}>
            Sync from Gmail
          </TextComponent>
          <TextComponent variant="DMSansRegular12" style={styles.text}>
            Automatically get your policy details and save your time
          </TextComponent>
          <View style={styles.arrow}>
            <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.icon} />
          </View>
        </View>
        <SvgImage source={{ uri: gmailConnect }} style={styles.picture} />
      </Touchable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 8 },
  title: { color: ink.text },
  text: { color: ink.muted },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: ink.brand,
  },
  icon: { width: 20, height: 20 },
  picture: { width: 100, height: 100 },
});
