import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { saveHotLeadsAsyncAction } from '@/store/actions';
import { useHotLeadCategoryDataHook } from '@/store/hooks';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Fields } from '@/ui/Fields';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { titleOf } from './entry/category';
import { useOpenCallTimes } from './form/useLeadForm';
import { LeadSheet } from './LeadSheet';

/** Asks for an adviser's call without a form: the user only says what it is about. */
export function HotLeadTalkToUsModal({ onClose }: { onClose: () => void }) {
  const openCallTimes = useOpenCallTimes();
  const [{ data, loading, hasError }, reload] = useHotLeadCategoryDataHook();
  const [category, setCategory] = useState('');
  const [isBusy, run] = useBusy();
  const choices = [
    ...data.map((each) => ({ name: each.name, label: titleOf(each) })),
    { name: 'NA', label: 'Not Sure' },
  ];

  const send = () =>
    run(() => saveHotLeadsAsyncAction({ category, source: 'TalkToUs' }), { show: onClose, lead: openCallTimes });

  return (
    <LeadSheet title="We're Here to Help - What's on Your Mind?" onClose={onClose}>
      {loading || hasError ? (
        <View style={styles.wait}>
          <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={reload} />
        </View>
      ) : (
        <Fields isSaving={isBusy} style={styles.chips}>
          {choices.map(({ name, label }) => {
            const isChosen = name === category;
            return (
              <Touchable
                key={name}
                aria-pressed={isChosen}
                onPress={() => setCategory(name)}
                style={[styles.chip, isChosen && styles.chosen]}
              >
                <TextComponent variant="PoppinSemiBold12" style={{ color: isChosen ? '#FFF' : '#010918' }}>
                  {label}
                </TextComponent>
              </Touchable>
            );
          })}
        </Fields>
      )}
      <BlueShadowButton
        variant="BLUE_BUTTON2"
        title="Call me"
        disabled={!category || loading || hasError}
        loading={isBusy}
        onPress={send}
      />
    </LeadSheet>
  );
}

const styles = StyleSheet.create({
  wait: { height: 240 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#E4E9F2',
    borderRadius: 30,
    backgroundColor: '#F6F7FA',
  },
  chosen: { borderColor: '#0040FF', backgroundColor: '#0040FF' },
});
