import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FrequentQuestion } from '@/api/types/profile';
import { nothingFound } from '@/assets/profile/pictures';
import { SearchInput } from '@/forms/SearchInput';
import { callTrackEvent } from '@/platform/analytics';
import { useFaqDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { Accordion } from '@/ui/Accordion';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const PAUSE = 300;
const LONGEST = 50;

const holds = (text: string | undefined, search: string) => !!text?.toLowerCase().includes(search.toLowerCase());

interface FaqSheetProps {
  onClose: () => void;
  /** Opens the support form. */
  onSupport: () => void;
}

/** Frequently asked questions, with their answers. */
export function FaqSheet({ onClose, onSupport }: FaqSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  const [{ loading, hasError, data: questions }, reload] = useFaqDataHook();

  useEffect(() => callTrackEvent('App_FAQ_visited'), []);

  return (
    <SheetLayer onClose={onClose}>
      <View
        role="dialog"
        aria-label="Frequently asked questions"
        style={[styles.sheet, { marginTop: top, paddingBottom: bottom }]}
      >
        <SheetTitle title="Frequently asked questions" onClose={onClose} />
        {loading || hasError ? (
          <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={reload} />
        ) : (
          <Questions questions={questions} onSupport={onSupport} />
        )}
      </View>
    </SheetLayer>
  );
}

function Questions({ questions, onSupport }: { questions: FrequentQuestion[]; onSupport: () => void }) {
  const [text, setText] = useState('');
  /** The search belongs to the list in which it was made. */
  const [search, setSearch] = useState({ text: '', questions });

  useEffect(() => {
    const timer = setTimeout(() => setSearch({ text, questions }), text ? PAUSE : 0);
    return () => clearTimeout(timer);
    // A new list shows whole until the text changes.
  }, [text]);

  const sought = text && search.questions === questions ? search.text : '';
  const found = questions.filter(({ question, answer }) => holds(question, sought) || holds(answer, sought));

  return (
    <>
      <SearchInput
        value={text}
        placeholder="Search FAQ's"
        onChange={({ value }) => setText(String(value).slice(0, LONGEST))}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {found.map(({ id, question, answer }) => (
          <Accordion key={id ?? question} title={question}>
            <TextComponent variant="DMSansRegular14" style={styles.text}>
              {answer}
            </TextComponent>
          </Accordion>
        ))}
        {found.length === 0 && (
          <View style={styles.nothing}>
            <SvgImage source={{ uri: nothingFound }} style={styles.picture} />
            <TextComponent variant="DMSansSemiBold16" role="status" style={styles.title}>
              No result found
            </TextComponent>
            <TextComponent variant="DMSansMedium14" style={[styles.text, styles.centred]}>
              Didn’t get what you are looking for? Help us with your query at
            </TextComponent>
            <OnboardButton title="Vantiro Support" onPress={onSupport} />
          </View>
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    height: SIZES.height / 1.3,
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
  },
  list: { gap: 8, paddingBottom: 24 },
  text: { color: ink.muted },
  nothing: { alignItems: 'center', gap: 12 },
  picture: { width: 200, height: 140 },
  title: { color: ink.text },
  centred: { textAlign: 'center' },
});
