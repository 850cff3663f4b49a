import { StyleSheet } from 'react-native';
import { chevronNext } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';

/** Leads on, after the title of a button. */
export const Chevron = ({ color }: { color: string }) => (
  <SvgImage source={{ uri: chevronNext(color) }} style={styles.chevron} />
);

const styles = StyleSheet.create({ chevron: { width: 16, height: 16 } });
