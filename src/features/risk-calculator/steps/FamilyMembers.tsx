import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { notSelected, selected } from '@/assets/common/pictures';
import { daughter, father, fatherInLaw, mother, motherInLaw, son, spouse } from '@/assets/risk/pictures';
import type { FamilyChoice } from '@/common/records/riskCalculator';
import type { CalculatorParamList } from '@/navigation/params/risk-calculator';
import { haptics } from '@/platform/haptics';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logAnswers } from '../answers';
import { StepPage } from '../chrome/StepPage';
import { everybody } from '../family';

const pictures: Record<string, string> = { spouse, daughter, son, father, mother, fatherInLaw, motherInLaw };
const MOST = 4;
const rows = [
  [0, 3],
  [3, 5],
  [5, 7],
] as const;

export function FamilyMembers({ route, navigation }: NativeStackScreenProps<CalculatorParamList, 'FamilyMembers'>) {
  const [family, setFamily] = useState(everybody);

  const change = (id: number, to: (member: FamilyChoice) => Partial<FamilyChoice>) => {
    haptics.light();
    setFamily((before) => before.map((member) => (member.id === id ? { ...member, ...to(member) } : member)));
  };

  const goOn = () => {
    const totalFamilyCount = family.reduce((total, { selected, count }) => total + (selected ? count : 0), 0);
    const answers = { ...route.params, selectedFamily: family, totalFamilyCount };
    navigation.navigate('HealthCondition', answers);
    logAnswers(answers);
  };

  return (
    <StepPage section="Family" title="Family members" onNext={goOn}>
      <View style={styles.rows}>
        {rows.map(([from, to]) => (
          <View key={from} style={styles.row}>
            {family.slice(from, to).map((member) => (
              <Member
                key={member.id}
                member={member}
                onToggle={() => change(member.id, (now) => ({ selected: !now.selected }))}
                onCount={(by) => change(member.id, (now) => ({ count: Math.min(MOST, Math.max(1, now.count + by)) }))}
              />
            ))}
          </View>
        ))}
      </View>
    </StepPage>
  );
}

interface MemberProps {
  member: FamilyChoice;
  onToggle: () => void;
  onCount: (by: 1 | -1) => void;
}

const Member = ({ member, onToggle, onCount }: MemberProps) => (
  <View style={styles.place}>
    <Touchable
      role="checkbox"
      aria-label={member.relation}
      aria-checked={member.selected}
      activeOpacity={0.5}
      onPress={onToggle}
      style={[styles.tile, member.selected && styles.chosen]}
    >
      <SvgImage source={{ uri: pictures[member.label] }} style={styles.picture} />
      <SvgImage source={{ uri: member.selected ? selected : notSelected() }} style={styles.mark} />
    </Touchable>
    {member.selected && member.showIncreament && (
      <View style={styles.counter}>
        <Sign name={`Fewer: ${member.relation}`} sign="−" onPress={() => onCount(-1)} />
        <TextComponent variant="DMSansBold14" aria-label={`${member.relation}: ${member.count}`}>
          {member.count}
        </TextComponent>
        <Sign name={`More: ${member.relation}`} sign="+" onPress={() => onCount(1)} />
      </View>
    )}
    <TextComponent variant="DMSansBold12" numberOfLines={1} allowFontScaling={false} aria-hidden style={styles.name}>
      {member.relation}
    </TextComponent>
  </View>
);

const Sign = ({ name, sign, onPress }: { name: string; sign: string; onPress: () => void }) => (
  <Touchable aria-label={name} hitSlop={8} onPress={onPress} style={styles.sign}>
    <TextComponent variant="DMSansBold14" style={{ color: ink.onDark }}>
      {sign}
    </TextComponent>
  </Touchable>
);

const WIDTH = (SIZES.width - 72) / 3;

const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  place: { width: WIDTH, gap: 8 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    height: SIZES.width / 3,
    borderWidth: 4,
    borderColor: 'transparent',
    borderRadius: 20,
    backgroundColor: '#1B2331',
  },
  chosen: { borderColor: '#0338A3', backgroundColor: '#16305F' },
  picture: { width: 80, height: 80 },
  mark: { position: 'absolute', top: 4, right: 4, width: 22, height: 22 },
  counter: {
    position: 'absolute',
    top: SIZES.width / 3 - 38,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 84,
    height: 32,
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: ink.onDark,
  },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#000',
  },
  name: { textAlign: 'center', color: ink.onDark },
});
