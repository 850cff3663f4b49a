import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { heart } from '@/assets/icons';
import { calendar, mail, phone, user } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';

const INK = '#2A3140';
const icons: Partial<Record<string, string>> = {
  user: user(INK),
  calender: calendar(INK),
  phone: phone(INK),
  mail: mail(INK),
  heart: heart(INK),
};

/** The icon before a field's value: "user", "calender", "phone", "mail" or "heart". */
export const PrefixIcon = ({ type = '', style }: { type?: string; style?: StyleProp<ViewStyle> }) =>
  icons[type] && <SvgImage source={{ uri: icons[type] }} style={[styles.icon, style]} />;

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
