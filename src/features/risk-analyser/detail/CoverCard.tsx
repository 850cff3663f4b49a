/*
 * Builds a card for one kind of insurance: a head and a subtitle, then one of two bodies. Motor
 * gets a fixed list of covers and ignores the figures; other kinds get the slider, the gauge, two
 * tiles, the advice and a message, fed from the same cover object. Both bodies share one help
 * button, which opens the lead screen with a description and a price looked up in the home
 * options.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { logClick } from '@/platform/events';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { CircularProgressBar } from '@/ui/CircularProgressBar';
import { NewCustomBtn } from '@/ui/CoverageTiles';
import { type CoverType, missingTile, type ShownCover } from '@/ui/covers';
import { checkCircle } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { homeOptions } from '../lead/options';
import { TileRow } from '../TileRow';
import { Advice } from './Advice';
import { RiskSlider } from './RiskSlider';

/**
 * A Record over CoverType, so a new type does not compile until it has a subtitle here.
 */
const subtitles: Record<CoverType, string> = {
  Term: 'Term insurance helps you protect your family’s financial future.',
  Health: 'Health Insurance provides you coverage against medical expenses.',
  Home: 'A home insurance policy provides coverage to your home against risks such as theft, damages, fire, burglary, accident, etc.',
  Home_content: 'Home contents insurance typically covers items such as electronic goods, furniture, jewellery, etc.',
  Critical_illness:
    'Critical illness insurance offers you a lump sum amount on diagnosis of a life threatening illness.',
  Motor:
    'A Motor Insurance policy provides coverage to your vehicle against third party, theft, man made and natural calamities.',
};

/**
 * The names serve as React keys too, so they have to stay different from one another.
 */
const motorCovers = [
  'Comprehensive cover',
  '3rd party',
  'Zero depreciation',
  'Engine cover',
  'Personal accident cover',
  'Road assistance',
  'Ease claim Process',
];

/** One kind of insurance in the detailed report. */
export function CoverCard({ kind, cover }: ShownCover) {
  const navigation = useNavigation();
  // Shared by the help button here and the link inside the advice, so that both events name the
  // same screen.
  const screenName = `HPNivo_Report_${kind.type}`;

  const askForHelp = () => {
    // Matches the product against an option's name, not its label: "Term Insurance" finds "From
    // ₹250/month" although that option is labelled "Life Insurance". A product without an equal
    // name, down to the letter case, quietly gets the general description and price below, so
    // names have to change in both places together.
    const { description, price } = homeOptions.find(({ name }) => name === kind.product) ?? {
      description: 'Protects your personal belongings.',
      price: 'From ₹150/month',
    };
    navigation.navigate('LeadReport', { fromOB: true, category: kind.product, description, price });
    logClick('Get Help from Advisor', screenName, 'NA');
  };
  // Made once, because the two bodies put it in different places: last under the motor list, but
  // before the closing message for other kinds.
  const button = <OnboardButton title="Get Help from Advisor" showArrow={false} onPress={askForHelp} />;

  // Missing figures do not hide parts of the card. Without a percentage the gauge fills to 0, and
  // absent or empty texts turn into a dash. The existing coverage goes to the gauge as plain text
  // but to the tile with a rupee sign in front.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <SvgImage source={{ uri: kind.icon }} style={styles.icon} />
        <TextComponent variant="DMSansSemiBold16_4" role="heading" style={styles.title}>
          {kind.title}
        </TextComponent>
      </View>
      <TextComponent variant="DMSansRegular14" style={{ color: ink.muted }}>
        {subtitles[kind.type]}
      </TextComponent>
      {kind.type === 'Motor' ? (
        <>
          {motorCovers.map((name) => (
            <View key={name} style={styles.item}>
              <SvgImage source={{ uri: checkCircle(ink.good) }} style={styles.icon} />
              <TextComponent variant="DMSansMedium14" style={{ color: ink.text }}>
                {name}
              </TextComponent>
            </View>
          ))}
          {button}
        </>
      ) : (
        <>
          <View style={styles.divider} />
          <RiskSlider riskLevel={cover.riskLevel} />
          <View style={styles.gauge}>
            <CircularProgressBar
              tintColorCode={ink.brand}
              fillValue={cover.coveragePercent ?? 0}
              existingCoverage={cover.existingCoverageString || '-'}
            />
          </View>
          <TileRow>
            <NewCustomBtn
              colors={ink.onDark}
              title="Existing coverage"
              value={cover.existingCoverageString ? ` ₹ ${cover.existingCoverageString}` : '-'}
              titleColor={ink.text}
            />
            <NewCustomBtn {...missingTile({ kind, cover })} />
          </TileRow>
          <Advice kind={kind} cover={cover} screenName={screenName} />
          {button}
          <TextComponent variant="DMSansRegular14" style={{ color: ink.muted }}>
            {cover.recommendationMessage || '-'}
          </TextComponent>
        </>
      )}
    </View>
  );
}

/**
 * The side margin of 24 and the padding of 16 take 2 × 24 + 2 × 16 = 80 from the screen width, the
 * same 80 that the slider subtracts to work out how far its marker travels. Change them together,
 * or the marker comes to rest in the wrong place. The borders of 1 are not counted.
 */
const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginHorizontal: 24,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  divider: { height: 1, backgroundColor: ink.line },
  gauge: { alignItems: 'center', paddingVertical: 8 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: ink.line,
  },
});
