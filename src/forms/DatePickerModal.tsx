import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { formatDate } from '@/common/rules/dates';
import { COLORS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { cross } from '@/ui/icons/kit';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import {
  DAY_ROWS,
  dateWheels,
  type GivenDate,
  MONTHS,
  type RetainDate,
  type WheelMode,
  type WheelRows,
} from './shared/dateWheels';
import { useSheetFocus } from './shared/useSheetFocus';
import { WHEEL_ROW, Wheel } from './shared/Wheel';

export type { GivenDate, RetainDate } from './shared/dateWheels';

type DatePickerModalProps<Context> = WheelMode & {
  show: boolean;
  setShow: (isShown: boolean) => void;
  /** "DD/MM/YYYY". */
  setDate?: (date: string) => void;
  /** The same text; a date with `bbps`. */
  setDatedata: (date: string | Date) => void;
  onChange: (date: string | Date, setFieldValue?: Context) => void;
  /** Handed to `onChange` as it is. */
  setFieldValue?: Context;
  retainDate?: GivenDate;
  setRetainDate: (date: RetainDate) => void;
  isBlackTheme?: boolean;
  bbps?: boolean;
  calendarHeader?: string;
  // Some callers also pass these. The wheels ignore them: the forms check the date.
  minDate?: unknown;
  maxDate?: unknown;
  maxMonth?: unknown;
  showMaxYear?: unknown;
};

/** Three wheels for a date. Mount it to open it; it starts at `retainDate` and reports once, on "Continue". */
export const DatePickerModal = <Context,>(props: DatePickerModalProps<Context>) =>
  props.show && (
    <SheetLayer color="rgba(0, 0, 0, 0.5)" onClose={() => props.setShow(false)}>
      <Picker {...props} />
    </SheetLayer>
  );

function Picker<Context>({
  setShow,
  setDate,
  setDatedata,
  onChange,
  setFieldValue,
  retainDate,
  setRetainDate,
  isBlackTheme = true,
  bbps = false,
  calendarHeader,
  oneYear,
  century,
}: DatePickerModalProps<Context>) {
  const [wheels] = useState(() => dateWheels({ oneYear, century }));
  const [rows, setRows] = useState(() => wheels.start(retainDate));
  const turn = (change: Partial<WheelRows>) => setRows((before) => wheels.settle({ ...before, ...change }));
  const color = isBlackTheme ? '#B7C9FF' : COLORS.primaryText;
  const headerColor = isBlackTheme ? COLORS.whiteColor : COLORS.primaryText;

  const first = useSheetFocus();
  // The wheels need no keyboard. Above it, the sheet's top may not fit on a small screen.
  useEffect(() => Keyboard.dismiss(), []);

  const confirm = () => {
    const chosen = wheels.dateAt(rows);
    const date = new Date(chosen.year, MONTHS.indexOf(chosen.month), Number(chosen.day));
    const text = formatDate(date);
    const reported = bbps ? date : text;
    setDate?.(text);
    setDatedata(reported);
    onChange(reported, setFieldValue);
    setShow(false);
    setRetainDate(chosen);
  };

  return (
    <View style={[styles.sheet, isBlackTheme && styles.dark]} role="dialog" aria-label={calendarHeader || 'Date'}>
      <View style={styles.header}>
        <TextComponent variant="DMSansBold16" style={[styles.title, { color: headerColor }]}>
          {calendarHeader}
        </TextComponent>
        <Touchable ref={first} aria-label="Close" hitSlop={10} onPress={() => setShow(false)}>
          <SvgImage source={{ uri: cross(headerColor) }} style={styles.cross} />
        </Touchable>
      </View>
      <View style={styles.wheels}>
        <View style={styles.band} />
        <Wheel
          label="Day"
          length={DAY_ROWS}
          textOf={(row) => String(wheels.dayAt(row))}
          row={rows.day}
          onTurn={(day) => turn({ day })}
          color={color}
        />
        <Wheel
          label="Month"
          length={wheels.monthsOf(rows).length}
          textOf={(row) => MONTHS[row]!}
          row={rows.month}
          onTurn={(month) => turn({ month })}
          color={color}
        />
        <Wheel
          label="Year"
          length={wheels.years.length}
          textOf={(row) => String(wheels.years[row])}
          row={rows.year}
          onTurn={(year) => turn({ year })}
          color={color}
        />
      </View>
      <ThemeButton
        title="Continue"
        onPress={confirm}
        buttonColorOverride={{ singleColor: isBlackTheme ? whiteButton : blackButton }}
      />
    </View>
  );
}

const whiteButton = { back: ['#FFF', '#FFF'], text: '#000' } as const;
const blackButton = { back: ['#000', '#000'], text: '#FFF' } as const;

const styles = StyleSheet.create({
  sheet: {
    padding: 16,
    gap: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.whiteColor,
  },
  dark: { borderTopWidth: 1, borderColor: '#0032BF', backgroundColor: '#010918' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 1 },
  cross: { width: 24, height: 24 },
  wheels: { flexDirection: 'row' },
  band: {
    position: 'absolute',
    top: WHEEL_ROW * 2,
    left: 0,
    right: 0,
    height: WHEEL_ROW,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: 'rgba(77, 89, 112, 0.25)',
    pointerEvents: 'none',
  },
});
