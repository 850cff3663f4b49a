import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { billPayMark } from '@/assets/payments/pictures';
import { ink } from '@/theme/ink';
import { BackArrow } from '../icons/pictures';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { useTopSpace } from '../useTopSpace';
import { BillerIcon } from './BillerIcon';

interface SecondaryHeaderProps {
  title: string | undefined;
  /** Without an address a general icon shows. */
  iconUrl: string | undefined;
  goBack: () => void;
  subTitle?: string;
}

interface BillerTitleProps {
  title: string | undefined;
  subTitle: string | undefined;
  iconUrl: string | undefined;
  /** The side of the icon's box. */
  size: number;
  iconStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A biller's logo with two lines beside it. */
export const BillerTitle = ({ title, subTitle, iconUrl, size, iconStyle, onPress }: BillerTitleProps) => (
  <>
    <BillerIcon uri={iconUrl} size={size} style={iconStyle} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold14" role="heading" numberOfLines={2} onPress={onPress} style={styles.title}>
        {title}
      </TextComponent>
      {!!subTitle && (
        <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.subTitle}>
          {subTitle}
        </TextComponent>
      )}
    </View>
  </>
);

/** The header of one biller. */
export function SecondaryHeader({ title, iconUrl, goBack, subTitle = 'Bharat Billpay' }: SecondaryHeaderProps) {
  const paddingTop = useTopSpace();
  return (
    <View style={[styles.header, { paddingTop }]}>
      <Touchable aria-label="Back" hitSlop={8} onPress={goBack}>
        <SvgImage source={{ uri: BackArrow(ink.text) }} style={styles.arrow} />
      </Touchable>
      <BillerTitle title={title} subTitle={subTitle} iconUrl={iconUrl} size={38} onPress={goBack} />
      <SvgImage source={{ uri: billPayMark }} style={styles.mark} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: ink.line,
    backgroundColor: ink.onDark,
  },
  arrow: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  title: { color: ink.text },
  subTitle: { color: ink.muted },
  mark: { width: 50, height: 16 },
});
