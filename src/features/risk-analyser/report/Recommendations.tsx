/*
 * Shows the recommended covers from the risk report in the store, twice over: as rows of name and
 * amount in a summary card, then as a card of its own for each, with reason and picture. Both
 * passes read one prepared list, so they agree on which covers appear, in what order and with
 * which amount. The only prop is the name in the heading; the report itself comes from the store.
 */
import { StyleSheet, View } from 'react-native';
import { criticalIllnessIcon, healthIcon, termIcon } from '@/assets/home/pictures';
import { homeContentIcon } from '@/assets/risk/pictures';
import { criticalIllnessCover, healthCover, homeContentCover, reportOrnament, termCover } from '@/assets/risk/report';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/**
 * The order here is the order on the screen. `key` names the field of the report, and `as const`
 * keeps it a literal type, so that `report?.[kind.key]` is checked against the fields of the
 * report. `name` is the React key in both lists.
 */
const kinds = [
  { name: 'Term', key: 'termCoverResponse', icon: termIcon, picture: termCover },
  { name: 'Health', key: 'healthCoverResponse', icon: healthIcon, picture: healthCover },
  {
    name: 'Critical Illness',
    key: 'criticalIllnessCoverResponse',
    icon: criticalIllnessIcon,
    picture: criticalIllnessCover,
  },
  { name: 'Home Content', key: 'homeContentCoverResponse', icon: homeContentIcon, picture: homeContentCover },
] as const;

/** The result of the short questionnaire: all covers in one card, then each cover with its reasons. */
export function Recommendations({ fullName }: { fullName: string }) {
  // Without a report the list below is empty, and what remains is the summary card with its
  // heading and the ornament.
  const report = useAppSelector(({ authState }) => authState.riskCalculatorResponse);
  // Returning an empty array lets `flatMap` drop a kind that has no cover, so filtering and
  // mapping happen in one pass. `||` also catches an empty amount, which becomes 'N/A'. An empty
  // reason is passed on as it is, because the two passes treat it differently.
  const shown = kinds.flatMap((kind) => {
    const cover = report?.[kind.key];
    return cover
      ? { ...kind, amount: cover.recommendedCoverageString || 'N/A', reason: cover.recommendationMessage }
      : [];
  });
  // In the summary the label depends on the reason: with one it reads 'Term Insurance:', without
  // one 'Term:'. The separate cards always say 'Insurance' and fill in a sentence when the reason
  // is missing.
  return (
    <View style={styles.list}>
      <View style={styles.card}>
        <TextComponent variant="DMSansSemiBold16_4" role="heading" style={{ color: ink.text }}>
          Recommended coverage for {fullName}
        </TextComponent>
        {shown.map(({ name, icon, amount, reason }) => (
          <View key={name} style={styles.row}>
            <SvgImage source={{ uri: icon }} style={styles.icon} />
            <TextComponent variant="DMSansSemiBold14" style={styles.text}>
              {name}
              {reason ? ' Insurance:' : ':'} <TextComponent variant="DMSansRegular14">{amount}</TextComponent>
            </TextComponent>
          </View>
        ))}
      </View>
      {shown.map(({ name, picture, amount, reason }) => (
        <View key={name} style={[styles.card, styles.box]}>
          <TextComponent variant="DMSansSemiBold20" role="heading" style={{ color: ink.text }}>
            {name} Insurance
          </TextComponent>
          <View style={styles.pill}>
            <TextComponent variant="DMSansSemiBold14" style={styles.amount}>
              Recommended Coverage: {amount}
            </TextComponent>
          </View>
          <TextComponent variant="DMSansMedium14" style={styles.reason}>
            {reason || 'No description available.'}
          </TextComponent>
          <SvgImage source={{ uri: picture }} style={styles.picture} />
        </View>
      ))}
      <SvgImage source={{ uri: reportOrnament }} style={styles.ornament} />
    </View>
  );
}

/**
 * The ornament's negative side margins cancel the padding of 16 on `list`, so it reaches both
 * edges; change the two together. Its bottom margin pulls whatever follows 12 closer.
 */
const styles = StyleSheet.create({
  ornament: { height: 40, marginHorizontal: -16, marginBottom: -12 },
  list: { gap: 16, paddingHorizontal: 16 },
  card: { padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: ink.line,
  },
  icon: { width: 24, height: 24 },
  text: { flex: 1, color: ink.text },
  box: { alignItems: 'center', gap: 12 },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ink.good,
    borderRadius: 20,
    backgroundColor: '#E7F7F0',
  },
  amount: { color: '#0A7A4B' },
  reason: { textAlign: 'center', color: ink.muted },
  picture: { width: 300, maxWidth: '100%', height: 170 },
});
