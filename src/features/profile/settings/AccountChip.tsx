import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

interface AccountChipProps {
  icon: string;
  text: string | number | undefined;
  /** A second icon, after the text. */
  sign?: string;
}

/** The account that a sheet is about. */
export const AccountChip = ({ icon, text, sign }: AccountChipProps) => (
  <View style={styles.chip}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
    <TextComponent variant="DMSansMedium14" numberOfLines={1} style={styles.text}>
      {text}
    </TextComponent>
    {sign && <SvgImage source={{ uri: sign }} style={styles.sign} />}
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#E6EEFE',
  },
  icon: { width: 24, height: 24 },
  sign: { width: 20, height: 20 },
  text: { flex: 1, color: ink.text },
});
