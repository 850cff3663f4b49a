import { ActivityIndicator, StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { refresh } from './icons/line';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

interface RefreshLinkProps {
  title: string;
  isBusy: boolean;
  onPress: () => void;
}

/** Asks for newer data, while what is held stays drawn. */
export const RefreshLink = ({ title, isBusy, onPress }: RefreshLinkProps) => (
  <Touchable aria-label={title} hitSlop={12} loading={isBusy} onPress={onPress} style={styles.link}>
    {isBusy ? (
      <ActivityIndicator size={16} color={ink.brand} />
    ) : (
      <SvgImage source={{ uri: refresh(ink.brand) }} style={styles.icon} />
    )}
    <TextComponent variant="DMSansSemiBold12" style={styles.text}>
      {title}
    </TextComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  text: { color: ink.brand },
});
