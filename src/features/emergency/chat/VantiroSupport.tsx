import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { supportHeader } from '@/assets/emergency/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { loadSosChat } from '@/store/actions';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { refresh } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { holdTouches } from '@/ui/touches';
import { useLoad } from '@/ui/useLoad';
import { Bubble } from './Bubble';
import { Choices } from './Choices';
import { LeadForm } from './LeadForm';
import { linesOf, type Talk } from './script';
import { wayFrom } from './ways';

const eventsOf: Record<string, string | undefined> = {
  'Health emergency': 'SOS_chat_medical_button_clicked',
  'Vehicle emergency': 'SOS_chat_vehicle_button_clicked',
};

/** A chat that follows a script, and ends on the screen that helps. */
export function VantiroSupport() {
  const script = useAppSelector(({ sosSupportState }) => sosSupportState.sosSupportData);
  const [talk, setTalk] = useState<Talk>({});
  const { dataStatus, retry } = useLoad(loadSosChat);
  const page = useRef<ScrollViewInstance>(null);
  const { category, question, filed } = talk;

  const restart = () => {
    // The button moves, and a choice may come to lie in its place.
    holdTouches();
    setTalk({});
  };

  const logChoice = (name = '') => {
    const event = eventsOf[name];
    if (event) callTrackEvent(event);
  };

  const way = question && wayFrom(question.question);
  return (
    <AboveKeyboard style={styles.page}>
      <PageHeader title="Vantiro SOS help" style={styles.header}>
        <SvgImage source={{ uri: supportHeader }} style={styles.face} />
      </PageHeader>
      {script.options ? (
        <>
          <ScrollView
            ref={page}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.talk}
            onContentSizeChange={() => page.current?.scrollToEnd({ animated: true })}
          >
            {linesOf(script, talk).map((line, at) => (
              <Bubble key={at} text={line} isMine={at % 2 === 1} />
            ))}
            {way && (
              <View style={styles.inset}>
                <SecondaryButton title={way.title} variant="filled" onPress={way.open} />
              </View>
            )}
            {question?.question === 'Others' && !filed && (
              <LeadForm category={category?.optionName ?? ''} onFiled={(text) => setTalk({ ...talk, filed: text })} />
            )}
            <Touchable aria-label="Restart chat" onPress={restart} style={styles.restart}>
              <SvgImage source={{ uri: refresh(ink.brand) }} style={styles.icon} />
              <TextComponent variant="DMSansSemiBold12" style={styles.blue}>
                Restart chat
              </TextComponent>
            </Touchable>
          </ScrollView>
          {!category && (
            <Choices
              choices={script.options.map((option) => ({ key: option.id, label: option.optionName, value: option }))}
              onChoose={(option) => {
                logChoice(option.optionName);
                setTalk({ category: option });
              }}
            />
          )}
          {category && !question && (
            <Choices
              choices={(category.followUpQuestions ?? []).map((each) => ({
                key: each.id,
                label: each.question,
                value: each,
              }))}
              onChoose={(chosen) => {
                logChoice(category.optionName);
                setTalk({ category, question: chosen });
              }}
            />
          )}
        </>
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  header: { borderBottomWidth: 1, borderColor: ink.line, backgroundColor: ink.onDark },
  face: { width: 40, height: 40, marginVertical: -8 },
  talk: { gap: 16, padding: 16, paddingBottom: 24 },
  /** Below the bubbles of the assistant, beside whose picture they stand. */
  inset: { flexDirection: 'row', marginLeft: 48 },
  restart: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 18,
    backgroundColor: ink.onDark,
  },
  icon: { width: 16, height: 16 },
  blue: { color: ink.brand },
});
