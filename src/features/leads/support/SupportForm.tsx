import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TalkToUsSupportOption } from '@/api/types/leads';
import { receiver } from '@/assets/icons';
import { sameId } from '@/common/ids';
import { BareInput } from '@/forms/shared/BareInput';
import { callTrackEvent } from '@/platform/analytics';
import { action, CreateLeadCall, isMade, showTryAgain, talktoUsCall, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { COLORS, FONTS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { Fields } from '@/ui/Fields';
import { check } from '@/ui/icons/line';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';

const LEAST = 15;
const MOST = 1000;
/** For the general option the text may stay empty. */
const GENERAL = 1;

const Receiver = drawing(receiver('#FFF'));

/** The user picks a topic, and describes the problem. */
export function SupportForm({ options, onNoted }: { options: TalkToUsSupportOption[]; onNoted: () => void }) {
  const dispatch = useAppDispatch();
  const [selectedId, setSelectedId] = useState(useAppSelector(({ homeState }) => homeState.touCatSelected) || null);
  /** Missing until the user has begun to write about this option. */
  const [typed, setTyped] = useState<string>();
  const [isSending, run] = useBusy();

  const selected = options.find(({ id }) => id === selectedId);
  // The answer to an earlier request may come while the next one is written.
  const isScheduled = selected?.requestInProgress && typed === undefined;
  const description = typed ?? '';
  const isTooShort = selectedId !== GENERAL && description.length < LEAST;
  const excess = description.length - MOST;

  const choose = (id: number) => {
    setSelectedId(id === selectedId ? null : id);
    setTyped(undefined);
  };

  const send = async (selectedSupportOptionId: number) => {
    callTrackEvent('Talktous_request_submitted', { Talktous_category: selected?.optionTitle });
    const reply = await dispatch(
      CreateLeadCall({ selectedSupportOptionId, description, talkToUsSupportOptions: options }),
    );
    dispatch(action.homeAction.stateChange({ touCatSelected: 0 }));
    const listed = dispatch(talktoUsCall());
    if (reply?.status === 200 && reply.data.message !== 'Success') {
      showTryAgain();
      return false;
    }
    return isMade(reply, async () => {
      const option = (await listed)?.data?.data?.find(({ id }) => sameId(id, selectedSupportOptionId));
      // An earlier request for the same option says nothing about this one.
      return option?.requestInProgress && !selected?.requestInProgress;
    });
  };

  return (
    <View style={styles.form}>
      <Fields isSaving={isSending} style={styles.form}>
        <View style={styles.chips}>
          {options.map(({ id, optionTitle }) => {
            const isSelected = id === selectedId;
            return (
              <Touchable
                key={id}
                aria-pressed={isSelected}
                onPress={() => choose(Number(id))}
                style={[styles.chip, isSelected && styles.selected]}
              >
                <TextComponent variant="DMSansSemiBold12" style={isSelected ? styles.selectedText : styles.chipText}>
                  {optionTitle}
                </TextComponent>
                {isSelected && <SvgImage source={{ uri: check('#FFF') }} style={styles.check} />}
              </Touchable>
            );
          })}
        </View>

        {!!selected?.optionDescription && (
          <TextComponent variant="DMSansMedium14" style={styles.about}>
            {selected.optionDescription}
          </TextComponent>
        )}

        {isScheduled ? (
          <View style={styles.scheduled}>
            <SectionHead>
              <TextComponent variant="DMSansSemiBold14" style={styles.dark}>
                Call scheduled
              </TextComponent>
            </SectionHead>
            <TextComponent variant="DMSansRegular14" style={styles.scheduledText}>
              Your call with Vantiro Expert for{' '}
              <TextComponent variant="DMSansExtraBold14" style={styles.dark}>
                {selected.optionTitle}
              </TextComponent>{' '}
              has been already scheduled. You will expecting call shortly.
            </TextComponent>
          </View>
        ) : (
          selectedId && (
            <View style={styles.comment}>
              <TextComponent variant="DMSansBold14" style={styles.dark}>
                Give us some additional information
              </TextComponent>
              <View style={styles.box}>
                <BareInput
                  multiline
                  aria-label="Give us some additional information"
                  placeholder="Write your query here..."
                  placeholderTextColor={COLORS.textGreyFour}
                  value={description}
                  onChangeText={setTyped}
                  style={styles.input}
                />
                <TextComponent
                  variant="DMSansRegular12"
                  style={{ color: !isTooShort && excess > 0 ? COLORS.redText : COLORS.textGreyFour }}
                >
                  {isTooShort
                    ? `Minimum required length: ${LEAST} characters`
                    : excess > 0
                      ? `Limit exceeded, reduce ${excess} characters`
                      : `You've got ${-excess} characters left`}
                </TextComponent>
              </View>
            </View>
          )
        )}
      </Fields>
      <ThemeButton
        title="Call me"
        size="l"
        variant="black"
        shimmer
        SvgIcon={Receiver}
        disabled={!selectedId || isScheduled || isTooShort || excess > 0}
        loading={isSending}
        onPress={() => selectedId && run(() => send(selectedId), { show: (isNoted) => isNoted && onNoted() })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 40,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#E4E9F2',
    borderRadius: 20,
    backgroundColor: '#F6F7FA',
  },
  selected: { borderColor: '#0040FF', backgroundColor: '#0040FF' },
  chipText: { color: '#010918' },
  selectedText: { color: '#FFF' },
  check: { width: 16, height: 16 },
  about: { padding: 12, overflow: 'hidden', borderRadius: 8, backgroundColor: '#DCF3C5', color: '#153E00' },
  scheduled: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: '#F4F4F4' },
  scheduledText: { color: ink.muted, textAlign: 'center' },
  dark: { color: ink.text },
  comment: { gap: 8 },
  box: { height: 120, gap: 4, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  input: {
    flex: 1,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    color: ink.text,
    textAlign: 'left',
    textAlignVertical: 'top',
  },
});
