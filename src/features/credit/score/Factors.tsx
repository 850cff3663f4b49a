import { ScrollView, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import {
  CreditScoreAffectImg1,
  CreditScoreAffectImg2,
  CreditScoreAffectImg3,
  CreditScoreAffectImg4,
  CreditScoreAffectImg5,
} from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const factors = [
  {
    picture: CreditScoreAffectImg2(),
    title: 'Withdrawing cash using credit card',
    text: 'Withdrawing cash via a credit card not only incurs high interest but also impacts your credit score.',
  },
  {
    picture: CreditScoreAffectImg3(),
    title: 'Not paying loan instalments and credit card bills on time',
    text: 'Not repaying your EMIs on time can have a great impact on your credit score.',
  },
  {
    picture: CreditScoreAffectImg4(),
    title: 'Deactivating old credit cards',
    text: 'Closing old or unused credit cards can negatively impact your credit score.',
  },
  {
    picture: CreditScoreAffectImg1(),
    title: 'Limit your credit utilization',
    text: 'Utilizing more than 30% of your total credit limit can have a negative impact your credit score.',
  },
  {
    picture: CreditScoreAffectImg5(),
    title: 'Settling credit card or loan debt',
    text: 'Opting for a loan or credit card settlement is likely to have a negative impact on your credit score.',
  },
];

/** What moves a credit score, in a strip from edge to edge. */
export const Factors = () => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.row}>
    {factors.map(({ picture, title, text }) => (
      <View key={title} style={styles.card}>
        <SvgImage source={{ uri: picture }} style={styles.picture} />
        <TextComponent variant="DMSansSemiBold14_2" numberOfLines={3} style={styles.title}>
          {title}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.text}>
          {text}
        </TextComponent>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { marginHorizontal: -16 },
  row: { gap: 12, paddingHorizontal: 16 },
  card: { gap: 8, width: 212, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  picture: { alignSelf: 'center', width: 160, height: 130 },
  title: { minHeight: 40, color: ink.text },
  text: { color: ink.muted },
});
