import { lineIcon } from '@/assets/svg';

// The interface's line icons. Each takes a colour; without one it is drawn in the text's own.

export const plus = lineIcon(16, 'M8 3v10M3 8h10');
export const check = lineIcon(16, 'm3.500 8.500 3 3 6-7');
export const chevronUp = lineIcon(16, 'm4 10 4-4 4 4');
export const chevronDown = lineIcon(16, 'm4 6 4 4 4-4');
export const chevronLeft = lineIcon(16, 'M10 4 6 8l4 4');
export const lock = lineIcon(
  16,
  'M4.500 7h7a1.500 1.500 0 0 1 1.500 1.500V12a1.500 1.500 0 0 1-1.500 1.500h-7A1.500 1.500 0 0 1 3 12V8.500A1.500 1.500 0 0 1 4.500 7ZM5.200 7V5.200a2.800 2.800 0 0 1 5.600 0V7M8 9.700v1.300',
);
export const refresh = lineIcon(16, 'M13.200 8a5.200 5.200 0 1 1-1.600-3.750M13.300 2.200v2.800h-2.800');
export const warning = lineIcon(16, 'M8 14A6 6 0 1 0 8 2a6 6 0 0 0 0 12ZM8 5v3.300M8 10.900v.1', '#F15139');
export const info = lineIcon(16, 'M8 14A6 6 0 1 0 8 2a6 6 0 0 0 0 12ZM8 7.600V11M8 5.100v.1');
export const shieldCheck = lineIcon(
  16,
  'M8 1.800 13 3.600v3.900c0 3.200-2 5.400-5 6.700-3-1.300-5-3.500-5-6.700V3.600ZM5.800 8l1.600 1.600 3-3.300',
);

export const phone = lineIcon(
  20,
  'M7 2.500h6A1.500 1.500 0 0 1 14.500 4v12a1.500 1.500 0 0 1-1.500 1.500H7A1.500 1.500 0 0 1 5.500 16V4A1.500 1.500 0 0 1 7 2.500ZM9 14.800h2',
);
export const user = lineIcon(
  20,
  'M10 9.500a3.500 3.500 0 1 0 0-7 3.500 3.500 0 0 0 0 7ZM3.500 17.500c0-3.300 2.700-5 6.500-5s6.500 1.700 6.500 5',
);
export const calendar = lineIcon(
  20,
  'M4.500 4h11A1.500 1.500 0 0 1 17 5.500V16a1.500 1.500 0 0 1-1.500 1.500h-11A1.500 1.500 0 0 1 3 16V5.500A1.500 1.500 0 0 1 4.500 4ZM3 8h14M7 2.500v3M13 2.500v3M7 11.500h.1M10 11.500h.1M13 11.500h.1M7 14.300h.1M10 14.300h.1',
);
export const mail = lineIcon(
  20,
  'M4 4.500h12A1.500 1.500 0 0 1 17.500 6v8a1.500 1.500 0 0 1-1.500 1.500H4A1.500 1.500 0 0 1 2.500 14V6A1.500 1.500 0 0 1 4 4.500ZM3 6l7 5 7-5',
);
export const share = lineIcon(20, 'M10 12.500V2.800M6.500 6 10 2.500 13.500 6M6 9.500H4.500V17h11V9.500H14');
export const download = lineIcon(20, 'M10 2.500v9.700M6.500 9l3.500 3.500L13.500 9M3.500 13.500V17h13v-3.500');
export const camera = lineIcon(
  20,
  'M4 6h2.500L8 3.500h4L13.500 6H16a1.500 1.500 0 0 1 1.500 1.500V15a1.500 1.500 0 0 1-1.500 1.500H4A1.500 1.500 0 0 1 2.500 15V7.500A1.500 1.500 0 0 1 4 6ZM10 13.700a2.700 2.700 0 1 0 0-5.400 2.700 2.700 0 0 0 0 5.400Z',
);
export const document = lineIcon(
  20,
  'M11.500 2.500H5.500A1.500 1.500 0 0 0 4 4v12a1.500 1.500 0 0 0 1.500 1.500h9A1.500 1.500 0 0 0 16 16V7ZM11.500 2.500V7H16M7 10.500h6M7 13.700h4',
);
export const search = lineIcon(20, 'M9 15A6 6 0 1 0 9 3a6 6 0 0 0 0 12ZM13.400 13.400 17 17');
export const bell = lineIcon(20, 'M5 13.500V9a5 5 0 0 1 10 0v4.500l1.500 1.500h-13ZM8.500 17.300h3M10 4V2.500');
export const pin = lineIcon(
  20,
  'M10 17.500c3.700-3.500 5.500-6.400 5.500-9a5.500 5.500 0 0 0-11 0c0 2.600 1.800 5.500 5.500 9ZM10 10.500a2 2 0 1 0 0-4 2 2 0 0 0 0 4Z',
);
export const eye = lineIcon(
  20,
  'M2 10c2-3.500 4.700-5.200 8-5.200s6 1.700 8 5.200c-2 3.500-4.700 5.200-8 5.200S4 13.500 2 10ZM10 12.300a2.300 2.300 0 1 0 0-4.600 2.300 2.300 0 0 0 0 4.600Z',
);
