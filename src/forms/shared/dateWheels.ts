import { now } from '@/common/clock';

export const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const JULY = 6;
const LONGEST_MONTH = 31;
export const DAY_ROWS = 1000;

/** Where the wheels start, and where they were left. */
export interface RetainDate {
  day: string;
  month: string;
  year: number;
}

/** Where a part is missing or invalid, the wheels start at 1 July 1985. */
export type GivenDate = { day?: string; month?: string; year?: number | string };

export interface WheelMode {
  oneYear?: boolean;
  century?: boolean;
}

/** The row at the centre of each wheel. The day wheel repeats its 31 days. */
export interface WheelRows {
  day: number;
  month: number;
  year: number;
}

const range = (first: number, length: number) => Array.from({ length }, (_, index) => first + index);

const isLeapYear = (year: number) => (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

/** The rows of the wheels for one opening of the picker, and how the wheels affect each other. */
export function dateWheels({ oneYear, century }: WheelMode) {
  const today = new Date(now());
  const thisYear = today.getFullYear();

  const listYears = () => {
    if (century) return range(thisYear - 100, 200);
    return oneYear ? [thisYear - 1, thisYear] : range(1924, thisYear - 1924 + 1);
  };
  const years = listYears();
  // Only the wheels of a century have future years.
  const endsToday = (row: number) => !century && years[row] === thisYear;

  const monthsOf = ({ year }: WheelRows) => (endsToday(year) ? MONTHS.slice(0, today.getMonth() + 1) : MONTHS);

  const lastDay = ({ month, year }: WheelRows) => {
    if (endsToday(year) && month === today.getMonth()) return today.getDate();
    if (month === 1) return isLeapYear(years[year]!) ? 29 : 28;
    return [3, 5, 8, 10].includes(month) ? 30 : LONGEST_MONTH;
  };

  const dayAt = (row: number) => (row % LONGEST_MONTH) + 1;

  /** Pulls the month, then the day, back to the last one allowed. */
  const settle = (rows: WheelRows): WheelRows => {
    const month = Math.min(rows.month, monthsOf(rows).length - 1);
    const excess = dayAt(rows.day) - lastDay({ ...rows, month });
    return { ...rows, month, day: rows.day - Math.max(excess, 0) };
  };

  const yearRow = (year: number) => Math.min(Math.max(year - years[0]!, 0), years.length - 1);

  return {
    years,
    monthsOf,
    dayAt,
    settle,
    start: ({ day, month = '', year }: GivenDate = {}) =>
      settle({
        day: Math.min(Math.max(Number(day) || 1, 1), LONGEST_MONTH) - 1,
        month: MONTHS.includes(month) ? MONTHS.indexOf(month) : JULY,
        year: yearRow(Number(year) || 1985),
      }),
    dateAt: (rows: WheelRows): RetainDate => ({
      day: String(dayAt(rows.day)),
      month: MONTHS[rows.month]!,
      year: years[rows.year]!,
    }),
  };
}
