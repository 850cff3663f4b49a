import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ActivityIndicator, PanResponder, ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  clockCheck,
  locationPicture,
  lockPicture,
  notificationPicture,
  updatePicture,
  updateSteps,
} from '@/assets/app/pictures';
import { settings } from '@/common/settings';
import { callTrackEvent } from '@/platform/analytics';
import { links } from '@/platform/links';
import { platformName } from '@/platform/platformName';
import { statusBar } from '@/platform/statusBar';
import type { PermissionType } from '@/store/slices/permission';
import { ink } from '@/theme/ink';
import { COLORS, COLORS_NEW, FONTS } from '@/theme/theme';
import { getCrossIconXml } from '@/ui/icons/pictures';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

// The app's own prompts, in a file that loads when the first of them is needed.

export type LatestVersions = { latestVersionAndroid?: string; latestVersionIos?: string };

const DIM = '#010918b5';

const Pill = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.pill}>
    <Text style={styles.pillText}>{title}</Text>
  </Touchable>
);

type CardProps = { picture?: string; title: string; text?: string; error?: string; children: ReactNode };

const Card = ({ picture, title, text, error, children }: CardProps) => (
  <View style={styles.card} role="dialog" aria-label={title}>
    {picture && <SvgImage source={{ uri: picture }} style={styles.cardPicture} />}
    <Text style={styles.cardTitle}>{title}</Text>
    {text ? <Text style={styles.cardText}>{text}</Text> : null}
    {error ? (
      <TextComponent variant="DMSansMedium12" role="alert" style={styles.error}>
        {error}
      </TextComponent>
    ) : null}
    <View style={styles.pills}>{children}</View>
  </View>
);

const Spinner = () => <ActivityIndicator size="large" color={COLORS.blueColor} aria-label="Loading" />;

type LockDialogProps = { isChecking: boolean; error: string; onUnlock: () => void };

export const LockDialog = ({ isChecking, error, onUnlock }: LockDialogProps) => (
  <SheetLayer layer="lock" color="transparent" style={styles.middle}>
    {isChecking ? (
      <Spinner />
    ) : (
      <Card
        picture={lockPicture}
        title="Vantiro is locked"
        text="Authentication is required to access the Vantiro app"
        error={error}
      >
        <Pill title="Unlock now" onPress={onUnlock} />
      </Card>
    )}
  </SheetLayer>
);

type PermissionPromptProps = {
  type: PermissionType;
  title: string;
  description: string;
  onDeny: () => void;
  onAllow: () => void;
};

const permissionPictures = { notification: notificationPicture, location: locationPicture };

export const PermissionPrompt = ({ type, title, description, onDeny, onAllow }: PermissionPromptProps) => (
  <SheetLayer layer="prompt" color={DIM} style={styles.middle}>
    <Card picture={permissionPictures[type]} title={title} text={description}>
      <Pill title="Deny" onPress={onDeny} />
      <Pill title="Allow" onPress={onAllow} />
    </Card>
  </SheetLayer>
);

type NoticeProps = { title: string; text?: string; onClose: () => void };

export const Notice = ({ title, text, onClose }: NoticeProps) => (
  <SheetLayer layer="prompt" color={DIM} style={styles.middle} onClose={onClose}>
    <Card title={title} text={text}>
      <Pill title="OK" onPress={onClose} />
    </Card>
  </SheetLayer>
);

type UpdatePromptProps = {
  isChecking: boolean;
  isForced: boolean;
  versions: LatestVersions;
  onDismiss: () => void;
};

async function openStore(versions: LatestVersions) {
  const isIos = platformName() === 'ios';
  callTrackEvent('App_update_clicked', {
    App_user_version: settings.appVersion,
    App_latest_version: (isIos ? versions.latestVersionIos : versions.latestVersionAndroid) || '1.0.0',
  });
  if (!isIos) await links.open(settings.androidStorePage);
  else if (await links.canOpen(settings.iosStorePage)) await links.open(settings.iosStorePage);
}

export function UpdatePrompt({ isChecking, isForced, versions, onDismiss }: UpdatePromptProps) {
  if (isChecking) {
    return (
      <SheetLayer layer="prompt" color={DIM} style={styles.middle}>
        <Spinner />
      </SheetLayer>
    );
  }

  const dismiss = () => {
    callTrackEvent('App_update_skip');
    onDismiss();
  };
  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dy }) => dy > 20,
    onPanResponderGrant: dismiss,
  });

  const title = (
    <TextComponent variant="DMSansSemiBold24" style={styles.updateTitle}>
      0 Glitches, 100% Smoother Experience!
    </TextComponent>
  );
  const update = (
    <Touchable onPress={() => openStore(versions).catch(() => undefined)} style={styles.updateButton}>
      <TextComponent variant="DMSansSemiBold14" style={styles.updateLabel}>
        Update App
      </TextComponent>
    </Touchable>
  );

  if (isForced) {
    return (
      <SheetLayer layer="prompt" color="#FFFFFF">
        <View style={styles.forced} role="dialog" aria-label="Update App">
          <ScrollView contentContainerStyle={styles.forcedContent}>
            <LinearGradient colors={['#DDE7FC', '#E0E9FC', '#EBF0FD', '#EBF0FD']} style={styles.panel}>
              <SvgImage source={{ uri: updatePicture }} style={styles.picture} />
            </LinearGradient>
            <SvgImage source={{ uri: updateSteps }} style={styles.steps} />
            {title}
            <TextComponent variant="DMSansRegular14" style={styles.updateText}>
              We’ve fine-tuned features, squashed bugs, and made your insurance journey seamless. Update now!
            </TextComponent>
          </ScrollView>
          <View style={styles.bottom}>{update}</View>
        </View>
      </SheetLayer>
    );
  }
  return (
    <SheetLayer layer="prompt" color={DIM}>
      <View style={styles.handle} />
      <View style={styles.sheet} role="dialog" aria-label="Update App">
        <View {...swipe.panHandlers} style={styles.upper}>
          <SvgImage source={{ uri: updatePicture }} style={styles.picture} />
          {title}
        </View>
        <View style={styles.buttons}>
          {update}
          <Touchable onPress={dismiss} hitSlop={8}>
            <TextComponent variant="DMSansSemiBold14" style={styles.link}>
              Not now
            </TextComponent>
          </Touchable>
        </View>
      </View>
    </SheetLayer>
  );
}

export const CrossIcon = ({ onPress, disabled }: { onPress: () => void; disabled?: boolean }) => (
  <Touchable aria-label="Close" onPress={onPress} disabled={disabled} style={styles.cross}>
    <SvgImage source={{ uri: getCrossIconXml() }} style={styles.crossPicture} />
  </Touchable>
);

export const BookedLeadPrompt = ({ onClose }: { onClose: () => void }) => (
  <SheetLayer layer="prompt">
    <View style={[styles.sheet, styles.booked]} role="dialog" aria-label="Your Request Is Already in Progress!">
      <View style={styles.crossRow}>
        <CrossIcon onPress={onClose} />
      </View>
      <View style={styles.bookedCircle}>
        <SvgImage source={{ uri: clockCheck }} style={styles.clock} />
      </View>
      <TextComponent variant="DMSansSemiBold20_1" style={[styles.centred, { color: COLORS_NEW.black[17] }]}>
        Your Request Is Already in Progress!
      </TextComponent>
      <TextComponent variant="DMSansRegular14_1" style={[styles.centred, { color: COLORS_NEW.black[21] }]}>
        We’ve noticed you already have an open request for insurance. An IRDAI-certified insurance expert will reach out
        to you shortly to assist further.
      </TextComponent>
    </View>
  </SheetLayer>
);

const styles = StyleSheet.create({
  card: { margin: 24, padding: 20, gap: 8, borderRadius: 16, backgroundColor: '#FFFFFF' },
  cardPicture: { alignSelf: 'center', width: 160, height: 120, marginBottom: 8 },
  cardTitle: { fontFamily: FONTS.plusJakartaSansBold, fontSize: 16, color: COLORS.primaryText },
  cardText: { fontFamily: FONTS.plusJakartaSansRegular, fontSize: 12, lineHeight: 18, color: COLORS.primaryText },
  error: { fontFamily: FONTS.plusJakartaSansRegular, fontSize: 12, color: COLORS.inputErrorText },
  pills: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  pill: { paddingHorizontal: 20, paddingVertical: 10, borderRadius: 20, backgroundColor: COLORS.primaryText },
  pillText: { fontFamily: FONTS.plusJakartaSansBold, fontSize: 12, color: '#FFFFFF' },
  centred: { textAlign: 'center' },
  middle: { justifyContent: 'center' },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 5,
    marginBottom: 8,
    borderRadius: 3,
    backgroundColor: '#FFFFFF',
  },
  sheet: {
    minHeight: 200,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: '100%', height: 245, backgroundColor: '#E0E9FC' },
  upper: { gap: 16, userSelect: 'none' },
  updateTitle: { paddingHorizontal: 16, textAlign: 'center' },
  buttons: { alignItems: 'center', gap: 16, padding: 16, paddingBottom: 24 },
  updateButton: {
    alignSelf: 'stretch',
    alignItems: 'center',
    padding: 16,
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
  updateLabel: { color: '#FFFFFF' },
  link: { color: ink.brand },
  forced: { flex: 1 },
  forcedContent: { alignItems: 'center' },
  panel: {
    alignSelf: 'stretch',
    // Below the notch, or below the status bar.
    height: platformName() === 'ios' ? 290 : 240 + (statusBar.height ?? 0),
    justifyContent: 'flex-end',
  },
  steps: { width: 280, height: 72, marginVertical: 42 },
  updateText: { marginTop: 12, paddingHorizontal: 24, textAlign: 'center', color: '#6A6D76' },
  bottom: { padding: 16, paddingBottom: 24 },
  booked: { alignItems: 'center', gap: 16, padding: 16, paddingBottom: 32 },
  crossRow: { alignSelf: 'stretch', alignItems: 'flex-end' },
  cross: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '#F7F8F8',
  },
  crossPicture: { width: 18, height: 18 },
  bookedCircle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '28%',
    aspectRatio: 1,
    borderRadius: 999,
    backgroundColor: '#FF5E00',
  },
  clock: { width: '48%', aspectRatio: 1 },
});
