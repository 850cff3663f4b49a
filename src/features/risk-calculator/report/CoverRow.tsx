import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { CustomButton } from '@/ui/CoverageTiles';
import { type CoverType, missingTile, type ShownCover } from '@/ui/covers';
import { chevronDown, chevronUp, plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCountUp } from '@/ui/useCountUp';

/** Of the bar, and of its track. */
const colors: Record<CoverType, readonly [string, string]> = {
  Term: ['#0080DB', '#004B80'],
  Health: ['#01A5B4', '#03262F'],
  Home_content: ['#64B200', '#142A29'],
  Home: ['#0DF2A6', '#07343B'],
  Motor: ['#FFC700', '#FFC700'],
  Critical_illness: ['#A6006E', '#2A1E48'],
};

interface CoverRowProps extends ShownCover {
  isOpen: boolean;
  onToggle: () => void;
  onDetails: () => void;
}

/** How well one kind of insurance covers the user. The row of a vehicle has no percentage, and opens its details. */
export function CoverRow({ kind, cover, isOpen, onToggle, onDetails }: CoverRowProps) {
  const isMotor = kind.type === 'Motor';
  return (
    <View style={[styles.row, isOpen && styles.open, !isMotor && styles.ruled]}>
      <Touchable
        aria-expanded={isMotor ? undefined : isOpen}
        onPress={isMotor ? onDetails : onToggle}
        style={styles.head}
      >
        <View style={styles.texts}>
          <View style={styles.title}>
            <SvgImage source={{ uri: kind.icon }} style={styles.icon} />
            <TextComponent variant="DMSansSemiBold14" style={styles.onDark}>
              {kind.title}
            </TextComponent>
          </View>
          {isMotor ? (
            <TextComponent variant="DMSansMedium14" style={{ color: '#E5B300' }}>
              Ensure max Insured Declared Value
            </TextComponent>
          ) : (
            <Covered percent={cover.coveragePercent ?? 0} colors={colors[kind.type]} />
          )}
        </View>
        <View style={[styles.chip, isOpen && styles.openChip]}>
          <SvgImage source={{ uri: isOpen ? chevronUp(ink.text) : chevronDown(ink.onDark) }} style={styles.chevron} />
        </View>
      </Touchable>
      {isOpen && <Amounts kind={kind} cover={cover} onDetails={onDetails} />}
    </View>
  );
}

function Covered({ percent, colors: [bar, track] }: { percent: number; colors: readonly [string, string] }) {
  const shown = useCountUp(percent);
  return (
    <View style={styles.covered}>
      <View style={[styles.track, { backgroundColor: track }]}>
        <View style={[styles.bar, { width: `${Math.min(100, shown)}%`, backgroundColor: bar }]} />
      </View>
      <View>
        <TextComponent variant="DMSansBold14" style={styles.onDark}>
          {shown}%
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.pale}>
          covered
        </TextComponent>
      </View>
    </View>
  );
}

function Amounts({ kind, cover, onDetails }: ShownCover & { onDetails: () => void }) {
  const { title, value } = missingTile({ kind, cover });
  return (
    <View style={styles.amounts}>
      <View style={styles.tiles}>
        <CustomButton
          title="Existing cover"
          value={cover.existingCoverageString ?? '-'}
          colors={['#000B6F', '#00042D']}
        />
        <CustomButton
          title={title}
          value={value}
          colors={title === 'Additional coverage' ? ['#2F8B01', '#0B2000'] : ['#6F0000', '#200000']}
        />
        <View style={styles.plus}>
          <SvgImage source={{ uri: plus(ink.text) }} style={styles.chevron} />
        </View>
      </View>
      <Touchable onPress={onDetails} style={styles.pill}>
        <TextComponent variant="DMSansSemiBold12" style={styles.onDark}>
          {cover.extraCoverageRequired === 0
            ? 'Check how are you adequately covered?'
            : 'Check why are you undercovered?'}
        </TextComponent>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 16, paddingHorizontal: 12, paddingVertical: 16 },
  ruled: { borderBottomWidth: 1, borderColor: 'rgba(255, 255, 255, 0.12)' },
  open: { borderRadius: 16, backgroundColor: '#000' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  onDark: { color: ink.onDark },
  pale: { color: '#D3D9E5' },
  covered: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  track: { flex: 1, height: 14, borderRadius: 7, overflow: 'hidden' },
  bar: { height: '100%', borderRadius: 7 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.15)',
  },
  openChip: { backgroundColor: ink.onDark },
  chevron: { width: 16, height: 16 },
  amounts: { gap: 12 },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  plus: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    marginTop: -12,
    marginLeft: -12,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
});
