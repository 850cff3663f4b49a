import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KypQuestion, Policy } from '@/api/types/policies';
import { turns } from '@/common/turns';
import { updatePlanVariantAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { InsurerLine } from '@/ui/InsurerLine';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useHold } from '@/ui/useStayWhile';
import { Panel } from './Panel';

interface VariantPickerProps {
  policy: Policy;
  question: KypQuestion;
  variants: string[];
  /** The variant that is selected at first. */
  current: string | undefined;
  onChosen: () => void;
  onClose: () => void;
}

/** Which of a plan's variants the user has. */
export function VariantPicker({ policy, question, variants, current, onChosen, onClose }: VariantPickerProps) {
  const [selected, setSelected] = useState(current);
  const [isSaving, run] = useBusy();
  const { hold } = useHold(isSaving);
  const close = () => !hold() && onClose();
  const plan = (policy.categoryName === 'Motor' && policy.motor?.planType) || policy.planName || 'N/A';

  // The variant that was chosen last stays, also after the user has left while an earlier one was saved.
  const inTurn = turns(`planVariant ${question.policyId}`);
  const save = (selectedPlanVariant: string) =>
    run(() => inTurn(() => updatePlanVariantAction({ ...question, selectedPlanVariant })), { show: onChosen });

  return (
    <Panel title="Select plan variant" onClose={close}>
      <View style={styles.plan}>
        <InsurerLine insurer={policy.insurerDetails} logo={{ size: 54, isRound: true }} numberOfLines={1}>
          <TextComponent variant="DMSansRegular12" numberOfLines={2} style={styles.planName}>
            {plan}
          </TextComponent>
        </InsurerLine>
      </View>
      <View role="radiogroup" style={styles.chips}>
        {variants.map((variant) => {
          const isSelected = variant === selected;
          return (
            <Touchable
              key={variant}
              role="radio"
              aria-checked={isSelected}
              disabled={isSaving}
              onPress={() => setSelected(variant)}
              style={[styles.chip, isSelected && styles.selected]}
            >
              <TextComponent variant="DMSansSemiBold14" style={isSelected ? styles.selectedText : styles.text}>
                {variant}
              </TextComponent>
            </Touchable>
          );
        })}
      </View>
      <BlueShadowButton
        title="Know your policy"
        variant="BLUE_BUTTON2"
        disabled={!selected}
        loading={isSaving}
        onPress={() => selected && save(selected)}
      />
    </Panel>
  );
}

const styles = StyleSheet.create({
  plan: { flexDirection: 'row' },
  planName: { color: ink.muted },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 20,
    backgroundColor: '#F6F7FA',
  },
  selected: { borderColor: ink.brand, backgroundColor: ink.brand },
  text: { color: ink.text },
  selectedText: { color: ink.onDark },
});
