import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { heart } from '@/assets/icons';
import { calendar, mail, phone, user } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';

const INK = '#2A3140';
const SIZE = 24;
/** Lines of 2 for an icon that is drawn on a square of this size. */
const bold = (square: number) => (2 * square) / SIZE;

const prefixIconXml: Partial<Record<string, string>> = {
  user: user(INK, bold(20)),
  calender: calendar(INK, bold(20)),
  phone: phone(INK, bold(20)),
  mail: mail(INK, bold(20)),
  heart: heart(INK, bold(24)),
};

/** The icon before a field's value: "user", "calender", "phone", "mail" or "heart". */
export const PrefixIcon = ({ type = '', style }: { type?: string; style?: StyleProp<ViewStyle> }) =>
  prefixIconXml[type] && <SvgImage source={{ uri: prefixIconXml[type] }} style={[styles.icon, style]} />;

const styles = StyleSheet.create({ icon: { width: SIZE, height: SIZE } });
