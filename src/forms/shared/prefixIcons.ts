import { lineIcon } from '@/assets/svg';

export const prefixIconXml = {
  user: lineIcon(24, 'M12 11a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4 21a8 8 0 0 1 16 0', '#2A3140', 2)(),
  calender: lineIcon(
    24,
    'M5 5h14a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2ZM8 2v5M16 2v5M3 11h18',
    '#2A3140',
    2,
  )(),
};

export type PrefixIcon = keyof typeof prefixIconXml;
