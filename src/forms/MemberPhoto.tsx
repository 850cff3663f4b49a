import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { ProfileImg } from '@/ui/ProfileImage';
import { TextComponent } from '@/ui/TextComponent';
import type { usePicture } from './usePicture';

interface MemberPhotoProps {
  photo: ReturnType<typeof usePicture>;
  /** The buttons beside it. */
  children: ReactNode;
}

/** The member's picture in a form, with what can be done about it. */
export const MemberPhoto = ({ photo, children }: MemberPhotoProps) => (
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
      <TextComponent variant="DMSansMedium12" style={{ color: ink.danger }}>
        Please upload photo or choose avatar
      </TextComponent>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
