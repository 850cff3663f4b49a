import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CREDIT_SCORE_COLOR_MAPPINGS } from '@/common/constants';
import { COLORS } from '@/theme/colors';
import { ink } from '@/theme/ink';
import { info } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface HeaderProps {
  title?: string;
  goBack: () => void;
  /** The arrow rests; the title still leads back. */
  disableClick?: boolean;
  /** An icon that explains the bands. */
  alertIcon?: boolean;
  isBorderVisible?: boolean;
}

const bands = [
  ['Exceptional', '800 - 900'],
  ['Very Good', '740 - 799'],
  ['Good', '670 - 739'],
  ['Fair', '580 - 669'],
  ['Poor', '300 - 579'],
] as const;

const Bands = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.panel}>
    <SheetTitle title="What does credit score mean?" onClose={onClose} />
    {bands.map(([name, range]) => (
      <View key={name} style={styles.band}>
        <View style={[styles.circle, { backgroundColor: CREDIT_SCORE_COLOR_MAPPINGS[name] }]} />
        <TextComponent variant="DMSansMedium14" style={styles.name}>
          {name}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold14" style={styles.range}>
          {range}
        </TextComponent>
      </View>
    ))}
    <TextComponent variant="DMSansRegular12" style={styles.note}>
      *These score ranges are generally accepted in the Industry
    </TextComponent>
  </View>
);

/** The top of all pages about the credit score. */
export function Header({ title, goBack, disableClick, alertIcon, isBorderVisible }: HeaderProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.header}>
      <PageHeader
        title={title}
        onBack={goBack}
        isArrowDisabled={disableClick}
        style={[styles.row, isBorderVisible && styles.border]}
      >
        {alertIcon && (
          <Touchable
            aria-label="What the score means"
            aria-expanded={isOpen}
            hitSlop={10}
            onPress={() => setIsOpen(!isOpen)}
          >
            <SvgImage source={{ uri: info(ink.text) }} style={styles.icon} />
          </Touchable>
        )}
      </PageHeader>
      {alertIcon && isOpen && <Bands onClose={() => setIsOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1 },
  row: { borderBottomWidth: 1, borderBottomColor: 'transparent', backgroundColor: ink.onDark },
  border: { borderBottomColor: COLORS.greyBorderColor },
  icon: { width: 24, height: 24 },
  panel: {
    position: 'absolute',
    top: '100%',
    left: 12,
    right: 12,
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ink.onDark,
    boxShadow: '0px 4px 16px rgba(7, 12, 26, 0.24)',
  },
  band: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: { width: 16, height: 16, borderRadius: 8 },
  name: { flex: 1, color: '#374257' },
  range: { color: ink.text },
  note: { color: ink.muted },
});
