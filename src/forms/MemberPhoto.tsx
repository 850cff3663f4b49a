import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { warning } from '@/ui/icons/line';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import type { usePicture } from './usePicture';

const WARNING = '#B21212';

interface MemberPhotoProps {
  photo: ReturnType<typeof usePicture>;
  /** The message for a missing picture has an icon and a darker red. */
  hasWarning?: boolean;
  /** The buttons beside it. */
  children: ReactNode;
}

/** The member's picture in a form, with its buttons and the message for a missing one. */
export const MemberPhoto = ({ photo, hasWarning, children }: MemberPhotoProps) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <View>
        <ProfileImg uri={photo.shown} size={50} />
        {photo.isUploading && (
          <View style={[StyleSheet.absoluteFill, styles.cover]}>
            <ActivityIndicator color={ink.onDark} aria-label="Uploading" />
          </View>
        )}
      </View>
      <View style={styles.buttons}>{children}</View>
    </View>
    {!photo.shown && (
      <View style={styles.row}>
        {hasWarning && <SvgImage source={{ uri: warning(WARNING) }} style={styles.icon} />}
        <TextComponent variant="DMSansMedium12" style={[styles.message, { color: hasWarning ? WARNING : ink.danger }]}>
          Please upload photo or choose avatar
        </TextComponent>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 16 },
  message: { flexShrink: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
