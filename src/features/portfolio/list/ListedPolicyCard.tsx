import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { frequencyMapping } from '@/common/rules/formatting';
import { durationText } from '@/common/rules/policies';
import { hasEnded } from '@/common/rules/review';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DisplayPlanName } from '@/ui/DisplayPlanName';
import { type Figure, FigureColumns } from '@/ui/figures';
import { InsuredMembersDetails } from '@/ui/InsuredMembersDetails';
import { InsurerLine } from '@/ui/InsurerLine';
import { Pill } from '@/ui/Pill';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { cardFigures } from './texts';

interface ListedPolicyCardProps {
  policy: Policy;
  /** Of the category. */
  logo: string | undefined;
  /** Those of the list when left out. */
  figures?: Figure[];
  /** Without buttons and dates. */
  isShort: boolean;
  onPress: () => void;
  onView: () => void;
  /** In the place of its two buttons. */
  children?: ReactNode;
}

/** A policy of the list. */
export function ListedPolicyCard({
  policy,
  logo,
  figures = cardFigures(policy),
  isShort,
  onPress,
  onView,
  children,
}: ListedPolicyCardProps) {
  const { insurerDetails, categoryName, subCategoryName, status, paymentFrequency } = policy;
  const color = hasEnded(policy) ? red : green;
  const duration = !isShort && durationText(policy);

  return (
    <View style={styles.card}>
      <Touchable onPress={onPress} style={styles.texts}>
        <View style={styles.top}>
          <View style={styles.insurer}>
            <InsurerLine insurer={insurerDetails} logo={{ size: 50, isRound: true, missing: 'No logo' }}>
              <DisplayPlanName categoryName={categoryName} Policy={policy} isWhole />
            </InsurerLine>
          </View>
          <View style={styles.kind}>
            {logo && <SvgImage source={{ uri: logo }} style={styles.logo} />}
            <Pill text={subCategoryName || 'N/A'} />
          </View>
        </View>
        <View style={styles.line} />
        <FigureColumns figures={figures} />
        <View style={styles.pills}>
          <Pill text={`Status: ${status || 'N/A'}`} colors={color} />
          {paymentFrequency && <Pill text={`${frequencyMapping(paymentFrequency)} premium`} />}
        </View>
      </Touchable>
      {!isShort && (
        <View style={styles.buttons}>
          {children ?? (
            <>
              <View style={styles.half}>
                <InsuredMembersDetails policyDetails={policy} newButton />
              </View>
              <View style={styles.half}>
                <ThemeButton
                  title="View policy"
                  hasChevron
                  textVariant="DMSansSemiBold12"
                  btnStyleProps={styles.button}
                  onPress={onView}
                />
              </View>
            </>
          )}
        </View>
      )}
      {duration && (
        <View style={styles.duration}>
          <TextComponent variant="DMSansRegular12" style={styles.durationLabel}>
            Policy Duration :
          </TextComponent>
          <TextComponent variant="DMSansSemiBold12" style={styles.durationText}>
            {duration}
          </TextComponent>
        </View>
      )}
    </View>
  );
}

const red = { color: ink.danger, backgroundColor: '#FDE5E2' };
const green = { color: ink.good, backgroundColor: '#DDEEE3' };

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFF',
  },
  texts: { gap: 12, padding: 12 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  // On a narrow phone the longest word of a name still fits into its line.
  insurer: { flexDirection: 'row', flex: 1, minWidth: 156 },
  kind: { flexShrink: 1, maxWidth: '40%', gap: 8 },
  logo: { alignSelf: 'flex-end', width: 24, height: 24 },
  line: { height: 1, backgroundColor: '#EBEEF5' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: '#EBEEF5',
  },
  // On a narrow phone each button takes a row of its own.
  half: { flexGrow: 1, flexBasis: 140 },
  button: { height: 44, borderRadius: 12 },
  duration: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: '#E4EBFF',
  },
  durationLabel: { color: ink.muted },
  durationText: { color: ink.text },
});
