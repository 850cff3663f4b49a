import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { highrisk, meterScale, norisk, risk } from '@/assets/risk/pictures';
import type { CoverResponse } from '@/common/records/riskCalculator';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { CircularProgressBar } from '@/ui/CircularProgressBar';
import { drawing } from '@/ui/drawing';
import { plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { fillOf } from './fill';

const Plus = drawing(plus(ink.onDark));

export interface Plan {
  title: string;
  description: string;
  /** Of the ring, and of the dot beside what is held. */
  color: string;
  dot: [string, string];
  /** Of an amount that is missing, and of the praise when none is; both on a dark ground. */
  accent: string;
  verdict: string;
  hasTopUp?: boolean;
}

/** The marker's place below the meter, and what to do. */
const levels: Partial<Record<string, { marker: string; place: 'flex-start' | 'center' | 'flex-end'; advice: string }>> =
  {
    HIGH_RISK: { marker: highrisk, place: 'flex-start', advice: 'Increase cover by' },
    NO_COVERAGE: { marker: highrisk, place: 'flex-start', advice: 'Get cover of' },
    RISK: { marker: risk, place: 'center', advice: 'Increase cover by' },
    NO_RISK: { marker: norisk, place: 'flex-end', advice: "You're adequately insured" },
    OVER_INSURED: { marker: norisk, place: 'flex-end', advice: 'You have excess coverage' },
  };

/** One kind of insurance: the cover that the user has, the recommended cover, and the advice. */
export function PlanSection({ plan, cover }: { plan: Plan; cover: CoverResponse }) {
  const level = levels[cover.riskLevel ?? ''];
  const isShort = !!level && level.marker !== norisk;
  return (
    <View style={styles.section}>
      <PlanTitle {...plan} />
      <View style={styles.figures}>
        <CircularProgressBar
          fillValue={fillOf(cover)}
          existingCoverage={cover.existingCoverageString}
          tintColorCode={plan.color}
        />
        <View style={styles.amounts}>
          <Amount label="Existing coverage" value={cover.existingCoverageString} dot={plan.dot} />
          <Amount label="Recommended coverage" value={cover.recommendedCoverageString} dot={['#374257', '#374257']} />
        </View>
      </View>
      <View aria-hidden>
        <View style={styles.meter}>
          {['#EA0D0D', '#F49C42', '#0CB132'].map((color) => (
            <View key={color} style={[styles.part, { backgroundColor: color }]} />
          ))}
        </View>
        <SvgImage source={{ uri: meterScale }} style={styles.scale} />
        {level && <SvgImage source={{ uri: level.marker }} style={[styles.marker, { alignSelf: level.place }]} />}
      </View>
      {level && (
        <View style={styles.advice}>
          {isShort ? (
            <>
              <Advice text={level.advice} amount={cover.extraCoverageRequiredString} color={plan.accent} />
              {plan.hasTopUp && (
                <>
                  <Advice text="+" />
                  <Advice text="Get super top up of" amount={cover.topUpRequiredString} color={plan.accent} />
                </>
              )}
              <Advice text="or" />
              <AddPolicyButton />
            </>
          ) : (
            <TextComponent variant="DMSansBold16" style={{ color: plan.verdict }}>
              {level.advice}
            </TextComponent>
          )}
        </View>
      )}
      {!!cover.recommendationMessage && (
        <TextComponent variant="DMSansMedium14" style={styles.muted}>
          {cover.recommendationMessage}
        </TextComponent>
      )}
    </View>
  );
}

export const PlanTitle = ({ title, description }: Pick<Plan, 'title' | 'description'>) => (
  <View style={styles.title}>
    <TextComponent variant="DMSansSemiBold20" role="heading" style={{ color: ink.text }}>
      {title}
    </TextComponent>
    <TextComponent variant="DMSansMedium14" style={styles.muted}>
      {description}
    </TextComponent>
  </View>
);

export function AddPolicyButton() {
  const navigation = useNavigation();
  return (
    <View>
      <ThemeButton
        title="Add policy to portfolio"
        size="m"
        SvgIcon={Plus}
        onPress={() => navigation.navigate('AddPolicy', { screen: 'Home' })}
      />
    </View>
  );
}

const Amount = ({ label, value, dot }: { label: string; value?: string; dot: [string, string] }) => (
  <View style={styles.amount}>
    <TextComponent variant="DMSansRegular12" allowFontScaling={false} style={styles.muted}>
      {label}
    </TextComponent>
    <View style={styles.value}>
      <LinearGradient colors={dot} style={styles.dot} />
      <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={{ color: ink.text }}>
        ₹ {value ?? '-'}
      </TextComponent>
    </View>
  </View>
);

const Advice = ({ text, amount, color }: { text: string; amount?: string; color?: string }) => (
  <TextComponent variant="DMSansSemiBold14" style={{ color: ink.onDark }}>
    {text}
    {color && <TextComponent variant="DMSansSemiBold14" style={{ color }}>{` ₹ ${amount ?? '-'}`}</TextComponent>}
  </TextComponent>
);

const styles = StyleSheet.create({
  section: { gap: 16 },
  title: { gap: 4 },
  muted: { color: ink.muted },
  // The ring's label reaches beyond it.
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, paddingLeft: 8 },
  amounts: { flexGrow: 1, flexBasis: 96, gap: 12 },
  amount: { gap: 4, padding: 8, borderWidth: 1, borderColor: ink.line, borderRadius: 8 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  meter: { flexDirection: 'row', borderRadius: 5, overflow: 'hidden' },
  part: { flex: 1, height: 10 },
  scale: { width: '100%', height: 8, marginTop: 4 },
  marker: { width: 24, height: 29, marginTop: 4 },
  advice: { alignItems: 'center', gap: 12, padding: 16, borderRadius: 12, backgroundColor: '#191E34' },
});
