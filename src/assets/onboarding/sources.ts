import { disc, line, white } from '../drawings';
import { picture } from '../svg';

// The ways in which policies come in, 24 units square, for when the server names no picture.

export const gmailSource = picture(
  24,
  24,
  `<rect x="2" y="4.500" width="20" height="15" rx="2.500" fill="${white}" stroke="#D3D9E5"/>${line('m4 6.800 8 6.200 8-6.200', '#F15139', 2.6)}`,
);
export const digilockerSource = picture(
  24,
  24,
  `<path d="M7 18.500a4.700 4.700 0 0 1-.8-9.300 6 6 0 0 1 11.500 0A4.700 4.700 0 0 1 17 18.500Z" fill="#1E56FF"/>${line('M12 9.500v5m-2.300-2.100 2.300 2.300 2.300-2.300', white, 1.7)}`,
);
export const pdfSource = picture(
  24,
  24,
  `<path d="M6.500 2H14l5 5v12.500a2.500 2.500 0 0 1-2.500 2.500h-10A2.500 2.500 0 0 1 4 19.500v-15A2.500 2.500 0 0 1 6.500 2Z" fill="#F15139"/><path d="M14 2v3.500A1.500 1.500 0 0 0 15.500 7H19Z" fill="#FDE5E2"/>${line('M8 12h7M8 16h4.500', white, 1.8)}`,
);
export const photoSource = picture(
  24,
  24,
  `<path d="M5 6.500h2.500L9 4h6l1.500 2.500H19a3 3 0 0 1 3 3V17a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V9.500a3 3 0 0 1 3-3Z" fill="#0D246B"/>${disc(4.5, '#B9CAFF', 12, 13)}${disc(2.2, '#1E56FF', 12, 13)}`,
);
export const manualSource = picture(
  24,
  24,
  `<path d="m15.500 3.500 5 5L9 20l-6 1 1-6Z" fill="#FFAD0A"/>${line('m13 6 5 5', '#0D246B', 1.8)}<path d="m4 15-1 6 6-1Z" fill="#0D246B"/>`,
);
