import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHotLeadCategoryDataHook } from '@/store/hooks';
import { SIZES } from '@/theme/theme';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { titleOf } from './entry/category';
import { useSaveLead } from './form/useLeadForm';

/** Asks for an adviser's call without a form: the user only says what it is about. */
export function HotLeadTalkToUsModal({ onClose }: { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const save = useSaveLead();
  const [{ data, loading, hasError }, reload] = useHotLeadCategoryDataHook();
  const [category, setCategory] = useState('');
  const [isBusy, run] = useBusy();
  const choices = [
    ...data.map((each) => ({ name: each.name, label: titleOf(each) })),
    { name: 'NA', label: 'Not Sure' },
  ];

  const send = () =>
    run(async () => {
      if (await save({ category, source: 'TalkToUs' })) onClose();
    });

  return (
    <SheetLayer onClose={onClose}>
      <View style={[styles.sheet, { paddingBottom: bottom + 32 }]}>
        <SheetTitle title="We're Here to Help - What's on Your Mind?" onClose={onClose} />
        {loading || hasError ? (
          <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={reload} />
        ) : (
          <View style={styles.chips}>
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
          </View>
        )}
        <BlueShadowButton
          variant="BLUE_BUTTON2"
          title="Call me"
          disabled={!category || loading || hasError}
          loading={isBusy}
          onPress={send}
        />
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    minHeight: SIZES.height * 0.5,
    gap: 24,
    padding: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFF',
  },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', gap: 12 },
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
