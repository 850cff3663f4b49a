import { Image, StyleSheet, View } from 'react-native';
import type { Testimonial } from '@/api/types/home';
import { testimonialDecoration } from '@/assets/home/sections';
import { useTestimonialDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DotCarousel } from '@/ui/DotCarousel';
import { Skeleton } from '@/ui/Skeleton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** What other users say, one after the other. */
export function MktTestimonialSection() {
  const [{ data, loading }] = useTestimonialDataHook();
  return (
    <View style={styles.section}>
      <TextComponent variant="PoppinExtraBold14" role="heading" style={styles.text}>
        Testimonials
      </TextComponent>
      {loading ? (
        <Skeleton width={SIZES.width - 48} height={300} />
      ) : (
        <DotCarousel
          data={data ?? []}
          renderItem={(item) => <Page {...item} />}
          slideWidth={SIZES.width}
          pause={5000}
          activeDotStyle={styles.activeDot}
          dotStyle={styles.dot}
        />
      )}
    </View>
  );
}

const Page = ({ profilePicUrl, clientName, testimonialText }: Testimonial) => (
  <View style={styles.page}>
    <SvgImage source={{ uri: testimonialDecoration }} style={styles.decoration} />
    {profilePicUrl?.endsWith('.svg') ? (
      <SvgImage source={{ uri: profilePicUrl }} style={styles.photo} />
    ) : (
      !!profilePicUrl && <Image source={{ uri: profilePicUrl }} resizeMode="contain" style={styles.photo} />
    )}
    <TextComponent variant="PoppinSemiBold14" style={styles.text}>
      {clientName}
    </TextComponent>
    <TextComponent variant="PoppinRegular12" style={styles.quote}>
      {testimonialText}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 24 },
  text: { textAlign: 'center', color: ink.text },
  page: { width: SIZES.width, alignItems: 'center', gap: 12, paddingHorizontal: 24 },
  decoration: { width: 40, height: 32 },
  photo: { width: 80, height: 64 },
  quote: { width: '80%', textAlign: 'center', color: ink.muted },
  activeDot: { width: 16, height: 6, borderRadius: 3 },
  dot: { backgroundColor: 'rgba(7, 12, 26, 1)' },
});
