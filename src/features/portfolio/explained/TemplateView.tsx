import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { KypTemplate, Policy } from '@/api/types/policies';
import { Desclaimer } from '@/ui/Desclaimer';
import { Tabs } from '@/ui/Tabs';
import { KypHeaderBar } from './KypHeaderBar';
import { PlanHeader } from './PlanHeader';
import { AddOnCard, SectionCard } from './SectionCards';
import { GAP } from './sections';
import { useSectionTabs } from './useSectionTabs';

interface TemplateViewProps {
  policy: Policy;
  template: KypTemplate | undefined;
  /** Undefined for a plan with a single variant. */
  variant: string | undefined;
  onVariantEdit: () => void;
  onClose: () => void;
}

/** A plan feature by feature. The tabs of its sections stay at the top. */
export function TemplateView({ policy, template, variant, onVariantEdit, onClose }: TemplateViewProps) {
  const sections = template?.coverageList ?? [];
  const { page, active, toSection, toEnd, onHeaderLayout, onSectionLayout, onScroll } = useSectionTabs(sections.length);
  const [open, setOpen] = useState<'tip' | 'addOns'>();
  const flip = (part: typeof open) => setOpen(open === part ? undefined : part);

  const selectTab = (key: string) => {
    setOpen(undefined);
    toSection(Number(key));
  };
  const pressAddOns = () => {
    flip('addOns');
    if (open !== 'addOns') toEnd();
  };

  return (
    <View style={styles.screen}>
      <KypHeaderBar onClose={onClose} />
      <ScrollView ref={page} stickyHeaderIndices={[1]} scrollEventThrottle={16} onScroll={onScroll}>
        <View onLayout={onHeaderLayout}>
          <PlanHeader
            policy={policy}
            template={template ?? policy.insurerDetails?.knowYourPolicyTemplateData ?? undefined}
            variant={variant}
            onVariantEdit={onVariantEdit}
            isTipOpen={open === 'tip'}
            onTipPress={() => flip('tip')}
          />
        </View>
        <View style={[styles.tabs, active > 0 && styles.raised]}>
          {sections.length > 0 && (
            <Tabs
              tabs={sections.map(({ label }, index) => ({ key: String(index), label }))}
              selected={String(active)}
              onSelect={selectTab}
              colors={tabColors}
            />
          )}
        </View>
        <View style={styles.sections}>
          {sections.map((section, index) => (
            <View key={section.key} onLayout={onSectionLayout(index)}>
              <SectionCard section={section} />
            </View>
          ))}
          {template?.addonData && (
            <AddOnCard addOns={template.addonData} isOpen={open === 'addOns'} onPress={pressAddOns} />
          )}
        </View>
        <Desclaimer />
      </ScrollView>
    </View>
  );
}

const tabColors = {
  selected: 'rgba(17, 54, 166, 1)',
  other: 'rgba(221, 232, 255, 1)',
  otherLabel: 'rgba(17, 54, 166, 1)',
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFF' },
  tabs: { paddingVertical: 12, backgroundColor: '#FFF' },
  raised: { boxShadow: '0px 4px 8px rgba(122, 157, 237, 0.24)' },
  sections: { gap: GAP, paddingTop: 4, paddingHorizontal: 16, paddingBottom: 24 },
});
