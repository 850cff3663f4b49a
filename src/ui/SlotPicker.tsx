import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { CallSlot, CallSlots } from '@/api/types/leads';
import { COLORS } from '@/theme/theme';
import { Skeleton } from './Skeleton';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

/** The chosen slot with all its fields, and its day as the server wrote it. */
export type ChosenSlot = CallSlot & { slotDate: string };

export interface SlotPickerProps {
  /** Grey chips stand for the slots while there are none. */
  days: CallSlots['allSlots'];
  chosen: ChosenSlot | null;
  /**
   * Null when the user scrolls to another day, and when new days arrive. After a refused booking the caller clears it.
   */
  onChoose: (slot: ChosenSlot | null) => void;
  look?: keyof typeof looks;
}

/** The call about the portfolio has a look of its own. */
const looks = {
  review: {
    day: '#000',
    number: 'DMSansBlack20',
    otherNumber: 'DMSansSemiBold16',
    month: 'DMSansMedium12',
    chip: { borderColor: COLORS.textGreySix, backgroundColor: COLORS.textGreyEight },
    taken: { borderColor: COLORS.textGreySeven },
    chosen: { borderColor: COLORS.buttonBlueLightText, backgroundColor: COLORS.buttonBlueLight1 },
    text: COLORS.textGreyOne,
    takenText: COLORS.textGreyFour,
  },
  lead: {
    day: '#1E56FF',
    number: 'DMSansExtraBold18',
    otherNumber: 'DMSansMedium16',
    month: 'DMSansMedium14',
    chip: { borderColor: '#E4E9F2', backgroundColor: '#F6F7FA' },
    taken: {},
    chosen: { borderColor: '#1E56FF', backgroundColor: '#F3F4F9' },
    text: '#010918',
    takenText: '#B1B8C7',
  },
} as const;

const DAY = 52;
/** In milliseconds: a strip that hasn't moved for this long has come to rest. */
const REST = 100;

/** "13:30" gives "1:30", and "1:30 pm" with the suffix. */
export function convertTo12HourFormat(time: string, withSuffix: boolean) {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  const text = `${hour % 12 || 12}:${String(minute).padStart(2, '0')}`;
  return withSuffix ? `${text} ${hour < 12 ? 'am' : 'pm'}` : text;
}

/** A strip of days, of which the middle one is chosen, and the times of that day. */
export function SlotPicker({ days, chosen, onChoose, look = 'review' }: SlotPickerProps) {
  const colors = looks[look];
  const [isMoving, setIsMoving] = useState(false);
  const [middle, setMiddle] = useState(0);
  const list = days?.filter((day) => day?.date) ?? [];
  const index = Math.max(0, Math.min(middle, list.length - 1));
  const day = list[index];

  const clear = useEffectEvent(() => chosen && onChoose(null));
  useEffect(() => void clear(), [days]);

  const move = (next: number) => {
    setMiddle(next);
    setIsMoving(true);
    clearChoice();
  };
  const clearChoice = () => chosen && onChoose(null);
  const slots = day?.slotDetails?.filter((slot) => slot?.slotStartTime && slot.slotEndTime);

  if (days && !list.length) {
    return (
      <TextComponent variant="DMSansMedium14" style={styles.none}>
        No calls at present. Please try again later.
      </TextComponent>
    );
  }
  return (
    <View style={styles.picker}>
      <DayStrip
        look={look}
        dates={list.map(({ date }) => date)}
        index={index}
        onMove={move}
        onRest={() => setIsMoving(false)}
      />
      {!day || isMoving ? (
        <View style={styles.chips}>
          {[0, 1, 2, 3, 4, 5].map((key) => (
            <Skeleton key={key} {...placeholder} />
          ))}
        </View>
      ) : (
        <View style={styles.chips}>
          {!slots?.length && (
            <TextComponent variant="DMSansMedium14" style={styles.none}>
              No calls on this day. Please choose another one.
            </TextComponent>
          )}
          {slots?.map((slot) => {
            const isChosen = chosen?.slotDate === day.date && chosen.slotStartTime === slot.slotStartTime;
            const isTaken = slot.available === false;
            return (
              <Touchable
                key={slot.slotStartTime}
                aria-pressed={isChosen}
                disabled={isTaken}
                hitSlop={2}
                onPress={() => onChoose({ ...slot, slotDate: day.date })}
                style={[styles.chip, colors.chip, isTaken && colors.taken, isChosen && colors.chosen]}
              >
                <TextComponent
                  variant="DMSansBold12"
                  style={isTaken ? [styles.takenText, { color: colors.takenText }] : { color: colors.text }}
                >
                  {`${convertTo12HourFormat(slot.slotStartTime, false)} -${convertTo12HourFormat(slot.slotEndTime, true)}`}
                </TextComponent>
              </Touchable>
            );
          })}
        </View>
      )}
    </View>
  );
}

interface DayStripProps {
  look: keyof typeof looks;
  dates: string[];
  index: number;
  /** Comes with every movement, also within a day. */
  onMove: (index: number) => void;
  onRest: () => void;
}

function DayStrip({ look, dates, index, onMove, onRest }: DayStripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const show = (target: number, animated = true) => strip.current?.scrollTo({ x: target * DAY, animated });
  const scrolled = (x: number) => {
    const next = Math.min(Math.max(Math.round(x / DAY), 0), dates.length - 1);
    onMove(next);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      // A mouse lets go between two days.
      if (Math.abs(x - next * DAY) >= 1) show(next);
      else onRest();
    }, REST);
  };
  const step = (by: number) => show(Math.min(Math.max(index + by, 0), dates.length - 1), false);
  const keys = {
    onKeyDown: (event: { key?: string; preventDefault: () => void }) => {
      const by = { ArrowRight: 1, ArrowLeft: -1 }[event.key ?? ''];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
  };

  return (
    <View
      {...keys}
      accessible
      tabIndex={0}
      role="slider"
      aria-label="Day"
      aria-valuemin={0}
      aria-valuemax={Math.max(0, dates.length - 1)}
      aria-valuenow={index}
      aria-valuetext={dates[index] && dayjs(dates[index]).format('D MMMM')}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
    >
      <ScrollView
        ref={strip}
        horizontal
        tabIndex={-1}
        showsHorizontalScrollIndicator={false}
        snapToInterval={DAY}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.x)}
        contentContainerStyle={{ paddingHorizontal: Math.max(0, (width - DAY) / 2) }}
      >
        {dates.map((date, place) => {
          const away = Math.abs(place - index);
          const color = away === 0 ? '#FFF' : away === 1 ? COLORS.textGreyFour : COLORS.textGreySix;
          const [number, month] = dayjs(date).format('DD MMM').split(' ');
          return (
            <View key={date} style={[styles.day, away === 0 && { backgroundColor: looks[look].day }]}>
              <TextComponent variant={looks[look][away === 0 ? 'number' : 'otherNumber']} style={{ color }}>
                {number}
              </TextComponent>
              <TextComponent variant={looks[look].month} style={{ color }}>
                {month}
              </TextComponent>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const chip = { width: 118, height: 40 };
const placeholder = { ...chip, radius: 20, color: '#F6F7FA', shine: '#E4E9F2' };

const styles = StyleSheet.create({
  picker: { gap: 24 },
  strip: { height: 66 },
  day: { width: DAY, height: 66, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 8, columnGap: 12 },
  none: { paddingVertical: 24, textAlign: 'center', color: COLORS.textGreyThree },
  chip: {
    ...chip,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
  },
  takenText: { textDecorationLine: 'line-through' },
});
