import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getSosHomeScreenVideo } from '@/api';
import type { SosVideo } from '@/api/types/sos';
import { vehicle1, vehicle2, vehicle3, vehicle4 } from '@/assets/emergency/pictures';
import { bulb } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { signedInTokens } from '@/store';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useLoad } from '@/ui/useLoad';
import { VideoSheet } from '@/ui/VideoSheet';

const covers = [vehicle1, vehicle2, vehicle3, vehicle4];

/** Short videos with emergency tips. If they can't be loaded, no error is shown. */
export function Tips() {
  const [played, setPlayed] = useState<SosVideo>();
  const { reply } = useLoad(() => getSosHomeScreenVideo({ ...signedInTokens(), type: 'VEHICLE_PAGE' }));
  const videos = (reply?.data.status && reply.data.data) || [];

  const play = (video: SosVideo) => {
    callTrackEvent('SOS_VE_video_clicked', { SOS_video_id: video.id });
    setPlayed(video);
  };
  return (
    <View style={styles.tips}>
      <View style={styles.top}>
        <View style={styles.heading}>
          <SvgImage source={{ uri: bulb(ink.brand) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
            Emergency tips
          </TextComponent>
        </View>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Stay prepared and safe with these emergency tips that can help you in times of distress
        </TextComponent>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.videos}>
        {videos.map((video, at) => (
          <Touchable
            key={video.id}
            activeOpacity={0.8}
            aria-label={video.title ?? `Emergency tip ${at + 1}`}
            onPress={() => play(video)}
          >
            <SvgImage
              source={{ uri: covers[at % covers.length] }}
              style={styles.cover}
              containerStyle={styles.rounded}
            />
          </Touchable>
        ))}
      </ScrollView>
      {played && (
        <VideoSheet url={played.url} label={played.title ?? 'Emergency tip'} onClose={() => setPlayed(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tips: { gap: 12 },
  top: { gap: 8, paddingHorizontal: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  title: { color: ink.text },
  text: { color: '#374257' },
  videos: { gap: 12, paddingHorizontal: 16 },
  cover: { width: 300, height: 140 },
  rounded: { borderRadius: 20, overflow: 'hidden' },
});
